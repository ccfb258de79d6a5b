/*
 * Holds what all shop panels share: text styles, the buy button, the pill with the amount in hand,
 * and Panel, which joins a veil, a card under an awning and a notice. The methods that build a
 * shop pass their behaviour and content to Panel and get an inactive object back. Switching it on
 * starts the behaviour, so its labels and buttons must be set by then.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panels of the shops. Each is a page of its own that closes with a cross or the back key.</summary>
static partial class ShopPanels
{
    const int Depth = 110;

    static readonly TextStyle title = new(74), small = new(44), price = new(76, Color.White) { Outline = 9, OutlineColor = Palette.Ink };
    static readonly Color Green = Palette.Green;

    /// <summary>
    /// The Group is needed by ShopPage and UpgradeTemplate, which set its opacity by what the
    /// player can pay. Image and label stay the caller's own, so a later change to them shows on
    /// the button.
    /// </summary>
    public static SceneObject BuyButton(Place place, Image currency, Label number, Action buy) => new("Buy")
    {
        Components = { place, new Group(), new Box(Green) { Radius = 70, Rim = 16 }, new Button(buy) { Sound = "effects/coins_turn" }, new PopIn() },
        Children =
        {
            new("Currency") { Components = { new Place(Anchor.Left, 120, 120, 28, -6), currency } },
            new("Number") { Components = { new Place { Min = Vector2.Zero, Max = Vector2.One, Offset = new(62, -6), Size = new(-180, -30) }, number } },
        },
    };

    /// <param name="color">Of the awning.</param>
    static SceneObject Panel(string name, Color color, Canvas sheet, Component behaviour, SceneObject missing, params SceneObject[] content)
    {
        var door = new PanelDoor();
        var card = new SceneObject("Card")
        {
            Components = { new Place(Anchor.Center, 1360, 1040), new Image("ui/panel") { Edge = 60, Fit = Fit.Stretch }, new PopIn { Seconds = 0.25f } },
        };
        card.Children.Add(Awning(color));
        foreach (var item in content) card.Children.Add(item);
        card.Children.Add(new("Close") { Components = { new Place(Anchor.TopRight, 176, 176, -16, 16), new Image("ui/close"), new Button(door.Close) } });
        // Inactive at first, which lets callers go on adding: Shop its showcase, Lives its packs.
        return new(name)
        {
            Active = false,
            Components = { sheet, behaviour, door },
            Children = { RunScreens.Veil(), card, missing },
        };
    }

    /// <summary>Striped cloth over the shop.</summary>
    static SceneObject Awning(Color color)
    {
        // An odd number gives both ends the shop's colour, as stripes 0 and 12 are even. The cloth
        // is 1400 wide and so juts out 20 units on either side of the card.
        const int stripes = 13;
        const float width = 1400, stripe = width / stripes, height = 176;
        var awning = new SceneObject("Awning") { Components = { new Place(Anchor.Top, width, height, 0, -14) } };
        for (var i = 0; i < stripes; i++)
        {
            var cloth = new Box(i % 2 == 0 ? color : Palette.White) { Radius = stripe / 2, Rim = 12 };
            awning.Children.Add(new("Stripe") { Components = { new Place(Anchor.TopLeft, stripe, height, i * stripe), cloth } });
        }
        awning.Children.Add(new("Rail") { Components = { new Place(Anchor.Top, width, 66), new Box(color) { Radius = 33 } } });
        return awning;
    }

    /// <summary>
    /// x counts from the middle: in Lives, pills at -380 and 0 leave 40 units between them.
    /// </summary>
    static SceneObject InHand(Image icon, Label number, float x) =>
        new Pill("In Hand", icon, number, new(Anchor.Top, 340, 112, x, 44)) { Color = Palette.Floor };
}
