/*
 * Builds the scrolling list of games for an upright page. Make turns the entries of GameTile.Games
 * into tiles through Tile, puts them into one scroll view, and hands that view to MoreGames with
 * the height of a row and the number of boxfuls.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The games of an upright page, twelve at a time.</summary>
static class ToyBox
{
    const float Top = 0.215f, FrontTop = 0.9f; // of the page's height
    const int Columns = 3, Rows = 4;
    const float TileSize = 304, Step = 306, Rim = 14, Wall = 42, MenuSize = 104; // canvas units

    public static SceneObject Make()
    {
        SceneObject[] tiles = [.. GameTile.Games.Select(Tile)];
        // Rounds up, as Boxfuls does below: 25 games need (25 + 2) / 3 = 9 rows, and these (9 + 3)
        // / 4 = 3 boxfuls.
        var rows = (tiles.Length + Columns - 1) / Columns;
        var scroll = new ScrollView { Margin = Wall };
        var list = new SceneObject("Games") { Components = { scroll, new KeepsPlace() } };
        foreach (var tile in tiles) list.Children.Add(tile);
        var more = new MoreGames { List = scroll, Row = Step, Rows = Rows, Boxfuls = (rows + Rows - 1) / Rows };
        return new("Toy box")
        {
            Components = { more },
            Children =
            {
                new("Box") { Components = { Place.Between(0, Top, 1, 1.1f), new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.8f } } },
                new("Inside") { Components = { Place.Between(0, Top + Wall / 1920, 1, FrontTop) }, Children = { list } },
                more.Front(FrontTop),
                GameTile.Sparkles(tiles),
            },
        };
    }

    static SceneObject Tile(int game, int place)
    {
        var (row, column) = Math.DivRem(place, Columns);
        // Columns 0, 1 and 2 lie at -306, 0 and 306 from the middle, which fits three columns
        // only.
        var at = new Place(Anchor.Top, TileSize, TileSize, (column - 1) * Step, Rim + row * Step);
        // The delay grows with row and column up to 0.06 * 7 = 0.42 seconds, so a long list does
        // not arrive ever later.
        var tile = GameTile.Make(game, at, 0.06f * Math.Min(row + column, Rows + Columns));
        if (GameTile.Menu(game, new(Anchor.BottomRight, MenuSize, MenuSize)) is not { } menu) return tile;
        menu.Components.Add(new Image("ui/levels"));
        tile.Children.Add(menu);
        return tile;
    }
}
