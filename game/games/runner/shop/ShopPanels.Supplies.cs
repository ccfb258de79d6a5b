/*
 * Builds the shops for upgrades and for lives. Upgrades makes a row for each power-up, Lives a
 * shelf of packs, and both pass a page component and its Notice to Panel. The methods here only
 * arrange objects: a purchase runs in UpgradeTemplate or BuyLife, and the counters on the page
 * follow ShopData.OnFinishUpgrade. LivesFor uses the same table of packs to turn coins into lives.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Upgrades in rows, and lives in packs.</summary>
static partial class ShopPanels
{
    /// <summary>
    /// Has to match Highest in UpgradeTemplate, which walks both arrays of stars up to that number;
    /// shorter arrays would throw there.
    /// </summary>
    const int UpgradeLevels = 4;

    /// <summary>
    /// Keep it sorted by price, since LivesFor reads it from the end. A life costs 100 coins in the
    /// smallest pack and 60 in the largest. Hearts is only the size of the drawn heap: the pack of
    /// 15 shows 6.
    /// </summary>
    static readonly (int Lives, int Coins, int Hearts)[] packs = [(1, 100, 1), (3, 250, 3), (7, 500, 5), (15, 900, 6)];

    /// <summary>How many lives these coins buy, the largest packs first.</summary>
    public static int LivesFor(int coins)
    {
        // With 1500 coins: 15 lives for 900, then 7 for 500, none for 250, and 1 for the last 100,
        // so 23. A rest below 100 buys nothing.
        var lives = 0;
        foreach (var pack in packs.Reverse())
        {
            lives += coins / pack.Coins * pack.Lives;
            coins %= pack.Coins;
        }
        return lives;
    }

    public static SceneObject Upgrades()
    {
        var missing = Notice.Make();
        var panel = new UIUPgrade { NoCoins = missing.Get<Notice>() };
        var rows = new SceneObject("Rows") { Components = { new Place(Anchor.Center, 1240, 760, 0, 70), new Stack { Cell = new(1200, 172), Gap = 16 } } };
        // These kinds have a level in UpgradeTemplate.LoadSettings and prices in ShopData; a row
        // of another kind would stay at level 0. Four rows with their gaps take 736 of the 760
        // units.
        foreach (var item in new[] { enumItemType.Shield, enumItemType.Magnet, enumItemType.Fly, enumItemType.JumpBall }) rows.Children.Add(Row(item));
        return Panel("Upgrade Panel", Palette.Violet, RunScreens.Sheet(Depth), panel, missing, InHand(new("runner/coin"), panel.CoinsLeft, -220), rows);
    }

    /// <param name="depth">Of its canvas.</param>
    /// <param name="staysOpen">Also after a purchase.</param>
    /// <param name="closed">What else the cross does.</param>
    public static SceneObject Lives(int depth = Depth, bool staysOpen = false, Action? closed = null)
    {
        var missing = Notice.Make();
        var panel = new UILife { NoCoins = missing.Get<Notice>() };
        // The columns follow the table, the sizes do not: four packs take 4 * 290 + 3 * 20 = 1220
        // of 1260 units, so a fifth needs narrower cells.
        var shelf = new SceneObject("Packs")
        {
            Components = { new Place(Anchor.Center, 1260, 600, 0, 70), new Stack { Columns = packs.Length, Cell = new(290, 560), Gap = 20 } },
        };
        var made = Panel("Life Panel", Palette.Pink, RunScreens.Sheet(depth), panel, missing,
            InHand(new("runner/coin"), panel.Coins, -380), InHand(new("ui/heart"), panel.Life, 0), shelf);
        if (closed != null) made.Get<PanelDoor>().Closed = closed;
        foreach (var (lives, coins, hearts) in packs)
        {
            // All on the panel: whatever the message box closes, it closes the panel.
            var pack = new BuyLife { Lifes = lives, Coins = coins, Parent = staysOpen ? null : made, BuySound = new("effects/star_3") };
            made.Components.Add(pack);
            shelf.Children.Add(Pack(pack, hearts));
        }
        return made;
    }

    static SceneObject Row(enumItemType item)
    {
        // The stars and the button are filled in further down. All of them must be there before
        // the row is switched on, because it reads them at once.
        var row = new UpgradeTemplate
        {
            ItemType = item, Price = new("", price), Level = new SceneObject[UpgradeLevels], LevelE = new SceneObject[UpgradeLevels],
        };
        var made = new SceneObject(item.ToString())
        {
            Components = { new Box(Palette.Floor) { Radius = 50, Rim = 10 }, row },
            Children = { new("Picture") { Components = { new Place(Anchor.Left, 150, 150, 24, -4), new Image(UpgradeTemplate.PictureOf(item)) } } },
        };
        // The last star ends at 210 + 3 * 134 + 124 = 736, short of the buy button. Both stars of
        // a level share one place, and the row shows at most one of them.
        for (var i = 0; i < UpgradeLevels; i++)
        {
            row.Level[i] = new("Reached") { Components = { new Image("ui/star") } };
            row.LevelE[i] = new("Open") { Components = { new Image("ui/star_empty") } };
            made.Children.Add(new($"Level {i + 1}")
            {
                Components = { new Place(Anchor.Left, 124, 124, 210 + i * 134, -4) },
                Children = { row.Level[i], row.LevelE[i] },
            });
        }
        var buy = BuyButton(new Place(Anchor.Right, 410, 140, -20, -4), new("runner/coin"), row.Price, row.UpGradeNow);
        // The component rather than its object: the row sets Usable on it and reaches the Group
        // beside it to fade the price.
        row.BuyButton = buy.Get<Button>();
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
            // Centres each row by the hearts it really has. Of five, the upper three stand at -76,
            // 0 and 76, and the lower two at -38 and 38, 84 units further down. Up to three hearts
            // form one row at mid-height.
            var x = (place - (Math.Min(count - row * 3, 3) - 1) / 2f) * 76;
            hearts.Children.Add(new("Heart")
            {
                Components = { new Place(Anchor.Center, size, size, x, count > 3 ? 36 - row * 84 : 0), new Image("ui/heart") },
            });
        }
        return new($"{pack.Lifes} Lives")
        {
            Components = { new Box(0xFFE3EC) { Radius = 60, Rim = 12 }, pack.Look, new Button(pack.BuyLIfe) { Sound = "effects/coins_turn" } },
            Children =
            {
                hearts,
                new("Count") { Components = { new Place(Anchor.Top, 250, 110, 0, 280), new Label("+ " + pack.Lifes, new(96, Palette.Pink)) } },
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
