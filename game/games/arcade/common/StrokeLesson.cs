using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>A hand shows the stroke that a game waits for whenever it has waited for some seconds. Taps are no strokes: it comes all the same.</summary>
/// <param name="stroke">Between two points of the world, or a tap where both are one; null while the game waits for nothing.</param>
public sealed class StrokeLesson(Func<(Vector3 From, Vector3 To)?> stroke) : Component
{
    const float Patience = 2.5f, Again = 6; // seconds

    float waited;

    protected override void Update()
    {
        if (Run.Input.Holding) return;
        if (stroke() is not var (from, to))
        {
            waited = Math.Min(waited, 0);
            return;
        }
        waited += Time.Delta;
        if (waited < Patience) return;
        waited = Patience - Again;
        PointingHand.Stroke(from, to).Layer = Object.Layer;
    }
}
