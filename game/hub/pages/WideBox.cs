using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// The games of a wide page, all at one glance, in the rows that make them largest. One more button points out those that have a menu;
/// for a while a touch opens it.
/// </summary>
public sealed class WideBox : Component
{
    const float Top = 222, Wall = 46, Gap = 11, Low = 18; // canvas units
    const int LeastRows = 4, MostRows = 5;
    const float OneByOne = 0.012f, Patience = 8; // seconds
    const float Badge = 0.64f, Pale = 0.35f; // parts of a picture, and of its colour

    readonly SceneObject[] tiles;
    readonly List<SceneObject> menus = [];
    readonly List<Group> others = [];
    readonly Place box = new(Anchor.Top, 0, 0);
    Vector2 laidOut;
    float pointedAt;

    public WideBox() => tiles =
    [
        .. GameTile.Games.Select(Tile),
        new PictureButton("Menus", "ui/levels", new Place(Anchor.TopLeft, 0, 0), PointOut) { Delay = 0.6f },
    ];

    /// <summary>The games with a menu are pointed out.</summary>
    public bool ShowsMenus { get; private set; }

    public static SceneObject Make()
    {
        var games = new WideBox();
        var inside = new SceneObject("Box") { Components = { games.box, new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.6f, StopsTouches = true } } };
        foreach (var tile in games.tiles) inside.Children.Add(tile);
        return new("Wide box") { Components = { games }, Children = { inside, GameTile.Sparkles(games.tiles) } };
    }

    public void PointOut()
    {
        (ShowsMenus, pointedAt) = (!ShowsMenus, Run.Interface.Now);
        foreach (var menu in menus) menu.Active = ShowsMenus;
        foreach (var other in others) other.Fade(ShowsMenus ? Pale : 1);
    }

    protected override void SwitchedOn() => Update();

    protected override void SwitchedOff()
    {
        if (ShowsMenus) PointOut();
    }

    protected override void Update()
    {
        if (ShowsMenus && Run.Interface.Now > pointedAt + Patience) PointOut();
        var page = Object.GetAbove<Canvas>().Size;
        if (page != laidOut) LayOut(laidOut = page);
    }

    SceneObject Tile(int game, int i)
    {
        var tile = GameTile.Make(game, new(Anchor.TopLeft, 0, 0), OneByOne * i);
        if (GameTile.Menu(game, Place.Fill()) is { } menu)
        {
            menu.Active = false;
            menu.Children.Add(new("Badge") { Components = { Place.Between(1 - Badge, 1 - Badge, 1, 1), new Image("ui/levels"), new PopIn() } });
            tile.Children.Add(menu);
            menus.Add(menu);
        }
        else
        {
            others.Add(new());
            tile.Components.Add(others[^1]);
        }
        return tile;
    }

    void LayOut(Vector2 page)
    {
        var room = page - new Vector2(2 * (Wall + Gap), Top + Wall + Low);
        var (step, columns) = Enumerable.Range(LeastRows, MostRows - LeastRows + 1)
            .Select(rows => (Rows: rows, Columns: (tiles.Length + rows - 1) / rows))
            .Select(grid => (Step: MathF.Min(room.X / grid.Columns, room.Y / grid.Rows), grid.Columns)).Max();
        (box.Offset, box.Size) = (new(0, Top), new(columns * step + 2 * Wall, page.Y - Top + 2 * Wall)); // its lower edge is out of sight
        for (var i = 0; i < tiles.Length; i++)
        {
            // The last one, which starts no game, stands in the corner.
            var (row, column) = i < tiles.Length - 1 ? Math.DivRem(i, columns) : ((tiles.Length - 1) / columns, columns - 1);
            var place = tiles[i].Get<Place>();
            (place.Offset, place.Size) = (new Vector2(column, row) * step + new Vector2(Wall + Gap / 2), new(step - Gap));
        }
    }
}
