using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A well in the middle of a land of blocks, with the buttons around it. It is laid out upright and sideways.</summary>
public sealed class ColourBlocksScene : Scene
{
    const int Backgrounds = 9, Rows = 20;

    /// <summary>Width and height of the well's picture, in cells.</summary>
    static readonly Vector2 wellSize = new(11.5f, 21.5f);

    static readonly string[] sounds = ["effects/tap", ControlButtons.StrokeSound, ButtonNextLevel.Sound];

    static readonly Color slab = 0x7B4DDB;

    /// <summary>Out of sight.</summary>
    static readonly Spot away = new(0, 100);

    static readonly TextStyle words = new(58, Color.White) { ShadowColor = TextStyle.Ink, ShadowOffset = new(0, 5) };
    static readonly TextStyle loud = new(110, Color.White) { Outline = 13, OutlineColor = TextStyle.Ink, ShadowColor = TextStyle.Ink, ShadowOffset = new(0, 8) };

    readonly ViewOrientation view = new();

    public override Orientation Orientation => Orientation.Any;

    public override IEnumerable<SceneObject> Objects()
    {
        foreach (var sound in sounds) Run.Current.Content.Get<Clip>(sound); // ready before the first touch
        var levels = new GameStateData();
        levels.LoadData(GameStateXML.LoadXML(GameStateData.XML_FILE_NAME));
        var waiting = Waiting();
        var board = new Board(levels) { nextCellItemPoints = [.. waiting.Children] };
        var controls = new ControlButtons();
        var howTo = Ground(0xFFF6E3);
        (howTo.Name, howTo.Active) = ("How to", false);
        howTo.Components.Add(new PopIn());
        howTo.Children.Add(new("Picture") { Components = { Engine.Interface.Place.Fill(36), new Image { GoesOnBeside = false }, new HowToShowImage() } });
        var hand = new SceneObject("Hand") { Components = { new Hand() } };
        var teacher = hand.Get<Hand>()!;
        return
        [
            new("Main Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Clear = Clear.Depth }, view } },
            Place(),
            Grounds(controls),
            view.Put(Well(board, hand), new(0, 0.05f, 0.487f), new(-1.45f, 0.52f, 0.66f)),
            view.Put(waiting, new(6.8f, 3.7f, 1), new(3.92f, 5.7f, 0.78f)),
            Page(controls, howTo),
            new("Teacher")
            {
                Components = { new Tutorial { handTutor = teacher, howToShowImage = howTo.Children[0].Get<HowToShowImage>()! } },
                Children = { new("Pointing hand") { Components = { new PointingHand(() => teacher.IsShown ? hand : null) { Lifted = () => teacher.Lifted } } } },
            },
        ];
    }

    static SceneObject Place()
    {
        var places = Enumerable.Range(0, Backgrounds).Select(static number => Run.Current.Content.Get<Texture>($"colourblocks/place_{number}"));
        return new("Background")
        {
            Components = { new Canvas { Depth = -1 } },
            Children = { new("Place") { Components = { new Image { Fit = Fit.Cover }, new RandomBackground([.. places]) } } },
        };
    }

    /// <summary>Plain ground for the buttons and for the next piece.</summary>
    SceneObject Grounds(ControlButtons controls) => new("Grounds")
    {
        Components = { new Canvas { Depth = -1, TakesTouches = false } },
        Children =
        {
            Sideways(ForButtons(controls.buttonLeft, controls.buttonRight, controls.buttonDown), new(-6.8f, -2.7f), 540, 520),
            Sideways(ForButtons(controls.buttonRotate, controls.buttonChangeColor), new(6.8f, -3.45f), 540, 350),
            Upright(ForButtons(controls.PieceButtons), new(0, -8.12f), 1050, 224),
            Sideways(Ground(slab), new(6.8f, 4.1f), 470, 206), Upright(Ground(slab), new(3.92f, 6.05f), 272, 210),
        },
    };

    /// <summary>The board's origin is the middle of its first cell.</summary>
    static SceneObject Well(Board board, SceneObject hand)
    {
        var effects = new EffectsManager
        {
            effects =
            [
                (EffectsManager.Bits("colourblocks/bit", 0.44f, 8, 15), new(2, 2, 2)), (EffectsManager.Bits("colourblocks/bolt", 0.62f, 9, 0), new(2.2f, 2, 1)),
                (EffectsManager.Bits("colourblocks/puff", 1, 6, -2), new(2.4f, 1.8f, 1.2f)), (EffectsManager.Bits("colourblocks/flake", 0.6f, 6, 5), new(1.4f, 1.9f, 2.6f)),
            ],
        };
        return new("Well")
        {
            Components = { new Sprite("colourblocks/well") { Size = wellSize, DrawOrder = Layers.Well } },
            Children =
            {
                new("Board")
                {
                    Position = new(-(Grid.cols - 1) / 2f, (Rows - 1) / 2f, 0),
                    Components = { board, new Gestures(), effects },
                    Children = { effects.effects.Select(static one => new SceneObject("Bits") { Components = { one.Bits } }), hand },
                },
            },
        };
    }

    static SceneObject Waiting() => new("Next piece") { Children = { Marker(-1), Marker(0), Marker(1) } };

    static SceneObject Marker(int side) => new("Marker") { Position = new(side * 1.06f, 0, 0) };

    SceneObject Page(ControlButtons controls, SceneObject howTo)
    {
        var skip = new SceneObject("Skip")
        {
            Active = false, Components = { new Image("ui/next"), new Button(static () => Tutorial.main.SkipTutorial()) { OnRelease = true }, new PopIn() },
        };
        controls.buttonNextLevel.Active = false;
        var cheer = Cheer();
        return new("Page")
        {
            Components = { new Canvas(), controls, new ButtonSkipTutorial(skip), new ButtonNextLevel { levelCompletedPopup = cheer } },
            Children =
            {
                On(controls.buttonHome, 150, new(-8.6f, 4.4f), new(-4.5f, 8.65f, 0.95f)),
                On(controls.buttonPause, 150, new(-6.8f, 4.4f), new(-2.95f, 8.65f, 0.95f)),
                On(controls.buttonRestartLevel, 150, new(-5, 4.4f), new(-1.4f, 8.65f, 0.95f)),
                On(controls.buttonLeft, 230, new(-8.2f, -1.45f), new(-4.25f, -8.1f, 0.88f)),
                On(controls.buttonRight, 230, new(-5.4f, -1.45f), new(0, -8.1f, 0.88f)),
                On(controls.buttonDown, 230, new(-6.8f, -3.95f), new(-2.12f, -8.1f, 0.88f)),
                On(controls.buttonRotate, 250, new(5.5f, -3.4f), new(2.12f, -8.1f, 0.81f)),
                On(controls.buttonChangeColor, 250, new(8.1f, -3.4f), new(4.25f, -8.1f, 0.81f)),
                On(controls.buttonNextLevel, 180, new(6.8f, -0.45f), new(3.92f, 3.5f)),
                On(skip, 180, new(6.8f, -0.45f), new(3.92f, 3.5f)),
                Slab("Level", new(330, 96), new(-6.8f, 3.15f), new(-2.95f, 7.46f, 0.95f), new LevelText()),
                Score(),
                On(new("Next title") { Components = { new Label("Next", words) } }, 140, new(6.8f, 4.66f), new(3.92f, 6.62f)),
                On(Companion.Make(), 260, new(-6.8f, 1.55f), new(3.92f, -4.95f, 0.95f)),
                On(howTo, 0, default, default, new(960, 560)),
                On(cheer, 0, default, default, new(760, 760)),
                On(new("Pop-up") { Components = { new Label("", loud), new PopUpText() } }, 0, new(-6.75f, 0.12f, 0.72f), new(-1.45f, 6.3f, 0.7f), new(760, 160)),
            },
        };
    }

    /// <summary>Puts something on the page: its own size, and where it is sideways and upright.</summary>
    SceneObject On(SceneObject item, float side, Spot sideways, Spot upright, Vector2? size = null)
    {
        var (width, height) = size is { } own ? (own.X, own.Y) : (side, side);
        item.Components.Add(new Place(Anchor.Center, width, height));
        return view.PutOnCanvas(item, Whole(sideways), Whole(upright));
    }

    /// <summary>For what is there in one of the two layouts.</summary>
    SceneObject Sideways(SceneObject item, Spot at, float width, float height) => On(item, 0, at, away, new(width, height));

    /// <inheritdoc cref="Sideways"/>
    SceneObject Upright(SceneObject item, Spot at, float width, float height) => On(item, 0, away, at, new(width, height));

    static SceneObject ForButtons(params SceneObject[] buttons)
    {
        var ground = Ground(0xFFF6E3);
        ground.Components.Add(new ButtonGround(buttons));
        return ground;
    }

    static SceneObject Ground(Color color) => new("Ground") { Components = { new Box(color) { Radius = 50, Rim = 12 } } };

    SceneObject Slab(string name, Vector2 size, Spot sideways, Spot upright, Component text)
    {
        var item = Ground(slab);
        item.Name = name;
        item.Children.Add(new("Text") { Components = { Engine.Interface.Place.Fill(18), new Label("", words), text } });
        return On(item, 0, sideways, upright, size);
    }

    SceneObject Score()
    {
        var (bar, item) = (new Box(0xFFC21A) { Radius = 17, Filled = 0 }, Ground(slab));
        item.Name = "Score";
        item.Children.Add(new("Text") { Components = { Engine.Interface.Place.At(0.5f, 0.38f, 440, 150), new Label("", words), new ScoreText { bar = bar } } });
        item.Children.Add(new("Way") { Components = { Engine.Interface.Place.At(0.45f, 0.83f, 350, 34), new Box(new Color(0x2B1A66).Fade(0.5f)) { Radius = 17 } }, Children = { new("Done") { Components = { bar } } } });
        item.Children.Add(new("Goal") { Components = { Engine.Interface.Place.At(0.88f, 0.83f, 66, 66), new Image("ui/star") } });
        return On(item, 0, new(6.8f, 1.75f), new(2.75f, 8.55f, 0.95f), new(470, 200));
    }

    static SceneObject Cheer() => new("Target reached")
    {
        Active = false,
        Components = { new Image("kit/rays"), new PopIn() },
        Children =
        {
            new("Cup") { Components = { Engine.Interface.Place.At(0.5f, 0.5f, 620, 590), new Image("kit/champion") } },
            new("Confetti") { Components = { new Confetti() } },
        },
    };

    /// <summary>A place that was written without a scale.</summary>
    static Spot Whole(Spot spot) => spot.Scale == 0 ? spot with { Scale = 1 } : spot;
}
