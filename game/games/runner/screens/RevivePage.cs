/*
 * Builds the page on which a crashed run can be continued for lives, with the shop for lives above
 * it. Make only wires the parts: ReviewUI decides whether to revive or to open the shop, while
 * RunEnd.GoOn is the way out for the back button, the "On" button and the bar's timer. The root
 * starts inactive; when RunEnd.Show switches it on, ReviewUI fills in the real numbers.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The offer to go on after a crash.</summary>
static class RevivePage
{
    const float Choice = 6, HandAfter = 2.5f; // seconds

    public static SceneObject Make(RunEnd end)
    {
        var price = new Label("1", RunScreens.Huge with { Size = 150, Outline = 16 });
        // The shop lies 8 above the page, at 118 over 110. No ReviewUI exists yet at this point,
        // so the shop and the heart go through Calls.On; the buttons made further down hold the
        // panel directly.
        var shop = ShopPanels.Lives(RunScreens.Depth + 8, staysOpen: true, Calls.On<ReviewUI>(static panel => panel.CloseMoreLives()));
        shop.Components.Add(new HoldsTime());
        var cross = shop.Child("Card/Close");
        shop.Child("Veil").Children.Add(RunScreens.Anywhere(shop.Get<PanelDoor>().Close));
        shop.Children.Add(PointingHand.OnMenu(() => cross, HandAfter));
        var revive = Calls.On<ReviewUI>(static panel => panel.ReviewNow());
        // ReviewUI.ShowHeart looks up the ClipPlayer and the Image of this button and its child
        // named "Heart", so these must stay or the page fails when it opens.
        var heart = new PictureButton("Revive", "ui/round_green", new Place(Anchor.Center, 420, 420, 0, 130), revive)
        {
            Components = { new ClipPlayer(RunScreens.Breathing) { Loops = true } },
            Children =
            {
                new("Heart") { Components = { new Place(Anchor.Center, 300, 300, 0, 4), new Image("ui/heart") } },
                new("Lives") { Components = { new Place(Anchor.Center, 200, 170, 0, -4), price } },
            },
        };
        // The same labels, button and bar go into the tree below: what ReviewUI changes here shows
        // there.
        var panel = new ReviewUI
        {
            KeyNeeded = price, RemainingUI = new("9", RunScreens.Count), BuyButtonsRoot = shop, Heart = heart,
            ForGround = new() { time = Choice, CloseTimer = end.GoOn },
        };
        return new("Revive Root")
        {
            Active = false,
            Children =
            {
                new("Revive Panel")
                {
                    // The message needs the object that bears RunEnd, so that component must be
                    // attached before Make is called.
                    Components = { RunScreens.Sheet(RunScreens.Depth), panel, new BackButton { SendMessage = { new(end.Object, nameof(RunEnd.GoOn)) } } },
                    Children =
                    {
                        RunScreens.Veil(),
                        new("Baby") { Components = { new Place(Anchor.Center, 300, 300, 0, -240), new Image("runner/hopes"), new PopIn() } },
                        heart,
                        new("Time")
                        {
                            Components = { new Place(Anchor.Center, 820, 84, 0, 440), new Box(Palette.Cream) { Radius = 42 }, new PopIn { Delay = 0.1f } },
                            Children = { new("Bar") { Components = { Place.Fill(12), new Box(Palette.Orange) { Radius = 30 }, panel.ForGround } } },
                        },
                        new PictureButton("Menu", "ui/levels", new Place(Anchor.Center, 220, 220, -450, 130), panel.LoadMainMenue),
                        new PictureButton("On", "ui/next", new Place(Anchor.Center, 220, 220, 450, 130), end.GoOn),
                        new Pill("Owned", "ui/heart", panel.RemainingUI, RunDisplay.AtLives),
                    },
                },
                shop,
            },
        };
    }
}
