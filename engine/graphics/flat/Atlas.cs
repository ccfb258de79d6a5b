using Silk.NET.OpenGL;
using Rectangle = System.Drawing.Rectangle;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// A texture atlas: one large texture that small pictures and letters share, so that they can be drawn together. When the room is used up, it
/// starts anew after the frame, larger if it can, with what is still in use.
/// </summary>
sealed class Atlas
{
    /// <summary>Pixels around each picture that repeat its edge; as many as the smallest mipmap needs.</summary>
    public const int Border = 1 << Levels - 1;

    const int Levels = 4;
    const int FirstSide = 2048;
    const int LargestPicture = 320, SmallestLimit = 64;
    const int SoonAgain = 120, LongAgo = 3600;

    /// <summary>One part in so many is kept for letters: they arrive in the middle of a frame, when it is too late to start anew.</summary>
    const int LettersShare = 6;

    readonly Gpu gpu;
    readonly Shader copy = Shader.Named("copy");
    readonly GpuHandle target, corners, parcel;
    readonly int largestSide;
    readonly List<Shelf> shelves = [];
    readonly List<(Texture Picture, Rectangle Place)> guests = [];
    GpuHandle texture;
    nuint parcelRoom;
    int side = FirstSide;

    /// <summary>How much of the pictures' width and height the window showed last: some have no more.</summary>
    float part;

    int limit = LargestPicture;
    bool full;
    long frame, lastClear = -SoonAgain;

    public Atlas(Gpu gpu)
    {
        this.gpu = gpu;
        largestSide = gpu.IsSoftware ? FirstSide : 2 * FirstSide; // so much memory takes a processor too long
        target = new(gpu, GpuKind.FrameBuffer, gpu.Gl.GenFramebuffer());
        corners = new(gpu, GpuKind.VertexArray, gpu.Gl.GenVertexArray());
        parcel = new(gpu, GpuKind.Buffer, gpu.Gl.GenBuffer());
        texture = MakeTexture();
        part = Run.Current.Screen.PicturePart;
    }

    public uint Id => texture.Id;

    /// <summary>Grows when everything moves out: older places are worth nothing then.</summary>
    public int Generation { get; private set; } = 1;

    /// <summary>Where a picture lies, or null when it has to be drawn from its own texture.</summary>
    public Area? Find(Texture picture)
    {
        if (picture.Shared.Generation != Generation) return null;
        picture.IsSeen(gpu);
        return picture.Shared.Part;
    }

    /// <summary>Keeps a place for a small picture that is about to be drawn. It is there after the next <see cref="MoveIn"/>.</summary>
    public void Invite(Texture picture)
    {
        if (full || picture.Shared.Generation == Generation || picture.Shared == SharedPlace.Never) return;
        if (picture.Repeats || picture.Hard || picture.Width > limit || picture.Height > limit) return;
        picture.Prepare(gpu);
        var size = picture.CardSize;
        var (width, height) = (Padded(size.Width), Padded(size.Height));
        if (Take(width, height, side - side / LettersShare) is not { } place)
        {
            full = true;
            return;
        }
        picture.Shared = new(Generation, Inner(place.X, place.Y, size.Width, size.Height));
        guests.Add((picture, new(place.X, place.Y, width, height)));
    }

    public void EndFrame()
    {
        frame++;
        var shown = Run.Current.Screen.PicturePart;
        if (full || part < shown) Clear();
        part = shown;
        if (frame - lastClear == LongAgo) limit = LargestPicture;
    }

    /// <summary>
    /// Puts pixels of the program here, or gives null in a frame in which no room is left. The rows hold a border of <see cref="Border"/>
    /// pixels on each side.
    /// </summary>
    public Area? Add(int width, int height, uint[] pixels)
    {
        if (Take(width, height, side) is not { } place)
        {
            full = true;
            return null;
        }
        full |= place.Y > side - side / LettersShare;
        gpu.State.EditTexture(Id);
        for (var level = 0; level < Levels; level++)
        {
            Send(level, place.X >> level, place.Y >> level, width >> level, height >> level, pixels);
            if (level < Levels - 1) Mipmaps.Halve(pixels, width >> level, height >> level, pixels);
        }
        return Inner(place.X, place.Y, width - 2 * Border, height - 2 * Border);
    }

    /// <summary>A side with its border, rounded up so that each mipmap has whole pixels.</summary>
    public static int Padded(int side) => side + 3 * Border - 1 & -Border;

    /// <summary>
    /// Copies all pictures that were invited. It draws to the texture, so it has to be called before anything else is drawn to the screen.
    /// Each mipmap is drawn to once for all of them: a processor that draws keeps much memory for every surface that it is sent to.
    /// </summary>
    public void MoveIn()
    {
        if (guests.Count == 0) return;
        var state = gpu.State;
        state.Begin(null);
        state.UseTarget(target.Id);
        state.ClearScissor();
        state.SetDepth(false, false);
        state.SetCull(false);
        state.Set(Blend.None);
        state.Use(copy);
        state.UseVertices(corners.Id);
        copy.Set("place", new System.Numerics.Vector4(-1, -1, 1, 1));
        for (var level = 0; level < Levels; level++)
        {
            gpu.Gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Id, level);
            foreach (var (picture, place) in guests)
            {
                state.Use(picture);
                var size = picture.CardSize;
                var (left, top) = (-(float)Border / size.Width, -(float)Border / size.Height);
                copy.Set("part", new System.Numerics.Vector4(left, top, left + (float)place.Width / size.Width, top + (float)place.Height / size.Height));
                state.SetViewport(place.X >> level, place.Y >> level, place.Width >> level, place.Height >> level);
                gpu.Gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
            }
        }
        guests.Clear();
    }

    /// <summary>Everything moves out: what is still drawn comes back with the next picture.</summary>
    public void Clear()
    {
        var grows = full && side < largestSide;
        if (full && !grows && frame - lastClear < SoonAgain) limit = Math.Max(SmallestLimit, limit / 2);
        if (full) lastClear = frame;
        Generation++;
        full = false;
        shelves.Clear();
        guests.Clear();
        if (!grows) return;
        side = largestSide;
        texture.Dispose();
        texture = MakeTexture();
    }

    /// <summary>Room on the lowest shelf that is high enough, or on a new one.</summary>
    (int X, int Y)? Take(int width, int height, int bottom)
    {
        Shelf? best = null;
        foreach (var shelf in shelves)
            if (shelf.Height >= height && shelf.Height <= height * 5 / 4 + Border && shelf.Used + width <= side
                && (best == null || shelf.Height < best.Height)) best = shelf;
        if (best == null)
        {
            var top = shelves.Count == 0 ? 0 : shelves[^1].Top + shelves[^1].Height;
            if (top + height > bottom || width > side) return null;
            shelves.Add(best = new() { Top = top, Height = height });
        }
        best.Used += width;
        return (best.Used - width, best.Top);
    }

    Area Inner(int x, int y, int width, int height) =>
        new((x + Border) / (float)side, (y + Border) / (float)side, width / (float)side, height / (float)side);

    unsafe GpuHandle MakeTexture()
    {
        var gl = gpu.Gl;
        var made = new GpuHandle(gpu, GpuKind.Texture, gl.GenTexture());
        gpu.State.EditTexture(made.Id);
        for (var level = 0; level < Levels; level++)
            gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)(side >> level), (uint)(side >> level),
                0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        Set(TextureParameterName.TextureMaxLevel, Levels - 1);
        Set(TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        return made;

        void Set(TextureParameterName what, int value) => gl.TexParameter(TextureTarget.Texture2D, what, value);
    }

    /// <summary>By way of a buffer: a new letter would else wait until all that was drawn before it is finished.</summary>
    unsafe void Send(int level, int x, int y, int width, int height, uint[] pixels)
    {
        var gl = gpu.Gl;
        gl.BindBuffer(BufferTargetARB.PixelUnpackBuffer, parcel.Id);
        GpuMesh.Send<uint>(gl, BufferTargetARB.PixelUnpackBuffer, pixels.AsSpan(0, width * height), streams: true, ref parcelRoom);
        gl.TexSubImage2D(TextureTarget.Texture2D, level, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.BindBuffer(BufferTargetARB.PixelUnpackBuffer, 0);
    }

    sealed class Shelf
    {
        public int Top, Height, Used;
    }
}
