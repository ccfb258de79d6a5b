/*
 * Builds the two pages that can end a run, lost or won, and the stage with the runner that both
 * share. GameOver and GameWin first make their screen with its labels, then lay those same labels
 * and the screen's methods into lines and buttons, so what the screen writes later appears on the
 * page. Make adds what both pages have: countdown, pointing hand, offers and coins. Stage and
 * pages are built switched off, and the screen keeps the stage and the music in its EnableObject
 * list.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What a run has brought, in the tent: the runner on the stage, beside it the numbers, and perhaps an offer.</summary>
static class ResultPage
{
    /// <summary>
    /// The card reaches 280 to the right of the middle, and the offers, centred at 490, begin at
    /// 300, so 20 lie between them.
    /// </summary>
    const float Width = 560, OfferWidth = 380, Height = 640; // of the cards
    const float CardsAt = -70; // from the middle of the page

    static readonly TextStyle big = new(170, Palette.Blue), small = new(60, Color.White);

    /// <summary>The chosen character in the light. Both pages share it.</summary>
    public static SceneObject Stage()
    {
        var baby = PrizeTent.Baby(new(-2.15f, PrizeTent.Stage, -3.6f));
        baby.Get<IntroCharacterChange>().ShowsEffect = true;
        return new("Result Stage") { Active = false, Position = PrizeTent.BehindTheRun, Children = { PrizeTent.Camera(down: 6), baby } };
    }

    /// <param name="display">The screen of the run, which goes.</param>
    public static SceneObject GameOver(SceneObject stage, SceneObject music, SceneObject display)
    {
        var screen = new UIGameOver
        {
            CurrentScore = new("0", big), BestScore = new("0", RunScreens.Plain), CoinsEarn = new("0", RunScreens.Plain),
            DisableObject = { display },
        };
        return Make("Game Over", screen, stage, music, new PictureButton("Again", "ui/replay", Button(290, 300), screen.RestartGame),
        [
            Line("Metres", "runner/metres", 0.25f, 190, screen.CurrentScore), Line("Best", "ui/star", 0.58f, 120, screen.BestScore),
            Line("Earned", "runner/coin", 0.81f, 120, screen.CoinsEarn),
        ],
        [
            new PictureButton("Menu", "ui/levels", Button(200, 30), screen.MainMenue),
            screen.Party,
        ]);
    }

    /// <param name="display">The screen of the run, which goes.</param>
    public static SceneObject GameWin(SceneObject stage, SceneObject music, SceneObject display)
    {
        // The buttons are made inside the initializer of their screen, when there is no screen to
        // point to yet, so the call looks it up at the press.
        var next = Calls.On<UIGameOverWin>(static screen => screen.Next());
        var party = PrizeTent.Party();
        var screen = new UIGameOverWin
        {
            CurrentScore = new("0", RunScreens.Plain), Coins = new("0", RunScreens.Plain),
            LevelNo = new("1", RunScreens.Huge with { Size = 130, Outline = 14 }),
            DisableWithDealy = display, EnableObject = { party },
            nextLevel = new PictureButton("Next", "ui/next", Place.Fill(), next), CommingSoonButton = new PictureButton("Map", "ui/tick", Place.Fill(), next),
            LastLvelBackGround = new Rays(new(Anchor.Top, 640, 640, 0, -170), Palette.Yellow.Fade(0.8f)),
            winMessage = new("Crown") { Components = { new Place(Anchor.Top, 150, 150, 160, -60), new Image("kit/champion"), new PopIn { Delay = 0.4f } } },
            LastLevelGatRoot = new("Next Star")
            {
                Components = { new Place(Anchor.Top, 150, 150, 190, 60), new Image("ui/star_empty"), new PopIn { Delay = 0.4f } },
            },
        };
        // The two buttons fill the same place and make the same call. The countdown and the hand's
        // rim hang on this parent, so they serve whichever of them is shown.
        var goOn = new SceneObject("On") { Components = { Button(290, 300) }, Children = { screen.nextLevel, screen.CommingSoonButton } };
        return Make("GameOverWin", screen, stage, music, goOn,
        [
            screen.LastLvelBackGround,
            new("Stage")
            {
                Components = { new Place(Anchor.Top, 360, 360, 0, -50), new Image("ui/star"), new PopIn { Delay = 0.2f } },
                Children = { new("Number") { Components = { new Place(Anchor.Center, 200, 150, 0, 18), screen.LevelNo } } },
            },
            screen.winMessage, screen.LastLevelGatRoot,
            Line("Metres", "runner/metres", 0.6f, 130, screen.CurrentScore), Line("Earned", "runner/coin", 0.83f, 130, screen.Coins),
        ],
        [
            new PictureButton("Menu", "ui/levels", Button(200, -150), screen.MainMenue),
            new PictureButton("Restart", "ui/replay", Button(200, 65), screen.Restart),
            party,
        ]);
    }

    /// <param name="goOn">The button that presses itself when nobody chooses.</param>
    static SceneObject Make(string name, ResultScreen screen, SceneObject stage, SceneObject music, SceneObject goOn, SceneObject[] lines, SceneObject[] others)
    {
        // Sits on the page itself, so its ten seconds start when the page is switched on; at the
        // end it calls the screen's GoOn. The text "10" stands until the first count.
        var again = new CountDownPlayAgain { myUIGameOver = screen, text = new("10", small) };
        goOn.Children.Add(new("Seconds")
        {
            Components = { new Place(Anchor.TopRight, 96, 96, 6, -6), new Box(Palette.Pink) { Radius = 48 } },
            Children = { new("Number") { Components = { again.text } } },
        });
        // In the middle of the button the hand would hide the seconds, and the price beside it.
        var rim = new SceneObject("Rim") { Components = { screen.Rim, new Group() } };
        goOn.Children.Add(rim);
        var hand = PointingHand.OnMenu(() => rim, 2);
        screen.Hand = hand.Get<PointingHand>();
        var (characters, karts) = (CharacterSelectionPopup.ForCharacters(), CharacterSelectionPopup.ForKarts());
        (screen.CharactersS, screen.CarS) = (characters.Get<CharacterSelectionPopup>(), karts.Get<CharacterSelectionPopup>());
        // The stage is still switched off here, so a search among active objects alone would miss
        // the runner.
        screen.Runner = stage.GetBelow<IntroCharacterChange>(alsoInactive: true);
        // Added to the list, not put in its place, because GameWin has already entered its party
        // there.
        screen.EnableObject.AddRange([stage, music]);
        screen.Card = new("Card")
        {
            Components = { new Place(Anchor.Center, Width, Height, 0, CardsAt), new Image("ui/panel") { Edge = 60, Fit = Fit.Stretch }, new PopIn() },
            Children = { lines },
        };
        return new(name)
        {
            Active = false,
            Components = { RunScreens.Sheet(RunScreens.Depth), screen, again },
            Children =
            {
                new HomeButton(),
                screen.Card,
                new("Offers") { Components = { new Place(Anchor.Center, OfferWidth, Height, 490, CardsAt) }, Children = { characters, karts } },
                new Pill("Owned", "runner/coin", screen.TotalCoins, new(Anchor.TopRight, 330, 104, -40, 40)),
                goOn,
                others,
                hand,
            },
        };
    }

    /// <summary>
    /// The card ends at 320 - 70 = 250 below the middle, and a button of 290 centred at 395 begins
    /// just there. Smaller ones share the centre line.
    /// </summary>
    static Place Button(float size, float x) => new(Anchor.Center, size, size, x, 395);

    /// <summary>
    /// In a row of 480 the picture is a square of the given size and the number takes 460 less that
    /// size, which leaves 20 between them: with 190 the number gets 270. The y is a share of the
    /// card's height, so 0.25 of 640 is 160.
    /// </summary>
    static SceneObject Line(string name, string picture, float y, float size, Label text) => new(name)
    {
        Components = { Place.At(0.5f, y, 480, size) },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, size, size), new Image(picture) } },
            new("Number") { Components = { new Place(Anchor.Right, 460 - size, size), text } },
        },
    };
}
