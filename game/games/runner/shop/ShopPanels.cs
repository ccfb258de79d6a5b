using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panels of the shops. Each is a page of its own that closes with a cross or the back key.</summary>
static class ShopPanels
{
    const int Depth = 110;
    const int CharacterLayer = 9, KartLayer = 10;
    const float Metre = 200; // canvas units
    const int KartLevels = 5, UpgradeLevels = 4;

    static readonly TextStyle count = new(60), title = new(74), small = new(44), price = new(76, Color.White) { Outline = 9, OutlineColor = 0x4A2C2A };
    static readonly Vector2 tile = new(176, 176);
    static readonly Color Green = 0x3DBB5E;
    static readonly (int Lives, int Coins, int Hearts)[] packs = [(1, 100, 1), (3, 250, 3), (7, 500, 5), (15, 900, 6)];
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Turn, Turns.Round(9) } } };

    public static SceneObject Characters(SceneObject? cat)
    {
        var sheet = RunScreens.Sheet(Depth);
        var baby = GuestBaby.Make(MyCharacterSelection.Moves);
        var shop = new MyCharacterSelection { CharacterSelection = Runner.Characters.Dress(baby), Figure = baby.Get<IntroCharacterChange>()!, BuyButtonSound = new("effects/unlock"), cat = cat };
        shop.Figure.ShowsEffect = true;
        (shop.Name, shop.Descripation) = (new("", title), new("", small));
        var figure = new SceneObject("Stand") { Children = { baby, Podium(0xF2548B) } };
        return Shop("Character Panel", sheet, shop, Showcase.Make(sheet, figure, new(-330, 175), Metre, CharacterLayer), Runner.Characters.Picture,
            new SceneObject("About") { Components = { new Place(Anchor.Center, 560, 130, 300, -150), shop.Descripation } });
    }

    public static SceneObject Karts(SceneObject? cat)
    {
        var sheet = RunScreens.Sheet(Depth);
        var shop = new BuyCarController { Cars = Runner.Karts.All(), cat = cat };
        var models = Runner.Karts.Models(shop.Cars);
        shop.Turntable = models;
        models.Scale = new(0.86f);
        var figure = new SceneObject("Stand")
        {
            Children = { new("Turntable") { Components = { new ClipPlayer(turning) { Loops = true } }, Children = { models } }, Podium(0x2F80ED) },
        };
        var (armour, jump) = (Levels("Armour", "runner/shield", 0x2F80ED, -260, out shop.ALevel), Levels("Jump", "runner/springs", 0xF2548B, -130, out shop.SLevel));
        return Shop("Kart Panel", sheet, shop, Showcase.Make(sheet, figure, new(-330, 130), Metre, KartLayer), Runner.Karts.Picture, armour, jump);
    }

    public static SceneObject Upgrades()
    {
        var panel = new UIUPgrade();
        var rows = new SceneObject("Rows") { Components = { new Place(Anchor.Center, 1240, 760, 0, 70), new Stack { Cell = new(1200, 172), Gap = 16 } } };
        foreach (var item in new[] { enumItemType.Shield, enumItemType.Magnet, enumItemType.Fly, enumItemType.JumpBall }) rows.Children.Add(Row(item));
        return Panel("Upgrade Panel", RunScreens.Sheet(Depth), panel, out panel.NoCoins, InHand(new("runner/coin"), panel.CoinsLeft, -220), rows);
    }

    /// <param name="depth">Of its canvas.</param>
    /// <param name="staysOpen">Also after a purchase.</param>
    /// <param name="closed">What else the cross does.</param>
    public static SceneObject Lives(int depth = Depth, bool staysOpen = false, Action? closed = null)
    {
        var panel = new UILife();
        var shelf = new SceneObject("Packs") { Components = { new Place(Anchor.Center, 1260, 600, 0, 70), new Stack { Columns = packs.Length, Cell = new(290, 560), Gap = 20 } } };
        var made = Panel("Life Panel", RunScreens.Sheet(depth), panel, out panel.NoCoins,
            InHand(new("runner/coin"), panel.Coins, -380), InHand(new("ui/heart"), panel.Life, 0), shelf);
        if (closed != null) made.Get<PanelDoor>()!.Closed = closed;
        foreach (var (lives, coins, hearts) in packs)
        {
            // All on the panel: whatever the message box closes, it closes the panel.
            var pack = new BuyLife { Lifes = lives, Coins = coins, Parent = staysOpen ? null : made, BuySound = new("effects/star_3") };
            made.Components.Add(pack);
            shelf.Children.Add(Pack(pack, hearts));
        }
        return made;
    }

    public static SceneObject BuyButton(Place place, Image currency, Label number, Action buy) => new("Buy")
    {
        Components = { place, new Box(Green) { Radius = 70, Rim = 16 }, new Button(buy) { Sound = "effects/coins_turn" }, new PopIn() },
        Children =
        {
            new("Currency") { Components = { new Place(Anchor.Left, 130, 130, 34, -6), currency } },
            new("Number") { Components = { new Place(Anchor.Right, 240, 120, -34, -6), number } },
        },
    };

    static SceneObject Shop(string name, Canvas sheet, ShopPage shop, SceneObject showcase, Func<int, string> picture, params SceneObject[] details)
    {
        shop.Price = new("", price);
        var action = new Place(Anchor.Center, 440, 190, 300, 170);
        shop.BuyButton = BuyButton(action, shop.PriceIcon, shop.Price, shop.Buy);
        shop.SelectButton = new("Choose")
        {
            Components = { new Place(Anchor.Center, 230, 230, 300, 160), new Image("ui/tick"), new Button(shop.Select) { Sound = "effects/ui_on" }, new PopIn() },
        };
        shop.Selected = new("Chosen") { Components = { new Place(Anchor.Center, 220, 220, 300, 160), new Image("ui/star"), new PopIn() } };
        var tiles = Enumerable.Range(0, shop.Owned.Count).Select(number => Tile(shop, number, picture(number)));
        var made = Panel(name, sheet, shop, out shop.NoCoins,
        [
            InHand(shop.OwnedIcon, shop.InHand, -220),
            new("Leaf") { Components = { new Place(Anchor.Center, 640, 600, -330, 0), new SwipePad { Leafs = shop.Leaf, Tapped = shop.Greet } } },
            new("Name") { Components = { new Place(Anchor.Center, 560, 110, 300, -240), shop.Name } },
            .. details,
            shop.BuyButton, shop.SelectButton, shop.Selected,
            ScrollBackAndForwerd.Make(new Place(Anchor.Bottom, 1280, 200, 0, -60), tiles, tile),
        ]);
        made.Children.Add(showcase);
        return made;
    }

    static SceneObject Tile(ShopPage shop, int number, string picture)
    {
        var state = new ShopTile
        {
            Page = shop, Number = number,
            Frame = new("Frame") { Components = { Place.Fill(-9), new Box(0xFFC21A) { Radius = 52 } } },
            Lock = new("Lock") { Components = { new Place(Anchor.BottomRight, 76, 76, 8, 8), new Image("ui/lock") } },
            SelectedObject = new("Star") { Components = { new Place(Anchor.TopRight, 70, 70, 10, -10), new Image("ui/star") } },
        };
        return new($"Tile {number}")
        {
            Components = { state, new Button(() => shop.Show(number)) },
            Children =
            {
                state.Frame,
                new("Seat") { Components = { new Box(0xD8F6FA) { Radius = 44, Rim = 9 } } },
                new("Picture") { Components = { Place.Fill(12), new Image(picture) } },
                state.Lock, state.SelectedObject,
            },
        };
    }

    static SceneObject Panel(string name, Canvas sheet, Component behaviour, out Notice notice, params SceneObject[] content)
    {
        var missing = Notice.Make();
        notice = missing.Get<Notice>()!;
        var door = new PanelDoor();
        var card = new SceneObject("Card")
        {
            Components = { new Place(Anchor.Center, 1360, 1040), new Image("ui/panel") { Edge = 60, Fit = Fit.Stretch }, new PopIn { Seconds = 0.25f } },
        };
        foreach (var item in content) card.Children.Add(item);
        card.Children.Add(new("Close") { Components = { new Place(Anchor.TopRight, 176, 176, -16, 16), new Image("ui/close"), new Button(door.Close) } });
        return new(name)
        {
            Active = false,
            Components = { sheet, behaviour, door },
            Children = { new("Veil") { Components = { new Box(new Color(0x2B4A66).Fade(0.55f)) { Radius = 0, StopsTouches = true } } }, card, missing },
        };
    }

    static SceneObject InHand(Image icon, Label number, float x)
    {
        var counter = Counter("In Hand", icon, number, 0xD8F6FA);
        counter.Components.Add(new Place(Anchor.Top, 340, 112, x, 44));
        return counter;
    }

    /// <summary>How much of something the player has. Its place is still to be given.</summary>
    public static SceneObject Counter(string name, Image icon, Label number, Color pill)
    {
        number.Style = count;
        return new(name)
        {
            Components = { new Box(pill) { Radius = 56, Rim = 10 } },
            Children =
            {
                new("Picture") { Components = { new Place(Anchor.Left, 128, 128, -26, -6), icon } },
                new("Number") { Components = { new Place { Min = Vector2.Zero, Max = Vector2.One, Offset = new(42, -5), Size = new(-130, -20) }, number } },
            },
        };
    }

    static SceneObject Podium(Color color) => new("Podium")
    {
        Position = new(0, -0.14f, 0),
        Components = { new MeshVisual(Toy.Cylinder(2.4f, 0.24f), new Material(color)) },
    };

    static SceneObject Levels(string name, string picture, Color color, float y, out SceneObject[] covers)
    {
        var row = new SceneObject(name)
        {
            Components = { new Place(Anchor.Center, 560, 110, 300, y) },
            Children = { new("Picture") { Components = { new Place(Anchor.Left, 110, 110), new Image(picture) } } },
        };
        covers = new SceneObject[KartLevels];
        for (var i = 0; i < KartLevels; i++)
        {
            covers[i] = new("Cover") { Components = { new Box(0xE4DCCB) { Radius = 22 } } };
            row.Children.Add(new("Level") { Components = { new Place(Anchor.Left, 74, 74, 128 + i * 86, 0), new Box(color) { Radius = 22, Rim = 8 } }, Children = { covers[i] } });
        }
        return row;
    }

    static SceneObject Row(enumItemType item)
    {
        var row = new UpgradeTemplate { ItemType = item, Price = new("", price), Level = new SceneObject[UpgradeLevels], LevelE = new SceneObject[UpgradeLevels] };
        var made = new SceneObject(item.ToString())
        {
            Components = { new Box(0xD8F6FA) { Radius = 50, Rim = 10 }, row },
            Children = { new("Picture") { Components = { new Place(Anchor.Left, 150, 150, 24, -4), new Image(UpgradeTemplate.PictureOf(item)) } } },
        };
        for (var i = 0; i < UpgradeLevels; i++)
        {
            row.Level[i] = new("Reached") { Components = { new Image("ui/star") } };
            row.LevelE[i] = new("Open") { Components = { new Image("ui/star_empty") } };
            made.Children.Add(new($"Level {i + 1}") { Components = { new Place(Anchor.Left, 124, 124, 210 + i * 134, -4) }, Children = { row.Level[i], row.LevelE[i] } });
        }
        var buy = BuyButton(new Place(Anchor.Right, 410, 140, -20, -4), new("runner/coin"), row.Price, row.UpGradeNow);
        row.BuyButton = buy.Get<Button>()!;
        made.Children.Add(buy);
        return made;
    }

    /// <param name="count">Hearts in its heap, three in a row.</param>
    static SceneObject Pack(BuyLife pack, int count)
    {
        var hearts = new SceneObject("Hearts") { Components = { new Place(Anchor.Top, 250, 230, 0, 40) } };
        var size = count == 1 ? 190 : 112;
        for (var i = 0; i < count; i++)
        {
            var (row, place) = (i / 3, i % 3);
            var x = (place - (Math.Min(count - row * 3, 3) - 1) / 2f) * 76;
            hearts.Children.Add(new("Heart") { Components = { new Place(Anchor.Center, size, size, x, count > 3 ? 36 - row * 84 : 0), new Image("ui/heart") } });
        }
        return new($"{pack.Lifes} Lives")
        {
            Components = { new Box(0xFFE3EC) { Radius = 60, Rim = 12 }, new Button(pack.BuyLIfe) { Sound = "effects/coins_turn" } },
            Children =
            {
                hearts,
                new("Count") { Components = { new Place(Anchor.Top, 250, 110, 0, 280), new Label("+ " + pack.Lifes, new(96, 0xF2548B)) } },
                new("Price")
                {
                    Components = { new Place(Anchor.Bottom, 256, 116, 0, -34), new Box(Green) { Radius = 54, Rim = 12 } },
                    Children =
                    {
                        new("Coin") { Components = { new Place(Anchor.Left, 92, 92, 16, -4), new Image("runner/coin") } },
                        new("Number") { Components = { new Place(Anchor.Right, 132, 84, -18, -4), new Label(pack.Coins.ToString(), price) } },
                    },
                },
            },
        };
    }
}
