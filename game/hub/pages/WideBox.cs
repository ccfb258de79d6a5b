using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>
/// The toy box of a wide window: all games side by side, in the rows that make them largest. One more button turns the games that have
/// a menu over for a while; a touch then opens it.
/// </summary>
public sealed class WideBox : Component
{
    const float Top = 222, Wall = 46, Gap = 11, Low = 18; // canvas units
    const int LeastRows = 4, MostRows = 5;
    const float BadgeSize = 0.66f, Pale = 0.35f; // parts of a tile, and of its colour
    const float Patience = 8; // seconds

    readonly List<SceneObject> tiles = [], menus = [];
    readonly List<Group> others = [];
    SceneObject box = null!, switcher = null!;
    Vector2 laidOut;
    float turnedAt;

    public IReadOnlyList<SceneObject> Tiles => tiles;

    /// <summary>The games show their menus.</summary>
    public bool ShowsMenus { get; private set; }

    /// <param name="menu">Lies over the tile and opens the game's menu; none for a game without.</param>
    public void Add(SceneObject tile, SceneObject? menu)
    {
        tiles.Add(tile);
        if (menu == null)
        {
            others.Add(new());
            tile.Components.Add(others[^1]);
            return;
        }
        menu.Active = false;
        menu.Children.Add(new("Badge")
        {
            Components = { Place.Between(1 - BadgeSize, 1 - BadgeSize, 1, 1), new Image("ui/levels"), new PopIn() },
        });
        tile.Children.Add(menu);
        menus.Add(menu);
    }

    public SceneObject Make()
    {
        switcher = new("Menus") { Components = { new Place(Anchor.TopLeft, 0, 0), new Image("ui/levels"), new Button(Turn), new PopIn { Delay = 0.6f } } };
        box = new("Box") { Components = { new Place(Anchor.Top, 0, 0), new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.6f, StopsTouches = true } } };
        foreach (var tile in tiles) box.Children.Add(tile);
        if (menus.Count > 0) box.Children.Add(switcher);
        return new("Wide box") { Components = { this }, Children = { box } };
    }

    public void Turn()
    {
        (ShowsMenus, turnedAt) = (!ShowsMenus, Run.Interface.Now);
        foreach (var menu in menus) menu.Active = ShowsMenus;
        foreach (var other in others) other.Fade(ShowsMenus ? Pale : 1);
    }

    protected override void SwitchedOn() => Update();

    protected override void SwitchedOff()
    {
        if (ShowsMenus) Turn();
    }

    protected override void Update()
    {
        if (ShowsMenus && Run.Interface.Now > turnedAt + Patience) Turn();
        var page = Object.GetAbove<Canvas>()!.Size;
        if (page != laidOut) LayOut(laidOut = page);
    }

    void LayOut(Vector2 page)
    {
        var count = tiles.Count + 1;
        var room = page - new Vector2(2 * (Wall + Gap), Top + Wall + Low);
        var (step, columns) = Enumerable.Range(LeastRows, MostRows - LeastRows + 1)
            .Select(rows => (Rows: rows, Columns: (count + rows - 1) / rows))
            .Select(grid => (Step: MathF.Min(room.X / grid.Columns, room.Y / grid.Rows), grid.Columns)).Max();
        var place = box.Get<Place>()!;
        (place.Offset, place.Size) = (new(0, Top), new(columns * step + 2 * Wall, page.Y - Top + 2 * Wall)); // its lower edge is out of sight
        for (var i = 0; i < tiles.Count; i++) Put(tiles[i], i);
        Put(switcher, columns * ((count + columns - 1) / columns) - 1);

        void Put(SceneObject item, int slot)
        {
            var (row, column) = Math.DivRem(slot, columns);
            var at = item.Get<Place>()!;
            (at.Offset, at.Size) = (new(Wall + column * step + Gap / 2, Wall + row * step + Gap / 2), new(step - Gap));
        }
    }
}
