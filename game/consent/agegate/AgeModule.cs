using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The list of years, this year first. While it shows, the back key ends the game.</summary>
/// <param name="content">The cells become its children.</param>
/// <param name="template">One cell.</param>
/// <param name="bar">At 1 the list shows its beginning.</param>
public sealed class AgeModule(SceneObject content, SceneObject template, SceneObject playButton, ScrollView list, Slider bar) : OnePerScene<AgeModule>
{
    public const int Columns = 3;

    const int FirstYear = 1901;
    const float Gap = 16;

    /// <summary>The list opens this many years from its end, where the years of parents are.</summary>
    const float OpensAt = 100;

    static readonly Vector2 cellSize = new(218, 116);

    bool hasOpened;

    public readonly List<CellYear> cells = [];

    public ScrollView List => list;

    public CellYear? Picked { get; private set; }

    /// <summary>Units from the list's beginning to the middle of a cell.</summary>
    public static float Down(int cell) => Gap + cell / Columns * (cellSize.Y + Gap) + cellSize.Y / 2;

    public void Pick(CellYear picked)
    {
        Picked = picked;
        foreach (var cell in cells) cell.Paint(cell == picked);
        playButton.Active = true;
        Object.FindBelow<Greeter>()?.BeGlad();
    }

    protected override void Wake()
    {
        base.Wake();
        playButton.Active = false;
    }

    protected override void Start()
    {
        var currentYear = DateTime.Now.Year;
        for (var year = currentYear; year >= FirstYear; year--)
        {
            var cell = template.Copy(parent: content).Get<CellYear>();
            cell.Show(year);
            cells.Add(cell);
        }
        content.Add(new Stack { Columns = Columns, Cell = cellSize, Gap = Gap, FromTop = true });
        content.Get<Place>().Size = new(0, Down(cells.Count - 1) + cellSize.Y / 2 + Gap);
        bar.Changed = ScrollTo;
        bar.Value = OpensAt / Math.Max(1, cells.Count);
    }

    protected override void LateUpdate()
    {
        if (list.Most == 0) return; // it knows its length only once it was laid out
        if (!hasOpened) ScrollTo(bar.Value);
        hasOpened = true;
        bar.Value = 1 - list.Offset / list.Most;
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Dialog, Quit);

    void ScrollTo(float barValue) => (list.Offset, list.Speed) = ((1 - barValue) * list.Most, 0);

    static bool Quit()
    {
        Run.Quit();
        return true;
    }
}
