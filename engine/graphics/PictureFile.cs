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
        var levels = new PixelLevels(size.Width, size.Height, hasMipmaps);
        try
        {
            Decode(codec, size, levels[0]);
            return levels.Complete();
        }
        catch (InvalidDataException)
        {
            levels.Dispose(); // or other pictures would wait for its room
            throw;
        }
    }

    static unsafe void Decode(SKCodec codec, SKSizeI size, Span<uint> pixels)
    {
        fixed (uint* data = pixels)
        {
            var result = codec.GetPixels(new(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)data);
            if (result != SKCodecResult.Success) throw new InvalidDataException($"not a sound picture ({result})");
        }
    }

    /// <summary>Writes a PNG; pixels from the top left.</summary>
    public static void Save(string path, int width, int height, ReadOnlySpan<uint> pixels)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        MemoryMarshal.AsBytes(pixels).CopyTo(bitmap.GetPixelSpan());
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    static SKCodec Open(byte[] file)
    {
        var codec = SKCodec.Create(new MemoryStream(file)) ?? throw new InvalidDataException("not a picture");
        if (codec.Info is { Width: > 0 and <= LargestSide, Height: > 0 and <= LargestSide }) return codec;
        codec.Dispose();
        throw new InvalidDataException("the picture is too large");
    }
}
