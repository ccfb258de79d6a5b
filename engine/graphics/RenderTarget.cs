using System.Numerics;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>A surface to draw to, smoothed at the edges. What was drawn can be used as a picture or read back.</summary>
public sealed class RenderTarget : IDisposable
{
    readonly Gpu gpu;
    readonly GpuHandle? drawn, colorBuffer, depthBuffer;
    readonly GpuHandle smooth;
    readonly GpuHandle picture;
    readonly bool topFirst;
    bool resolved = true;

    public RenderTarget(int width, int height) : this(Gpu.Current, width, height, samples: 4, topFirst: true) { }

    /// <param name="samples">1 for hard edges, 4 for soft ones.</param>
    internal unsafe RenderTarget(Gpu gpu, int width, int height, int samples, bool topFirst, bool hasDepth = true)
    {
        this.gpu = gpu;
        this.topFirst = topFirst;
        (Room, Width, Height, Samples) = ((width, height), width, height, samples);
        var gl = gpu.Gl;
        picture = new(gpu, GpuKind.Texture, gl.GenTexture());
        gpu.State.EditTexture(picture.Id);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        smooth = new(gpu, GpuKind.FrameBuffer, gl.GenFramebuffer());
        gpu.State.UseTarget(smooth.Id);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, picture.Id, 0);
        if (samples > 1)
        {
            drawn = new(gpu, GpuKind.FrameBuffer, gl.GenFramebuffer());
            gpu.State.UseTarget(drawn.Id);
            colorBuffer = Buffer(samples, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        }
        if (hasDepth) depthBuffer = Buffer(samples, InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment);
        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"The graphics card cannot draw to {width} x {height} pixels.");
        Texture = new(width, height, picture);
    }

    /// <summary>The most that can be drawn.</summary>
    internal (int Width, int Height) Room { get; }

    public int Width { get; private set; }
    public int Height { get; private set; }
    internal int Samples { get; }

    /// <summary>Solid things or lines were drawn with one sample a pixel. Pictures and letters bring soft edges, and are better left alone.</summary>
    internal bool HasJaggedEdges { get; set; }

    /// <summary>Whether the first row in memory is the upper one, as in pictures from files.</summary>
    internal bool TopFirst => topFirst;

    /// <summary>What was drawn, as a picture.</summary>
    public Texture Texture { get; }

    /// <summary>What part of <see cref="Texture"/> was drawn to: all, or a corner without the last half pixel, which mixes with what lies beside it.</summary>
    internal Vector2 Drawn => new(Part(Width, Room.Width), Part(Height, Room.Height));

    /// <summary>All pixels from the top left; waits until they are drawn.</summary>
    public unsafe uint[] Read()
    {
        Resolve();
        gpu.State.UseTarget(smooth.Id);
        var pixels = new uint[Width * Height];
        fixed (uint* data = pixels) gpu.Gl.ReadPixels(0, 0, (uint)Width, (uint)Height, PixelFormat.Rgba, PixelType.UnsignedByte, data);
        if (topFirst) return pixels;
        var upright = new uint[pixels.Length];
        for (var y = 0; y < Height; y++) pixels.AsSpan(y * Width, Width).CopyTo(upright.AsSpan((Height - 1 - y) * Width));
        return upright;
    }

    /// <summary>Writes a PNG.</summary>
    public void Save(string path) => PictureFile.Save(path, Width, Height, Read());

    public void Dispose()
    {
        drawn?.Dispose();
        colorBuffer?.Dispose();
        depthBuffer?.Dispose();
        smooth.Dispose();
        picture.Dispose();
    }

    /// <summary>Draws fewer pixels, into a corner: a new surface would take a moment.</summary>
    /// <param name="scale">Part of the width and height, up to 1.</param>
    internal void DrawPart(float scale) => (Width, Height) = (Scaled(Room.Width, scale), Scaled(Room.Height, scale));

    internal static int Scaled(int side, float scale) => Math.Max(1, (int)MathF.Round(side * scale));

    /// <summary>From here on everything is drawn to this surface.</summary>
    internal void Use()
    {
        gpu.State.UseTarget((drawn ?? smooth).Id);
        gpu.State.SetViewport(0, 0, Width, Height);
        resolved = drawn == null;
    }

    /// <summary>Smooths the edges of what was drawn, into the picture.</summary>
    internal void Resolve()
    {
        if (resolved) return;
        resolved = true;
        var gl = gpu.Gl;
        gpu.State.ClearScissor();
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, drawn!.Id);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, smooth.Id);
        gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        gpu.State.TargetLost();
    }

    static float Part(int drawn, int side) => drawn == side ? 1 : (drawn - 0.5f) / side;

    GpuHandle Buffer(int samples, InternalFormat format, FramebufferAttachment place)
    {
        var gl = gpu.Gl;
        var buffer = new GpuHandle(gpu, GpuKind.RenderBuffer, gl.GenRenderbuffer());
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer.Id);
        if (samples > 1) gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)Width, (uint)Height);
        else gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, format, (uint)Width, (uint)Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer.Id);
        return buffer;
    }
}
