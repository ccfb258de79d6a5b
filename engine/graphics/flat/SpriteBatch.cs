using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Draws flat pictures of any place, turn and tint, as many as possible in one call. Small pictures share one texture,
/// so that their order does not matter for speed.
/// </summary>
public sealed partial class SpriteBatch : IBatch
{
    /// <summary>Pieces of one draw call.</summary>
    const int Most = 4096;

    readonly Gpu gpu;
    readonly GpuMesh mesh;
    readonly Shader shader = Shader.Named("flat");
    readonly Corner[] corners = new Corner[Most * 4];
    Matrix4x4 toClip;
    Vector4 ahead, bend;
    bool open, depth;
    uint texture;
    int count;

    internal SpriteBatch(Gpu gpu)
    {
        this.gpu = gpu;
        Atlas = new(gpu);
        letters = new(Atlas);
        Ready = new(this);
        mesh = new(gpu, new VertexInput(0, 3), new VertexInput(1, 2), new VertexInput(2, 4, VertexNumber.Fraction));
        var triangles = new uint[Most * 6];
        for (uint piece = 0, at = 0; piece < Most; piece++)
            foreach (var corner in (ReadOnlySpan<uint>)[0, 1, 2, 2, 1, 3]) triangles[at++] = piece * 4 + corner;
        mesh.SetTriangles(triangles);
        Atlas.Invite(dot);
    }

    internal Atlas Atlas { get; }
    internal ReadyPieces Ready { get; }

    /// <summary>From here on pieces lie in the world that a camera sees; nearer solid things hide them.</summary>
    public void Open(View view)
    {
        if (open) return;
        Open(view.ToClip, true);
        (ahead, bend) = (view.Frustum.Ahead, view.Frustum.Bend);
    }

    /// <summary>From here on pieces lie in the space that a matrix brings to the card's picture.</summary>
    /// <param name="hidden">Nearer solid things hide them.</param>
    public void Open(in Matrix4x4 space, bool hidden)
    {
        gpu.State.Begin(this);
        Draw();
        (open, toClip, depth, bend) = (true, space, hidden, Vector4.Zero);
    }

    /// <summary>Adds a four-cornered piece of a picture.</summary>
    /// <param name="part">The part of the picture, in fractions from its top left.</param>
    /// <param name="color">Four bytes multiplied by opacity; without opacity the piece lights up what is behind it.</param>
    public void Add(Texture picture, Vector3 topLeft, Vector3 topRight, Vector3 bottomLeft, Vector3 bottomRight, in Area part, uint color)
    {
        var shown = part;
        AddFrom(Locate(picture, ref shown), topLeft, topRight, bottomLeft, bottomRight, shown, color);
    }

    /// <summary>Adds a piece whose four corners show any points of the picture.</summary>
    public void Add(Texture picture, ReadOnlySpan<Vector3> places, ReadOnlySpan<Vector2> points, uint color)
    {
        var shown = Area.Whole;
        var next = Next(Locate(picture, ref shown));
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
        var (right, down) = (sheet.Right * place.Width, sheet.Down * place.Height);
        var corner = sheet.At(place.X, place.Y);
        AddFrom(Atlas.Id, corner, corner + right, corner + down, corner + right + down, part, color);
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
        var scale = screen.DrawnScale;
        var (left, bottom) = ((int)MathF.Round(area.X * scale), (int)MathF.Round((screen.Height - area.Y - area.Height) * scale));
        gpu.State.SetScissor(left, bottom, (int)MathF.Round((area.X + area.Width) * scale) - left, (int)MathF.Round((screen.Height - area.Y) * scale) - bottom);
    }

    /// <summary>After everything is drawn.</summary>
    internal void EndFrame()
    {
        Atlas.EndFrame();
        Atlas.Invite(dot);
        Atlas.MoveIn(); // what lies beside the picture is drawn next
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
        shader.Set("ahead", ahead);
        shader.Set("bend", bend);
        state.BindTexture(texture, 0);
        state.Set(Blend.Normal);
        state.SetDepth(depth, false);
        state.SetCull(false);
        mesh.SetVertices<Corner>(corners.AsSpan(0, count * 4), streams: true);
        mesh.Draw(0, count * 6);
        count = 0;
    }

    /// <summary>The texture that holds a picture; the part is changed to where it lies there.</summary>
    internal uint Locate(Texture picture, ref Area part)
    {
        if (Atlas.Find(picture) is not { } shared) return picture.Prepare(gpu);
        part = new(shared.X + part.X * shared.Width, shared.Y + part.Y * shared.Height, part.Width * shared.Width, part.Height * shared.Height);
        return Atlas.Id;
    }

    void AddFrom(uint texture, Vector3 topLeft, Vector3 topRight, Vector3 bottomLeft, Vector3 bottomRight, in Area part, uint color)
    {
        var next = Next(texture);
        next[0] = new(topLeft, part.X, part.Y, color);
        next[1] = new(topRight, part.X + part.Width, part.Y, color);
        next[2] = new(bottomLeft, part.X, part.Y + part.Height, color);
        next[3] = new(bottomRight, part.X + part.Width, part.Y + part.Height, color);
    }

    /// <summary>Room for the four corners of a piece: top left, top right, bottom left, bottom right.</summary>
    internal Span<Corner> Next(uint from)
    {
        if (!open) throw new InvalidOperationException("Open the batch before adding pieces.");
        if (texture != from || count == Most) Draw();
        texture = from;
        return corners.AsSpan(count++ * 4, 4);
    }
}
