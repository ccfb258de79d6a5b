using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>
/// A hand shows the stroke that a game waits for, at first at once, later whenever it has waited for some seconds. Taps are no strokes: it comes
/// all the same.
/// </summary>
/// <param name="stroke">Between two points of the world, or a tap where both are one; null while the game waits for nothing.</param>
public sealed class StrokeLesson(Func<(Vector3 From, Vector3 To)?> stroke) : Component
{
    const float First = 0.5f, Next = 2; // seconds of patience
    const float Pause = 2; // seconds after each stroke, before its patience begins anew

    Patience patience = new(First);
    SceneObject? hand;

    protected override void Update()
    {
        if (stroke() is not var (from, to))
        {
            if (hand != null) hand.Get<PointingHand>().Leave();
            hand = null;
            patience.Waited = Math.Min(patience.Waited, 0);
            return;
        }
        if (Run.Input.Holding) return;
        patience.Pass();
        if (!patience.IsOver) return;
        patience = new(Next) { Waited = -Pause };
        hand = PointingHand.Stroke(from, to);
        hand.Layer = Object.Layer;
    }
}
