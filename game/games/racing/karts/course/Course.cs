using System.Numerics;
using System.Text.Json;
using Playhouse.Engine;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>
/// The way of a race: a closed line of straights and bends, read from content/levels/karts. Places on it are given by how far they lie
/// along it from the start, and how far to its right.
/// </summary>
public sealed class Course
{
    /// <summary>Bends are drawn in pieces of about this length.</summary>
    const float Piece = 4;

    static readonly JsonSerializerOptions options = new() { PropertyNameCaseInsensitive = true };

    readonly List<(Vector2 Place, float Along)> line = [];
    readonly float[] corners;

    public sealed record Corner(float X, float Z, float Radius);

    /// <param name="Kind">What stands there.</param>
    public sealed record Thing(string Kind, float Along, float Aside);

    /// <param name="Corners">The last one lies on the straight with the start.</param>
    /// <param name="Obstacles">Those that stages switch on, in the order of the stage text's fields.</param>
    /// <param name="Goodies">Where pickups may appear.</param>
    /// <param name="Things">What is always there.</param>
    sealed record Plan(float Width, Corner[] Corners, Thing[] Obstacles, Thing[] Goodies, Thing[] Things);

    Course(Plan plan)
    {
        (Width, Corners, Obstacles, Goodies, Things) = (plan.Width, plan.Corners, plan.Obstacles, plan.Goodies, plan.Things);
        corners = new float[Corners.Length];
        var last = Corners.Length - 1;
        Bend(last);
        for (var i = 0; i < last; i++) Bend(i);
        Add(line[0].Place);
        var (least, most) = (line[0].Place, line[0].Place);
        foreach (var (place, _) in line) (least, most) = (Vector2.Min(least, place), Vector2.Max(most, place));
        var middle = (least + most) / 2;
        Extent = (new(middle.X, 0, middle.Y), most - least + new Vector2(2 * Width));
    }

    /// <summary>From border to border.</summary>
    public float Width { get; }

    public Corner[] Corners { get; }
    public Thing[] Obstacles { get; }
    public Thing[] Goodies { get; }
    public Thing[] Things { get; }

    public float Length => line[^1].Along;

    /// <summary>The place that it fills.</summary>
    public (Vector3 Middle, Vector2 Size) Extent { get; }

    public static Course Read(string name) =>
        new(JsonSerializer.Deserialize<Plan>(Run.Current.Content.Text($"levels/karts/{name}.json") ?? throw new FileNotFoundException(name), options)!);

    /// <summary>How far along the middle of a corner lies.</summary>
    public float CornerAt(int corner) => corners[corner];

    /// <summary>A place on the water or the road, and the turn of who drives there.</summary>
    public (Vector3 Place, float Turn) At(float along, float aside = 0)
    {
        along = (along % Length + Length) % Length;
        var next = line.FindIndex(1, point => point.Along >= along);
        var (from, to) = (line[next - 1], line[next]);
        var way = Vector2.Normalize(to.Place - from.Place);
        var place = from.Place + way * (along - from.Along) + new Vector2(way.Y, -way.X) * aside;
        return (new(place.X, 0, place.Y), float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)));
    }

    /// <summary>How far along the way is nearest to a place.</summary>
    public float Along(Vector3 place)
    {
        var (point, nearest, along) = (new Vector2(place.X, place.Z), float.MaxValue, 0f);
        for (var i = 1; i < line.Count; i++)
        {
            var (from, way) = (line[i - 1], line[i].Place - line[i - 1].Place);
            var part = Math.Clamp(Vector2.Dot(point - from.Place, way) / way.LengthSquared(), 0, 1);
            var distance = Vector2.Distance(point, from.Place + way * part);
            if (distance < nearest) (nearest, along) = (distance, from.Along + way.Length() * part);
        }
        return along;
    }

    /// <summary>A line beside the way, in straight pieces.</summary>
    public IEnumerable<(Vector3 Middle, float Turn, float Length)> Beside(float aside)
    {
        var points = new Vector2[line.Count];
        for (var i = 0; i < points.Length; i++)
        {
            var (before, after) = (line[i == 0 ? ^2 : i - 1].Place, line[i == points.Length - 1 ? 1 : i + 1].Place);
            var way = Vector2.Normalize(Vector2.Normalize(line[i].Place - before) + Vector2.Normalize(after - line[i].Place));
            points[i] = line[i].Place + new Vector2(way.Y, -way.X) * aside;
        }
        for (var i = 1; i < points.Length; i++)
        {
            var (middle, way) = ((points[i - 1] + points[i]) / 2, points[i] - points[i - 1]);
            yield return (new(middle.X, 0, middle.Y), float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)), way.Length());
        }
    }

    /// <summary>Cuts a corner off by an arc that touches both of its straights.</summary>
    void Bend(int number)
    {
        var (before, here, after) = (Point(number - 1), Point(number), Point(number + 1));
        var (way, next) = (Vector2.Normalize(here - before), Vector2.Normalize(after - here));
        var turn = MathF.Atan2(way.X * next.Y - way.Y * next.X, Vector2.Dot(way, next));
        var radius = Corners[number].Radius;
        var start = here - way * radius * MathF.Tan(MathF.Abs(turn) / 2);
        var inwards = new Vector2(-way.Y, way.X) * MathF.Sign(turn);
        var pieces = 2 * (int)MathF.Ceiling(MathF.Abs(turn) * radius / Piece / 2);
        for (var i = 0; i <= pieces; i++)
        {
            var (sine, cosine) = MathF.SinCos(pieces == 0 ? 0 : MathF.Abs(turn) * i / pieces);
            Add(start + way * radius * sine + inwards * radius * (1 - cosine));
            if (i == pieces / 2) corners[number] = line[^1].Along;
        }
    }

    Vector2 Point(int corner)
    {
        var (x, z, _) = Corners[(corner + Corners.Length) % Corners.Length];
        return new(x, z);
    }

    void Add(Vector2 place) => line.Add((place, line.Count == 0 ? 0 : line[^1].Along + Vector2.Distance(line[^1].Place, place)));
}
