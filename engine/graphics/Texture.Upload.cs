using Playhouse.Engine.Content;
using Silk.NET.OpenGL;
using Rectangle = System.Drawing.Rectangle;

namespace Playhouse.Engine.Graphics;

/// <summary>How pixels reach the graphics card: all of them once, and afterwards only the rectangle that changed.</summary>
public sealed partial class Texture
{
    /// <summary>So many pixels are uploaded in about a millisecond.</summary>
    const int SlicePixels = 100_000;

    GpuHandle? handle;
    bool samplingChanged;

    /// <summary>The pixels and their mipmaps; kept only for a picture that changes.</summary>
    uint[][]? levels;

    Rectangle changed;

    /// <summary>During the first upload: its pixels, and the mipmap and row that are next.</summary>
    (uint[][] Levels, int Level, int Row)? sending;

    /// <summary>All pixels, to be changed within a rectangle that may reach beyond the edges. Only that rectangle is uploaded; nothing is allocated.</summary>
    public Span<uint> Update(int x, int y, int width, int height)
    {
        levels ??= sending?.Levels ?? MakeLevels();
        (pixels, decoding, Shared) = (levels[0], null, SharedPlace.Never);
        var part = Rectangle.Intersect(new(x, y, width, height), new(0, 0, Width, Height));
        if (HasPixels(part)) changed = HasPixels(changed) ? Rectangle.Union(changed, part) : part;
        return pixels;
    }

    /// <summary>All pixels, to be changed anywhere.</summary>
    public Span<uint> Update() => Update(0, 0, Width, Height);

    internal uint Prepare(Gpu gpu)
    {
        while (!IsUploaded) UploadSlice(gpu);
        if (HasPixels(changed)) UploadChanged(gpu);
        if (samplingChanged) SetSampling(gpu);
        return handle!.Id;
    }

    Settling ISettles.Settle()
    {
        if (IsUploaded || !Run.Current.Settings.CanDraw) return Settling.Done;
        if (decoding is { IsCompleted: false }) return Settling.Waits;
        UploadSlice(Gpu.Current);
        return IsUploaded ? Settling.Done : Settling.Works;
    }

    bool IsUploaded => handle != null && sending == null;

    uint[][] MakeLevels() => decoding?.Result ?? (Hard ? [LoadPixels()] : Mipmaps.Of(Width, Height, LoadPixels()));

    /// <summary>A large picture goes in slices, so that whatever moves meanwhile does not stumble.</summary>
    unsafe void UploadSlice(Gpu gpu)
    {
        var (all, level, row) = sending ?? (levels ?? MakeLevels(), 0, 0);
        if (handle == null) MakeRoom(gpu, all.Length);
        var (width, height) = SizeOf(level);
        var rows = Math.Clamp(SlicePixels / width, 1, height - row);
        gpu.State.EditTexture(handle!.Id);
        fixed (uint* first = &all[level][row * width])
            gpu.Gl.TexSubImage2D(TextureTarget.Texture2D, level, 0, row, (uint)width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, first);
        sending = row + rows < height ? (all, level, row + rows) : (all, level + 1, 0);
        if (sending.Value.Level < all.Length) return;
        (sending, decoding) = (null, null);
        if (path != null && levels == null) pixels = null;
    }

    unsafe void MakeRoom(Gpu gpu, int levelCount)
    {
        handle = new(gpu, GpuKind.Texture, gpu.Gl.GenTexture());
        SetSampling(gpu);
        for (var level = 0; level < levelCount; level++)
        {
            var (width, height) = SizeOf(level);
            gpu.Gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, null);
        }
    }

    (int Width, int Height) SizeOf(int level) => (Math.Max(1, Width >> level), Math.Max(1, Height >> level));

    unsafe void UploadChanged(Gpu gpu)
    {
        var gl = gpu.Gl;
        gpu.State.EditTexture(handle!.Id);
        var part = changed;
        for (var i = 0; i < levels!.Length && HasPixels(part); i++)
        {
            var (width, height) = SizeOf(i);
            gl.PixelStore(PixelStoreParameter.UnpackRowLength, width);
            fixed (uint* first = &levels[i][part.Y * width + part.X])
                gl.TexSubImage2D(TextureTarget.Texture2D, i, part.X, part.Y, (uint)part.Width, (uint)part.Height,
                    PixelFormat.Rgba, PixelType.UnsignedByte, first);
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
