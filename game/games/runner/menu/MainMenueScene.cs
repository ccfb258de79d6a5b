/*
 * Puts together the runner's menu: the town square behind, the page of tiles in front and five
 * panels that open over it. The square is made first because it hands out the hero, which the
 * character and kart panels need. Page then builds the tiles through local functions that add to
 * the page and return the label or mark that UIMainmenue has to control. Things are given two
 * places, one for high windows and one for wide ones, and TwoShapes changes the canvas to match.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The menu of the runner.</summary>
public sealed class MainMenueScene : Scene
{
    const float Tile = 262, Gap = 26, HighTile = 286;
    const float Shop = 200;
    /// <summary>
    /// Comes to 4 * 262 + 3 * 26 + 80 = 1206, which leaves 40 units on either side of a row.
    /// </summary>
    const float Board = 4 * Tile + 3 * Gap + 80; // width of what the tiles lie on

    /// <summary>
    /// Also compared with in Way below, where this picture gets a margin of its own.
    /// </summary>
    const string Face = "runner/character_1";

    static readonly TextStyle best = new(84, Palette.Blue);

    /// <summary>
    /// One full turn at an even speed ends where it began, so the loop shows no jolt.
    /// </summary>
    static readonly MotionClip shining = new("Shining")
    {
        Curves = { { Property.Spin, (0, 0), (16, 360, Ease.Linear) } },
    };

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // An empty mark on the page. The square's camera reads where it lies and places the baby's
        // feet there, so moving it moves the baby.
        var spot = new SceneObject("Hero Spot") { Components = { new Place(Anchor.Top, 100, 100, -130, 560), new Group() } }
            .InWide(new Place(Anchor.BottomLeft, 100, 100, 130, -70));
        var town = Square.Make(spot, out var hero).ToArray();
        // Shared by the page, which carries it as a component, and the city chooser, which fades
        // it out while it is open and in again when it closes.
        var tiles = new Group();
        // Page picks these by index, so a change of order here has to be made there too.
        SceneObject[] panels = [CityChooser.Make(tiles), ShopPanels.Upgrades(), ShopPanels.Lives(), ShopPanels.Characters(hero), ShopPanels.Karts(hero)];
        return
        [
            new("Shop Data") { Components = { new ShopData { Order = -9 } } },
            RunnerSound.Make("music/runner_menu"),
            .. town,
            new("Stand") { Components = { new Canvas { Depth = 50 }, new TwoShapes() }, Children = { spot } },
            Page(panels, tiles), .. panels,
            PurchaseConformation.Make(),
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow() } },
            new("Zelvora_Orientation") { Components = { new Zelvora_Orientation { orientationType = ZGP_OrientationType.Landscape } } },
        ];
    }

    /// <param name="panels">The cities, upgrades, lives, characters and karts.</param>
    static SceneObject Page(SceneObject[] panels, Group tiles)
    {
        var page = new SceneObject("Menu") { Components = { new Canvas { Depth = 50 }, new TwoShapes(), tiles } };
        // In wide windows it is stretched between top and bottom: it starts 212 units down, below
        // the plates, and its height is the page's less 224, which leaves 12 units at the bottom.
        // On a page 1080 high that makes 856.
        page.Children.Add(new SceneObject("Board")
        {
            Components = { new Place(Anchor.Bottom, 1050, 1266, 0, -14), new Box(Palette.Cream) { Radius = 74, Rim = 16 } },
        }.InWide(new Place { Min = new(1, 0), Max = Vector2.One, Pivot = new(1, 0), Offset = new(-12, 212), Size = new(Board, -224) }));
        // Lies under the four round buttons that Way adds, and has to be added before them.
        page.Children.Add(new SceneObject("Shelf")
        {
            Components = { new Place(Anchor.Bottom, 1002, 270, 0, -38), new Box(Palette.Floor) { Radius = 60 } },
        }.InWide(new Place(Anchor.BottomRight, Board - 48, Shop + 34, -36, -38)));
        // This and the next button lie in the same corner. UIMainmenue keeps one of them active,
        // so the picture shows the present state and a tap changes it.
        var mute = new PictureButton("Mute", "ui/music", Anchor.TopRight, Calls.On<UIMainmenue>(static menu => menu.SetSoundMute()));
        var sound = new PictureButton("Sound", "ui/music_off", Anchor.TopRight, Calls.On<UIMainmenue>(static menu => menu.SetSoundEnable()));
        foreach (var corner in new[] { new HomeButton(), mute, sound }) page.Children.Add(corner);

        // The local hides the text style of the same name, hence the class name in front.
        var best = new Label("", MainMenueScene.best);
        var shower = Confetti.Pop("Shower", 2);
        // Stays off until a bonus is paid, when UIMainmenue switches it on.
        shower.Active = false;
        // The calls to Plate and Mode in this initialiser also add children to the page, in the
        // order written. Mode's number is the tile's place and not the index of its mark in
        // UIMainmenue. The field WaterRace holds the mark of the egg tile, and SuppriceGame that
        // of the water race.
        page.Components.Add(new UIMainmenue
        {
            SelectCity = panels[0], UpgradeRoot = panels[1], LifeRoot = panels[2], CharacterUpgradRoot = panels[3], KartRoot = panels[4],
            MuteButton = mute, UnMuteButton = sound, BestScore = best, Shower = shower,
            CoinsInHand = Plate("Coins In Hand", "runner/coin", 420, -330),
            KeysInHand = Plate("Lives In Hand", "ui/heart", 340, 85),
            RobotsInHand = Plate("Robots In Hand", "runner/robot", 220, 400),
            LevelGame = Mode("Stages", "menu_stages", 0, static menu => menu.LoadLevelMode()),
            InfinityGame = Mode("Own Eyes", "menu_eyes", 2, static menu => menu.LoadInfinityFPSMode()),
            CrossRoadGame = Mode("Crossing", "menu_crossing", 3, static menu => menu.LoadMinigame()),
            WaterRace = Mode("Surprise Egg", "menu_egg", 4, static menu => menu.LoadEgg()),
            SuppriceGame = Mode("Water Race", "menu_water", 5, static menu => menu.LoadFishWaterRace()),
            Wheel = Mode("Wheel", "menu_wheel", 6, static menu => menu.LoadWheel()),
        });
        // Its mark is not kept, so it is never lit and this tile has no bonus. It still takes
        // place 1, between Stages and Own Eyes.
        Mode("Endless", "menu_endless", 1, static menu => menu.LoadInfinityMode());
        // Takes the eighth place in the same grid as the tiles, but it has no button.
        page.Children.Add(new SceneObject("Best")
        {
            Components = { High(7), new Box(Palette.Floor) { Radius = 60, Rim = 12 }, new PopIn { Delay = 0.45f } },
            Children =
            {
                new("Picture") { Components = { new Place(Anchor.Top, 130, 130, 0, 18), new Image("runner/metres") } },
                new("Number") { Components = { new Place(Anchor.Bottom, 220, 100, 0, -24), best } },
            },
        }.InWide(Wide(7)));

        Way("Characters", "orange", Face, 0, static menu => menu.CharacterUpgrade());
        Way("Karts", "blue", "runner/kart", 1, static menu => menu.KartUpgrade());
        Way("Upgrades", "violet", "runner/rocket", 2, static menu => menu.UpgradePressed());
        Way("Lives", "cream", "ui/heart", 3, static menu => menu.BuyLIfe());
        page.Children.Add(shower);
        return page;

        // Adds a pill to the page and returns the text in it, which UIMainmenue fills later. In
        // high windows it sits lower, at 226 instead of 44.
        Label Plate(string name, string picture, float width, float x)
        {
            var text = new Label();
            page.Children.Add(new Pill(name, picture, text, new(Anchor.Top, width, 112, x, 226)).InWide(new Place(Anchor.Top, width, 112, x, 44)));
            return text;
        }

        // Adds a tile and returns the mark behind its picture, not the tile itself. Tiles pop in
        // by place, from 0.08 seconds for the first to 0.38 for place 6.
        SceneObject Mode(string name, string picture, int place, Action<UIMainmenue> pressed)
        {
            var mark = new SceneObject("Mark")
            {
                Active = false,
                Components = { Place.Fill(-70), new Image("kit/rays") { Tint = Palette.Yellow }, new ClipPlayer(shining) { Loops = true, RealTime = true } },
            };
            page.Children.Add(new SceneObject(name)
            {
                Components = { High(place), new Button(Calls.On(pressed)) { Sound = "effects/ui_on" }, new PopIn { Delay = 0.08f + 0.05f * place } },
                Children = { mark, new("Picture") { Components = { new Image("runner/" + picture) } } },
            }.InWide(Wide(place)));
            return mark;
        }

        void Way(string name, string seat, string picture, int place, Action<UIMainmenue> pressed)
        {
            // Centres each button below a column of tiles. Place 3 gives -(52 + 31) = -83; with a
            // width of 200 its middle is 183 from the edge, as is that of a tile 262 wide at -52.
            var x = -(52 + (Tile - Shop) / 2) - (3 - place) * (Tile + Gap);
            page.Children.Add(new SceneObject(name)
            {
                Components =
                {
                    new Place(Anchor.Bottom, 224, 224, (place - 1.5f) * 244, -60),
                    new Image("ui/round_" + seat), new Button(Calls.On(pressed)), new PopIn { Delay = 0.5f + 0.05f * place },
                },
                Children = { new("Picture") { Components = { Place.Fill(picture == Face ? -14 : 20), new Image(picture) } } },
            }.InWide(new Place(Anchor.BottomRight, Shop, Shop, x, -55)));
        }
    }

    /// <summary>Four in a row, from the right edge.</summary>
    static Place Wide(int number) => new(Anchor.Right, Tile, Tile, -52 - (3 - number % 4) * (Tile + Gap), (number < 4 ? -0.5f : 0.5f) * (Tile + 18) - 35);

    /// <summary>Three in a row; the last row has two.</summary>
    static Place High(int number)
    {
        // Place 0 is row 0, column 0, at x = -312 and y = -950. Place 7 is row 2, column 1; as
        // that row has two, it is shifted by half a column to x = 156, at y = -326.
        var (row, column) = (number / 3, number % 3);
        return new(Anchor.Bottom, HighTile, HighTile, (column - (row == 2 ? 0.5f : 1)) * (HighTile + Gap), -326 - (2 - row) * (HighTile + Gap));
    }
}
