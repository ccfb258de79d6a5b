using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What stands around the well: buttons, level, score, somebody who watches, and what pops up.</summary>
sealed class ColourBlocksPage(ViewOrientation view)
{
    static readonly Color slab = Palette.Violet, cream = Palette.Cream, gold = Palette.Yellow;
    static readonly Spot middle = new(0, 0), outOfSight = new(0, 100);
    static readonly TextStyle words = new(58, Color.White) { ShadowColor = TextStyle.Ink, ShadowOffset = new(0, 5) };
    static readonly TextStyle told = words with { Size = 58, Outline = 8, OutlineColor = TextStyle.Ink };

    readonly ControlButtons controls = new();

    /// <summary>Plain ground, behind the blocks, for the buttons and for the next piece.</summary>
    public SceneObject Grounds() => new("Grounds")
    {
        Components = { new Canvas { Depth = -1, TakesTouches = false } },
        Children =
        {
            Put(ForButtons(controls.buttonLeft, controls.buttonRight, controls.buttonDown), new(500, 500), new(-6.75f, -2.75f), outOfSight),
            Put(ForButtons(controls.buttonRotate, controls.buttonChangeColor), new(500, 290), new(6.8f, -3.75f), outOfSight),
            Put(ForButtons(controls.PieceButtons), new(1050, 224), outOfSight, new(0, -8.12f)),
            Put(Ground("Ground", slab), new(540, 280), new(6.72f, 3.84f), outOfSight),
            Put(Ground("Ground", slab), new(272, 210), outOfSight, new(3.92f, 6.05f)),
        },
    };

    public SceneObject Make(HowToShowImage howTo)
    {
        var (skip, wayOn) = (Skip(), controls.MakeNextLevel("ui/next"));
        var cheer = Cheer(wayOn);
        return new("Page")
        {
            Components = { new Canvas(), controls, new ButtonSkipTutorial(skip), new ButtonNextLevel { levelCompletedPopup = cheer } },
            Children =
            {
                controls.buttonHome, controls.buttonPause, controls.buttonRestartLevel,
                Put(controls.buttonLeft, new(220), new(-8, -1.6f), new(-4.25f, -8.1f, 0.88f)),
                Put(controls.buttonRight, new(220), new(-5.5f, -1.6f), new(0, -8.1f, 0.88f)),
                Put(controls.buttonDown, new(220), new(-6.75f, -3.95f), new(-2.12f, -8.1f, 0.88f)),
                Put(controls.buttonRotate, new(230), new(5.62f, -3.7f), new(2.12f, -8.1f, 0.88f)),
                Put(controls.buttonChangeColor, new(230), new(7.98f, -3.7f), new(4.25f, -8.1f, 0.88f)),
                Put(controls.buttonNextLevel, new(180), new(6.72f, -0.85f), new(3.92f, 2.85f)),
                Put(skip, new(180), new(6.72f, -0.58f), new(3.92f, 2.85f)),
                Put(Companion.Make(), new(250), new(-7.6f, 0.85f), new(3.92f, -4.95f, 0.98f)),
                Put(Level(), new(330, 96), new(-7.55f, 2.85f), new(3.92f, 4.42f, 0.83f)),
                Put(Score(), new(540, 200), new(6.72f, 1.28f), new(3.2f, 8.55f, 0.72f)),
                Put(new("Next title") { Components = { new Label("Next", words) } }, new(140), new(6.72f, 4.72f), new(3.92f, 6.62f)),
                Put(HowTo(howTo), new(960, 560), middle, middle),
                Put(cheer, new(760), new(0, 1.2f), new(0, 1.2f)),
                ArrowHint.Make(controls),
                PointingHand.OnMenu(() => cheer.Active ? wayOn : null, patience: 1),
                PointingHand.WhenIdle(() => cheer.Active ? null : WayOn(), patience: 6),
                Put(new("Pop-up") { Components = { new Label("", told) { Wraps = true }, new PopUpText() } }, new(560, 130), new(6.72f, -2.02f), new(-1.45f, 4, 1.15f)),
            },
        };
    }

    /// <summary>What a child may look for that does nothing: the end of a pause, or the next level once it is open.</summary>
    SceneObject? WayOn() => Board.main.Grid.state switch
    {
        STATE.Paused => controls.buttonPause,
        STATE.Running => controls.buttonNextLevel,
        _ => null,
    };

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
            new Image("ui/play"), new Button(static () => Tutorial.main.SkipTutorial()) { OnRelease = true }, new PopIn(),
        },
    };

    static SceneObject Ground(string name, Color color) => new(name) { Components = { new Box(color) { Radius = 50, Rim = 12 } } };

    static SceneObject ForButtons(params SceneObject[] buttons)
    {
        var ground = Ground("Ground", cream);
        ground.Components.Add(new ButtonGround(buttons));
        return ground;
    }

    static SceneObject Level()
    {
        var level = Ground("Level", slab);
        level.Children.Add(new("Text") { Components = { Place.Fill(18), new Label("", words), new LevelText() } });
        return level;
    }

    /// <summary>A bar under the numbers tells it to those who can't read.</summary>
    static SceneObject Score()
    {
        var (score, bar) = (Ground("Score", slab), new Box(gold) { Radius = 17, Filled = 0 });
        score.Children.Add(new("Text") { Components = { Place.At(0.5f, 0.38f, 440, 150), new Label("", words), new ScoreText { bar = bar } } });
        score.Children.Add(new("Way")
        {
            Components = { Place.At(0.45f, 0.83f, 420, 34), new Box(Color.Mix(slab, TextStyle.Ink, 0.5f)) { Radius = 17 } },
            Children = { new("Done") { Components = { bar } } },
        });
        score.Children.Add(new("Goal") { Components = { Place.At(0.88f, 0.83f, 66, 66), new Image("ui/star") } });
        return score;
    }

    static SceneObject HowTo(HowToShowImage picture)
    {
        var board = Ground("How to", cream);
        board.Active = false;
        board.Components.Add(new PopIn());
        board.Children.Add(new("Picture") { Components = { Place.Fill(36), new Image { GoesOnBeside = false }, picture } });
        return board;
    }

    /// <summary>A touch of the cup leads on, too.</summary>
    SceneObject Cheer(SceneObject wayOn)
    {
        var cup = controls.MakeNextLevel("kit/champion");
        cup.Components.Add(Place.At(0.5f, 0.5f, 620, 590));
        wayOn.Components.Add(Place.At(0.5f, 1.04f, 300, 300));
        return new("Target reached")
        {
            Active = false, Components = { new Image("kit/rays"), new PopIn() }, Children = { cup, wayOn, new("Confetti") { Components = { new Confetti() } } },
        };
    }
}
