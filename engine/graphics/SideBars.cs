using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>Fills the window: the picture in the middle, its <see cref="Surround"/> beside it.</summary>
sealed class SideBars(Gpu gpu, Run run)
{
    const int MostBuffers = 4;
    const int EdgeRows = 256;
    const int EdgesRest = 30; // updates, where a processor draws

    static readonly Area flipped = new(0, 1, 1, -1), speck = new(0, 0, 0.01f, 0.01f);

    readonly Shader copy = Shader.Named("copy"), readsEdges = Shader.Named("sides", "READS_EDGES");
    readonly Shader plain = Shader.Named("sides", "PLAIN"), painting = Shader.Named("sides", "PAINTING");
    readonly Shader spreadsEdges = Shader.Named("sides", "SPREADS_EDGES"), fades = Shader.Named("copy", "FADES");
    readonly Shader smooths = Shader.Named("copy", "SMOOTHS"), spreadsPainting = Shader.Named("sides", "SPREADS_PAINTING");
    readonly GpuHandle corners = new(gpu, GpuKind.VertexArray, gpu.Gl.GenVertexArray());
    readonly List<SideLayer> drawn = [];

    RenderTarget? edges;
    long edgesRead = -EdgesRest;
    (int Width, int Height, int Left, int Top, long Edges) look;
    int times;

    /// <summary>Keeps the colours along the edges of what was drawn so far; afterwards the picture is drawn to again.</summary>
    public Texture ReadEdges(RenderTarget picture)
    {
        edges ??= new(gpu, 2, EdgeRows, samples: 1, topFirst: true);
        if (gpu.IsSoftware && run.Time.Frame < edgesRead + EdgesRest) return edges.Texture;
        edgesRead = run.Time.Frame;
        picture.Resolve();
        edges.Use();
        Prepare(readsEdges, Blend.None);
        readsEdges.Set("tint", Color.White);
        readsEdges.Set("size", picture.Drawn);
        gpu.State.Use(picture.Texture);
        Put(readsEdges, Area.Whole, Area.Whole);
        picture.Use();
        return edges.Texture;
    }

    /// <summary>The window has lost what was drawn to it.</summary>
    public void Forget() => times = 0;

    /// <param name="anew">The surface has not kept what was drawn before.</param>
    public void Draw(RenderTarget picture, Surround surround, Color ground, bool anew)
    {
        var screen = run.Screen;
        gpu.State.SetViewport(0, 0, screen.WindowWidth, screen.WindowHeight);
        if (surround.IsSeen && (anew || !StillThere(surround.Layers))) DrawBars(surround.Layers, ground);
        // Two shaders, because a processor pays for every line of one in every pixel, whatever its conditions say.
        // A picture with fewer pixels than the window is soft anyway: blurring its edges would leave dots.
        var shader = picture.HasJaggedEdges && picture.Width >= screen.Width ? smooths : copy;
        Prepare(shader, Blend.None);
        gpu.State.Use(picture.Texture);
        shader.Set("step", new Vector2(1f / picture.Width, 1f / picture.Height)); // only asked for where all of it was drawn
        var part = picture.Drawn;
        Put(shader, InWindow(new(0, 0, screen.Width, screen.Height)), new(0, part.Y, part.X, -part.Y));
    }

    /// <summary>Draws a speck in each way in which a picture may be put onto the surface in use.</summary>
    public void TryOut(RenderTarget picture)
    {
        foreach (var shader in (ReadOnlySpan<Shader>)[copy, smooths])
        {
            Prepare(shader, Blend.None);
            gpu.State.Use(picture.Texture);
            Put(shader, speck, flipped);
        }
    }

    /// <summary>Lays a picture over the whole window, bars and all.</summary>
    public void DrawOver(RenderTarget window, float opacity)
    {
        Forget();
        Prepare(fades, Blend.Normal);
        gpu.State.Use(window.Texture);
        fades.Set("opacity", opacity);
        Put(fades, Area.Whole, flipped);
    }

    /// <summary>
    /// Where a processor draws, the bars would take longer than the picture; but there each buffer of the window keeps what was drawn,
    /// so they are drawn only until every buffer has them.
    /// </summary>
    bool StillThere(List<SideLayer> layers)
    {
        var screen = run.Screen;
        var wanted = (screen.WindowWidth, screen.WindowHeight, screen.Left, screen.Top, layers is [{ Kind: SideKind.Edges }, ..] ? edgesRead : 0);
        var moves = layers.Exists(static layer => layer.Kind == SideKind.Canvas);
        if (moves || look != wanted || !CollectionsMarshal.AsSpan(layers).SequenceEqual(CollectionsMarshal.AsSpan(drawn)))
        {
            (look, times) = (wanted, 0);
            drawn.Clear();
            drawn.AddRange(layers);
        }
        return gpu.IsSoftware && ++times > MostBuffers;
    }

    void DrawBars(List<SideLayer> layers, Color ground)
    {
        gpu.Gl.ClearColor(ground.R, ground.G, ground.B, 1);
        gpu.Gl.Clear(ClearBufferMask.ColorBufferBit);
        var screen = run.Screen;
        var isWide = screen.Left > 0;
        var first = isWide ? new Area(-screen.Left, 0, screen.Left, screen.Height) : new(0, -screen.Top, screen.Width, screen.Top);
        var second = isWide ? new Area(screen.Width, 0, screen.Left + 1, screen.Height) : new(0, screen.Height, screen.Width, screen.Top + 1);
        foreach (var layer in layers)
        {
            DrawBar(layer, first);
            DrawBar(layer, second);
        }
    }

    /// <param name="bar">In picture pixels from the top left.</param>
    void DrawBar(in SideLayer layer, Area bar)
    {
        var screen = run.Screen;
        if (layer.Canvas is { } canvas)
        {
            Prepare(plain, Blend.Normal);
            gpu.State.SetScissor((int)bar.X + screen.Left, screen.WindowHeight - screen.Top - (int)(bar.Y + bar.Height), (int)bar.Width, (int)bar.Height);
            run.Interface.DrawBeside(canvas, Matrix4x4.CreateOrthographicOffCenter(
                -screen.Left, screen.WindowWidth - screen.Left, screen.WindowHeight - screen.Top, -screen.Top, 0, 1));
            return;
        }
        if (layer.Kind == SideKind.Band) bar = bar with { Y = layer.Place.Y, Height = layer.Place.Height };
        var shader = layer.Kind switch
        {
            SideKind.Painting => screen.Left > 0 ? painting : spreadsPainting,
            SideKind.Edges => spreadsEdges,
            _ => plain,
        };
        Prepare(shader, Blend.Normal);
        shader.Set("tint", layer.Tint);
        var part = Area.Whole;
        if (layer.Picture is { } picture)
        {
            gpu.State.Use(picture);
            shader.Set("size", layer.Place.Size / screen.Height);
            var (corner, size) = ((bar.Corner - layer.Place.Corner) / layer.Place.Size, bar.Size / layer.Place.Size);
            part = new(corner.X, corner.Y, size.X, size.Y);
        }
        Put(shader, InWindow(bar), part);
    }

    void Prepare(Shader shader, Blend blend)
    {
        var state = gpu.State;
        state.Begin(null);
        state.ClearScissor();
        state.SetDepth(false, false);
        state.SetCull(false);
        state.Set(blend);
        state.Use(shader);
        state.UseVertices(corners.Id);
    }

    /// <summary>From picture pixels to fractions of the window.</summary>
    Area InWindow(Area area)
    {
        var screen = run.Screen;
        float width = screen.WindowWidth, height = screen.WindowHeight;
        return new((area.X + screen.Left) / width, (area.Y + screen.Top) / height, area.Width / width, area.Height / height);
    }

    /// <summary>Draws a part of the bound picture into a part of the surface, both in fractions from the top left.</summary>
    void Put(Shader shader, Area place, Area part)
    {
        Vector2 first = place.Corner * 2 - Vector2.One, last = first + place.Size * 2;
        shader.Set("place", new Vector4(first.X, -first.Y, last.X, -last.Y));
        shader.Set("part", new Vector4(part.Corner, part.X + part.Width, part.Y + part.Height));
        gpu.State.CountDraw(2);
        gpu.Gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }
}
