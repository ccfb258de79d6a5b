using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>All games in a toy box over whose edge the baby peeps. A game is in it as soon as its scene exists.</summary>
public sealed class GamesPage : Scene
{
    const float BoxTop = 0.31f; // of the page's height
    const float TileSize = 476, Step = 268, FirstTile = 40; // every tile lies a step lower than the one beside it
    const float Room = 1270; // height of the box's inside
    const float BabySize = 0.8f, BabyHeight = 1.56f;

    public override IEnumerable<SceneObject> Objects()
    {
        var baby = Baby.Make(BabyMoves.AtPiano);
        baby.Position = new(0, BabyHeight, 0);
        baby.Scale = new(BabySize);
        baby.Components.Add(new BabyAnswers { Ideas = ["action_8", "action_7", "action_2", "action_5", "action_19", "action_16"] });
        var sparks = TouchSparks.Make(out var burst);
        baby.Components.Add(new BabyTouch { Sparks = burst });

        int[] games = [.. GameTable.BestFirst.Where(static game => Run.Current.Scenes.Exists(GameTable.All[game].Scene))];
        // A few games lie in the middle of their box.
        var first = Math.Max(FirstTile, (Room - TileSize - Step * (games.Length - 1)) / 2);
        SceneObject[] tiles = [.. games.Select((game, place) => Tile(game, place, first + place * Step))];
        return
        [
            PaintedRoom.Backdrop("backgrounds/games", out _),
            PaintedRoom.Camera(new AudioSource()),
            baby,
            sparks,
            new("Pages") { Components = { new TransitionButtons(), new SceneMusic("music/menu_1") } },
            ToyBox(tiles),
        ];
    }

    static SceneObject ToyBox(SceneObject[] tiles)
    {
        var list = new SceneObject("Games") { Components = { new ScrollView { Margin = 60 }, new KeepsPlace() } };
        foreach (var tile in tiles) list.Children.Add(tile);
        return new("Page")
        {
            Components = { new Canvas() },
            Children =
            {
                new("Box") // its sides and its ground lie beyond the page
                {
                    Components = { new Place { Min = new(0, BoxTop), Max = new(1, 1), Size = new(40, 60), Offset = new(0, 30) }, new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.8f } },
                },
                new("Inside") { Components = { Place.Between(0, BoxTop + 0.025f, 1, 1) }, Children = { list } },
                new("Home") { Components = { new Place(Anchor.TopLeft, 190, 190, 34, 34), new Image("ui/home"), new Button(Calls.On<TransitionButtons>(pages => pages.ToPage(HubPages.Main))), new PopIn { Delay = 0.2f } } },
                new("Sparkles") { Components = { new Twinkles(), new TravelSparkles { placesToTravel = tiles } } },
            },
        };
    }

    static SceneObject Tile(int game, int place, float top)
    {
        var side = place % 2 == 0 ? 0.265f : 0.735f;
        return new("Game " + game)
        {
            Turn = new(0, 0, place % 3 - 1),
            Components =
            {
                new Place { Min = new(side, 0), Max = new(side, 0), Pivot = new(0.5f, 0), Size = new(TileSize), Offset = new(0, top) },
                new Image("games/" + GameTable.All[game].Picture),
                new Button(Calls.On<TransitionButtons>(pages => pages.PlayGame(game))),
                new PopIn { Delay = 0.15f + 0.07f * Math.Min(place, 8) },
            },
        };
    }
}
