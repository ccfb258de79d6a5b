using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>
/// What the first finger says, anywhere in the window, also on a button; a palm at rest is none. Its whole way from press to release makes a stroke,
/// if it runs along an axis.
/// </summary>
public sealed class Strokes : Component
{
    const float MostSlant = 30; // degrees between a stroke and its axis
    const float Least = 0.02f; // way as a part of the window's shorter side; a finger that trembles less has tapped

    /// <summary>The stroke that has ended in this update.</summary>
    public Movement Asked { get; private set; }

    /// <summary>Where a stroke went that ended between two directions.</summary>
    public Vector2? Vain { get; private set; }

    /// <summary>Where a finger came down, in picture pixels from the bottom left.</summary>
    public Vector2? Touched { get; private set; }

    /// <summary>Where a finger tapped.</summary>
    public Vector2? Tapped { get; private set; }

    /// <summary>How far the finger that is down has gone, in parts of the window's shorter side.</summary>
    public Vector2 Pull { get; private set; }

    public Strokes() => Order = -1;

    protected override void Update()
    {
        (Asked, Vain, Touched, Tapped, Pull) = (Movement.none, null, null, null, default);
        if (Lead() is not { } finger) return;
        var way = (finger.Position - finger.StartPosition) / Math.Min(Run.Screen.Width, Run.Screen.Height);
        if (finger.IsDown) Pull = way;
        if (finger.Phase == FingerPhase.Began) Touched = finger.Position;
        if (finger.Phase != FingerPhase.Ended) return;
        if (way.Length() < Least) Tapped = finger.Position;
        else if (finger.Slant < MostSlant) Asked = Direction(way);
        else Vain = Vector2.Normalize(way);
    }

    static Finger? Lead()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger is { GaveWay: false, IsAtRest: false }) return finger;
        return null;
    }

    static Movement Direction(Vector2 way)
    {
        if (MathF.Abs(way.X) > MathF.Abs(way.Y)) return way.X < 0 ? Movement.left : Movement.right;
        return way.Y < 0 ? Movement.down : Movement.up;
    }
}
