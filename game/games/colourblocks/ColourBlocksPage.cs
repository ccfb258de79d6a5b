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
    static readonly Spot middle = new(0, 0);
    static readonly TextStyle words = new(56, Color.White) { Outline = 8, OutlineColor = TextStyle.Ink, LineHeight = 1.15f };
    static readonly TextStyle told = words with { Size = 48, LineHeight = 1.05f };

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
                Put(controls.buttonLeft, new(190), new(-8.75f, -4.35f, 0.76f), new(-4.3f, -8.35f)),
                Put(controls.buttonDown, new(190), new(-7.25f, -4.35f, 0.76f), new(-2.15f, -8.35f)),
                Put(controls.buttonRight, new(190), new(-5.75f, -4.35f, 0.76f), new(0, -8.35f)),
                Put(controls.buttonRotate, new(190), new(6.2f, -4.35f), new(2.15f, -8.35f)),
                Put(controls.buttonChangeColor, new(190), new(8.3f, -4.35f), new(4.3f, -8.35f)),
                Put(controls.buttonNextLevel, new(250), new(7.25f, -2.3f), new(0.6f, 6.1f, 0.6f)),
                Put(skip, new(200), new(7.25f, -2.3f), new(0.6f, 6.1f, 0.7f)),
                Put(Companion.Make(guests), new(190), new(-6.2f, -2.3f), new(-4.5f, 5.42f, 0.75f)),
                Put(guests[0], new(150), new(-6.2f, -1.1f), new(-3.3f, 5.33f, 0.8f)),
                Put(guests[1], new(150), new(-6.2f, -0.04f), new(-2.2f, 5.33f, 0.8f)),
                Put(guests[2], new(150), new(-6.2f, 1.02f), new(-1.1f, 5.33f, 0.8f)),
                Put(new("Next title") { Components = { new Label("Next", words) } }, new(200, 80), new(7.25f, 4.85f), new(3.35f, 9.1f)),
                Put(new("Level") { Components = { new Label("", words), new LevelText() } }, new(430, 70), new(7.25f, 2.7f), new(3.5f, 7.1f, 0.8f)),
                Put(Score(), new(430, 200), new(7.25f, 1.45f), new(3.5f, 6.1f, 0.8f)),
                Put(HowTo(howTo), new(960, 560), middle, middle),
                Put(cheer, new(760), new(0, 0.6f), new(0, -0.6f)),
                ButtonHint.Make(controls),
                PointingHand.OnMenu(() => controls.buttonNextLevel, patience: 2),
                PointingHand.WhenIdle(() => !cheer.Active && Board.main.Grid.state == STATE.Paused ? controls.buttonPause : null, patience: 6),
                Put(PopUp(), new(440, 160), new(7.25f, -0.6f), new(-2.5f, 6.75f, 0.85f)),
            },
        };
    }

    /// <summary>Gives a part of the page its size, and its places sideways and upright.</summary>
    SceneObject Put(SceneObject item, Vector2 size, Spot sideways, Spot upright)
    {
        item.Components.Add(new Place(Anchor.Center, size.X, size.Y));
        return view.PutOnCanvas(item, sideways, upright);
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

    /// <summary>A bar under the numbers tells it to those who can't read, and where the next friend joins.</summary>
    static SceneObject Score()
    {
        var bar = new Box(Palette.Yellow) { Radius = 18, Filled = 0 };
        var way = new SceneObject("Way")
        {
            Components = { Place.At(0.46f, 0.88f, 380, 48), new Box(TextStyle.Ink) { Radius = 24 }, new ClipPlayer() },
            Children = { new("Done") { Components = { Place.Fill(6), bar } }, Mark("ui/star", 1, 84) },
        };
        for (var i = 0; i < guestColors.Length; i++) way.Children.Add(Mark("colourblocks/cheer_" + guestColors[i], (i + 1f) / (guestColors.Length + 1), 70));
        return new("Score")
        {
            Children =
            {
                new("Text") { Components = { Place.At(0.5f, 0.36f, 430, 140), new Label("", words), new ScoreText { bar = bar } } },
                way,
            },
        };

        static SceneObject Mark(string picture, float at, float size) => new("Mark") { Components = { Place.At(at, 0.5f, size, size), new Image(picture) } };
    }

    static SceneObject PopUp() => new("Pop-up") { Components = { new Label("", told) { Wraps = true }, new PopUpText() } };

    static SceneObject HowTo(HowToShowImage picture) => new("How to")
    {
        Active = false,
        Components = { new Box(Palette.Cream) { Radius = 50, Rim = 12 }, new PopIn(), KitPage.Squeaks() },
        Children = { new("Picture") { Components = { Place.Fill(36), new Image { GoesOnBeside = false }, picture } } },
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
