/*
 * Holds a square depth texture and the frame buffer that draws into it. A shadow pass calls Begin,
 * sends the light's matrix and draws the casters; later Use puts the finished map on a texture
 * unit for the solid shaders. The size is fixed, so another size needs another map.
 */
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>How far away from a light the nearest thing is, for every direction that the light shines in.</summary>
sealed class ShadowMap
{
    readonly Gpu gpu;
    readonly GpuHandle texture, frame;

    public unsafe ShadowMap(Gpu gpu, int size)
    {
        this.gpu = gpu;
        Size = size;
        var gl = gpu.Gl;
        texture = new(gpu, GpuKind.Texture, gl.GenTexture());
        gpu.State.EditTexture(texture.Id);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, (uint)size, (uint)size, 0,
            PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        // Reading the map answers how a given depth compares with the stored one, not the depth
        // itself; with linear filtering, neighbouring answers can blend into a softer edge.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)TextureCompareMode.CompareRefToTexture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareFunc, (int)DepthFunction.Lequal);
        frame = new(gpu, GpuKind.FrameBuffer, gl.GenFramebuffer());
        gpu.State.UseTarget(frame.Id);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, texture.Id, 0);
        // Only depth is attached, so drawing and reading of colour are turned off.
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
    }

    public int Size { get; }

    /// <summary>Everything is drawn into the map from here on, away from the light.</summary>
    public void Begin()
    {
        gpu.State.Begin(null);
        // Neither map may stay bound for reading while one is drawn into: OpenGL leaves the result
        // undefined.
        gpu.State.BindTexture(0, SolidShaders.ShadowUnit);
        gpu.State.BindTexture(0, SolidShaders.SkyShadowUnit);
        gpu.State.UseTarget(frame.Id);
        gpu.State.SetViewport(0, 0, Size, Size);
        // Clearing obeys the scissor and the depth mask, so both are set before it.
        gpu.State.ClearScissor();
        gpu.State.SetDepth(true, true);
        gpu.State.SetCull(false);
        gpu.Gl.Clear(ClearBufferMask.DepthBufferBit);
    }

    public void Use(int unit) => gpu.State.BindTexture(texture.Id, unit);
}
