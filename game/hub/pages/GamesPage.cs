using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// All games in a toy box over whose edge the baby peeps: at one glance in a wide window, else twelve at a time. A game is in it as soon
/// as its scene exists.
/// </summary>
public sealed class GamesPage : Scene
{
    const float BoxTop = 0.215f, FrontTop = 0.9f; // of the page's height
    const int Columns = 3, Rows = 4;
    const float TileSize = 304, Step = 306, Rim = 14, Wall = 42, MenuSize = 104; // canvas units

    static readonly Spot babyUpright = new(0, 2.26f, 0.5f), babyWide = new(0, 1.93f, 0.72f);

    readonly PageShape shape = new();

    static IEnumerable<int> Games => GameTable.BestFirst.Where(static game => Run.Current.Scenes.Exists(GameTable.All[game].Scene));

    public override IEnumerable<SceneObject> Objects()
    {
        var baby = Baby.Make(BabyMoves.AtPiano);
        baby.Components.Add(new BabyWaves());
        var seat = new SceneObject("Behind the box") { Children = { baby } };
        shape.When(isWide =>
        {
            var spot = isWide ? babyWide : babyUpright;
            (seat.Position, seat.Scale) = (new(spot.X, spot.Y, 0), new(spot.Scale));
        });
        return
        [
            PaintedRoom.Backdrop("backgrounds/games", out _),
            PaintedRoom.Camera(new AudioSource()),
            seat,
            TouchSparks.Make(new()),
            new("Pages") { Components = { new TransitionButtons(), new LoadLevelDirectly(), new SceneMusic("music/menu_1") } },
            new("Controller") { Components = { new ZelvoraController(), shape } },
            Page(),
        ];
    }

    SceneObject Page()
    {
        var home = PageButton.Make("Home", "home", 0.12f, 0.066f, PageButton.Ask(static pages => pages.NextGameSelection()));
        var door = PageButton.Make("Door", "leave", 0.88f, 0.066f, QuitButton.Open, 150);
        var page = new SceneObject("Page")
        {
            Components = { shape.Canvas() },
            Children =
            {
                shape.Only(inWide: false, ToyBox()),
                shape.Only(inWide: true, WideBox()),
                home.InWide(new WidePlace(new(Anchor.TopLeft, 160, 160, 40, 28))),
                new("Quit") { Components = { new QuitButton() }, Children = { door.InWide(new WidePlace(new(Anchor.TopRight, 160, 160, -40, 28))) } },
            },
        };
        if (!Publisher.Current.HasSearch) return page;
        var more = PageButton.Make("More", "star", 0.9f, 0.956f, PageButton.Ask(static pages => pages.GoToURL()), 136);
        page.Children.Add(more.InWide(new WidePlace(Place.At(0.33f, 0.1f, 136, 136))));
        return page;
    }

    static SceneObject ToyBox()
    {
        SceneObject[] tiles = [.. Games.Select(Tile)];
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
                new("Box") { Components = { Place.Between(0, BoxTop, 1, 1.1f), new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.8f } } },
                new("Inside") { Components = { Place.Between(0, BoxTop + Wall / 1920, 1, FrontTop) }, Children = { list } },
                more.Front(FrontTop),
                Sparkles(tiles),
            },
        };
    }

    static SceneObject Tile(int game, int place)
    {
        var (row, column) = Math.DivRem(place, Columns);
        var tile = Picture(game, new(Anchor.Top, TileSize, TileSize, (column - 1) * Step, Rim + row * Step), 0.06f * Math.Min(row + column, Rows + Columns));
        if (GameTable.All[game].Menu is not { } menu) return tile;
        tile.Children.Add(new("Menu " + game)
        {
            Components = { new Place(Anchor.BottomRight, MenuSize, MenuSize), new Image("ui/levels"), new Button(Calls.On(menu) + Play(game)) { Reach = 0 } },
        });
        return tile;
    }

    static SceneObject WideBox()
    {
        var wall = new WideBox();
        foreach (var (i, game) in Games.Index())
        {
            var tile = Picture(game, new(Anchor.TopLeft, 0, 0), 0.012f * i);
            wall.Add(tile, GameTable.All[game].Menu is { } menu ? new("Menu " + game) { Components = { new Button(Calls.On(menu) + Play(game)) { Reach = 0 } } } : null);
        }
        var box = wall.Make();
        box.Children.Add(Sparkles([.. wall.Tiles]));
        return box;
    }

    static SceneObject Picture(int game, Place place, float delay) => new("Game " + game)
    {
        Components =
        {
            place, new Image("games/" + GameTable.All[game].Picture), new Button(Play(game)) { Reach = 0 }, new PopIn { Delay = 0.15f + delay },
        },
    };

    static SceneObject Sparkles(SceneObject[] tiles) =>
        new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = tiles } } };

    static Action Play(int game) => PageButton.Ask(pages => pages.PlayGame(game));
}
