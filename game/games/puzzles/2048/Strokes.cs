using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>
/// What the first finger says, anywhere in the window, also on a button; a palm at rest is none. A stroke counts as soon as it runs along an axis, however crookedly it set off;
/// at the latest its whole way from press to release decides.
/// </summary>
public sealed class Strokes : Component
{
    const float MostSlant = 30; // degrees between a stroke and its axis
    const float Sure = 0.06f, Least = 0.02f; // ways as parts of the window's shorter side: while the finger is down, and when it is lifted

    bool isAnswered = true;

    /// <summary>The stroke that can be told since this update.</summary>
    public Movement Asked { get; private set; }

    /// <summary>Where a stroke went that ended between two directions.</summary>
    public Vector2? Vain { get; private set; }

    /// <summary>Where a finger tapped, in picture pixels from the bottom left.</summary>
    public Vector2? Tapped { get; private set; }

    public Strokes() => Order = -1;

    protected override void Update()
    {
        (Asked, Vain, Tapped) = (Movement.None, null, null);
        if (Lead() is not { } finger) return;
        if (finger.Phase == FingerPhase.Began) isAnswered = false;
        if (!isAnswered) Judge(finger);
        isAnswered |= !finger.IsDown;
    }

    static Finger? Lead()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger is { GaveWay: false, IsAtRest: false }) return finger;
        return null;
    }

    void Judge(Finger finger)
    {
        var way = finger.Position - finger.StartPosition;
        var length = way.Length() / Math.Min(Run.Screen.Width, Run.Screen.Height);
        var isLifted = finger.Phase == FingerPhase.Ended;
        if (length < (isLifted ? Least : Sure))
        {
            if (isLifted) Tapped = finger.Position;
        }
        else if (finger.Slant < MostSlant)
        {
            Asked = Direction(way);
            isAnswered = true;
        }
        else if (isLifted)
        {
            Vain = Vector2.Normalize(way);
        }
    }

    static Movement Direction(Vector2 way)
    {
        if (MathF.Abs(way.X) > MathF.Abs(way.Y)) return way.X < 0 ? Movement.Left : Movement.Right;
        return way.Y < 0 ? Movement.Down : Movement.Up;
    }
}
