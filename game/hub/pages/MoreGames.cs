using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// The front of the toy box: two arrows that move the games a boxful at a time, and between them a bead for every boxful.
/// The arrow that leads to games not yet seen bobs.
/// </summary>
public sealed class MoreGames : Component
{
    const float Middle = 0.56f, ArrowsApart = 0.4f; // of the front
    const float ArrowSize = 142, BeadSize = 34, BeadStep = 62, Bob = 8, Lip = 18; // canvas units
    const float BobSpeed = 5, ShownBead = 1.5f;
    const float Glide = 9, Near = 2; // part of the way a second, canvas units

    static readonly Color wall = Palette.Blue, lip = 0x5CA0F5, socket = 0x2468C8, bead = 0xBFE0FF, shownBead = Palette.Yellow;

    SceneObject up = null!, down = null!;
    Box[] beads = [];
    float? goal;

    public required ScrollView List { get; init; }

    /// <summary>Canvas units from one row to the next.</summary>
    public required float Row { get; init; }

    /// <summary>Rows that are seen whole.</summary>
    public required int Rows { get; init; }

    public required int Boxfuls { get; init; }

    /// <param name="top">Of the page's height.</param>
    public SceneObject Front(float top)
    {
        var front = new SceneObject("Front")
        {
            Components = { Place.Between(0, top, 1, 1) },
            Children =
            {
                new("Wall") { Components = { Place.Between(0.005f, 0.05f, 0.995f, 1.5f), new Box(wall) { Radius = Lip, StopsTouches = true } } },
                new("Lip") { Components = { Place.Between(0, -0.06f, 1, 0.13f), new Box(lip) { Radius = Lip, Rim = 8, StopsTouches = true } } },
            },
        };
        up = Arrow(front, "Up", -1, ShowEarlier);
        down = Arrow(front, "Down", 1, ShowLater);
        beads = [.. Enumerable.Range(0, Boxfuls).Select(static _ => new Box(bead) { Radius = BeadSize / 2 })];
        foreach (var (i, look) in beads.Index())
        {
            var place = Place.At(0.5f, Middle, BeadSize, BeadSize);
            place.Offset = new((i - (Boxfuls - 1) / 2f) * BeadStep, 0);
            front.Children.Add(new("Bead") { Components = { place, look } });
        }
        return front;
    }

    public void ShowEarlier() => Move(-Rows);

    public void ShowLater() => Move(Rows);

    protected override void Update()
    {
        if (List.Held || Run.Input.Wheel != 0) goal = null;
        if (goal is { } to) GlideTo(to);
        var hasMore = List.Offset < List.Most - Near;
        up.Active = List.Offset > Near;
        down.Active = hasMore;
        down.Position = new(0, -Bob * MathF.Abs(MathF.Sin(Run.Interface.Now * BobSpeed / 2)), 0);
        LightBeads();
    }

    /// <summary>It sits in a socket, which stays when there is nothing more on its side.</summary>
    static SceneObject Arrow(SceneObject front, string name, int side, Action pressed)
    {
        var x = 0.5f + side * ArrowsApart / 2;
        var arrow = PageButton.Make(name, "next", x, Middle, pressed, ArrowSize);
        arrow.Turn = new(0, 0, -90 * side);
        front.Children.Add(new("Socket") { Components = { Place.At(x, Middle, ArrowSize, ArrowSize), new Box(socket) { Radius = ArrowSize / 2 } } });
        front.Children.Add(arrow);
        return arrow;
    }

    void LightBeads()
    {
        var shown = Math.Clamp(List.Offset / Math.Max(1, List.Most), 0, 1) * (Boxfuls - 1);
        for (var i = 0; i < beads.Length; i++)
        {
            var light = Math.Max(0, 1 - Math.Abs(shown - i));
            beads[i].Color = Color.Mix(bead, shownBead, light);
            beads[i].Object.Scale = new(float.Lerp(1, ShownBead, light));
        }
    }

    void Move(int rows)
    {
        var to = Math.Max(0, MathF.Round((goal ?? List.Offset) / Row) + rows) * Row;
        goal = to > List.Most - Row / 2 ? List.Most : to;
    }

    void GlideTo(float to)
    {
        (List.Offset, List.Speed) = (float.Lerp(List.Offset, to, Glide * Time.RealDelta), 0);
        if (MathF.Abs(to - List.Offset) < Near) (List.Offset, goal) = (to, null);
    }
}
