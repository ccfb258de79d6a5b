/*
 * Converts vectors and rotations between System.Numerics and the physics library, and tests them
 * for finite numbers.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>The physics library has its own vectors of the same layout.</summary>
static class JitterValues
{
    /// <summary>
    /// Reinterprets the bits, so both types must keep the same size and field order.
    /// </summary>
    public static JVector ToJitter(this Vector3 value) => Unsafe.BitCast<Vector3, JVector>(value);
    public static JQuaternion ToJitter(this Quaternion value) => new(value.X, value.Y, value.Z, value.W);
    public static Vector3 ToNumerics(this JVector value) => Unsafe.BitCast<JVector, Vector3>(value);
    public static Quaternion ToNumerics(this JQuaternion value) => new(value.X, value.Y, value.Z, value.W);

    /// <summary>
    /// One sum is enough: NaN or infinity in any part carries through, and opposite infinities add
    /// up to NaN.
    /// </summary>
    public static bool IsFinite(this Vector3 value) => float.IsFinite(value.X + value.Y + value.Z);
    public static bool IsFinite(this Quaternion value) => float.IsFinite(value.X + value.Y + value.Z + value.W);
}
