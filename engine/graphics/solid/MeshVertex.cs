using System.Numerics;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>A corner of a solid thing.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct MeshVertex(Vector3 Position, Direction Normal, Vector2 Uv, uint Color = uint.MaxValue)
{
    internal static readonly VertexInput[] Layout = [new(0, 3), new(1, 4, VertexNumber.Direction), new(2, 2), new(3, 4, VertexNumber.Fraction)];
}

/// <summary>The four bones that move a corner, a byte each, and how much each of them counts.</summary>
[StructLayout(LayoutKind.Sequential)]
record struct BoneShares(uint Bones, uint Weights)
{
    internal static readonly VertexInput[] Layout = [new(4, 4, VertexNumber.Whole), new(5, 4, VertexNumber.Fraction)];
}
