using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Input;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Turns keys and fingers into movements. A stroke counts while the finger still moves, once a press.</summary>
sealed class Strokes
{
    /// <summary>Within 30 degrees of an axis; below this part of the picture's width it is a tap.</summary>
    const float Lean = 0.5f, Shortest = 0.05f;

    bool taken;

    /// <summary>What was asked for in this update.</summary>
    public Movement Read()
    {
        var input = Run.Current.Input;
        var asked = input.Down(Key.Right) ? Movement.Right : input.Down(Key.Left) ? Movement.Left
            : input.Down(Key.Down) ? Movement.Down : input.Down(Key.Up) ? Movement.Up : Movement.None;
        if (input.Fingers is not [var finger, ..] || Run.Current.Interface.Has(finger)) return asked;
        if (finger.Phase == FingerPhase.Began) taken = false;
        if (taken || Direction(finger.Position - finger.StartPosition) is not (not Movement.None and var stroke)) return asked;
        taken = true;
        return stroke;
    }

    static Movement Direction(Vector2 way)
    {
        if (way.Length() < Run.Current.Screen.Width * Shortest) return Movement.None;
        way = Vector2.Normalize(way);
        if (MathF.Abs(way.X) < Lean) return way.Y > 0 ? Movement.Up : Movement.Down;
        if (MathF.Abs(way.Y) < Lean) return way.X > 0 ? Movement.Right : Movement.Left;
        return Movement.None;
    }
}
