/*
 * Builds the two shops that are leafed through. Characters and Karts each make a ShopPage, a
 * figure on a podium and some details, and hand them to Shop, which fills in the page's buttons,
 * price label, tiles and Reveal callback before Panel wraps it all. The figure is no part of the
 * flat card: Showcase films it with a camera and a layer of its own. From then on the page is in
 * charge: tiles call Show, the swipe pad calls Leaf or Greet, the buttons call Buy and Select, and
 * the page's Changed event refreshes the tiles.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Characters and karts: one of them is on show, tiles and strokes lead to the others.</summary>
static partial class ShopPanels
{
    /// <summary>
    /// Showcase turns the number into a camera mask, 1u &lt;&lt; layer, and into a distance, 40 *
    /// layer along z. The two must differ, or the stands would share one spot and each camera would
    /// see both figures.
    /// </summary>
    const int CharacterLayer = 9, KartLayer = 10;
    /// <summary>
    /// Showcase divides page positions by it: -330 units become -1.65 in the world.
    /// </summary>
    const float Metre = 200; // canvas units
    /// <summary>
    /// Five squares just fit: the last one in Levels ends at 128 + 4 * 86 + 74 = 546 of 560 units.
    /// </summary>
    const int KartLevels = 5;

    /// <summary>
    /// Both the slot size in the row of tiles and the width from which Shop works out a tile's
    /// middle.
    /// </summary>
    static readonly Vector2 tile = new(176, 176);
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Turn, Turns.Round(9) } } };

    public static SceneObject Characters(SceneObject? cat)
    {
        var sheet = RunScreens.Sheet(Depth);
        var baby = GuestBaby.Make(MyCharacterSelection.Moves);
        var shop = new MyCharacterSelection
        {
            CharacterSelection = Runner.Characters.Dress(baby), Figure = baby.Get<IntroCharacterChange>(),
            BuyButtonSound = new("effects/unlock"), cat = cat,
        };
        // The name label has to be replaced before Shop puts it into the tree, or the page would
        // later write to a label that is not on show.
        shop.Figure.ShowsEffect = true;
        (shop.Name, shop.Descripation) = (new("", title), new("", small));
        var figure = new SceneObject("Stand") { Children = { baby, Podium(Palette.Pink) } };
        var showcase = Showcase.Make(sheet, figure, new(-330, 175), Metre, CharacterLayer);
        var about = new SceneObject("About") { Components = { new Place(Anchor.Center, 560, 130, 300, -150), shop.Descripation } };
        return Shop("Character Panel", Palette.Pink, sheet, shop, showcase, Runner.Characters.Picture, about);
    }

    public static SceneObject Karts(SceneObject? cat)
    {
        var sheet = RunScreens.Sheet(Depth);
        var cars = Runner.Karts.All();
        var models = Runner.Karts.Models(cars);
        var shop = new BuyCarController { Cars = cars, Turntable = models, cat = cat };
        // Scales the models alone. The podium is a child of the stand and not of the turntable, so
        // it keeps its size and does not turn.
        models.Scale = new(0.86f);
        var figure = new SceneObject("Stand")
        {
            Children = { new("Turntable") { Components = { new ClipPlayer(turning) { Loops = true } }, Children = { models } }, Podium(Palette.Blue) },
        };
        // The array goes straight into the page's field, so the page holds the same covers that
        // lie on the squares.
        var armour = Levels("Armour", "runner/shield", Palette.Blue, -260, out shop.ALevel);
        var jump = Levels("Jump", "runner/springs", Palette.Pink, -130, out shop.SLevel);
        var showcase = Showcase.Make(sheet, figure, new(-330, 130), Metre, KartLayer);
        return Shop("Kart Panel", Palette.Blue, sheet, shop, showcase, Runner.Karts.Picture, armour, jump);
    }

    /// <param name="picture">Of a ware, by its number.</param>
    static SceneObject Shop(
        string name, Color color, Canvas sheet, ShopPage shop, SceneObject showcase, Func<int, string> picture, params SceneObject[] details)
    {
        shop.Price = new("", price);
        // The buy button, the tick and the star share nearly the same spot, because
        // ShopPage.ShowState switches on exactly one of the three.
        var action = new Place(Anchor.Center, 440, 180, 300, 130);
        shop.BuyButton = BuyButton(action, shop.PriceIcon, shop.Price, shop.Buy);
        var select = new Button(shop.Select) { Sound = "effects/ui_on" };
        shop.SelectButton = new PictureButton("Choose", "ui/tick", new Place(Anchor.Center, 230, 230, 300, 120), select);
        shop.Selected = new("Chosen") { Components = { new Place(Anchor.Center, 220, 220, 300, 120), new Image("ui/star"), new PopIn() } };
        // Made once, as an array: the row shows these very objects, and Reveal looks them up by
        // number.
        var tiles = Enumerable.Range(0, shop.Owned.Count).Select(number => Tile(shop, number, picture(number))).ToArray();
        var row = ScrollBackAndForwerd.Make(new Place(Anchor.Bottom, 1280, 200, 0, -60), tiles, tile);
        // Asks for the middle of the tile: number 2 starts at 24 + 2 * 200 = 424, which gives 424
        // + 88 = 512. The Place read here is added by ScrollBackAndForwerd.Make, so the row has to
        // be made before Reveal is called.
        shop.Reveal = number => row.Get<ScrollBackAndForwerd>().SRec.Show(tiles[number].Get<Place>().Offset.X + tile.X / 2);
        var missing = Notice.Make();
        shop.NoCoins = missing.Get<Notice>();
        var made = Panel(name, color, sheet, shop, missing,
        [
            new("Window")
            {
                Components = { new Place(Anchor.Center, 620, 590, -330, -55), new Box(Palette.Sky) { Radius = 70, Rim = 14 } },
                Children = { new Rays(new(Anchor.Center, 580, 580), Color.White.Fade(0.5f)) },
            },
            new("Shelf") { Components = { new Place(Anchor.Bottom, 1310, 226, 0, -44), new Box(0xF6DDB9) { Radius = 60, Rim = 16 } } },
            InHand(shop.OwnedIcon, shop.InHand, 110),
            new("Leaf") { Components = { new Place(Anchor.Center, 1300, 640), new SwipePad { Leafs = shop.Leaf, Tapped = shop.Greet } } },
            new("Name") { Components = { new Place(Anchor.Center, 560, 110, 300, -240), shop.Name } },
            .. details,
            shop.BuyButton, shop.SelectButton, shop.Selected,
            row,
        ]);
        shop.NoCoins.Aside = 280;
        // Beside the card, not in it: the figure goes on and off with the panel but takes no part
        // in the card's layout.
        made.Children.Add(showcase);
        return made;
    }

    static SceneObject Tile(ShopPage shop, int number, string picture)
    {
        // Holds the marks that ShopTile switches on and off; the same three objects are placed in
        // the tree below.
        var state = new ShopTile
        {
            Page = shop, Number = number,
            Frame = new("Frame") { Components = { Place.Fill(-9), new Box(Palette.Yellow) { Radius = 52 } } },
            Lock = new("Lock") { Components = { new Place(Anchor.BottomRight, 76, 76, 8, 8), new Image("ui/lock") } },
            SelectedObject = new("Star") { Components = { new Place(Anchor.TopRight, 70, 70, 10, -10), new Image("ui/star") } },
        };
        // Has no Place yet: ScrollBackAndForwerd.Make adds one with the slot's size and position.
        return new($"Tile {number}")
        {
            Components = { state, new Button(() => shop.Show(number)) },
            Children =
            {
                state.Frame,
                new("Seat") { Components = { new Box(Palette.Floor) { Radius = 44, Rim = 9 } } },
                new("Picture") { Components = { Place.Fill(12), new Image(picture) } },
                state.Lock, state.SelectedObject,
            },
        };
    }

    static SceneObject Podium(Color color) => new("Podium")
    {
        Position = new(0, -0.14f, 0),
        Components = { new MeshVisual(Toy.Cylinder(2.4f, 0.24f), new Material(color)) },
    };

    /// <summary>
    /// Each level is a coloured square under a pale cover. The covers are handed out in order,
    /// lowest level first, and hiding one uncovers its colour.
    /// </summary>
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
            row.Children.Add(new("Level")
            {
                Components = { new Place(Anchor.Left, 74, 74, 128 + i * 86, 0), new Box(color) { Radius = 22, Rim = 8 } },
                Children = { covers[i] },
            });
        }
        return row;
    }
}
