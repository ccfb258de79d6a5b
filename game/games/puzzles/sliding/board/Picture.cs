/*
 * Fades the full picture in over the solved board, except in number mode, and lays it afresh over
 * the cells in each LateUpdate.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>The whole picture, which melts the stones together when the puzzle is solved.</summary>
public sealed class Picture : Component
{
    const float FadeTime = 0.6f; // seconds

    float alpha;

    protected override void LateUpdate()
    {
        var (table, game, sprite) = (Table.Instance, Game.Instance, Get<Sprite>());
        sprite.Enabled = table.isPuzzleSolved && game.mode != Game.Mode.Numbers;
        // Falls back to 0 whenever the picture is hidden, so the next solved board fades in from
        // the start.
        alpha = sprite.Enabled ? Math.Min(1, alpha + Time.Delta / FadeTime) : 0;
        if (!sprite.Enabled) return;
        var (first, last) = (table.tablePositions[0].Object, table.tablePositions[^1].Object);
        Object.Position = (first.Position + last.Position) / 2;
        // With 3 rows, 4 columns and a cell scale of 2 this gives 8 by 6.
        sprite.Size = new Vector2(table.Puzzle.Cols, table.Puzzle.Rows) * first.Scale.X;
        sprite.Picture = game.CurrentPicture;
        sprite.Tint = Color.White.Fade(alpha);
    }
}
