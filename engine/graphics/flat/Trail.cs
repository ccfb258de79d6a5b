using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A ribbon with soft sides that its object leaves behind in the world: a comet's tail, a boat's wake, a skid mark.</summary>
public sealed class Trail : Visual
{
    const int MostPoints = 256;

    List<(Vector3 Place, float Born)>? points;

    /// <summary>Seconds that each point of the trail stays; with 0 there is none.</summary>
    public float Life { get; set; } = 0.5f;

    /// <summary>Width in the world at the object.</summary>
    public float Width { get; set; } = 0.3f;

    /// <summary>Width at the end of a point's life.</summary>
    public float EndWidth { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Colour at the end of a point's life; unless given it only fades.</summary>
    public Color? EndColor { get; set; }

    /// <summary>Adds light to what is behind.</summary>
    public bool Glows { get; set; }

    /// <summary>Lies level, as on water, instead of facing the camera.</summary>
    public bool Level { get; set; }

    /// <summary>The least way from one point to the next. A trail has at most 256 points: a long-lived one wants longer steps.</summary>
    public float Step { get; set; } = 0.05f;

    /// <summary>Points that are alive now.</summary>
    public int Count => Points.Count;

    /// <summary>The oldest first.</summary>
    List<(Vector3 Place, float Born)> Points => points ??= new(MostPoints);

    /// <summary>Forgets the way so far: for an object that is set to another place.</summary>
    public void Clear() => Points.Clear();

    protected internal override Sphere Bounds
    {
        get
        {
            if (Count == 0) return new(Object.WorldPosition, 0);
            var (least, most) = (Points[0].Place, Points[0].Place);
            foreach (var (place, _) in Points) (least, most) = (Vector3.Min(least, place), Vector3.Max(most, place));
            var around = Sphere.Around(least, most);
            return around with { Radius = around.Radius + MathF.Max(Width, EndWidth) };
        }
    }

    protected internal override void SwitchedOff()
    {
        base.SwitchedOff();
        Clear();
    }

    protected internal override void LateUpdate()
    {
        if (Life <= 0) Clear();
        // One dead point stays, so that the end glides away instead of jumping from point to point.
        while (Count == MostPoints || (Count > 1 && Age(1) >= 1)) Points.RemoveAt(0);
        if (Count == 1 && Age(0) >= 1) Clear();
        if (Life > 0) Follow(Object.WorldPosition);
    }

    protected internal override void Draw(View view, int part)
    {
        if (Count < 2) return;
        var batch = view.Gpu.Sprites;
        batch.Open(view);
        var across = new Area(0, 0.5f, 1, 0);
        var texture = batch.Locate(Run.Graphics.SoftDot, ref across);
        var before = Rung(view, 0, across);
        for (var i = 1; i < Count; i++)
        {
            var next = Rung(view, i, across);
            var corners = batch.Next(texture);
            (corners[0], corners[1], corners[2], corners[3]) = (before.Left, before.Right, next.Left, next.Right);
            before = next;
        }
    }

    /// <summary>The newest point goes along with the object until it is a whole step from the one before.</summary>
    void Follow(Vector3 place)
    {
        if (Count > 0 && Points[^1].Place == place) return;
        var isShort = Count > 1 && Vector3.Distance(Points[^1].Place, Points[^2].Place) < Step;
        if (isShort) Points[^1] = (place, Time.Now);
        else Points.Add((place, Time.Now));
    }

    /// <summary>0 when a point is born, 1 at the end of its life.</summary>
    float Age(int point) => (Time.Now - Points[point].Born) / Life;

    (Corner Left, Corner Right) Rung(View view, int point, Area across)
    {
        var (place, age) = (Points[point].Place, Age(point));
        if (age > 1 && point + 1 < Count) place = Vector3.Lerp(place, Points[point + 1].Place, Math.Min(1, (age - 1) / (age - Age(point + 1))));
        age = Math.Clamp(age, 0, 1);
        var along = Points[Math.Min(point + 1, Count - 1)].Place - Points[Math.Max(point - 1, 0)].Place;
        var toViewer = view.Camera.Flat ? view.Forward : place - view.Position;
        var side = Vector3.Cross(along, Level ? Vector3.UnitY : toViewer);
        side *= float.Lerp(Width, EndWidth, age) / 2 / MathF.Max(side.Length(), 1e-6f);
        var color = Color.Mix(Color, EndColor ?? Color.Fade(0), age).Packed;
        if (Glows) color &= 0x00FFFFFF;
        return (new(place - side, across.X, across.Y, color), new(place + side, across.X + across.Width, across.Y, color));
    }
}
