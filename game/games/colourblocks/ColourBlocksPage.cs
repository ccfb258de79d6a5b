using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What stands around the well: small buttons at the edges, level, score, friends who watch, and what pops up.</summary>
sealed class ColourBlocksPage(ViewOrientation view)
{
    const float Shelf = 0.28f; // cells, of the frame around the next piece

    static readonly Spot middle = new(0, 0);
    static readonly TextStyle written = new(58, TextStyle.Ink) { LineHeight = 1 };
    static readonly TextStyle told = new(40, TextStyle.Ink) { LineHeight = 0.95f };

    /// <summary>The sign beside the well, sideways and upright: what comes next, and how far it is to the target.</summary>
    static readonly Spot signBeside = new(7.07f, 2.4f), signAbove = new(3.43f, 7.23f, 0.81f);
    static readonly Vector2 signSize = new(460, 560);

    /// <summary>Of the friends who join on the way to the target.</summary>
    static readonly string[] guestColors = ["pink", "orange", "yellow"];

    readonly ControlButtons controls = new();
    readonly SceneObject[] guests = [.. guestColors.Select(Companion.Guest)];

    /// <summary>They stroll behind the well until they join.</summary>
    public SceneObject Visitors() => new("Visitors")
    {
        Children = { guests.Select(static (guest, i) => Visitor.Make(guestColors[i], guest, (i + 0.4f) / guestColors.Length)) },
    };

    public SceneObject Make(HowToShowImage howTo)
    {
        var (skip, cheer) = (Skip(), Cheer());
        return new("Page")
        {
            Components = { new Canvas(), controls, new ButtonSkipTutorial(skip), new ButtonNextLevel { levelCompletedPopup = cheer } },
            Children =
            {
                controls.buttonHome, controls.buttonPause, controls.buttonRestartLevel,
                Put(controls.buttonLeft, new(168), new(-8.72f, -4.45f), new(-4.3f, -8.35f, 1.13f)),
                Put(controls.buttonDown, new(168), new(-7.07f, -4.45f), new(-2.15f, -8.35f, 1.13f)),
                Put(controls.buttonRight, new(168), new(-5.42f, -4.45f), new(0, -8.35f, 1.13f)),
                Put(controls.buttonRotate, new(200), new(6.02f, -4.3f), new(2.15f, -8.35f, 0.95f)),
                Put(controls.buttonChangeColor, new(200), new(8.12f, -4.3f), new(4.3f, -8.35f, 0.95f)),
                Put(Stand(), new(480, 190), new(-7.07f, -2.87f), new(0, 0, 0)),
                Put(guests[1], new(180), new(-7.07f, 0.42f), new(-4.25f, 4.55f, 0.58f)),
                Put(Companion.Make(guests), new(300), new(-7.07f, -1.1f), new(-2.75f, 4.79f, 0.6f)),
                Put(guests[0], new(180), new(-8.55f, -1.95f), new(3.2f, 4.5f, 0.5f)),
                Put(guests[2], new(180), new(-5.59f, -1.95f), new(4.15f, 4.5f, 0.5f)),
                Put(Sign(), signSize, signBeside, signAbove),
                Put(controls.buttonNextLevel, new(260), new(7.07f, -1.75f), new(0.6f, 6.1f, 0.58f)),
                Put(skip, new(220), new(7.07f, -1.75f), new(0.6f, 6.1f, 0.64f)),
                Put(HowTo(howTo), new(HowToShowImage.Size + 80), middle, middle),
                Put(cheer, new(760), new(0, 0.6f), new(0, -0.6f)),
                ButtonHint.Make(controls),
                WayOn(),
                PointingHand.WhenIdle(() => !cheer.Active && Board.main.Grid.state == STATE.Paused ? controls.buttonPause : null, patience: 6),
                Put(PopUp(), PopUpText.Largest, new(-7.07f, 0.98f), new(-2.7f, 6.62f, 1.1f)),
            },
        };
    }

    /// <summary>Gives a part of the page its size, and its places sideways and upright.</summary>
    SceneObject Put(SceneObject item, Vector2 size, Spot sideways, Spot upright)
    {
        item.Components.Add(new Place(Anchor.Center, size.X, size.Y));
        return view.PutOnCanvas(item, sideways, upright);
    }

    /// <summary>Above the button stands the score, and below it are those with which one plays on: between them there is room at its left rim.</summary>
    SceneObject WayOn()
    {
        var rim = new SceneObject("Rim") { Components = { new Place(Anchor.Center, 1, 1, -90, 45), new Engine.Interface.Group() } };
        controls.buttonNextLevel.Children.Add(rim);
        var hand = PointingHand.OnMenu(() => rim, patience: 2);
        hand.Get<PointingHand>().FromAbove = hand.Get<PointingHand>().FromLeft = true;
        return hand;
    }

    /// <summary>For who wants to play now.</summary>
    static SceneObject Skip() => new("Skip")
    {
        Active = false,
        Components =
        {
            new Image("ui/play"), new Button(static () => Tutorial.main.SkipTutorial()) { OnRelease = true }, new PopIn(), new ClipPlayer(),
        },
    };

    /// <summary>The board of the sign, on which the next piece waits.</summary>
    public SceneObject SignBoard(SceneObject next)
    {
        var frame = new Frame(Grid.CELL_ITEMS_PER_OBJ, Shelf) { Rows = 1 };
        var board = new SceneObject("Sign board")
        {
            Components = { new Sprite("ui/panel_orange") { Size = signSize / 100, Edge = 60, DrawOrder = Layers.Sign } },
            Children =
            {
                new("Next seat")
                {
                    Position = new(0, 1.24f, 0), Scale = new(1.06f),
                    Children = { new("Next frame") { Position = new(0, -0.5f - Shelf, 0), Components = { frame } }, next },
                },
            },
        };
        return view.Put(board, signBeside, signAbove);
    }

    /// <summary>For the friends; upright they stand on the well.</summary>
    static SceneObject Stand() => new("Stand") { Components = { new Image("colourblocks/stand") } };

    /// <summary>A bar above the numbers tells it to those who can't read, and where the next friend joins.</summary>
    static SceneObject Sign()
    {
        var bar = new Box(Palette.Yellow) { Radius = 22, Filled = 0 };
        var way = new SceneObject("Way")
        {
            Components = { Place.At(0.47f, 0.54f, 360, 56), new Box(0xD9C7B4) { Radius = 28 }, new ClipPlayer() },
            Children = { new("Done") { Components = { Place.Fill(6), bar } }, Mark(new("ui/star"), 1, 104) },
        };
        var friends = guestColors.Select(static colour => new Image("colourblocks/cheer_" + colour)).ToArray();
        foreach (var (i, friend) in friends.Index()) way.Children.Add(Mark(friend, (i + 1f) / (friends.Length + 1), 88));
        return new("Sign")
        {
            Children =
            {
                Strap(0.16f), Strap(0.84f),
                new("Next title") { Components = { Place.At(0.5f, 0.08f, 400, 60), new Label("Next", written) } },
                way,
                new("Level") { Components = { Place.At(0.5f, 0.68f, 410, 60), new Label("", written), new LevelText() } },
                new("Score") { Components = { Place.At(0.5f, 0.84f, 410, 120), new Label("", written), new ScoreText { bar = bar, friends = friends } } },
            },
        };

        static SceneObject Strap(float at) => new("Strap") { Components = { Place.At(at, -0.03f, 26, 90), new Box(0xB4683C) { Radius = 13, Rim = 5 } } };

        static SceneObject Mark(Image picture, float at, float size) => new("Mark") { Components = { Place.At(at, 0.5f, size, size), picture } };
    }

    /// <summary>The friend beside the well says it.</summary>
    static SceneObject PopUp() => new("Pop-up")
    {
        Components = { new PopUpText(), new Box(Palette.Cream) { Radius = 50 }, new Label("", told) { Wraps = true } },
        Children = { new("Tail") { Turn = new(0, 0, 45), Components = { Place.At(0.32f, 0.98f, 34, 34), new Box(Palette.Cream) { Radius = 8 } } } },
    };

    static SceneObject HowTo(HowToShowImage picture) => new("How to")
    {
        Active = false,
        Components = { new Box(Palette.Cream) { Radius = 50, Rim = 12 }, new PopIn(), KitPage.Squeaks() },
        Children = { new("Picture") { Components = { Place.Fill(24), new Box(0x5660C2) { Radius = 36 }, picture } } },
    };

    static SceneObject Cheer() => new("Target reached")
    {
        Active = false,
        Components = { new Image("kit/rays"), new PopIn() },
        Children =
        {
            new("Cup") { Components = { Place.At(0.5f, 0.5f, 620, 590), new Image("kit/champion") } },
            new("Confetti") { Components = { new Confetti() } },
        },
    };
}
