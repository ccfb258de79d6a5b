using System.Numerics;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>A corner of a solid thing. Bones and weights are four bytes each and stay zero without a skeleton.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct MeshVertex(Vector3 Position, Vector3 Normal, Vector2 Uv, uint Color = uint.MaxValue, uint Bones = 0, uint Weights = 0)
{
    internal static readonly VertexInput[] Layout =
    [
        new(0, 3), new(1, 3), new(2, 2), new(3, 4, VertexNumber.Fraction), new(4, 4, VertexNumber.Whole), new(5, 4, VertexNumber.Fraction),
    ];
}
