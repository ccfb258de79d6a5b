/*
 * Overwrites its object's place, tilt and width in its update, so the parent's place is the centre
 * of the path.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>Flutters around its parent in a lying eight.</summary>
public sealed class Butterfly(float phase) : Component
{
    const float Pace = 0.35f, Beat = 11; // radians a second
    const float Wide = 2.1f, High = 0.5f;

    protected override void Update()
    {
        // A lap takes 2π / 0.35, about 18 seconds; the height swings twice in it, hence the eight.
        var way = Time.Now * Pace + phase;
        var wings = MathF.Sin(Time.Now * Beat + phase);
        Object.Position = new(Wide * MathF.Sin(way), High * MathF.Sin(2 * way) + 0.04f * wings, 5);
        Object.Turn = new(0, 0, -35 * MathF.Cos(way));
        Object.Scale = new(0.7f + 0.3f * wings, 1, 1);
    }
}
