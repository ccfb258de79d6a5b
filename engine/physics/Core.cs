using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>A shape made a little smaller: it meets what its body runs into, but not what the body rests on or slides along.</summary>
readonly struct Core : ISupportMappable
{
    /// <summary>How much smaller on each side: deeper than resting things lie in each other, but only a part of a small thing.</summary>
    const float Skin = 0.025f, LargestSkinPart = 0.25f;

    readonly RigidBodyShape shape;
    readonly JVector middle, scale;

    public Core(RigidBodyShape shape)
    {
        this.shape = shape;
        shape.GetCenter(out middle);
        var half = HalfSize(shape);
        scale = new(Shrink(half.X), Shrink(half.Y), Shrink(half.Z));
    }

    public Core(RigidBodyShape shape, float part) : this(shape) => scale = new(part);

    public static float SmallestRadius(List<RigidBodyShape> shapes)
    {
        var smallest = float.PositiveInfinity;
        foreach (var shape in shapes)
        {
            var half = HalfSize(shape);
            smallest = MathF.Min(MathF.Min(smallest, half.X), MathF.Min(half.Y, half.Z));
        }
        return smallest;
    }

    public void SupportMap(in JVector direction, out JVector result)
    {
        shape.SupportMap(Times(direction, scale), out result);
        result = middle + Times(result - middle, scale);
    }

    public void GetCenter(out JVector point) => point = middle;

    static JVector HalfSize(RigidBodyShape shape)
    {
        shape.CalculateBoundingBox(JQuaternion.Identity, JVector.Zero, out var box);
        return (box.Max - box.Min) * 0.5f;
    }

    static float Shrink(float half) => 1 - MathF.Min(LargestSkinPart, Skin / half);

    static JVector Times(in JVector a, in JVector b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);
}
