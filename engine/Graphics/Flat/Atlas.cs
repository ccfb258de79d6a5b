using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// One large texture that small pictures and letters share, so that they can be drawn together. A picture moves in after
/// the frame that first showed it. When the room is used up, it starts anew with what is still in use.
/// </summary>
sealed class Atlas
{
    /// <summary>Pixels around each picture that repeat its edge; as many as the smallest of the smaller versions needs.</summary>
    public const int Border = 1 << Levels - 1;

    const int Levels = 4;
    const int Side = 4096;
    const int LargestPicture = 640, SmallestLimit = 64;
    const int SoonAgain = 120;

    readonly Gpu gpu;
    readonly Shader copy = Shader.Named("copy");
    readonly GpuHandle texture, target, corners;
    readonly List<Shelf> shelves = [];
    readonly List<Texture> waiting = [];
    int limit = LargestPicture;
    long frame, lastClear = -SoonAgain;

    public Atlas(Gpu gpu)
    {
        this.gpu = gpu;
        var gl = gpu.Gl;
        texture = new(gpu, GpuKind.Texture, gl.GenTexture());
        target = new(gpu, GpuKind.FrameBuffer, gl.GenFramebuffer());
        corners = new(gpu, GpuKind.VertexArray, gl.GenVertexArray());
        gpu.State.BindTexture(texture.Id, 0);
        for (var level = 0; level < Levels; level++) MakeLevel(gl, level);
        Set(TextureParameterName.TextureMaxLevel, Levels - 1);
        Set(TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);

        void Set(TextureParameterName what, int value) => gl.TexParameter(TextureTarget.Texture2D, what, value);
    }

    public uint Id => texture.Id;

    /// <summary>Grows when everything moves out: older places are worth nothing then.</summary>
    public int Generation { get; private set; } = 1;

    /// <summary>Where a picture lies, or null while it has to be drawn from its own texture.</summary>
    public Area? Find(Texture picture)
    {
        ref var place = ref picture.Shared;
        if (place.Generation == Generation) return place.Part;
        if (place.Generation >= 0 && !picture.Repeats && !picture.Hard && picture.Width <= limit && picture.Height <= limit)
        {
            place = new(-Generation, default);
            waiting.Add(picture);
        }
        return null;
    }

    /// <summary>After a frame: the pictures that it showed for the first time move in.</summary>
    public void EndFrame()
    {
        frame++;
        if (waiting.Count == 0) return;
        foreach (var picture in waiting)
            if (picture.Shared != SharedPlace.Never) MoveIn(picture);
        waiting.Clear();
        gpu.State.UseTarget(0);
    }

    /// <summary>Puts pixels of the program here. The rows hold a border of <see cref="Border"/> pixels on each side.</summary>
    public Area? Add(int width, int height, uint[] pixels)
    {
        if (Take(width, height) is not { } place)
        {
            gpu.Sprites.Draw();
            Clear();
            if (Take(width, height) is not { } next) return null;
            place = next;
        }
        gpu.State.BindTexture(Id, 0);
        for (var level = 0; level < Levels; level++)
        {
            Send(level, place.X >> level, place.Y >> level, width >> level, height >> level, pixels);
            if (level < Levels - 1) Halve(pixels, width >> level, height >> level);
        }
        return Inner(place.X, place.Y, width - 2 * Border, height - 2 * Border);
    }

    /// <summary>A side with its border, rounded up so that each smaller version has whole pixels.</summary>
    public static int Padded(int side) => side + 3 * Border - 1 & -Border;

    void MoveIn(Texture picture)
    {
        var (width, height) = (Padded(picture.Width), Padded(picture.Height));
        if (Take(width, height) is not { } place)
        {
            picture.Shared = default;
            if (frame - lastClear < SoonAgain) limit = Math.Max(SmallestLimit, limit / 2);
            Clear();
            return;
        }
        var state = gpu.State;
        state.UseTarget(target.Id);
        state.ClearScissor();
        state.SetDepth(false, false);
        state.SetCull(false);
        state.Set(Blend.None);
        state.Use(copy);
        state.Use(picture);
        state.UseVertices(corners.Id);
        var (left, top) = (-(float)Border / picture.Width, -(float)Border / picture.Height);
        copy.Set("place", new System.Numerics.Vector4(-1, -1, 1, 1));
        copy.Set("part", new System.Numerics.Vector4(left, top, left + (float)width / picture.Width, top + (float)height / picture.Height));
        for (var level = 0; level < Levels; level++)
        {
            gpu.Gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Id, level);
            state.SetViewport(place.X >> level, place.Y >> level, width >> level, height >> level);
            gpu.Gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
        }
        picture.Shared = new(Generation, Inner(place.X, place.Y, picture.Width, picture.Height));
    }

    void Clear()
    {
        Generation++;
        lastClear = frame;
        shelves.Clear();
    }

    /// <summary>Room on the lowest shelf that is high enough, or on a new one.</summary>
    (int X, int Y)? Take(int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in shelves)
            if (shelf.Height >= height && shelf.Height <= height * 5 / 4 + Border && shelf.Used + width <= Side && (best == null || shelf.Height < best.Height)) best = shelf;
        if (best == null)
        {
            var top = shelves.Count == 0 ? 0 : shelves[^1].Top + shelves[^1].Height;
            if (top + height > Side || width > Side) return null;
            shelves.Add(best = new() { Top = top, Height = height });
        }
        best.Used += width;
        return (best.Used - width, best.Top);
    }

    static Area Inner(int x, int y, int width, int height) =>
        new((x + Border) / (float)Side, (y + Border) / (float)Side, width / (float)Side, height / (float)Side);

    static unsafe void MakeLevel(GL gl, int level) =>
        gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)(Side >> level), (uint)(Side >> level), 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);

    unsafe void Send(int level, int x, int y, int width, int height, uint[] pixels)
    {
        fixed (uint* data = pixels)
            gpu.Gl.TexSubImage2D(TextureTarget.Texture2D, level, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, data);
    }

    /// <summary>Makes a picture half as large, in place: each pixel is the mean of four.</summary>
    static void Halve(uint[] pixels, int width, int height)
    {
        const uint even = 0x00FF00FF;
        for (int y = 0, to = 0; y < height; y += 2)
            for (var x = 0; x < width; x += 2, to++)
            {
                var at = y * width + x;
                var (a, b, c, d) = (pixels[at], pixels[at + 1], pixels[at + width], pixels[at + width + 1]);
                var low = (a & even) + (b & even) + (c & even) + (d & even) + 0x00020002 >> 2 & even;
                var high = (a >> 8 & even) + (b >> 8 & even) + (c >> 8 & even) + (d >> 8 & even) + 0x00020002 >> 2 & even;
                pixels[to] = low | high << 8;
            }
    }

    sealed class Shelf
    {
        public int Top, Height, Used;
    }
}
