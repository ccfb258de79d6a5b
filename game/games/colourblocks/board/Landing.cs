/*
 * Asks the grid in each LateUpdate where the falling blocks would land and which runs that would
 * close, then places its sprites accordingly. Marks belong to the piece's slots, while golden
 * frames are a pool that grows with the longest list of runs. The same beat swells both kinds of
 * frame, and the board learns through Shines whether a run is in sight.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// Shows where the falling piece will lie: its blocks stand there already, faintly, in a frame each, and light falls on them. Where they
/// would close a run, all blocks of the run shine in golden frames.
/// </summary>
sealed class Landing(Board board) : Component
{
    const float FrameSize = 1.2f, GoldenSize = 1.34f; // cells
    const float Beat = 0.05f, BeatSpeed = 6; // part of the size, radians a second
    const float Ghost = 0.65f, GoldenGhost = 0.95f, Light = 0.55f; // opacities

    static readonly Color light = 0xFFFDF0, gold = 0xFFD21F;

    /// <summary>
    /// One for each slot of a piece: with more than three slots, marks[slot] would run out of
    /// range.
    /// </summary>
    readonly Mark[] marks = [new(), new(), new()];
    readonly List<Sprite> golden = [];
    readonly List<int> runs = [];

    protected override void Start()
    {
        foreach (var mark in marks) Scenes.Place(mark.Object, Object);
    }

    protected override void LateUpdate()
    {
        Span<int> cells = stackalloc int[Grid.CELL_ITEMS_PER_OBJ];
        var grid = board.Grid;
        grid.FindLanding(cells);
        runs.Clear();
        // A -1 among the cells means no full landing, so no run is sought, and the cleared list
        // hides the golden frames.
        if (!cells.Contains(-1)) grid.FindRuns(cells, runs);
        board.Shines = runs.Count > 0;
        var size = 1 + Beat * MathF.Sin(Time.Now * BeatSpeed);
        for (var slot = 0; slot < cells.Length; slot++)
        {
            var item = grid.currentCellItems[slot];
            // Only a block that would still sink by a row or more gets a mark; otherwise it would
            // cover the block itself.
            marks[slot].Object.Active = item != null && cells[slot] - item.gridIndex >= Grid.cols;
            if (marks[slot].Object.Active) marks[slot].Show(board.PictureOf(item!), cells[slot], item!.Place.Y + board.HeldShift.Y, size, runs.Contains(cells[slot]));
        }
        ShowRuns(size);
    }

    void ShowRuns(float size)
    {
        // Going to the larger count also switches off frames left over: with 3 cells and 5 frames,
        // the last two are hidden. A new frame is made only when i reaches the pool's end.
        for (var i = 0; i < Math.Max(runs.Count, golden.Count); i++)
        {
            if (i == golden.Count)
            {
                golden.Add(new("colourblocks/landing") { Tint = gold, DrawOrder = Layers.Golden });
                Scenes.Place(new("Golden frame") { Components = { golden[i] } }, Object);
            }
            golden[i].Object.Active = i < runs.Count;
            if (i >= runs.Count) continue;
            golden[i].Object.Position = Board.PlaceOf(runs[i]);
            golden[i].Size = new(GoldenSize * size);
        }
    }

    sealed class Mark
    {
        readonly Sprite ghost = new() { Size = Vector2.One, DrawOrder = Layers.Landing };
        readonly Sprite frame = new("colourblocks/landing") { DrawOrder = Layers.Landing + 1 };
        readonly Line beam = new() { Width = 1, Color = light.Fade(Light), DrawOrder = Layers.Light, Points = [default, default] };

        public Mark() => Object = new("Landing") { Active = false, Components = { ghost, frame, beam } };

        public SceneObject Object { get; }

        public void Show(Texture picture, int cell, float from, float size, bool isInRun)
        {
            Object.Position = Board.PlaceOf(cell);
            (ghost.Picture, ghost.Tint) = (picture, Color.White.Fade(isInRun ? GoldenGhost : Ghost));
            frame.Size = new(FrameSize * size);
            // The other point stays at the mark itself. Rows count downwards, so a cell at 12 and
            // a block at 4 give a beam 8 cells upwards.
            beam.Points[0] = new(0, Grid.PlaceOf(cell).Y - from, 0);
        }
    }
}
