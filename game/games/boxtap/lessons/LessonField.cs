using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The few boxes of one of the first lessons. After a tap that earned nothing they come back, as often as it takes.</summary>
/// <param name="rows">See <see cref="Heap"/>.</param>
/// <param name="best">The box to tap, counted as they are laid.</param>
/// <param name="enough">So many bursting together end the lesson.</param>
public sealed class LessonField(string[] rows, float floor, int best, int enough) : Component
{
    const float Pause = 0.9f;

    int boxes;
    float since;

    /// <summary>The box whose neighbours all touch it.</summary>
    public SceneObject? Best { get; private set; }

    protected override void Wake() => Lay();

    protected override void Start()
    {
        if (Scenes.Find<clickdetecting_csharp>() is { } hand) hand.Scored += (count, _) => { if (count == enough) End(); };
    }

    protected override void Update()
    {
        since = Object.Children.Count < boxes ? since + Time.Delta : 0;
        if (since < Pause || Scenes.Find<winlost_csharp>() is not { detecting: true }) return;
        foreach (var rest in Object.Children.ToArray()) rest.RemoveNow();
        Lay();
        Run.Sound.PlayOnce("effects/spawn", 0.7f);
    }

    void Lay()
    {
        var laid = Heap.Lay(rows, floor).ToArray();
        foreach (var box in laid)
        {
            Scenes.Place(box, Object);
            box.Child("Look")!.Scale = new(0.01f);
            box.Child("Look")!.ScaleTo(1, 0.35f, Ease.OutBack);
        }
        (boxes, Best, since) = (laid.Length, laid[best], 0);
    }

    void End()
    {
        if (Scenes.Find<winlost_csharp>() is { } timer) timer.forceCountdown = true;
        foreach (var hand in Scenes.All<PointingHand>()) hand.Object.Active = false;
    }
}
