using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>The year list by keys: arrows and page keys move the pick, Home and End go to its ends, and the list follows.</summary>
public sealed class YearKeys : Component
{
    const int Row = AgeModule.Columns, Screenful = 5 * Row, All = 1000; // cells
    const float Follow = 0.25f; // of the way left, in each update

    static readonly (Key Key, int Cells)[] steps =
    [
        (Key.Left, -1), (Key.Right, 1), (Key.Up, -Row), (Key.Down, Row),
        (Key.PageUp, -Screenful), (Key.PageDown, Screenful), (Key.Home, -All), (Key.End, All),
    ];

    AgeModule years = null!;
    KeyRepeat repeat;
    bool follows;

    ScrollView List => years.List;

    protected override void Wake() => years = Get<AgeModule>();

    protected override void Update()
    {
        if (years.cells.Count == 0) return;
        foreach (var (key, cells) in steps)
            if (repeat.Strikes(key)) Move(cells);
        if (Run.Input.Holding || Run.Input.Wheel != 0) follows = false;
        if (!follows) return;
        var wanted = Math.Clamp(AgeModule.Down(years.cells.IndexOf(years.Picked!)) - List.Pane.Size.Y / 2, 0, List.Most);
        (List.Offset, List.Speed) = (float.Lerp(List.Offset, wanted, Follow), 0);
    }

    /// <summary>The first arrow picks the year in the middle of what is seen.</summary>
    void Move(int cells)
    {
        var from = years.Picked == null ? Middle() : years.cells.IndexOf(years.Picked);
        var to = years.Picked == null && Math.Abs(cells) <= Row ? from : from + cells;
        years.cells[Math.Clamp(to, 0, years.cells.Count - 1)].Get<Button>().Push();
        follows = true;
    }

    int Middle()
    {
        var middle = List.Offset + List.Pane.Size.Y / 2;
        return Enumerable.Range(0, years.cells.Count).MinBy(cell => Math.Abs(AgeModule.Down(cell) - middle)) + Row / 2;
    }
}
