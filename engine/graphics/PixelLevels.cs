using System.Numerics;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// The pixels of a picture on their way to the card, with its mipmaps. They lie outside of the memory that is collected:
/// a new scene brings a hundred megabytes of them for a moment.
/// </summary>
sealed unsafe class PixelLevels : IDisposable
{
    static long allBytes;

    readonly int[] starts;
    readonly long bytes;
    uint* pixels;

    public PixelLevels(int width, int height, bool hasMipmaps)
    {
        (Width, Height) = (width, height);
        starts = new int[hasMipmaps ? BitOperations.Log2((uint)Math.Max(width, height)) + 1 : 1];
        var length = 0;
        for (var level = 0; level < starts.Length; level++)
        {
            starts[level] = length;
            var size = SizeOf(level);
            length += size.Width * size.Height;
        }
        bytes = length * (long)sizeof(uint);
        pixels = (uint*)NativeMemory.Alloc((nuint)bytes);
        Interlocked.Add(ref allBytes, bytes);
    }

    ~PixelLevels() => Free();

    /// <summary>What all pictures on their way take now.</summary>
    public static long AllBytes => Interlocked.Read(ref allBytes);

    public int Width { get; }
    public int Height { get; }
    public int Count => starts.Length;

    /// <summary>Valid until this is disposed of.</summary>
    public Span<uint> this[int level]
    {
        get
        {
            var (width, height) = SizeOf(level);
            return new(pixels + starts[level], width * height);
        }
    }

    public (int Width, int Height) SizeOf(int level) => (Math.Max(1, Width >> level), Math.Max(1, Height >> level));

    /// <summary>Makes the mipmaps from the picture itself.</summary>
    public PixelLevels Complete()
    {
        for (var level = 1; level < Count; level++)
        {
            var (width, height) = SizeOf(level - 1);
            Mipmaps.Halve(this[level - 1], width, height, this[level]);
        }
        return this;
    }

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
        Unpacker.GoOn();
    }

    void Free()
    {
        if (pixels == null) return;
        NativeMemory.Free(pixels);
        pixels = null;
        Interlocked.Add(ref allBytes, -bytes);
    }
}
