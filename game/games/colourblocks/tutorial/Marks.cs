/*
 * Draws passing marks over the board's cells: golden frames, pale blocks and counting digits. Show
 * puts up what an advice holds, Count is called by Tutorial for each block of a line it counts,
 * and both end in Add, which keeps every new mark in one list with its time of birth. Update
 * animates that list, and Clear takes it all away.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Golden frames around blocks that make a line together, and pale blocks where the piece could join them.</summary>
sealed class Marks : Component
{
    const float Side = 0.98f, Width = 0.09f, Rim = 0.17f; // cells
    const float Pale = 0.8f;
    const float Pops = 0.3f, Beat = 1.1f, Swell = 0.05f; // seconds, times a second, parts of its size

    static readonly Color gold = 0xFFE27A;
    static readonly TextStyle digit = new(1.2f, gold) { Outline = 0.15f, OutlineColor = TextStyle.Ink };

    readonly List<(SceneObject Mark, float Since)> marks = [];
    /// <summary>
    /// Cells of the advice on show, empty when there is none. Count leaves it alone, so while it is
    /// empty Show(null) does not wipe a count.
    /// </summary>
    int[] run = [];

    /// <summary>A block is counted.</summary>
    public void Count(int cell, int number)
    {
        Frame(cell);
        Add(cell - Grid.cols, new TextVisual($"{number}", digit) { DrawOrder = Layers.Points });
    }

    /// <summary>What comes of an advice, or nothing.</summary>
    public void Show(Advice? advice)
    {
        // The same cells in the same order leave the marks standing, so their pop does not start
        // over.
        if (run.SequenceEqual(advice?.Run ?? [])) return;
        Clear();
        if (advice == null) return;
        // Set only after Clear, which empties it.
        run = advice.Run;
        foreach (var (block, cell) in advice.Joins)
            Add(cell, new Sprite(Board.main.PictureOf(block)) { Size = Vector2.One, Tint = Color.White.Fade(Pale), DrawOrder = Layers.Blocks });
        foreach (var cell in run) Frame(cell);
    }

    public void Clear()
    {
        run = [];
        foreach (var (mark, _) in marks) mark.Remove();
        marks.Clear();
    }

    protected override void Update()
    {
        // A mark pops by its own age, but the swell runs on the common clock, so grown marks beat
        // together between 0.95 and 1.05 of their size.
        foreach (var (mark, since) in marks)
            mark.Scale = new(Ease.OutBack.At(Math.Min(1, (Time.Now - since) / Pops)) * (1 + Swell * MathF.Sin(MathF.Tau * Beat * Time.Now)));
    }

    /// <summary>
    /// The dark square is wider and lies one layer lower, so 0.17 - 0.09 = 0.08 cells of its width
    /// show as a rim.
    /// </summary>
    void Frame(int cell) => Add(cell, Square(Rim, TextStyle.Ink, Layers.Glow), Square(Width, gold, Layers.Glow + 1));

    void Add(int cell, params Component[] looks)
    {
        var mark = new SceneObject("Mark") { Position = Board.PlaceOf(cell), Scale = Vector3.Zero };
        foreach (var look in looks) mark.Components.Add(look);
        Scenes.Place(mark, Object);
        marks.Add((mark, Time.Now));
    }

    static Line Square(float width, Color color, int order)
    {
        const float Half = Side / 2;
        return new()
        {
            Points = [new(-Half, -Half, 0), new(-Half, Half, 0), new(Half, Half, 0), new(Half, -Half, 0)],
            Closed = true, Width = width, Color = color, DrawOrder = order,
        };
    }
}
