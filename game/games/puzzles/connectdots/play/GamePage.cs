/*
 * Builds the playing page for one figure and wires its parts together. The constructor settles
 * which figure is played, and Content then makes the shape, thread, marker, glow, timer and words
 * and hands them to a ConnectGameManager, which runs the play. The win dialog is made after the
 * words and given to the manager last, because the two depend on each other. The manager reports
 * the stars to that dialog when the figure is complete.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Common;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>"CD_Game": a figure on a large sheet, and the baby who looks on.</summary>
public sealed class GamePage : DotsPage
{
    /// <summary>
    /// Dots reach 4.2 units to each side and the largest peg is 1.4 across: 8.4 + 1.4 = 9.8, which
    /// just fits.
    /// </summary>
    const float SheetSize = 9.9f; // world units

    static readonly TextStyle style = new(60, Color.White) { Outline = 8, OutlineColor = Palette.Ink };

    /// <summary>The chosen figure, or else the one where the game goes on.</summary>
    public GamePage()
    {
        // Replaces both when either is missing, since choosing a world sets its level back to 0.
        // Content takes level - 1 as an index, so a level of 0 would fail there.
        if (World.selectedWorld == null || World.selectedLevel == 0) (World.selectedWorld, World.selectedLevel) = DataManager.instance.NextToPlay();
    }

    protected override int Scenery => World.selectedWorld!.ID;

    protected override string WayBack => levelsScene;

    /// <summary>What is drawn lies on paper.</summary>
    public static SceneObject Sheet(params SceneObject[] things) => Lively.Around(new("Sheet")
    {
        Components = { new Sprite("ui/panel") { Size = new(SheetSize), Edge = 60, PixelsPerUnit = 90, DrawOrder = 1 } },
        Children = { things },
    });

    protected override IEnumerable<SceneObject> Content()
    {
        var (world, level) = (World.selectedWorld!, World.selectedLevel);
        var shape = Shape.Make(world.shapes[level - 1], world.ID);
        // Worlds are numbered from 1 in order, so this holds for the last world alone.
        shape.Get<Shape>().useNumbers = world.ID == World.All.Length;
        var baby = Playmate.Make().Get<Playmate>();
        // Starts hidden; DraggingLine shows it while it follows the finger and hides it once it is
        // home.
        var marker = new SceneObject("DraggingElement")
        {
            Components = { new Sprite("connectdots/ladybird") { Size = new(1.1f), DrawOrder = 30, Enabled = false } },
        };
        // The two points must be there from the start, because DraggingLine writes to them by
        // index. Order 15 puts the thread over the figure's lines (10 and 11) and under the pegs
        // (20).
        var thread = new SceneObject("DraggingLine")
        {
            Components =
            {
                new Engine.Graphics.Line { Points = { default, default }, Width = 0.2f, Color = Palette.Orange, DrawOrder = 15 },
                new DraggingLine(marker),
            },
        };
        // Grows with the pegs: 2.94 across for the largest, 1.4. It stays inactive until the path
        // reaches a first dot.
        var glow = new SceneObject("BrightElement")
        {
            Active = false,
            Components =
            {
                new Sprite("connectdots/glow") { Size = new(2.1f * world.shapes[level - 1].PegSize), DrawOrder = 14 },
                new ClipPlayer(KitPage.Breathes) { Loops = true },
            },
        };
        var (time, title, number) = (new Label("", style), new Label(world.title, style), new Label($"-{level}-", style));
        // Has to end up on the same object as the time label, where it looks for it; Line puts
        // both there.
        var timer = new ConnectDotsTimer();
        var sparkles = Sparkles.Make();
        // The dialog is still missing here, because it needs the words, and their replay button
        // needs this game's ResetGame.
        var game = new ConnectGameManager
        {
            currentShape = shape.Get<Shape>(), timer = timer, draggingLine = thread.Get<DraggingLine>(),
            brightElement = glow, Playmate = baby, Sparkles = sparkles.Get<Sparkles>(),
        };
        // Made once and used twice: it stands in the page, and the win dialog gets its group.
        var dark = BlackArea();
        var again = new PictureButton("Again", "ui/replay", Place.At(0.6f, 0.86f, 250, 250), game.ResetGame).InWide(Place.At(0.875f, 0.46f, 210, 210));
        var words = new SceneObject("Words")
        {
            Components = { new Canvas() },
            Children =
            {
                Line("Title", title, 0.42f, 0.045f).InWide(Place.At(0.125f, 0.27f, 400, 80)),
                Line("Level number", number, 0.42f, 0.09f).InWide(Place.At(0.125f, 0.36f, 400, 80)),
                Line("Time", time, 0.8f, 0.1f, timer).InWide(Place.At(0.875f, 0.13f, 420, 80)),
                StarsLeft(game),
                again,
                new PictureButton("Previous", "ui/previous", Place.At(0.86f, 0.87f, 170, 170), Events.LoadPreviousShape)
                    .InWide(Place.At(0.875f, 0.76f, 150, 150)),
            },
        };
        var win = Win(words, dark);
        // Must be set before the figure can be completed, as the manager calls Show on it then.
        game.winDialog = win.Get<WinDialog>();
        // The hint's hand gets the replay button once the path is stuck, and otherwise the peg
        // that the game names, which may be none.
        return
        [
            dark,
            Baby(baby, new(-7.35f, -5.05f, 1.5f), new(-3.3f, -9.25f, 1.75f)),
            sparkles,
            View.Put(Sheet(shape, thread, marker, glow), new(0, 0), new(0, 0.75f, 1.04f)),
            new("Game") { Components = { game, new HandTutorialChecker(title) } },
            words,
            new("Hint") { Components = { new PointingHand(() => game.IsStuck ? again : game.PegToShow) } },
            win,
        ];
    }

    /// <summary>
    /// Further components join the label on one object, so that they can reach it with Get.
    /// </summary>
    static SceneObject Line(string name, Label text, float x, float y, params Component[] more)
    {
        var line = new SceneObject(name) { Components = { Place.At(x, y, 400, 80), text, new PopIn() } };
        foreach (var component in more) line.Components.Add(component);
        return line;
    }

    /// <summary>What the figure would earn now.</summary>
    static SceneObject StarsLeft(ConnectGameManager game)
    {
        // An array, so that the component and the children hold the same three images; a lazy
        // query would make new ones each time it is read.
        var stars = Enumerable.Range(0, 3).Select(static _ => new Image("ui/star")).ToArray();
        return new("Stars left")
        {
            Components =
            {
                Place.At(0.8f, 0.05f, 330, 100), new WidePlace(Place.At(0.875f, 0.235f, 330, 100)),
                new StarsLeft(game, stars), new Stack { Columns = 3, Cell = new(96), Gap = 8 },
            },
            Children = { stars.Select(static star => new SceneObject("Star") { Components = { star, new PopIn() } }) },
        };
    }

    SceneObject Win(SceneObject words, SceneObject dark)
    {
        // The stars fan out around the middle: turns of 12, 0 and -12 degrees at 0.28, 0.5 and
        // 0.72 across, with the second at a slightly smaller height value. The array keeps the
        // dialog's stars and its children the same objects.
        var stars = new[] { "FirstStarFading", "SecondStarFading", "ThirdStarFading" }.Select(static (name, i) => new SceneObject(name)
        {
            Active = false,
            Turn = new(0, 0, 12 - 12 * i),
            Components =
            {
                Place.At(0.28f + 0.22f * i, i == 1 ? 0.235f : 0.25f, 230, 230), new WidePlace(Place.At(0.385f + 0.115f * i, i == 1 ? 0.125f : 0.15f, 210, 210)),
                new Image(), new PopIn(),
            },
        }).ToArray();
        var next = new PictureButton("Next", "ui/next", Place.At(0.6f, 0.86f, 300, 300), Events.LoadNextShape)
        {
            Components = { new WidePlace(Place.At(0.875f, 0.42f, 300, 300)), new ClipPlayer(KitPage.Breathes) { Loops = true } },
        };
        // "Once more" loads the scene again instead of calling ResetGame, which does nothing after
        // the figure is complete because the game no longer runs.
        var buttons = new SceneObject("Buttons")
        {
            Active = false,
            Children =
            {
                new PictureButton("Levels", "ui/levels", Place.At(0.87f, 0.815f, 160, 160), Events.LoadLevelsScene).InWide(Place.At(0.825f, 0.74f, 160, 160)),
                next,
                new PictureButton("Once more", "ui/replay", Place.At(0.87f, 0.91f, 160, 160), Events.LoadGameScene).InWide(Place.At(0.925f, 0.74f, 160, 160)),
                PointingHand.OnMenu(() => next),
            },
        };
        var confetti = new Confetti { Rains = false };
        var blackArea = dark.GetBelow<Engine.Interface.Group>();
        // Inactive at first, as are its stars and buttons. It also receives the words and the dark
        // group, which live outside it.
        return new("WinDialog")
        {
            Active = false,
            Components =
            {
                new Canvas { Depth = 105 },
                new WinDialog { StarsFading = stars, Words = words, Buttons = buttons, BlackArea = blackArea, Confetti = confetti },
            },
            Children = { stars, buttons, new("Confetti") { Components = { confetti } } },
        };
    }

    /// <summary>Between the scenery and the sheet.</summary>
    static SceneObject BlackArea() => new("BlackArea")
    {
        Active = false,
        Components = { new Canvas { Depth = -1, TakesTouches = false, FillsWindow = true }, new Engine.Interface.Group() },
        Children =
        {
            new("Dusk") { Components = { PageVeil.Make(0.1f) } },
            new Rays(Place.At(0.5f, 0.48f, 1900, 1900), Color.White),
        },
    };
}
