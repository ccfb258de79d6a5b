using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// For games in which pieces are drawn: until the player has drawn one, a hand takes a piece along, again and again, however much is tapped
/// meanwhile. Later it comes back to who only taps.
/// </summary>
/// <param name="example">What can be drawn now, and how far in the world; the hand holds the first. None while nothing can.</param>
/// <param name="drawn">How many pieces the player has drawn, from all that count as practice.</param>
public sealed class DrawLesson(Func<(SceneObject Thing, Vector3 Way)[]> example, Func<int> drawn) : Component
{
    const int MostTaps = 3;

    Patience patience = new(0.9f); // without a finger on the game, before each stroke
    int known, taps;
    SceneObject? hand;

    protected override void Wake() => Run.Content.Get<Texture>("ui/hand").Foresee();

    protected override void Update()
    {
        if (drawn() is var now && now != known) (known, taps, patience.Waited) = (now, 0, 0);
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger is { Phase: FingerPhase.Ended, Swipe: SwipeDirection.None }) taps++;
            if (finger is { IsDown: true, IsAtRest: false }) return;
        }
        if (hand != null || (known > 0 && taps < MostTaps)) return;
        patience.Pass();
        if (!patience.IsOver || example() is not { Length: > 0 } things) return;
        patience.Waited = 0;
        hand = PointingHand.Take(Vector3.Zero, plainly: taps >= MostTaps, things);
    }
}
