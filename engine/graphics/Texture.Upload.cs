using Silk.NET.OpenGL;
using Rectangle = System.Drawing.Rectangle;

namespace Playhouse.Engine.Graphics;

/// <summary>How pixels reach the graphics card: all of them once, and afterwards only the rectangle that changed.</summary>
public sealed partial class Texture
{
    GpuHandle? handle;
    bool samplingChanged;

    /// <summary>The pixels and their mipmaps; kept only for a picture that changes.</summary>
    uint[][]? levels;

    Rectangle changed;

    /// <summary>All pixels, to be changed within a rectangle that may reach beyond the edges. Only that rectangle is uploaded; nothing is allocated.</summary>
    public Span<uint> Update(int x, int y, int width, int height)
    {
        levels ??= MakeLevels();
        (pixels, decoding, Shared) = (levels[0], null, SharedPlace.Never);
        var part = Rectangle.Intersect(new(x, y, width, height), new(0, 0, Width, Height));
        if (HasPixels(part)) changed = HasPixels(changed) ? Rectangle.Union(changed, part) : part;
        return pixels;
    }

    /// <summary>All pixels, to be changed anywhere.</summary>
    public Span<uint> Update() => Update(0, 0, Width, Height);

    internal uint Prepare(Gpu gpu)
    {
        if (handle == null) UploadAll(gpu);
        if (HasPixels(changed)) UploadChanged(gpu);
        if (samplingChanged) SetSampling(gpu);
        return handle!.Id;
    }

    uint[][] MakeLevels() => decoding?.Result ?? (Hard ? [LoadPixels()] : Mipmaps.Of(Width, Height, LoadPixels()));

    unsafe void UploadAll(Gpu gpu)
    {
        var all = levels ?? MakeLevels();
        handle = new(gpu, GpuKind.Texture, gpu.Gl.GenTexture());
        gpu.State.EditTexture(handle.Id);
        for (var i = 0; i < all.Length; i++)
        {
            var (width, height) = ((uint)Math.Max(1, Width >> i), (uint)Math.Max(1, Height >> i));
            fixed (uint* data = all[i])
                gpu.Gl.TexImage2D(TextureTarget.Texture2D, i, InternalFormat.Rgba8, width, height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, data);
        }
        (decoding, samplingChanged) = (null, true);
        if (path != null && levels == null) pixels = null;
    }

    unsafe void UploadChanged(Gpu gpu)
    {
        var gl = gpu.Gl;
        gpu.State.EditTexture(handle!.Id);
        var part = changed;
        for (var i = 0; i < levels!.Length && HasPixels(part); i++)
        {
            var (width, height) = (Math.Max(1, Width >> i), Math.Max(1, Height >> i));
            gl.PixelStore(PixelStoreParameter.UnpackRowLength, width);
            fixed (uint* first = &levels[i][part.Y * width + part.X])
                gl.TexSubImage2D(TextureTarget.Texture2D, i, part.X, part.Y, (uint)part.Width, (uint)part.Height, PixelFormat.Rgba, PixelType.UnsignedByte, first);
            part = Mipmaps.Half(part, width, height);
            if (i + 1 < levels.Length) Mipmaps.Halve(levels[i], width, height, levels[i + 1], part);
        }
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
        changed = default;
    }

    void SetSampling(Gpu gpu)
    {
        samplingChanged = false;
        gpu.State.EditTexture(handle!.Id);
        var wrap = (int)(Repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapS, wrap);
        Set(TextureParameterName.TextureWrapT, wrap);
        Set(TextureParameterName.TextureMinFilter, (int)(Hard ? TextureMinFilter.Nearest : TextureMinFilter.LinearMipmapLinear));
        Set(TextureParameterName.TextureMagFilter, (int)(Hard ? TextureMagFilter.Nearest : TextureMagFilter.Linear));

        void Set(TextureParameterName what, int value) => gpu.Gl.TexParameter(TextureTarget.Texture2D, what, value);
    }

    static bool HasPixels(Rectangle part) => part.Width > 0 && part.Height > 0;
}
