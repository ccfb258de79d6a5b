using Playhouse.Engine.Content;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>A picture that can be drawn. Pixels are four bytes, red first, multiplied by opacity, from the top left.</summary>
public sealed class Texture : IContent<Texture>, ISettles
{
    readonly string? path;
    Task<uint[][]>? decoding;
    uint[]? pixels;
    bool changed = true;
    GpuHandle? handle;

    /// <summary>Where this picture lies in the texture that small pictures share; only what does not change moves in.</summary>
    internal SharedPlace Shared;

    Texture(int width, int height, uint[]? pixels, string? path)
    {
        (Width, Height, this.pixels, this.path) = (width, height, pixels, path);
        if (path == null) Shared = SharedPlace.Never;
    }

    /// <summary>A picture that lives in an own target on the graphics card.</summary>
    internal Texture(int width, int height, GpuHandle handle) : this(width, height, null, (string?)null)
    {
        this.handle = handle;
        changed = false;
    }

    public static string Folder => "pictures";
    public static string[] Endings => [".png", ".jpg"];

    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Repeats beyond its edges instead of stretching the last pixel.</summary>
    public bool Repeats { get; init; }

    /// <summary>Hard pixels instead of soft ones.</summary>
    public bool Hard { get; init; }

    /// <summary>All pixels. Kept in memory from the first call on.</summary>
    public ReadOnlySpan<uint> Pixels => pixels = LoadPixels();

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
        return new(width, height, pixels, null) { Repeats = repeats, Hard = hard, Shared = shares ? default : SharedPlace.Never };
    }

    /// <summary>A picture from the bytes of a PNG or JPEG file, as downloads bring them.</summary>
    public static Texture Decode(byte[] file, bool repeats = false)
    {
        var (width, height, pixels) = PictureFile.Decode(file);
        return new(width, height, pixels, null) { Repeats = repeats };
    }

    /// <summary>Only the size is known at once; pixels are decoded beside, all pictures of a scene at the same time.</summary>
    public static Texture Read(string path, byte[] data)
    {
        var (width, height) = PictureFile.Measure(data);
        var picture = new Texture(width, height, null, path);
        if (!Run.Exists || !Run.Current.Settings.CanDraw) return picture;
        var (log, asker) = (Run.Current.Log, ContentStore.Asker);
        picture.decoding = Task.Run(() =>
        {
            try
            {
                return SmallerVersions.Of(width, height, PictureFile.Decode(data).Pixels);
            }
            catch (Exception error)
            {
                log.Error($"picture \"{path}\" cannot be read{asker}: {error.Message}");
                return SmallerVersions.Of(width, height, Dots(width, height));
            }
        });
        return picture;
    }

    public static Texture StandIn(string path) => new(64, 64, Dots(64, 64), null);

    /// <summary>Changes pixels; the graphics card gets them before the picture is drawn next.</summary>
    public void Update(Action<uint[]> change)
    {
        change(pixels = LoadPixels());
        decoding = null;
        changed = true;
        Shared = SharedPlace.Never;
    }

    bool ISettles.Settle()
    {
        if (decoding is { IsCompleted: false }) return false;
        if (Run.Current.Settings.CanDraw) Prepare(Gpu.Current);
        return true;
    }

    internal uint Prepare(Gpu gpu)
    {
        if (!changed && handle != null) return handle.Id;
        Upload(gpu);
        return handle!.Id;
    }

    unsafe void Upload(Gpu gpu)
    {
        var versions = decoding?.Result ?? (Hard ? [LoadPixels()] : SmallerVersions.Of(Width, Height, LoadPixels()));
        var gl = gpu.Gl;
        var isNew = handle == null;
        handle ??= new(gpu, GpuKind.Texture, gl.GenTexture());
        gpu.State.BindTexture(handle.Id, 0);
        for (var i = 0; i < versions.Length; i++)
        {
            var (width, height) = ((uint)Math.Max(1, Width >> i), (uint)Math.Max(1, Height >> i));
            fixed (uint* data = versions[i])
            {
                if (isNew) gl.TexImage2D(TextureTarget.Texture2D, i, InternalFormat.Rgba8, width, height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, data);
                else gl.TexSubImage2D(TextureTarget.Texture2D, i, 0, 0, width, height, PixelFormat.Rgba, PixelType.UnsignedByte, data);
            }
        }
        if (isNew) SetSampling(gl);
        changed = false;
        decoding = null;
        if (path != null) pixels = null;
    }

    void SetSampling(GL gl)
    {
        var wrap = (int)(Repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)(Hard ? TextureMinFilter.Nearest : TextureMinFilter.LinearMipmapLinear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)(Hard ? TextureMagFilter.Nearest : TextureMagFilter.Linear));
    }

    uint[] LoadPixels()
    {
        if (pixels != null) return pixels;
        if (decoding != null) return decoding.Result[0];
        if (path == null) throw new InvalidOperationException("The pixels of a render target are read with RenderTarget.Read().");
        return PictureFile.Decode(File.ReadAllBytes(path)).Pixels;
    }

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
