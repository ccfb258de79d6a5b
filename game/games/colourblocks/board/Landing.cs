using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Shows where the falling piece will lie: its blocks stand there already, faintly, in a frame each, and light falls on them.</summary>
sealed class Landing(Board board) : Component
{
    const float FrameSize = 1.2f, Beat = 0.05f, BeatSpeed = 6; // cells, part of the size, radians a second
    const float Ghost = 0.65f, Light = 0.55f; // opacities

    static readonly Color light = 0xFFFDF0;

    readonly Mark[] marks = [new(), new(), new()];

    protected override void Start()
    {
        foreach (var mark in marks) Scenes.Place(mark.Object, Object);
    }

    protected override void LateUpdate()
    {
        Span<int> cells = stackalloc int[Grid.CELL_ITEMS_PER_OBJ];
        var grid = board.Grid;
        grid.FindLanding(cells);
        for (var slot = 0; slot < cells.Length; slot++)
        {
            var item = grid.currentCellItems[slot];
            marks[slot].Object.Active = item != null && cells[slot] - item.gridIndex >= Grid.cols;
            if (marks[slot].Object.Active) marks[slot].Show(board.PictureOf(item!), cells[slot], item!.Place.Y, 1 + Beat * MathF.Sin(Time.Now * BeatSpeed));
        }
    }

    sealed class Mark
    {
        readonly Sprite ghost = new() { Size = Vector2.One, Tint = Color.White.Fade(Ghost), DrawOrder = Layers.Landing };
        readonly Sprite frame = new("colourblocks/landing") { Size = new(FrameSize), DrawOrder = Layers.Landing + 1 };
        readonly Line beam = new() { Width = 1, Color = light.Fade(Light), DrawOrder = Layers.Light, Points = [default, default] };

        public Mark() => Object = new("Landing") { Active = false, Components = { ghost, frame, beam } };

        public SceneObject Object { get; }

        public void Show(Texture picture, int cell, float from, float size)
        {
            Object.Position = Board.PlaceOf(cell);
            ghost.Picture = picture;
            frame.Size = new(FrameSize * size);
            beam.Points[0] = new(0, Grid.PlaceOf(cell).Y - from, 0);
        }
    }
}
