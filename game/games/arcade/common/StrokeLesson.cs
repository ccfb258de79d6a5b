using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>A hand shows the stroke that a game waits for whenever it has waited for some seconds. Taps are no strokes: it comes all the same.</summary>
/// <param name="stroke">Between two points of the world, or a tap where both are one; null while the game waits for nothing.</param>
public sealed class StrokeLesson(Func<(Vector3 From, Vector3 To)?> stroke) : Component
{
    const float Pause = 3.5f; // seconds after each stroke, before its patience begins anew

    Patience patience = new(2.5f);

    protected override void Update()
    {
        if (Run.Input.Holding) return;
        if (stroke() is not var (from, to))
        {
            patience.Waited = Math.Min(patience.Waited, 0);
            return;
        }
        patience.Pass();
        if (!patience.IsOver) return;
        patience.Waited = -Pause;
        PointingHand.Stroke(from, to).Layer = Object.Layer;
    }
}
