using System.Numerics;

namespace Playhouse.Engine.Input;

/// <summary>A finger on the picture, or the left mouse button. Points are picture pixels from the bottom left.</summary>
public readonly record struct Finger
{
    const float RestTime = 0.7f;

    /// <summary>Counts from 0 and stays this finger's own until it is lifted.</summary>
    public int Number { get; init; }

    public FingerPhase Phase { get; init; }
    public Vector2 Position { get; init; }
    public Vector2 StartPosition { get; init; }

    /// <summary>The way since the last update.</summary>
    public Vector2 Delta { get; init; }

    /// <summary>Seconds since the press, also while game time stands still.</summary>
    public float Seconds { get; init; }

    /// <summary>Where the stroke goes, from the moment that it is long enough to tell.</summary>
    public SwipeDirection Swipe { get; init; }

    /// <summary>It has stayed where it came down, as a palm on the glass does.</summary>
    public bool IsAtRest => IsDown && Seconds > RestTime && Swipe == SwipeDirection.None;

    /// <summary>It was at rest when another came down on the game: who follows one finger does not follow this one.</summary>
    public bool GaveWay { get; init; }

    /// <summary>It gave way once and was followed again when the other was lifted, as after a stray touch. Who gives way twice is a palm.</summary>
    public bool HasReturned { get; init; }

    /// <summary>Degrees between the way since the press and the nearest axis, 0 to 45.</summary>
    public float Slant
    {
        get
        {
            var way = Vector2.Abs(Position - StartPosition);
            return float.RadiansToDegrees(MathF.Atan2(Math.Min(way.X, way.Y), Math.Max(way.X, way.Y)));
        }
    }

    public bool IsDown => Phase < FingerPhase.Ended;
}
