/*
 * Shows as many of its child hearts as the found killer_csharp has lives at the start, then
 * compares both counts in each update and breaks the last shown heart, one at a time.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>A heart for each life. A lost one jumps, breaks off and falls.</summary>
public sealed class Hearts : Component
{
    /// <summary>Distance of two hearts; more than a few move together.</summary>
    public const float Step = 86;

    const int Roomy = 5;

    killer_csharp? killer;
    int shown;

    protected override void Start()
    {
        killer = Scenes.FindAny<killer_csharp>();
        shown = Math.Min(killer?.lives ?? 0, Object.Children.Count);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            Object.Children[i].Active = i < shown;
            // Shifts the hearts so that the row takes the room of five: with 10 shown the factor
            // is -0.5, and heart 4 moves by -172.
            if (shown > Roomy) Object.Children[i].Position = new(i * Step * ((float)Roomy / shown - 1), 0, 0);
        }
    }

    protected override void Update()
    {
        if (killer == null || killer.lives >= shown || shown == 0) return;
        Break(Object.Children[--shown]);
    }

    void Break(SceneObject heart)
    {
        heart.ScaleTo(1.5f, 0.12f, Ease.OutBack).Then(heart.ScaleTo(0.01f, 0.4f, Ease.InBack)).WhenDone(() => heart.Active = false);
        heart.MoveBy(new(0, 90, 0), 0.5f, Ease.InBack);
        heart.TurnBy(new(0, 0, 60), 0.5f);
        Run.Sound.PlayOnce("voice/oops", 0.7f);
    }
}
