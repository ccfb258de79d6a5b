/*
 * Builds the sliding puzzle's scene: four panels, the game that holds them, and the playroom
 * around them. Only the main menu starts active; the other three are built inactive, and the
 * buttons carry a ButtonState that names the state to go to. The playing board is made once, shown
 * in the play panel and also passed to the Prize of the success panel. Most things are placed
 * through View.Put with two spots, one for a sideways and one for an upright picture, so a change
 * of layout usually needs both.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Common;
using static Playhouse.Game.Games.Puzzles.Zelvora15Puzzle.Game;
using static Playhouse.Game.Games.Puzzles.Zelvora15Puzzle.TableSize;
using Button = Playhouse.Game.Frame.Touching.Button;
using State = Playhouse.Game.Games.Puzzles.Zelvora15Puzzle.Game.State;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>A playroom with a wooden frame on its wall, and four panels: menu, sizes, play and success.</summary>
public sealed class SlidingScene : PuzzleScene
{
    const float ModePad = 5, FirstSize = 5.2f, OtherSize = 1.8f;

    /// <summary>
    /// The order counts: it becomes the order of the game's tableTextures, and the first name also
    /// covers the little stones on the menu's picture button.
    /// </summary>
    static readonly string[] pictures = ["farm", "sea", "birthday", "space", "jungle", "town", "bath", "winter"];
    static readonly string[] sounds = ["effects/hand_slap_belly", "effects/Game_WIN", "effects/tap_soft", "effects/whoosh_1", "effects/cheer"];

    /// <summary>The first one is for whoever is new here; two of the others stand in a row, easy ones above.</summary>
    static readonly TableSize[] sizes = [TABLE_3x3, TABLE_3x4, TABLE_4x3, TABLE_3x5, TABLE_5x3, TABLE_4x4, TABLE_4x5, TABLE_5x4, TABLE_5x5];

    /// <summary>
    /// One colour for each row of two small buttons. Four colours serve eight sizes besides the
    /// first; a tenth size would read rowColors[4] and throw.
    /// </summary>
    static readonly Color[] rowColors = [0xFFE27A, 0xFFBE7A, 0xFFA3C2, 0x8FC4FF];
    static readonly Spot boardSideways = new(0.6f, 0), boardUpright = new(0, 2.35f);
    static readonly Spot asideSideways = new(7.5f, 2.2f), asideUpright = new(2.7f, -5.2f);

    /// <summary>
    /// A full turn ends where it began, so the loop shows no jump.
    /// </summary>
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Spin, (0, 0), (30, -360, Ease.Linear) } } };

    public override string? Music => "music/sliding";

    public override IEnumerable<SceneObject> Objects()
    {
        var content = Run.Current.Content;
        var playmate = Playmate.Make();
        var board = Board(playmate.Get<Playmate>());
        var levels = new GameStateData();
        levels.LoadData(GameStateXML.LoadXML(Table.XML_LEVEL_NAME));
        // Each label goes both to the game and into a pill on a panel, so text set through the
        // game's field appears on the screen.
        var (time, finalTime) = (new Label(), new Label());
        // The table is looked up below the board before Play puts the board into its panel. The
        // panels kept in these fields are the same objects that are returned below.
        var game = new Game
        {
            table = board.GetBelow<Table>(), tableTextures = [.. pictures.Select(name => content.Get<Texture>("sliding/" + name))],
            gamePlayTimeLabel = time, popupTimeLabel = finalTime,
            mainMenu = MainMenu(), popupDifficulty = Sizes(), gamePlay = Play(board, time), popupSuccess = Success(board, finalTime),
        };
        return
        [
            .. Surroundings("sliding", playmate, sounds.Concat(Table.Chimes.Select(static chime => "effects/" + chime))),
            View.Put(Bubbles(), new(0, -6), new(0, -10.2f)),
            new("Controller") { Components = { new ZelvoraController() } },
            new("Levels") { Components = { levels } },
            new("Game") { Components = { game } },
            game.mainMenu,
            game.popupDifficulty,
            game.gamePlay,
            game.popupSuccess,
        ];
    }

    /// <summary>They rise behind everything that is played with.</summary>
    static SceneObject Bubbles() => new("Bubbles")
    {
        Position = new(0, 0, 6),
        Components =
        {
            new Particles("sliding/bubble")
            {
                Warm = true, Rate = 0.8f, Most = 20, Source = Source.Box, SourceSize = new(19, 0, 0), Speed = (0.6f, 1), Life = (14, 20), Size = (0.4f, 1),
                SizeOverLife = [0.8f, 1, 1, 1.1f], ColorOverLife = [Color.White, Color.White, Color.White, Color.White.Fade(0)], DrawOrder = -6,
            },
        },
    };

    SceneObject MainMenu()
    {
        var title = new SceneObject("Title") { Components = { new Sprite("sliding/title") } };
        var withPictures = ModeButton(Mode.Pictures, 0x6FDB8A);
        return new("Main Menu")
        {
            Children =
            {
                View.Put(Lively.Around(title, rock: 0.8f), new(2.45f, 3.4f, 1.05f), new(0, 6.4f, 0.85f)),
                View.Put(Lively.Around(withPictures, 0.1f, rock: 1.5f), new(-0.5f, -1.1f, 1.12f), new(-1.9f, 2, 1.14f)),
                View.Put(Lively.Around(ModeButton(Mode.Numbers, 0x8FC4FF), 0.2f, rock: 1.5f), new(5.4f, -1.1f, 1.12f), new(2.15f, -3.65f, 1.14f)),
                PointingHand.OnMenu(() => withPictures, patience: 5),
            },
        };
    }

    /// <summary>A small board whose last stone slides to and fro.</summary>
    static SceneObject ModeButton(Mode mode, Color color)
    {
        // Three stones of 5 * 0.245 = 1.225 take 3.675 of the pad's 5, which leaves a rim around
        // them.
        const float side = ModePad * 0.245f;
        var pad = new Sprite("sliding/pad") { Size = new(ModePad), Tint = color };
        var button = Button.Make(mode.ToString(), pad, ModePad * 0.92f, new ButtonMode(mode), new ButtonState(State.PopupDifficulty));
        // Eight stones for nine cells: the bottom right cell stays empty as the gap.
        for (var k = 0; k < 8; k++)
        {
            // Column is k % 3 and row is k / 3, both centred on the middle cell. Stone 5 lies at x
            // = 1.225 - 0.04 = 1.185 and y = 0.08.
            var stone = new SceneObject("Little stone") { Position = new((k % 3 - 1) * side - 0.04f, (1 - k / 3) * side + 0.08f, 0), Scale = new(side) };
            if (mode == Mode.Pictures)
                stone.Components.Add(new Sprite("sliding/" + pictures[0]) { Sheet = (3, 3), Cell = k, Size = new(Stone.WithinRim), DrawOrder = 1 });
            else stone.Children.Add(Stone.Smile(3));
            stone.Components.Add(new Sprite(mode == Mode.Pictures ? "sliding/rim" : $"sliding/stone_{k + 1:00}") { Size = new(1), DrawOrder = 2 });
            button.Children.Add(stone);
        }
        // Read right after the loop, while the eighth stone is still the last child; a child added
        // in between would slide in its place. It lies at x = -0.04 and its gap at 1.185. It waits
        // until 1, arrives at 1.4, stays until 2.2 and is home at 2.6, where the loop starts
        // again.
        var last = button.Children[^1];
        var (home, gap) = (last.Position.X, last.Position.X + side);
        var slides = new MotionClip("Slides") { Curves = { { Property.X, (0, home), (1, home), (1.4f, gap), (2.2f, gap), (2.6f, home) } } };
        last.Components.Add(new ClipPlayer(slides) { Loops = true });
        return button;
    }

    SceneObject Sizes()
    {
        var grid = new SceneObject("Sizes");
        for (var i = 0; i < sizes.Length; i++)
        {
            var choice = new ButtonTableSize(sizes[i]);
            var (rows, cols) = choice.Size;
            // Counts from the second size: i = 1 gives row 0, column 0, and i = 8 gives row 3,
            // column 1. For i = 0 the result is (0, -1), which the two conditions below leave
            // unused.
            var (row, column) = Math.DivRem(i - 1, 2);
            var (size, color) = i == 0 ? (FirstSize, 0x8BE3A0) : (OtherSize, rowColors[row]);
            var pad = new Sprite("sliding/pad") { Size = new(size), Tint = color };
            var button = Button.Make($"Size {rows}x{cols}", pad, size * 0.94f, choice, new ButtonState(State.GamePlay));
            var preview = new Preview { Sample = new(rows, cols), Size = size * 0.77f }.Make();
            // Multiplied by the size, so the shift is the same share of a large pad as of a small
            // one.
            preview.Position = new Vector3(-0.007f, 0.016f, 0) * size;
            button.Children.Add(preview);
            // The four rows lie evenly about the middle, at y = 3.525, 1.175, -1.175 and -3.525.
            // Pads of 1.8 at steps of 2.25 and 2.35 leave 0.45 between columns and 0.55 between
            // rows.
            var place = i == 0 ? new Vector3(-2.45f, 0, 0) : new(1.95f + 2.25f * column, 2.35f * (1.5f - row), 0);
            grid.Children.Add(new("Size seat") { Position = place, Children = { Lively.Around(button, i * 0.03f, rock: 0.8f) } });
        }
        // Relies on the first entry of sizes being added to the grid first. The hand points at
        // this button.
        var smallest = grid.GetBelow<ButtonTableSize>();
        return new("Popup Difficulty")
        {
            Active = false,
            Children =
            {
                View.Put(grid, boardSideways, boardUpright),
                View.Put(Chooser(), asideSideways with { Y = 0.6f }, asideUpright),
                Back(State.MainMenu),
                PointingHand.OnMenu(() => smallest.Object, patience: 2),
            },
        };
    }

    static SceneObject Chooser()
    {
        var picture = new Sprite { Size = new(2.9f), DrawOrder = 1 };
        // Names the state of the panel it stands on, so the press is there for
        // tableTexturesIndexInc and not for a change of panel.
        var leafs = new ButtonState(State.PopupDifficulty) { tableTexturesIndexInc = true };
        var button = Button.Make("Next picture", TrayPicture(0.6f, new(3.6f)), 3.9f, leafs);
        button.Children.Add(new("Picture") { Components = { picture } });
        var arrow = new Sprite("ui/next") { Size = new(RoundSize), DrawOrder = 2 };
        button.Children.Add(new("Arrow") { Position = new(0.95f, -1.45f, 0), Components = { arrow } });
        return new("Chooser") { Components = { new PictureChooser(picture) }, Children = { Lively.Around(button, rock: 1.5f) } };
    }

    static SceneObject Board(Playmate playmate)
    {
        var (cells, stones, sparkles) = (new SceneObject("Positions"), new SceneObject("Stones"), Sparkles.Make());
        // Cells and stones are made once for the largest board and start inactive, so smaller
        // boards use only some of them: 3x4 needs 12 cells and 11 stones.
        for (var k = 0; k < Table.MostCells; k++)
            cells.Children.Add(new($"Cell {k + 1}") { Active = false, Components = { new Sprite { Size = new(0.9f), DrawOrder = 1 }, new TablePos() } });
        // One fewer than the cells, because of the gap. k must follow the order of the puzzle's
        // stones, since a stone finds its place and goal by this index.
        for (var k = 0; k < Table.MostCells - 1; k++) stones.Children.Add(Stone.Make(k));
        // Draw order 100 lies above all stones: they begin at 10 and take two each, so the 24
        // stones of a 5x5 board end at 57.
        var whole = new SceneObject("Picture") { Components = { new Sprite { DrawOrder = 100 }, new Picture() } };
        var root = new SceneObject("Board") { Children = { cells, stones, whole } };
        var tray = new Tray { Root = root, Sideways = new(8.6f), Upright = new(9.1f), Margin = 0.6f };
        var table = new SceneObject("Table")
        {
            Components =
            {
                new Table
                {
                    positionsRoot = cells, stonesRoot = stones,
                    isShuffleEnabled = true, checkSolution = true,
                    tray = tray, playmate = playmate, sparkles = sparkles.Get<Sparkles>(),
                },
            },
        };
        // Added after the table object exists, because it needs the Table component. Practice is
        // read through a lambda, so its value is the one at the time of asking.
        table.Components.Add(new DrawLesson(table.Get<Table>().Example, () => table.Get<Table>().Practice));
        // Key messages are sent to this object, so it has to be the one that carries Table, whose
        // Gesture methods they name.
        table.Components.Add(new Gestures { gestureListener = table });
        return new("Frame") { Components = { TrayPicture(1), tray }, Children = { table, root, sparkles } };
    }

    /// <summary>
    /// The clock's canvas takes no touches, so it cannot catch a finger meant for the board. The
    /// small frame beside the board shows the goal.
    /// </summary>
    SceneObject Play(SceneObject board, Label time) => new("Game Play")
    {
        Active = false,
        Children =
        {
            View.Put(Lively.Around(board), boardSideways, boardUpright),
            View.Put(Lively.Around(Framed(3, 0.55f), 0.1f), asideSideways, asideUpright),
            Back(State.PopupDifficulty),
            new("Clock")
            {
                Components = { new Canvas { TakesTouches = false } },
                Children =
                {
                    View.PutOnCanvas(new Pill("Time", "sliding/clock", time, new(Anchor.Center, 310, 84)), new(7.5f, -0.45f, 1.05f), new(2.7f, -7.75f, 1.15f)),
                },
            },
        },
    };

    SceneObject Success(SceneObject played, Label time)
    {
        var rays = new SceneObject("Rays")
        {
            Position = new(0, 0, 5),
            Components = { new Sprite("kit/rays") { Size = new(13), DrawOrder = -3 }, new ClipPlayer(turning) { Loops = true } },
        };
        var board = Framed(7.2f, 1, isGolden: true);
        // Gets the board that was played on, which itself stays in the play panel.
        board.Components.Add(new Prize(played));
        var prize = new SceneObject("Prize") { Children = { rays, board } };
        // Next and Again both go to GamePlay. What sets them apart is tableTexturesIndexInc, which
        // only Next carries.
        var next = Round("Next", "ui/play", 2.7f, new ButtonState(State.GamePlay) { tableTexturesIndexInc = true });
        return new("Popup Success")
        {
            Active = false,
            Children =
            {
                View.Put(prize, new(0.65f, 0.75f), new(0, 2.9f, 1.08f)),
                View.Put(Lively.Around(next, 0.3f, rock: 4), new(7.4f, 1.2f), new(2.7f, -5.2f)),
                View.Put(Lively.Around(Round("Again", "ui/replay", 1.8f, new ButtonState(State.GamePlay)), 0.4f), new(7.4f, -1.7f), new(2.7f, -7.8f)),
                Back(State.PopupDifficulty),
                new("Final time")
                {
                    Components = { new Canvas { TakesTouches = false } },
                    Children =
                    {
                        View.PutOnCanvas(new Pill("Time", "sliding/clock", time, new(Anchor.Center, 500, 84)), new(0.65f, -4.25f, 1.4f), new(0, -2.4f, 1.4f)),
                        new("Confetti") { Components = { new Confetti() } },
                    },
                },
                PointingHand.OnMenu(() => next, patience: 5),
            },
        };
    }

    /// <summary>
    /// The target differs by panel: the sizes lead back to the main menu, while play and success
    /// both lead back to the sizes.
    /// </summary>
    SceneObject Back(State to)
    {
        var button = Round("Back", "ui/back", RoundSize, new ButtonState(to) { isActiveOnPuzzleSolved = true });
        return View.Put(Lively.Around(button), BackSideways, BackUpright);
    }

    /// <summary>The solved board in a frame of its own.</summary>
    static SceneObject Framed(float size, float thick, bool isGolden = false)
    {
        var preview = new Preview { Size = size, IsGolden = isGolden };
        var root = preview.Make();
        // Set after Make, because the tray needs the root that Make returns. The margin follows
        // the thickness: 0.55 gives 0.308.
        preview.Tray = new() { Root = root, Sideways = new(size), Upright = new(size), Margin = 0.56f * thick };
        return new("Goal") { Components = { TrayPicture(thick), preview.Tray }, Children = { root } };
    }

    /// <summary>
    /// More pixels to a unit make a thinner border without changing the outer size: 90 pixels are
    /// 0.9 units at thickness 1 and 0.54 at 0.6. Size is left out where a Tray sits beside the
    /// sprite.
    /// </summary>
    static Sprite TrayPicture(float thick, Vector2? size = null) => new("sliding/tray") { Edge = 90, PixelsPerUnit = 100 / thick, Size = size };
}
