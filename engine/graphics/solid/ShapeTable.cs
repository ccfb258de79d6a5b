/*
 * Lays out the morph targets of one mesh as a texture buffer, filled once in the constructor and
 * bound by Use before the mesh is drawn.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>Morph targets (blend shapes): how far each shape moves each corner of a mesh, where vertex shaders read it.</summary>
sealed class ShapeTable
{
    /// <summary>Shapes that a mesh can have.</summary>
    public const int Most = 8;

    const int Unit = SolidShaders.ShapeUnit;

    readonly Gpu gpu;
    readonly GpuHandle buffer, texture;

    public ShapeTable(Gpu gpu, ModelForm form)
    {
        this.gpu = gpu;
        // Each corner has room for eight shapes of two rows, the move and the normal. Corners that
        // a shape doesn't list stay zero.
        var rows = new Vector4[form.Mesh.CornerCount * Most * 2];
        for (var shape = 0; shape < form.Morphs.Length; shape++)
        {
            var (_, corners, moves, normals) = form.Morphs[shape];
            for (var i = 0; i < corners.Length; i++)
            {
                // Corner 5 in shape 2 lands in rows (5 * 8 + 2) * 2 = 84 and 85; a ninth shape
                // would run into the next corner.
                var at = (corners[i] * Most + shape) * 2;
                (rows[at], rows[at + 1]) = (new(moves[i], 0), new(normals[i], 0));
            }
        }
        var gl = gpu.Gl;
        buffer = new(gpu, GpuKind.Buffer, gl.GenBuffer());
        texture = new(gpu, GpuKind.Texture, gl.GenTexture());
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer.Id);
        gl.BufferData(BufferTargetARB.TextureBuffer, (ReadOnlySpan<Vector4>)rows, BufferUsageARB.StaticDraw);
        // TexBuffer works on the bound texture, so binding comes first.
        Use();
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, buffer.Id);
    }

    public void Use()
    {
        gpu.State.SelectUnit(Unit);
        gpu.Gl.BindTexture(TextureTarget.TextureBuffer, texture.Id);
    }
}
