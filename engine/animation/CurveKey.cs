using System.Numerics;

namespace Playhouse.Engine.Animation;

/// <summary>A value at a moment of a curve. Between keys the value flows smoothly, unless an ease says how this key is reached.</summary>
public readonly record struct CurveKey(float Time, Vector4 Value, Ease? Ease = null)
{
    public static implicit operator CurveKey((float Time, float Value) key) => new(key.Time, new(key.Value, 0, 0, 0));
    public static implicit operator CurveKey((float Time, float Value, Ease Ease) key) => new(key.Time, new(key.Value, 0, 0, 0), key.Ease);
    public static implicit operator CurveKey((float Time, Vector3 Value) key) => new(key.Time, new(key.Value, 0));
    public static implicit operator CurveKey((float Time, Vector3 Value, Ease Ease) key) => new(key.Time, new(key.Value, 0), key.Ease);
}
