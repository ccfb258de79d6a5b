using Playhouse.Engine.Content;

namespace Playhouse.Engine.Graphics;

/// <summary>A picture that can be drawn. Pixels are four bytes, red first, multiplied by opacity, from the top left.</summary>
public sealed partial class Texture : IContent<Texture>, ISettles
{
    readonly string? path;

    /// <summary>The picture as it came, when it lies in no file of its own.</summary>
    readonly byte[]? packed;

    uint[]? pixels;

    /// <summary>Where this picture lies in the texture that small pictures share; only what does not change moves in.</summary>
    internal SharedPlace Shared;

    internal DrawTurn Turn;

    Texture(int width, int height, uint[]? pixels, string? path, byte[]? packed = null)
    {
        (Width, Height, this.pixels, this.path, this.packed) = (width, height, pixels, path, packed);
        if (path == null) Shared = SharedPlace.Never;
    }

    /// <summary>A picture that lives in an own target on the graphics card.</summary>
    internal Texture(int width, int height, GpuHandle handle) : this(width, height, null, (string?)null) => this.handle = handle;

    public static string Folder => "pictures";
    public static string[] Endings => [".png", ".webp", ".jpg"];

    /// <summary>The name of its file without the ending; "" for one that has no file.</summary>
    public string Name => Path.GetFileNameWithoutExtension(path) ?? "";

    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Repeats beyond its edges instead of stretching the last pixel.</summary>
    public bool Repeats
    {
        get;
        set
        {
            if (field == value) return;
            (field, samplingChanged) = (value, true);
            Shared = SharedPlace.Never;
        }
    }

    /// <summary>Hard pixels instead of soft ones.</summary>
    public bool Hard { get; init; }

    /// <summary>Known to let nothing shine through.</summary>
    internal bool IsOpaque { get; private init; }

    /// <summary>All pixels. Kept in memory from the first call on.</summary>
    public ReadOnlySpan<uint> Pixels => pixels = LoadPixels();

    /// <summary>Its upper edge is not mixed with its lower one.</summary>
    internal bool OnlyAcross { get; private set; }

    /// <summary>A file of the pictures folder that <see cref="Repeats"/>: for tiled and scrolling textures.</summary>
    /// <param name="onlyAcross">To the sides, not up and down.</param>
    public static Texture Repeating(string name, bool onlyAcross = false)
    {
        var picture = Run.Current.Content.Get<Texture>(name);
        (picture.OnlyAcross, picture.Repeats) = (onlyAcross, true);
        return picture;
    }

    /// <summary>A picture of one colour.</summary>
    public static Texture Plain(Color color, int width = 1, int height = 1)
    {
        var pixels = new uint[width * height];
        Array.Fill(pixels, color.Packed);
        return new(width, height, pixels, null);
    }

    /// <summary>A picture made by the program; the pixels become the picture's own.</summary>
    /// <param name="shares">It never changes and may lie in the texture that small pictures share.</param>
    public static Texture FromPixels(int width, int height, uint[] pixels, bool repeats = false, bool hard = false, bool shares = false)
    {
        if (pixels.Length != width * height) throw new ArgumentException($"{width} x {height} pixels are not {pixels.Length}.");
        return new(width, height, pixels, null) { Shared = shares ? default : SharedPlace.Never, Repeats = repeats, Hard = hard };
    }

    /// <summary>A picture from the bytes of a PNG, WebP or JPEG file, as downloads bring them.</summary>
    /// <param name="mostPixels">A larger picture is refused before it takes any memory.</param>
    public static Texture Decode(byte[] file, int mostPixels = int.MaxValue)
    {
        var size = PictureFile.Measure(file);
        if (size.Width * size.Height > mostPixels) throw new InvalidDataException("the picture is too large");
        var (width, height, pixels) = PictureFile.Decode(file);
        return new(width, height, pixels, null);
    }

    /// <summary>A picture that stays packed until it is seen, as the surfaces of models do.</summary>
    internal static Texture Packed(byte[] file)
    {
        var (width, height, isOpaque) = PictureFile.Measure(file);
        return new(width, height, null, null, file) { IsOpaque = isOpaque, Repeats = true };
    }

    /// <summary>Only the size is known at once; the pixels come when somebody is about to see them.</summary>
    public static Texture Read(string path, byte[] data)
    {
        var (width, height, isOpaque) = PictureFile.Measure(data);
        return new(width, height, null, path) { IsOpaque = isOpaque };
    }

    public static Texture StandIn(string path) => new(64, 64, Dots(64, 64), null);

    uint[] LoadPixels()
    {
        if (pixels != null) return pixels;
        return IsPacked ? PictureFile.Decode(ReadFile()).Pixels
            : throw new InvalidOperationException("The pixels of a render target are read with RenderTarget.Read().");
    }

    bool IsPacked => path != null || packed != null;

    byte[] ReadFile() => packed ?? File.ReadAllBytes(path!);

    /// <summary>A friendly dotted card: clearly a stand-in for developers, harmless for a child.</summary>
    static uint[] Dots(int width, int height)
    {
        var pixels = new uint[width * height];
        for (var i = 0; i < pixels.Length; i++)
        {
            var (x, y) = (i % width % 32 - 16, i / width % 32 - 16);
            pixels[i] = (x * x + y * y < 64 ? new Color(0xF2548B) : new Color(0xFFF6E3)).Packed;
        }
        return pixels;
    }
}
