/*
 * Builds the object trees of the screens that lie over the race: main menu, pause, the page after
 * a crash, the store with its cards, and the display during the race. Each page starts in Page,
 * which adds the group and the MenuScreen component, and is filled with pieces from the small
 * helpers further down. Buttons act through Game or through a component of their own page, so the
 * page holds no game state itself. Object names matter beyond this class, because components such
 * as RestartMenu and ParkedShip look for them.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>The pages over the world. They fit into every shape of window.</summary>
static class Pages
{
    const float Round = 250, Large = 330; // buttons
    const float StorePause = 9; // seconds in which nothing is bought

    /// <summary>
    /// Shared styles: number and big write the figures on the page after a crash, and message the
    /// popup's text, so a change here reaches each label that uses them.
    /// </summary>
    static readonly TextStyle number = new(72) { Outline = 10 }, big = new(120) { Outline = 12 }, message = new(68);
    static readonly TextStyle status = new(40, Color.White) { LineHeight = 0.95f };

    public static Canvas Sheet(int depth = 100) => new() { Reference = new(1500, 1080), Depth = depth };

    /// <summary>
    /// Turns a call on the manager into a plain action for a button. The lambdas passed in are
    /// static, so they capture nothing and get the manager as their argument.
    /// </summary>
    static Action Game(Action<GameSpaceRacerManager> call) => Calls.On(call);

    /// <summary>A touch of the baby and its ship is as good as the button, to which a hand points now and then until there is a record.</summary>
    public static SceneObject MainMenu()
    {
        // One action serves both the large touch area over the baby and the play button, so the
        // two can't drift apart.
        var start = Game(static game => game.OnStartGamePressed());
        var play = Press("Play", "ui/play", Anchor.Bottom, Large, 0, -50, start, Engine.Input.Key.Return);
        // ParkedShip compares the current screen's name with "MainMenu" to decide whether to show
        // the waiting ship, so renaming this page would leave that ship hidden. The hand gets a
        // function instead of a fixed target, so the record is read anew whenever it asks.
        return Page("MainMenu",
            new SceneObject("Baby touch") { Components = { new Place(Anchor.Center, 1000, 640), new Button(start) { Sound = "" } } },
            new HomeButton(),
            play,
            Shop(Anchor.BottomRight, -60, -60),
            PointingHand.WhenIdle(() => GameSpaceRacerManager.RecordDistance == 0 ? play : null, 3));
    }

    public static SceneObject PauseMenu()
    {
        // Made before the page because the hand's function captures it too. At 380 wide it reaches
        // 190 to the left of the middle, and the menu button, centred at -380 and 250 wide, ends
        // at -255, which leaves a gap of 65.
        var resume = Press("Resume", "ui/play", Anchor.Center, 380, 0, -60, Game(static game => game.ResumeGame()), Engine.Input.Key.Return);
        return Page("PauseMenu",
            new SceneObject("Shade") { Components = { PageVeil.Make(0.3f) } },
            resume,
            Press("Menu", "ui/home", Anchor.Center, Round, -380, -60, Game(static game => game.OnLeavePausePressed())),
            PointingHand.OnMenu(() => resume));
    }

    /// <summary>
    /// Returns the continue button and its label beside the page, so that a caller can hide the one
    /// and write the other without searching the tree. NormalScreen and NewRecordScreen hold two
    /// versions of the result in the same place, and the RestartMenu component makes just one of
    /// them visible.
    /// </summary>
    public static (SceneObject Page, SceneObject ContinueButton, Label ContinueText) RestartMenu()
    {
        var text = new Label("", new(50, Color.White) { Outline = 8, OutlineColor = 0xB52C5E });
        var again = Press("Continue", "ui/round_cream", Anchor.Bottom, Round, -310, -50, Game(static game => game.OnContinuePressed()));
        // Heart and text are children of the button, so they move and vanish with it.
        again.Children.Add(new("Heart") { Components = { new Place(Anchor.Center, 170, 170, 0, -24), new Image("ui/heart") } });
        again.Children.Add(new("Text") { Components = { new Place(Anchor.Bottom, 250, 70, 0, -26), text } });
        var restart = Press("Restart", "ui/replay", Anchor.Bottom, Large, 0, -30, Game(static game => game.OnReStartGamePressed()), Engine.Input.Key.Return);
        // RestartMenu finds its labels by the names and nesting used here, so both must change
        // together with the paths in its Wake. Coin and CreditScore stand outside the two groups
        // because the credits are shown with or without a record. The hand prefers the continue
        // button and falls back to restart when that one is inactive.
        var page = Page("RestartMenu", new RestartMenu(),
            new("NormalScreen")
            {
                Components = { new Group() },
                Children =
                {
                    Picture("Baby", "kit/oops", 0, -320, 360),
                    Panel(),
                    Text("DistanceMeters", big, 0, -85, 700, 150),
                    Picture("Crown", "kit/record", -330, 76, 96),
                    Text("RecordMeters", number, -165, 76, 230, 100),
                },
            },
            new("NewRecordScreen")
            {
                Components = { new Group() },
                Children =
                {
                    new Rays(new(Anchor.Center, 640, 640, 0, -330), Palette.Yellow.Fade(0.6f)),
                    Picture("Baby", "kit/glad", 0, -320, 360),
                    Panel(),
                    Picture("Crown", "kit/record", -310, -75, 170),
                    Text("NewRecordMeters", big, 70, -80, 560, 150),
                    new("Confetti") { Components = { new Confetti() } },
                },
            },
            Picture("Coin", "crossing/coin", 70, 76, 96),
            Text("CreditScore", number, 240, 76, 260, 100),
            again,
            restart,
            Shop(Anchor.Bottom, 310, -50),
            InCorner("Menu", "ui/home", Anchor.TopLeft, Game(static game => game.OnShowMainMenu())),
            PointingHand.OnMenu(() => again.Active ? again : restart));
        return (page, again, text);
    }

    /// <summary>
    /// The items are the finished cards, as Card makes them, and they keep the order in which they
    /// are passed.
    /// </summary>
    public static SceneObject StoreMenu(params SceneObject[] items)
    {
        // Four cells of 330 with three gaps of 26 take 1398 of the 1440 width, and two rows of 404
        // with one gap take exactly the height of 834. That is room for eight cards; more need
        // smaller cells or a larger place.
        var shelf = new SceneObject("Shelf")
        {
            Components = { new Place(Anchor.Center, 1440, 834, 0, 90), new Stack { Cell = new(330, 404), Gap = 26 }, new Shelf() },
        };
        foreach (var item in items) shelf.Children.Add(item);
        // Made ahead of the page because the back button calls its ExitStore and both hands ask
        // its HasOffer.
        var store = new StoreMenu();
        var back = InCorner("Back", "ui/back", Anchor.TopLeft, store.ExitStore);
        // For either answer of HasOffer just one of the two hands has a target. Without an offer
        // the first points to the way out; with one, the second does so only after StorePause,
        // which leaves time to choose. The cover keeps touches beside the cards from reaching what
        // lies behind the store.
        return Page("StoreMenu", store,
            new("Cover") { Components = { new Image { StopsTouches = true } } },
            back,
            new("Purse") { Components = { new Place(Anchor.Top, 470, 120, 60, 60), new Image("ui/pill_cream") { Edge = 60 } } },
            new("Coin") { Components = { new Place(Anchor.Top, 130, 130, -130, 52), new Image("crossing/coin") } },
            new("CreditText") { Components = { new Place(Anchor.Top, 320, 100, 100, 68), new Label("", new(72)) } },
            shelf,
            PointingHand.OnMenu(() => store.HasOffer() ? null : back),
            PointingHand.WhenIdle(() => store.HasOffer() ? back : null, StorePause));
    }

    /// <summary>A card of the store.</summary>
    public static SceneObject Card(ShopItem item, string picture)
    {
        // Skins get their own kind of menu component; the button below reaches either kind through
        // the same OnPressed.
        ShopMenuItem card = item is ShipSkin ? new ShipSkinMenuItem() : new ShopMenuItem();
        // The item itself becomes a component of the card, so each card needs its own item.
        // ParkedShip relies on this too: it searches the scenes for ShipSkin components to find
        // the chosen ship.
        return new(item.itemID)
        {
            Components = { item, card, new Image("ui/panel") { Edge = 60 }, new Button(() => card.OnPressed()) { Sound = "" } },
            Children =
            {
                new("Picture") { Components = { new Place(Anchor.Top, 256, 256, 0, -12), new Image(picture) } },
                new("DisabledOverlay")
                {
                    Components = { new Place(Anchor.Center, 306, 380, 0, -2), new Box(Palette.Cream.Fade(0.55f)) { Radius = 44 } },
                    Children =
                    {
                        new("Band") { Components = { new Place(Anchor.Bottom, 304, 88, 0, -2), new Box(0x8B7FD6) { Radius = 42 } } },
                        new("Lock") { Components = { new Place(Anchor.Top, 150, 150, 66, 90), new Image("ui/lock") } },
                    },
                },
                new("CostText")
                {
                    Components = { new Place(Anchor.Center, 72, 72, -86, 68), new Label("", new(56, Color.White)) },
                    Children = { new("Coin") { Components = { new Image("crossing/coin") } } },
                },
                new("CostNumber") { Components = { new Place(Anchor.Center, 200, 68, 42, 66), new Label("", new(60, Color.White)) } },
                new("StatusText") { Components = { new Place(Anchor.Bottom, 290, 84, 0, -16), new Label("", status) { Wraps = true } } },
            },
        };
    }

    public static SceneObject HUD()
    {
        // The last argument is the side: SteerSign multiplies the steering by it, so a steering of
        // -1 gives 1 for the left arrow and -1 for the right. It also sets the inset, 60 to the
        // right of the left corner and 60 to the left of the right one.
        var (left, right) = (Sign("Left", "ui/previous", Anchor.BottomLeft, -1), Sign("Right", "ui/next", Anchor.BottomRight, 1));
        // Needs both arrows, and the hand below asks it for the target: it alternates between them
        // until the player has steered once, and is null from then on.
        var lesson = new SteerLesson(left, right);
        // The three counters are 100 high and start 120 apart, which leaves 20 between the rows.
        return new("HUD")
        {
            Components = { new Group(), new HUD(), lesson },
            Children =
            {
                Counter("DistanceMeters", "runner/rocket", 44),
                Counter("RecordMeters", "kit/record", 164),
                Counter("LifesAmount", "ui/heart", 284),
                left, right,
                InCorner("Pause", "ui/pause", Anchor.TopRight, Game(static game => game.PauseGame())),
                new("Hand") { Components = { new PointingHand(() => lesson.Target) } },
                Info(),
            },
        };
    }

    /// <summary>Shows where to hold the screen; the whole half steers.</summary>
    static SceneObject Sign(string name, string picture, Anchor corner, int side) => new(name)
    {
        Components = { new Place(corner, Round, Round, -side * 60, -60), new Image(picture) { Tint = Color.White.Fade(0.62f) }, new SteerSign(side) },
    };

    /// <summary>It comes and goes with the display: over the page after a crash it would be in the way.</summary>
    static SceneObject Info()
    {
        // These four parts are made first because each is used twice: the popup keeps a direct
        // reference to it, and the tree below gives it a place.
        var text = new Label("", message);
        var picture = new Image();
        var bar = new Box(Palette.Orange) { Radius = 14 };
        var countdown = new Group();
        // The pictures are fetched from the current run's content while the popup is built, so a
        // run must exist before HUD is called.
        var popup = new InfoPopup
        {
            text = text, popuppic = picture, countdown = countdown, countdownProgress = bar,
            sprites = [.. new[] { "crossing/coin", "runner/rocket", "ui/heart", "space/snail", "space/flash" }.Select(Engine.Run.Current.Content.Get<Texture>)],
        };
        // Text and countdown are shifted by the same PictureRoom, so they stay in line with each
        // other beside the picture.
        return new("InfoPopup")
        {
            Components = { new Place(Anchor.Center, 700, 160, 0, -250), new Group(), popup },
            Children =
            {
                new("Band") { Components = { new Box(Palette.Cream.Fade(0.94f)) { Radius = 80, Rim = 10 } } },
                new("Picture") { Components = { new Place(Anchor.Left, 140, 140, 16, -4), picture } },
                new("Text") { Components = { new Place(Anchor.Center, 500, 100, InfoPopup.PictureRoom, -10), text } },
                new("Countdown")
                {
                    Components = { new Place(Anchor.Bottom, 440, 26, InfoPopup.PictureRoom, -20), countdown, new Box(0xE8D9C0) { Radius = 14 } },
                    Children = { new("Progress") { Components = { bar } } },
                },
            },
        };
    }

    static SceneObject Page(string name, params SceneObject[] parts) => Page(name, new MenuScreen(), parts);

    /// <summary>
    /// Passing a screen as the second argument selects this overload, by which RestartMenu and
    /// StoreMenu take the place of the plain MenuScreen. A page should get its screen only this
    /// way, or it would carry two.
    /// </summary>
    static SceneObject Page(string name, MenuScreen screen, params SceneObject[] parts)
    {
        var page = new SceneObject(name) { Components = { new Group(), screen } };
        foreach (var part in parts) page.Children.Add(part);
        return page;
    }

    /// <summary>The game's own calls sound by themselves.</summary>
    static SceneObject Press(string name, string picture, Anchor at, float size, float x, float y, Action press, Engine.Input.Key? key = null) =>
        new PictureButton(name, picture, new Place(at, size, size, x, y), new Button(press) { Key = key, Sound = "" });

    static SceneObject InCorner(string name, string picture, Anchor corner, Action press) =>
        new PictureButton(name, picture, PictureButton.Corner(corner), new Button(press) { Sound = "" });

    /// <summary>
    /// The same store button for the main menu and the page after a crash; only its place differs.
    /// </summary>
    static SceneObject Shop(Anchor at, float x, float y)
    {
        var button = Press("Store", "ui/round_violet", at, Round, x, y, Game(static game => game.OnShowStorePressed()));
        button.Children.Add(Picture("Ship", "space/duck", 0, -8, 190));
        return button;
    }

    /// <summary>
    /// Measured from the middle of the parent, with y growing downwards. The baby at -320 with size
    /// 360 ends at -140, which is 30 below the panel's upper edge at -170; as the panel comes later
    /// in the list, it covers that strip.
    /// </summary>
    static SceneObject Picture(string name, string picture, float x, float y, float size) =>
        new(name) { Components = { new Place(Anchor.Center, size, size, x, y), new Image(picture) } };

    /// <summary>The baby looks over its edge.</summary>
    static SceneObject Panel() => new("Panel") { Components = { new Place(Anchor.Center, 880, 340), new Image("ui/panel") { Edge = 60 } } };

    static SceneObject Text(string name, TextStyle style, float x, float y, float width, float height) =>
        new(name) { Components = { new Place(Anchor.Center, width, height, x, y), new Label("", style) } };

    /// <summary>The display finds the number by this name.</summary>
    static SceneObject Counter(string name, string picture, float y)
    {
        // The row gets a longer name than the number, so that a search for "DistanceMeters" can't
        // meet the row first.
        var pill = new Pill(name + " row", picture, new("", new(60)), new(Anchor.TopLeft, 330, 100, 50, y));
        // The pill calls its label "Number"; after this line that name no longer finds it.
        pill.Child("Number").Name = name;
        return pill;
    }
}
