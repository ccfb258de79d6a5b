using Playhouse.Engine.Content;
using Playhouse.Engine.Scenes;
using Silk.NET.OpenGL;
using Rectangle = System.Drawing.Rectangle;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// How pixels reach the graphics card: when the picture is about to be seen, and afterwards only the rectangle that changed.
/// What nobody sees any more leaves the card again.
/// </summary>
public sealed partial class Texture
{
    /// <summary>The longer side from which on a picture without holes is a painting, which may fill the window whatever its size.</summary>
    const int PaintingSide = 1000;

    /// <summary>So many pixels are uploaded in about half a millisecond.</summary>
    const int SlicePixels = 40_000;

    GpuHandle? handle;
    bool samplingChanged;

    /// <summary>The pixels and their mipmaps; kept only for a picture that changes.</summary>
    uint[][]? levels;

    Rectangle changed;

    /// <summary>On their way to the card. The mipmap and row that are sent next.</summary>
    Task<PixelLevels>? arriving;

    int nextLevel, nextRow;

    /// <summary>How much of the file's width and height the card holds.</summary>
    float part = 1;

    long seenIn;
    bool isForeseen, isFlat;

    /// <summary>Its size on the card, which may be smaller than the file's.</summary>
    internal (int Width, int Height) CardSize { get; private set; }

    /// <summary>All pixels, to be changed within a rectangle that may reach beyond the edges. Only that rectangle is uploaded; nothing is allocated.</summary>
    public Span<uint> Update(int x, int y, int width, int height)
    {
        if (levels == null) BeginChanges();
        var part = Rectangle.Intersect(new(x, y, width, height), new(0, 0, Width, Height));
        if (HasPixels(part)) changed = HasPixels(changed) ? Rectangle.Union(changed, part) : part;
        return pixels;
    }

    /// <summary>All pixels, to be changed anywhere.</summary>
    public Span<uint> Update() => Update(0, 0, Width, Height);

    /// <summary>
    /// It will be seen later in this scene: its pixels are unpacked beside the main thread, and reach the graphics card little by little. Otherwise
    /// the picture that first shows it waits for them. What a scene shows when it opens needs no call.
    /// </summary>
    /// <param name="isFlat">It lies on the screen as a whole: a painting needs no more pixels than the window has.</param>
    public void Foresee(bool isFlat = true)
    {
        this.isFlat |= isFlat;
        isForeseen = true;
        if (SceneLoad.Building is { Hold: true } load) load.Pictures.Add(this);
        else Call();
    }

    /// <summary>What shows it joins a scene, or is switched on in it.</summary>
    internal void Appear(bool isFlat)
    {
        if (SceneLoad.Building != null)
        {
            Foresee(isFlat);
            return;
        }
        this.isFlat |= isFlat;
        Call();
    }

    /// <summary>Leaves the card, unless it was seen lately or is foreseen.</summary>
    /// <param name="since">The first picture that counts as late.</param>
    internal void PutAway(long since)
    {
        var stays = isForeseen || seenIn >= since;
        isForeseen = false;
        if (!stays && IsPacked && levels == null && IsUploaded) TakeOff();
    }

    internal void IsSeen(Gpu gpu) => seenIn = gpu.Pictures;

    internal uint Prepare(Gpu gpu)
    {
        IsSeen(gpu);
        if (levels == null)
        {
            if (IsPacked && !IsUploaded) gpu.WaitedFor.Add(Name);
            while (!IsUploaded || Outgrown)
            {
                if (IsUploaded) TakeOff();
                UploadSlice(gpu);
            }
        }
        else
        {
            if (handle == null) MakeRoom(gpu, Width, Height, levels.Length);
            if (HasPixels(changed)) UploadChanged(gpu);
        }
        if (samplingChanged) SetSampling(gpu);
        return handle!.Id;
    }

    Settling ISettles.Settle()
    {
        if (arriving == null || levels != null) return Settling.Done;
        if (!arriving.IsCompleted) return Settling.Waits;
        UploadSlice(Gpu.Current);
        return IsUploaded ? Settling.Done : Settling.Works;
    }

    bool IsUploaded => handle != null && arriving == null;

    /// <summary>The window has grown since it was unpacked.</summary>
    bool Outgrown => part < 1 && part < PartNeeded();

    void TakeOff()
    {
        handle!.Dispose();
        handle = null;
    }

    void BeginChanges()
    {
        var all = LoadPixels();
        levels = Hard ? [all] : Mipmaps.Of(Width, Height, all);
        (pixels, Shared) = (all, SharedPlace.Never);
        if (IsUploaded && part == 1) return;
        (handle, arriving) = (null, null);
        changed = new(0, 0, Width, Height);
    }

    /// <summary>Begins to unpack it for the card.</summary>
    internal void Call()
    {
        if (!IsPacked || handle != null || arriving != null || levels != null || !Run.Exists || !Run.Current.Settings.CanDraw) return;
        var (log, asker, part) = (Run.Current.Log, ContentStore.Asker, PartNeeded());
        var work = new Task<PixelLevels>(() => Unpack(part, log, asker));
        if (Interlocked.CompareExchange(ref arriving, work, null) != null) return;
        this.part = part;
        Unpacker.Add(work);
        Run.Current.Content.Settles(this);
    }

    /// <summary>How much of the file's width and height the window can show. Paintings come in eighths, which all kinds of files can be read in.</summary>
    float PartNeeded()
    {
        var run = Run.Current;
        if (Hard || Repeats || run.Graphics.Pictures == 0) return 1; // before the first picture there may be no window
        if (!IsOpaque || Math.Max(Width, Height) < PaintingSide) return run.Screen.PicturePart;
        return isFlat ? Math.Min(1, MathF.Ceiling(8 * Math.Max(run.Screen.WindowWidth / (float)Width, run.Screen.WindowHeight / (float)Height)) / 8) : 1;
    }

    PixelLevels Unpack(float part, Log log, string asker)
    {
        try
        {
            return PictureFile.DecodeLevels(ReadFile(), !Hard, part);
        }
        catch (Exception error)
        {
            log.Error($"picture \"{path}\" cannot be read{asker}: {error.Message}");
            return Levels(Dots(Width, Height));
        }
    }

    PixelLevels Levels(uint[] pixels)
    {
        var all = new PixelLevels(Width, Height, !Hard);
        pixels.CopyTo(all[0]);
        return all.Complete();
    }

    /// <summary>A large picture goes in slices, so that whatever moves meanwhile does not stumble.</summary>
    unsafe void UploadSlice(Gpu gpu)
    {
        Call();
        arriving ??= Task.FromResult(Levels(LoadPixels()));
        Unpacker.Hurry(arriving);
        var all = arriving.Result;
        if (handle == null)
        {
            (nextLevel, nextRow) = (0, 0);
            MakeRoom(gpu, all.Width, all.Height, all.Count);
        }
        var (width, height) = all.SizeOf(nextLevel);
        var rows = Math.Clamp(SlicePixels / width, 1, height - nextRow);
        gpu.State.EditTexture(handle!.Id);
        fixed (uint* first = all[nextLevel][(nextRow * width)..])
            gpu.Gl.TexSubImage2D(TextureTarget.Texture2D, nextLevel, 0, nextRow, (uint)width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, first);
        nextRow += rows;
        if (nextRow == height) (nextLevel, nextRow) = (nextLevel + 1, 0);
        if (nextLevel < all.Count) return;
        (arriving, nextLevel) = (null, 0); // a scene that is built at this moment may have called it once more
        all.Dispose();
        if (IsPacked) pixels = null;
    }

    unsafe void MakeRoom(Gpu gpu, int width, int height, int levelCount)
    {
        CardSize = (width, height);
        handle = new(gpu, GpuKind.Texture, gpu.Gl.GenTexture());
        SetSampling(gpu);
        for (var level = 0; level < levelCount; level++)
            gpu.Gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)Math.Max(1, width >> level), (uint)Math.Max(1, height >> level), 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, null);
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
        Set(TextureParameterName.TextureWrapT, OnlyAcross ? (int)TextureWrapMode.ClampToEdge : wrap);
        Set(TextureParameterName.TextureMinFilter, (int)(Hard ? TextureMinFilter.Nearest : TextureMinFilter.LinearMipmapLinear));
        Set(TextureParameterName.TextureMagFilter, (int)(Hard ? TextureMagFilter.Nearest : TextureMagFilter.Linear));

        void Set(TextureParameterName what, int value) => gpu.Gl.TexParameter(TextureTarget.Texture2D, what, value);
    }

    static bool HasPixels(Rectangle part) => part.Width > 0 && part.Height > 0;
}
