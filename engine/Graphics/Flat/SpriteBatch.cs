using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Draws flat pictures of any place, turn and tint, as many as possible in one call. Small pictures share one texture,
/// so that their order does not matter for speed.
/// </summary>
public sealed partial class SpriteBatch : IBatch
{
    /// <summary>Pieces of one draw call.</summary>
    const int Most = 16384;

    readonly Gpu gpu;
    readonly GpuMesh mesh;
    readonly Shader shader = Shader.Named("flat");
    readonly Corner[] corners = new Corner[Most * 4];
    Matrix4x4 toClip;
    bool open, depth;
    uint texture;
    int count;

    internal SpriteBatch(Gpu gpu)
    {
        this.gpu = gpu;
        Atlas = new(gpu);
        letters = new(Atlas);
        mesh = new(gpu, new VertexInput(0, 3), new VertexInput(1, 2), new VertexInput(2, 4, VertexNumber.Fraction));
        var triangles = new uint[Most * 6];
        for (uint piece = 0, at = 0; piece < Most; piece++)
            foreach (var corner in (ReadOnlySpan<uint>)[0, 1, 2, 2, 1, 3]) triangles[at++] = piece * 4 + corner;
        mesh.SetTriangles(triangles);
    }

    internal Atlas Atlas { get; }

    /// <summary>From here on pieces lie in the world that a camera sees; nearer solid things hide them.</summary>
    public void Open(View view)
    {
        if (!open) Open(view.ToClip, true);
    }

    /// <summary>From here on pieces lie in the space that a matrix brings to the card's picture.</summary>
    public void Open(in Matrix4x4 space, bool hidden)
    {
        gpu.State.Begin(this);
        Draw();
        (open, toClip, depth) = (true, space, hidden);
    }

    /// <summary>Adds a four-cornered piece of a picture.</summary>
    /// <param name="part">The part of the picture, in fractions from its top left.</param>
    /// <param name="color">Four bytes multiplied by opacity; without opacity the piece lights up what is behind it.</param>
    public void Add(Texture picture, Vector3 topLeft, Vector3 topRight, Vector3 bottomLeft, Vector3 bottomRight, in Area part, uint color)
    {
        var shown = part;
        Use(picture, ref shown);
        var next = Next();
        next[0] = new(topLeft, shown.X, shown.Y, color);
        next[1] = new(topRight, shown.X + shown.Width, shown.Y, color);
        next[2] = new(bottomLeft, shown.X, shown.Y + shown.Height, color);
        next[3] = new(bottomRight, shown.X + shown.Width, shown.Y + shown.Height, color);
    }

    /// <summary>Adds a piece whose four corners show any points of the picture.</summary>
    public void Add(Texture picture, ReadOnlySpan<Vector3> places, ReadOnlySpan<Vector2> points, uint color)
    {
        var shown = Area.Whole;
        Use(picture, ref shown);
        var next = Next();
        for (var i = 0; i < 4; i++)
            next[i] = new(places[i], shown.X + points[i].X * shown.Width, shown.Y + points[i].Y * shown.Height, color);
    }

    /// <summary>Adds an upright piece of a sheet.</summary>
    public void Add(Texture picture, in Sheet sheet, in Area place, in Area part, uint color)
    {
        var (right, down) = (sheet.Right * place.Width, sheet.Down * place.Height);
        var corner = sheet.At(place.X, place.Y);
        Add(picture, corner, corner + right, corner + down, corner + right + down, part, color);
    }

    /// <summary>Adds a piece of the shared texture itself.</summary>
    internal void AddShared(in Sheet sheet, in Area place, in Area part, uint color)
    {
        Use(Atlas.Id);
        var (right, down) = (sheet.Right * place.Width, sheet.Down * place.Height);
        var corner = sheet.At(place.X, place.Y);
        var next = Next();
        next[0] = new(corner, part.X, part.Y, color);
        next[1] = new(corner + right, part.X + part.Width, part.Y, color);
        next[2] = new(corner + down, part.X, part.Y + part.Height, color);
        next[3] = new(corner + right + down, part.X + part.Width, part.Y + part.Height, color);
    }

    /// <summary>From here on nothing is drawn outside a part of the screen, in picture pixels from the top left.</summary>
    internal void Clip(Area? part, Device.Screen screen)
    {
        Draw();
        if (part is not { } area)
        {
            gpu.State.ClearScissor();
            return;
        }
        var scale = screen.RenderScale;
        var (left, bottom) = ((int)MathF.Round(area.X * scale), (int)MathF.Round((screen.Height - area.Y - area.Height) * scale));
        gpu.State.SetScissor(left, bottom, (int)MathF.Round((area.X + area.Width) * scale) - left, (int)MathF.Round((screen.Height - area.Y) * scale) - bottom);
    }

    /// <summary>Draws what was gathered; somebody else draws next.</summary>
    void IBatch.Flush()
    {
        Draw();
        open = false;
    }

    /// <summary>Draws what was gathered, before the shared texture or the clipping changes.</summary>
    internal void Draw()
    {
        if (count == 0) return;
        var state = gpu.State;
        state.Use(shader);
        shader.Set("toClip", toClip);
        state.BindTexture(texture, 0);
        state.Set(Blend.Normal);
        state.SetDepth(depth, false);
        state.SetCull(false);
        mesh.SetVertices<Corner>(corners.AsSpan(0, count * 4), streams: true);
        mesh.Draw(0, count * 6);
        count = 0;
    }

    void Use(Texture picture, ref Area part)
    {
        if (Atlas.Find(picture) is { } shared)
        {
            part = new(shared.X + part.X * shared.Width, shared.Y + part.Y * shared.Height, part.Width * shared.Width, part.Height * shared.Height);
            Use(Atlas.Id);
        }
        else
        {
            Use(picture.Prepare(gpu));
        }
    }

    void Use(uint id)
    {
        if (!open) throw new InvalidOperationException("Open the batch before adding pieces.");
        if (texture == id) return;
        Draw();
        texture = id;
    }

    Span<Corner> Next()
    {
        if (count == Most) Draw();
        return corners.AsSpan(count++ * 4, 4);
    }

    readonly record struct Corner(Vector3 Place, float U, float V, uint Color);
}
