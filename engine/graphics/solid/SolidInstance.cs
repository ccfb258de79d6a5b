/*
 * Packs the place, colour, surface and texture settings of one drawn part into six vectors that
 * the vertex shader reads once per instance.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>What differs between the instances of one mesh, as it lies on the card.</summary>
[StructLayout(LayoutKind.Sequential)]
struct SolidInstance
{
    /// <summary>
    /// Must match the fields below in order and number: six inputs of four floats, 96 bytes per
    /// instance.
    /// </summary>
    public static readonly VertexInput[] Layout = [new(6, 4), new(7, 4), new(8, 4), new(9, 4), new(10, 4), new(11, 4)];

    public Vector4 PlaceX, PlaceY, PlaceZ, Tint, Surface, TexturePlace;

    public SolidInstance(SolidVisual visual, in Matrix4x4 toWorld, Color tint, Material material, int firstBone, int shapes)
    {
        // Columns of the matrix become rows, as in SkeletonBuffer.
        PlaceX = new(toWorld.M11, toWorld.M21, toWorld.M31, toWorld.M41);
        PlaceY = new(toWorld.M12, toWorld.M22, toWorld.M32, toWorld.M42);
        PlaceZ = new(toWorld.M13, toWorld.M23, toWorld.M33, toWorld.M43);
        Tint = new(tint.R, tint.G, tint.B, tint.A);
        // The two slots travel as floats; -1 means no skeleton or no shapes.
        Surface = new(material.Gloss, material.Glow, firstBone, shapes);
        TexturePlace = new(visual.TextureScale, visual.TextureOffset.X, visual.TextureOffset.Y);
    }
}
