using System.Runtime.InteropServices;
using SkiaSharp;

namespace Playhouse.Engine.Graphics;

/// <summary>PNG, WebP and JPEG files to and from pixels.</summary>
static class PictureFile
{
    const int LargestSide = 8192;

    public static (int Width, int Height, bool IsOpaque) Measure(byte[] file)
    {
        using var codec = Open(file);
        return (codec.Info.Width, codec.Info.Height, codec.Info.AlphaType == SKAlphaType.Opaque);
    }

    public static (int Width, int Height, uint[] Pixels) Decode(byte[] file)
    {
        using var codec = Open(file);
        var pixels = new uint[codec.Info.Width * codec.Info.Height];
        Decode(codec, codec.Info.Size, pixels);
        return (codec.Info.Width, codec.Info.Height, pixels);
    }

    /// <summary>The picture with its mipmaps; smaller than the file when a part of its size is enough and its kind can be read so.</summary>
    public static PixelLevels DecodeLevels(byte[] file, bool hasMipmaps, float part = 1)
    {
        using var codec = Open(file);
        var size = part < 1 ? codec.GetScaledDimensions(part) : codec.Info.Size;
        var shrinks = part < 1 && size == codec.Info.Size;
        if (shrinks) size = new(Math.Max(1, (int)MathF.Round(size.Width * part)), Math.Max(1, (int)MathF.Round(size.Height * part)));
        var levels = new PixelLevels(size.Width, size.Height, hasMipmaps);
        try
        {
            if (shrinks) Shrink(codec, size, levels[0]);
            else Decode(codec, size, levels[0]);
            return levels.Complete();
        }
        catch (InvalidDataException)
        {
            levels.Dispose(); // or other pictures would wait for its room
            throw;
        }
    }

    /// <summary>For files that can only be read as they are.</summary>
    static unsafe void Shrink(SKCodec codec, SKSizeI size, Span<uint> pixels)
    {
        using var whole = new PixelLevels(codec.Info.Width, codec.Info.Height, hasMipmaps: false);
        Decode(codec, codec.Info.Size, whole[0]);
        fixed (uint* from = whole[0], to = pixels)
        {
            using SKPixmap source = new(Format(codec.Info.Size), (nint)from), target = new(Format(size), (nint)to);
            source.ScalePixels(target, new SKSamplingOptions(SKCubicResampler.Mitchell));
        }
    }

    static SKImageInfo Format(SKSizeI size) => new(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    static unsafe void Decode(SKCodec codec, SKSizeI size, Span<uint> pixels)
    {
        fixed (uint* data = pixels)
        {
            var result = codec.GetPixels(Format(size), (nint)data);
            if (result != SKCodecResult.Success) throw new InvalidDataException($"not a sound picture ({result})");
        }
    }

    /// <summary>Writes a PNG; pixels from the top left.</summary>
    public static void Save(string path, int width, int height, ReadOnlySpan<uint> pixels)
    {
        using var bitmap = new SKBitmap(Format(new(width, height)));
        MemoryMarshal.AsBytes(pixels).CopyTo(bitmap.GetPixelSpan());
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    /// <summary>Skia gets a copy: for every piece of a stream it would call back.</summary>
    static SKCodec Open(byte[] file)
    {
        using var copy = SKData.CreateCopy(file);
        var codec = SKCodec.Create(copy) ?? throw new InvalidDataException("not a picture");
        if (codec.Info is { Width: > 0 and <= LargestSide, Height: > 0 and <= LargestSide }) return codec;
        codec.Dispose();
        throw new InvalidDataException("the picture is too large");
    }
}
