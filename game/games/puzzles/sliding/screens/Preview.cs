using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Puzzles.Common;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>A board as it looks when it is solved, in the chosen picture or with numbers.</summary>
public sealed class Preview : Component
{
    /// <summary>How much of its cell a slice fills when the picture is shown cut apart, and how much its rim.</summary>
    const float Cut = 0.87f, Rim = 0.93f;

    (Puzzle?, Game.Mode, Texture?) shown;

    /// <summary>Without one it shows the board that is played, and its picture in one piece.</summary>
    public Puzzle? Sample { get; init; }

    /// <summary>Numbers are shown as on a solved board.</summary>
    public bool IsGolden { get; init; }

    /// <summary>Length of its longer side.</summary>
    public required float Size { get; init; }

    /// <summary>The tray that wraps itself around it, if any.</summary>
    public Tray? Tray { get; set; }

    public SceneObject Make()
    {
        var item = new SceneObject("Preview") { Components = { this } };
        for (var i = 0; i < Table.MostCells; i++)
            item.Children.Add(new("Cell")
            {
                Components = { new Sprite { Size = new(1), DrawOrder = 3 } },
                Children = { new("Rim") { Components = { new Sprite("sliding/rim") { Size = new(Rim), DrawOrder = 4 } } }, Stone.Smile(4) },
            });
        return item;
    }

    /// <summary>It is complete in its first picture.</summary>
    protected override void SwitchedOn()
    {
        shown = default;
        LateUpdate();
    }

    protected override void LateUpdate()
    {
        var game = Game.Instance;
        var puzzle = Sample ?? game.table.Puzzle;
        if (shown == (puzzle, game.mode, game.CurrentPicture)) return;
        shown = (puzzle, game.mode, game.CurrentPicture);
        var side = Size / Math.Max(puzzle.Rows, puzzle.Cols);
        var isWhole = game.mode == Game.Mode.Pictures && Sample == null;
        var isCut = game.mode == Game.Mode.Pictures && Sample != null;
        for (var k = 0; k < Table.MostCells; k++)
        {
            var (item, cell) = (Object.Children[k], new Cell(k / puzzle.Cols + 1, k % puzzle.Cols + 1));
            var stone = puzzle.Goals.IndexOf(cell);
            item.Active = stone >= 0 || (isWhole && cell.i <= puzzle.Rows);
            item.Position = new((cell.j - (puzzle.Cols + 1) / 2f) * side, ((puzzle.Rows + 1) / 2f - cell.i) * side, 0);
            item.Scale = new(side);
            item.Children[0].Active = isCut;
            item.Children[1].Active = game.mode == Game.Mode.Numbers;
            var sprite = item.Get<Sprite>();
            sprite.Size = new(isCut ? Cut : 1);
            game.Dress(sprite, puzzle, cell, stone < 0 ? null : NumberOf(game.table.stonesRoot.Children[stone].Get<Stone>()));
        }
        Tray?.Hold(new(puzzle.Cols * side, puzzle.Rows * side), new(puzzle.Cols * side, puzzle.Rows * side));
    }

    Texture NumberOf(Stone stone) => IsGolden ? stone.texture_2 : stone.texture_1;
}
