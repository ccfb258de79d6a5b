/*
 * Keeps a clip beside the model movement and the properties that Figure.Bind found for it, and
 * settles the length of a round once.
 */
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Animation;

/// <summary>A clip together with the model and the objects that it moves.</summary>
sealed class BoundClip
{
    const float Shortest = 0.001f, Empty = 1;

    public readonly MotionClip Clip;
    public readonly ModelClip? Moves;
    public readonly (Curve Curve, MovedProperty Target)[] Curves;

    /// <summary>Seconds.</summary>
    public readonly float Length;

    public BoundClip(MotionClip clip, ModelClip? moves, (Curve, MovedProperty)[] curves)
    {
        (Clip, Moves, Curves) = (clip, moves, curves);
        var length = clip.SetLength ?? MathF.Max(clip.Curves.Length, moves?.Length ?? 0);
        // Comes out above 0 even for an empty clip, so Playing can divide by it.
        Length = length > 0 ? MathF.Max(length, Shortest) : Empty;
    }
}
