/*
 * Collects bone matrices and shape strengths in one array and sends them to a texture buffer in
 * one go. Each Add answers the slot where its data begins, which SolidInstance carries to the
 * shader. Clear starts a new collection, and Send must follow the last Add and precede the
 * drawing.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>For skinning: bones of all figures that one camera sees, three rows each, and the shapes of their faces, where vertex shaders read them.</summary>
sealed class SkeletonBuffer
{
    const int Unit = SolidShaders.SkeletonUnit, FirstRoom = 3 * 64;

    readonly Gpu gpu;
    readonly GpuHandle buffer, texture;
    Vector4[] rows = new Vector4[FirstRoom];
    /// <summary>
    /// Counts slots of three rows, not rows.
    /// </summary>
    int count;
    nuint room;

    public SkeletonBuffer(Gpu gpu)
    {
        this.gpu = gpu;
        var gl = gpu.Gl;
        buffer = new(gpu, GpuKind.Buffer, gl.GenBuffer());
        texture = new(gpu, GpuKind.Texture, gl.GenTexture());
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer.Id);
        gl.BufferData(BufferTargetARB.TextureBuffer, (ReadOnlySpan<Vector4>)rows, BufferUsageARB.StreamDraw);
        gpu.State.SelectUnit(Unit);
        gl.BindTexture(TextureTarget.TextureBuffer, texture.Id);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, buffer.Id);
    }

    public void Clear() => count = 0;

    /// <summary>While it is empty.</summary>
    public void GiveRoomBack() => (rows, room) = (new Vector4[FirstRoom], 0);

    public int Add(ReadOnlySpan<Matrix4x4> bones)
    {
        var first = count;
        // With 192 rows and 60 slots taken, 30 more bones need 270 rows, so the array doubles to
        // 384; 100 more need 480 and get just that.
        if ((count + bones.Length) * 3 > rows.Length) Array.Resize(ref rows, Math.Max(rows.Length * 2, (count + bones.Length) * 3));
        foreach (ref readonly var m in bones)
        {
            // Each row is a column of the matrix, so its dot product with (x, y, z, 1) gives one
            // coordinate. The fourth column is left out, as it is constant for moves, turns and
            // scales.
            rows[count * 3] = new(m.M11, m.M21, m.M31, m.M41);
            rows[count * 3 + 1] = new(m.M12, m.M22, m.M32, m.M42);
            rows[count * 3 + 2] = new(m.M13, m.M23, m.M33, m.M43);
            count++;
        }
        return first;
    }

    /// <summary>How strongly each of a figure's shapes shows: they take the room of one bone.</summary>
    public int Add(ReadOnlySpan<float> shapes)
    {
        Span<float> all = stackalloc float[ShapeTable.Most];
        // Throws if there are more than ShapeTable.Most strengths.
        shapes.CopyTo(all);
        if ((count + 1) * 3 > rows.Length) Array.Resize(ref rows, rows.Length * 2);
        (rows[count * 3], rows[count * 3 + 1]) = (new(all[..4]), new(all[4..]));
        // Two of the slot's three rows are filled; the slot stays whole so that bones after it
        // still start at a multiple of three.
        return count++;
    }

    public void Send()
    {
        if (count == 0) return;
        gpu.Gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer.Id);
        GpuMesh.Send<Vector4>(gpu.Gl, BufferTargetARB.TextureBuffer, rows.AsSpan(0, count * 3), streams: true, ref room);
    }
}
