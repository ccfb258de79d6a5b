using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Beside the tapping hand: one of the first three levels is over as soon as it has been understood.</summary>
public sealed class LessonEnd : Component
{
    protected override void Start() => Get<clickdetecting_csharp>().Scored += Judge;

    /// <summary>However a level ends, no hand goes on asking for a tap.</summary>
    protected override void Update()
    {
        if (Scenes.Find<winlost_csharp>() is not { detecting: false }) return;
        foreach (var hand in Scenes.All<PointingHand>())
            if (hand.Object.Name.StartsWith("Hand")) hand.Object.Active = false;
        Enabled = false;
    }

    void Judge(int count)
    {
        if (!Lesson.IsLearned(Level.Of(BoxGame.Kit), count)) return;
        Named.HideLessonHands();
        Scenes.Get<winlost_csharp>().forceCountdown = true;
    }
}
