namespace Playhouse.Engine.Graphics;

/// <summary>Some triangles to draw. Items that are equal are drawn in one call.</summary>
readonly record struct SolidItem(GpuMesh Mesh, int First, int Count, Texture? Texture, Paint? Paint, bool Skinned, bool Mirrored, bool Casts, bool Seen)
{
    /// <summary>Brings equal items together; what is rarely changed on the card comes first.</summary>
    public ulong Key =>
        (Seen ? 0ul : 1ul << 63) | (Skinned ? 1ul << 62 : 0) | (Mirrored ? 1ul << 61 : 0) | (Casts ? 1ul << 60 : 0)
        | ((Paint?.Turn.Number ?? 0) & 0xFF) << 52 | ((Texture?.Turn.Number ?? 0) & 0xFFFF) << 36 | (Mesh.Turn.Number & 0xFFFF) << 20
        | (uint)First & 0xFFFFF;
}
