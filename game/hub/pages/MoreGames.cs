using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Two arrows that move the list of games a boxful at a time. The one that leads to games not yet seen bobs.</summary>
public sealed class MoreGames : Component
{
    const float Height = 0.945f, Bob = 14, BobSpeed = 5;
    const float Glide = 9, Near = 2; // part of the way a second, canvas units

    float? goal;

    public required ScrollView List { get; init; }

    /// <summary>Canvas units from one row to the next.</summary>
    public required float Row { get; init; }

    /// <summary>Rows that are seen whole.</summary>
    public required int Rows { get; init; }

    public SceneObject Up = null!, Down = null!;

    public static SceneObject Arrow(string name, float x, float turn, Action pressed)
    {
        var arrow = PageButton.Make(name, "next", x, Height, pressed);
        arrow.Turn = new(0, 0, turn);
        return arrow;
    }

    public void ShowEarlier() => Move(-Rows);

    public void ShowLater() => Move(Rows);

    protected override void Update()
    {
        if (List.Held || Run.Input.Wheel != 0) goal = null;
        if (goal is { } to) GlideTo(to);
        var hasMore = List.Offset < List.Most - Near;
        Up.Active = List.Offset > Near;
        Down.Active = hasMore;
        Down.Position = new(0, -Bob * MathF.Abs(MathF.Sin(Run.Interface.Now * BobSpeed / 2)), 0);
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
