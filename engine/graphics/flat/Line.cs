using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A line through points, with round ends, always facing the camera.</summary>
public sealed class Line : Visual
{
    /// <summary>Cosine of the bend from which on a corner is round.</summary>
    const float SharpBend = 0.5f;

    /// <summary>Points in the object's space. Change them freely.</summary>
    public List<Vector3> Points { get; init; } = [];

    /// <summary>Width in the object's space.</summary>
    public float Width { get; set; } = 0.1f;

    public Color Color { get; set; } = Color.White;

    /// <summary>Colour at the last point, when it differs.</summary>
    public Color? EndColor { get; set; }

    /// <summary>The last point is joined to the first.</summary>
    public bool Closed { get; set; }

    protected internal override Sphere Bounds
    {
        get
        {
            if (Points.Count == 0) return new(Object.WorldPosition, 0);
            var (low, high) = (Points[0], Points[0]);
            foreach (var point in Points) (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            return new Sphere((low + high) / 2, (high - low).Length() / 2 + Width).At(Object.ToWorld);
        }
    }

    protected internal override void Draw(View view, int part)
    {
        if (Points.Count == 0) return;
        var batch = view.Gpu.Sprites;
        batch.Open(view);
        view.HasHardEdges = true;
        var world = Object.ToWorld;
        var half = Width / 2 * new Vector3(world.M11, world.M12, world.M13).Length();
        var pieces = Closed ? Points.Count : Points.Count - 1;
        var (from, to) = (At(0), At(1));
        var across = Across(to - from);
        var side = Closed ? Bend(Across(from - At(-1)), across) : across;
        for (var i = 0; i < pieces; i++)
        {
            var next = Across(At(i + 2) - to);
            var endSide = i + 1 < pieces || Closed ? Bend(across, next) : across;
            var color = ColorAt(i + 1, pieces).Packed;
            batch.AddPlain(from - (side ?? across) * half, from + (side ?? across) * half, to - (endSide ?? across) * half,
                to + (endSide ?? across) * half, ColorAt(i, pieces).Packed, color);
            if (endSide == null) batch.AddDisc(to, view.Right * half, view.Up * half, color);
            (from, to, across, side) = (to, At(i + 2), next, endSide);
        }
        if (Closed) return;
        AddEnd(At(0), At(1), Color);
        AddEnd(At(pieces), At(pieces - 1), EndColor ?? Color);

        Vector3 At(int i)
        {
            var count = Points.Count;
            i = Closed ? (i + count) % count : Math.Clamp(i, 0, count - 1);
            return Vector3.Transform(Points[i], world);
        }

        // A direction across the line, as it is seen; none for a piece without length.
        Vector3 Across(Vector3 way)
        {
            var across = Vector3.Cross(way, view.Forward);
            var length = across.Length();
            return length < 1e-6f ? Vector3.Zero : across / length;
        }

        void AddEnd(Vector3 end, Vector3 inner, Color color)
        {
            var across = Across(end - inner);
            if (across == Vector3.Zero) across = view.Right;
            batch.AddHalfDisc(end, across * half, Vector3.Cross(view.Forward, across) * half, color.Packed);
        }
    }

    /// <summary>The direction in which two pieces meet without a gap, as long as that needs; null where the bend is too sharp and takes a disc.</summary>
    static Vector3? Bend(Vector3 coming, Vector3 going)
    {
        if (coming == Vector3.Zero || going == Vector3.Zero) return coming + going;
        var together = Vector3.Dot(coming, going);
        return together < SharpBend ? null : (coming + going) / (1 + together);
    }

    Color ColorAt(int point, int pieces) => EndColor is { } end ? Color.Mix(Color, end, (float)point / pieces) : Color;
}
