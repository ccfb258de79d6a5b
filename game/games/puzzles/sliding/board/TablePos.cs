using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>One cell of the board. While it is the gap, its floor shows faintly what belongs here.</summary>
public sealed class TablePos : Component
{
    const float Faint = 0.18f, FadeSpeed = 1.5f;

    public int i, j;

    public Cell Cell => new(i, j);

    /// <summary>None for the gap.</summary>
    public Stone? stone => Table.Instance.StoneOn(Cell);

    public void Lay(Cell cell, Stone? owner)
    {
        (i, j) = cell;
        var floor = Get<Sprite>();
        floor.Tint = Color.White.Fade(0);
        Game.Instance.Dress(floor, Table.Instance.Puzzle, cell, owner?.texture_1);
    }

    protected override void Update()
    {
        var floor = Get<Sprite>();
        var change = (Table.Instance.WasShuffle && stone == null ? 1 : -1) * FadeSpeed * Time.Delta;
        floor.Tint = Color.White.Fade(Math.Clamp(floor.Tint.A + change, 0, Faint));
    }
}
