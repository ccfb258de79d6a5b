/*
 * Turns a list of points into a flat ribbon of four-cornered pieces, handed to the shared sprite
 * batch. Draw walks along the points and carries the sideways offset at a point over to the next
 * piece, so that neighbours share an edge; an open line then gets its two ends. Offsets are worked
 * out anew from the camera's direction on every call, and changed points need no further step.
 */
using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A line through points, with round ends, always facing the camera.</summary>
public sealed class Line : Visual
{
    /// <summary>How far a sharp bend may stick out, in half widths.</summary>
    const float LongestCorner = 1.6f;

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
            // A bend sticks out by at most 1.6 half widths, which is 0.8 of Width, so a margin of
            // one Width covers it.
            return new Sphere((low + high) / 2, (high - low).Length() / 2 + Width).At(Object.ToWorld);
        }
    }

    protected internal override void Draw(View view, int part)
    {
        if (Points.Count == 0) return;
        var batch = view.Gpu.Sprites;
        batch.Open(view);
        var world = Object.ToWorld;
        // The scale along the object's x axis alone sets the thickness: Width 0.1 at a scale of 2
        // gives a half width of 0.1.
        var half = Width / 2 * new Vector3(world.M11, world.M12, world.M13).Length();
        var pieces = Closed ? Points.Count : Points.Count - 1;
        var (before, from) = (At(-1), At(0));
        var side = Side(before, from, At(1));
        for (var i = 0; i < pieces; i++)
        {
            var (to, after) = (At(i + 1), At(i + 2));
            var nextSide = Side(from, to, after);
            batch.AddPlain(from - side, from + side, to - nextSide, to + nextSide, ColorAt(i, pieces).Packed, ColorAt(i + 1, pieces).Packed);
            (from, side) = (to, nextSide);
        }
        if (Closed) return;
        AddEnd(At(0), At(1), Color);
        AddEnd(At(pieces), At(pieces - 1), EndColor ?? Color);

        Vector3 At(int i)
        {
            var count = Points.Count;
            // An open line repeats its end points, so At(-1) equals At(0); a closed one wraps
            // round to the last point.
            i = Closed ? (i + count) % count : Math.Clamp(i, 0, count - 1);
            return Vector3.Transform(Points[i], world);
        }

        // Half the width of the line, across the bend at a point.
        Vector3 Side(Vector3 last, Vector3 here, Vector3 next)
        {
            var (coming, going) = (Across(here - last), Across(next - here));
            // At an open end or a doubled point one direction is zero, and the other one serves
            // for both.
            if (coming == Vector3.Zero) coming = going;
            if (going == Vector3.Zero) going = coming;
            var middle = coming + going;
            // The line turns back on itself here: the two directions cancel out and their sum
            // can't be normalized.
            if (middle.LengthSquared() < 0.01f) return coming * half;
            middle = Vector3.Normalize(middle);
            // Keeps the width even through a bend: a right angle needs 1.41 half widths, while a
            // turn of 120 degrees would need 2 and is cut to 1.6.
            return middle * half * MathF.Min(LongestCorner, 1 / MathF.Max(0.1f, Vector3.Dot(middle, coming)));
        }

        Vector3 Across(Vector3 way)
        {
            var across = Vector3.Cross(way, view.Forward);
            var length = across.Length();
            return length < 1e-6f ? Vector3.Zero : across / length;
        }

        void AddEnd(Vector3 end, Vector3 inner, Color color)
        {
            // Callers pass the end first and its neighbour second, so that the half disc bulges
            // away from the line.
            var across = Across(end - inner);
            if (across == Vector3.Zero) across = view.Right;
            batch.AddHalfDisc(end, across * half, Vector3.Cross(view.Forward, across) * half, color.Packed);
        }
    }

    /// <summary>
    /// On a closed line the mix reaches EndColor only on coming back to the first point, as there
    /// are as many pieces as points.
    /// </summary>
    Color ColorAt(int point, int pieces) => EndColor is { } end ? Color.Mix(Color, end, (float)point / pieces) : Color;
}
