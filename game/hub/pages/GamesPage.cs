using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>All games in a toy box over whose edge the baby peeps, twelve at a time. A game is in it as soon as its scene exists.</summary>
public sealed class GamesPage : Scene
{
    const float BoxTop = 0.215f, FrontTop = 0.9f; // of the page's height
    const int Columns = 3, Rows = 4;
    const float TileSize = 304, Step = 306, Rim = 14, Wall = 42, MenuSize = 104; // canvas units
    const float BabySize = 0.5f, BabyHeight = 2.26f;

    public override IEnumerable<SceneObject> Objects()
    {
        var baby = Baby.Make(BabyMoves.AtPiano);
        baby.Position = new(0, BabyHeight, 0);
        baby.Scale = new(BabySize);
        baby.Components.Add(new BabyWaves());
        SceneObject[] tiles = [.. GameTable.BestFirst.Where(static game => Run.Current.Scenes.Exists(GameTable.All[game].Scene)).Select(Tile)];
        return
        [
            PaintedRoom.Backdrop("backgrounds/games", out _),
            PaintedRoom.Camera(new AudioSource()),
            baby,
            TouchSparks.Make(new()),
            new("Pages") { Components = { new TransitionButtons(), new LoadLevelDirectly(), new SceneMusic("music/menu_1") } },
            new("Controller") { Components = { new ZelvoraController() } },
            ToyBox(tiles),
        ];
    }

    static SceneObject ToyBox(SceneObject[] tiles)
    {
        var rows = (tiles.Length + Columns - 1) / Columns;
        var scroll = new ScrollView { Margin = Wall };
        var list = new SceneObject("Games") { Components = { scroll, new KeepsPlace() } };
        foreach (var tile in tiles) list.Children.Add(tile);
        var more = new MoreGames { List = scroll, Row = Step, Rows = Rows, Boxfuls = (rows + Rows - 1) / Rows };
        var page = new SceneObject("Page")
        {
            Components = { new Canvas(), more },
            Children =
            {
                new("Box") { Components = { Place.Between(0, BoxTop, 1, 1.1f), new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.8f } } },
                new("Inside") { Components = { Place.Between(0, BoxTop + Wall / 1920, 1, FrontTop) }, Children = { list } },
                more.Front(FrontTop),
                PageButton.Make("Home", "home", 0.12f, 0.066f, PageButton.Ask(static pages => pages.NextGameSelection())),
                new("Quit") { Components = { new QuitButton() }, Children = { PageButton.Make("Door", "leave", 0.88f, 0.066f, QuitButton.Open, 150) } },
                new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = tiles } } },
            },
        };
        if (Publisher.Current.HasSearch)
            page.Children.Add(PageButton.Make("More", "star", 0.9f, 0.956f, PageButton.Ask(static pages => pages.GoToURL()), 136));
        return page;
    }

    static SceneObject Tile(int game, int place)
    {
        var (row, column) = Math.DivRem(place, Columns);
        var play = PageButton.Ask(pages => pages.PlayGame(game));
        var tile = new SceneObject("Game " + game)
        {
            Components =
            {
                new Place(Anchor.Top, TileSize, TileSize, (column - 1) * Step, Rim + row * Step),
                new Image("games/" + GameTable.All[game].Picture),
                new Button(play),
                new PopIn { Delay = 0.15f + 0.06f * Math.Min(row + column, Rows + Columns) },
            },
        };
        if (GameTable.All[game].Menu is not { } menu) return tile;
        tile.Children.Add(new("Menu " + game)
        {
            Components = { new Place(Anchor.BottomRight, MenuSize, MenuSize), new Image("ui/levels"), new Button(Calls.On(menu) + play) { Reach = 0 } },
        });
        return tile;
    }
}
