/*
 * Builds the object tree of the pairs game. Objects first makes the parts that others refer to,
 * then hands them to one ZelvoraMemory, which runs the board, and to one Game, which switches
 * between the menu and the play screen. The table of sizes drives the menu: a row becomes a pad
 * whose ButtonCategory starts a board of that size. Most parts get two spots through View, one for
 * a sideways picture and one for an upright one. Pointing hands ask small functions for their
 * target, so the hints follow the state of the game.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Common;
using Button = Playhouse.Game.Frame.Touching.Button;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>A garden: the sizes to choose from, and cards on a cloth that hangs on the washing line.</summary>
public sealed class PairsScene : PuzzleScene
{
    const float PadSize = 3.1f, PadInside = 2.35f, PlateWidth = 540;

    /// <summary>
    /// The last row must stay the largest board: WayToMore compares the cards on the table with its
    /// 5 x 6 = 30 and gives no hint once that is reached. Those 30 cards need 15 different
    /// pictures, and CardPicture offers 20, so a board of more than 40 cards would run out. The
    /// order of the rows also sets the order in which the pads appear.
    /// </summary>
    static readonly (int Rows, int Cols, uint Color, string Host, float Lean, Spot Sideways, Spot Upright)[] sizes =
    [
        (2, 3, 0x6FDB8A, "duck", 0, new(-1.5f, -0.25f), new(-2.3f, 2.2f, 1.08f)),
        (3, 4, 0xFFD84D, "cat", 0, new(2.5f, -0.25f), new(2.1f, 2.2f, 1.08f)),
        (4, 4, 0xFFAA55, "frog", 0, new(6.5f, -0.25f), new(-2.3f, -2.05f, 1.08f)),
        (4, 5, 0xFF8FB6, "owl", -90, new(0.1f, -3.5f), new(2.1f, -2.05f, 1.08f)),
        (5, 6, 0xB195FA, "elephant", -90, new(4.7f, -3.5f), new(2.1f, -6.2f, 1.08f)),
    ];

    static readonly string[] sounds =
        ["effects/inapp_memory_flip", "effects/inapp_memory_flipback", "effects/inapp_memory_correct", "effects/inapp_memory_won", "voice/well_done"];

    /// <summary>So small that both lines keep it when they tell a record, too.</summary>
    static readonly TextStyle scoreStyle = new(42);

    static readonly TextStyle praiseStyle = new(1.7f, Palette.Pink)
    {
        Outline = 0.16f, ShadowOffset = new(0.04f, 0.1f), ShadowColor = TextStyle.Ink.Fade(0.25f),
    };

    public override string? Music => "music/pairs";

    public override IEnumerable<SceneObject> Objects()
    {
        // The order matters here: the cloth takes the praise text, the memory takes the tray that
        // sits on the cloth, and the list of sounds further down is read from the memory's
        // pictures.
        var (playmate, sparkles) = (Playmate.Make(), Sparkles.Make());
        var praise = new TextVisual("", praiseStyle) { DrawOrder = 210 };
        var cloth = Cloth(praise);
        var tray = cloth.Get<Tray>();
        var memory = new ZelvoraMemory
        {
            answersRoot = tray.Root, cardTemplate = ButtonAnswer.Template(), backTextures = CardPicture.All(Run.Current.Random),
            effects = Confetti.Pop("Burst", ZelvoraMemory.EffectTime), rightAnswerLabel = praise,
            tray = tray, playmate = playmate.Get<Playmate>(), sparkles = sparkles.Get<Sparkles>(),
        };
        var menu = Menu();
        // Play starts inactive, since the menu is the first screen; setting the state of Game
        // brings it up.
        var gamePlay = new SceneObject("Game Play")
        {
            Active = false,
            Children =
            {
                new("Memory") { Components = { memory } },
                View.Put(Lively.Around(cloth), new(2.6f, -0.15f), new(0, 1.9f)),
                sparkles,
                Scores(),
                PointingHand.WhenIdle(() => FirstCard(memory), patience: 2.5f),
                PointingHand.WhenIdle(() => WayToMore(memory), patience: 1),
            },
        };
        var game = new Game { menu = menu, gamePlay = gamePlay, memory = memory };
        return
        [
            .. Surroundings("pairs", playmate, [.. sounds, .. memory.backTextures.Select(static card => "effects/" + card.Sound)]),
            new("Controller") { Components = { new ZelvoraController { doNotCheckKeyEscape = true } } },
            new("Game") { Components = { game, game.Pages } },
            View.Put(Flutters(0, Color.White), new(-6.9f, 0.3f), new(2.6f, -8)),
            View.Put(Flutters(2, 0xFFB8FF), new(-7.2f, -2.4f, 0.8f), new(1.5f, -4, 0.8f)),
            .. TitleAndPlaces(),
            menu,
            gamePlay,
        ];
    }

    /// <summary>For the hand: only who has never cleared this size and has not begun needs it.</summary>
    static SceneObject? FirstCard(ZelvoraMemory memory)
    {
        // A record or a finished try ends the help for good on this board. Until then the hand
        // takes the first card that is still closed, so after one card is opened it moves on to
        // another; with no closed card left there is no target.
        if (memory.state != ZelvoraMemory.State.Started || memory.tries > 0 || memory.Records.Tries != null) return null;
        return memory.buttonAnswers.Find(static card => card.status == ButtonAnswer.Status.Closed)?.Object;
    }

    /// <summary>For the hand: whoever has mastered a size finds more cards in the menu.</summary>
    static SceneObject? WayToMore(ZelvoraMemory memory) =>
        memory.IsMastered && memory.buttonAnswers.Count < sizes[^1].Rows * sizes[^1].Cols ? Run.Current.Scenes.Get<Title>().Object : null;

    IEnumerable<SceneObject> TitleAndPlaces()
    {
        var content = Run.Current.Content;
        // The two places are plain objects that the title knows and that the scene also lists
        // below, so View can lay them out for both shapes of the picture while the title itself
        // lives in a holder of its own.
        var title = new Title
        {
            menuTexture = content.Get<Texture>("pairs/title"), gamePlayTexture = content.Get<Texture>("pairs/title_back"),
            menuPlace = new("Title in the menu"), gamePlayPlace = new("Title in play") { Scale = new(RoundSize / 2) },
        };
        return
        [
            View.Put(title.menuPlace, new(2.5f, 3.85f, 0.85f), new(0, 6.35f, 0.88f)),
            View.Put(title.gamePlayPlace, BackSideways, BackUpright),
            new("Title holder") { Children = { Lively.Around(Button.Make("Title", new Sprite(), 1, title), rock: 1) } },
        ];
    }

    SceneObject Menu()
    {
        var menu = new SceneObject("Menu");
        for (var i = 0; i < sizes.Length; i++)
        {
            var (rows, cols, color, host, lean, sideways, upright) = sizes[i];
            var button = SizeButton(rows, cols, color);
            // The toy follows its pad by a quarter of a second: the first pad comes at 0.1 and its
            // toy at 0.35, the fifth at 0.34 and 0.59.
            button.Children.Add(Host(host, lean, delay: 0.35f + i * 0.06f));
            menu.Children.Add(View.Put(Lively.Around(button, 0.1f + i * 0.06f, rock: 1.6f), sideways, upright));
        }
        // Collected only after the loop, when the pads exist. The hand picks its target when
        // asked, so it goes to the first size without a visible star, and back to the first pad
        // once no size lacks one.
        ButtonCategory[] choices = [.. menu.AllBelow<ButtonCategory>(alsoInactive: true)];
        menu.Children.Add(PointingHand.OnMenu(() => (choices.FirstOrDefault(static size => !size.star.Active) ?? choices[0]).Object, patience: 5));
        return menu;
    }

    /// <summary>A pad with as many little cards as its board has.</summary>
    static SceneObject SizeButton(int rows, int cols, Color color)
    {
        var star = new SceneObject("Star") { Position = new(-1.25f, 1.25f, 0), Components = { new Sprite("ui/star") { Size = new(1), DrawOrder = 3 } } };
        var pad = new Sprite("sliding/pad") { Size = new(PadSize), Tint = color, DrawOrder = 1 };
        // The same star object goes to the ButtonCategory, which shows or hides it by the record,
        // and into the children, where it is drawn.
        var button = Button.Make($"Size {rows}x{cols}", pad, PadSize * 0.92f, new ButtonCategory { rows = rows, cols = cols, star = star });
        button.Children.Add(star);
        // The width alone sets the size of the little cards, so they fit in height only while a
        // board has no more rows than columns, as in the table. For 3 x 4 it is 2.35 / 4 = 0.5875;
        // card 5 lies in column 1 and row 1, at x = -0.5 * 0.5875 - 0.02 = -0.31 and y = 0.05.
        var size = PadInside / cols;
        for (var i = 0; i < rows * cols; i++)
            button.Children.Add(new("Little card")
            {
                Position = new((i % cols - (cols - 1) / 2f) * size - 0.02f, ((rows - 1) / 2f - i / cols) * size + 0.05f, 0),
                Components = { new Sprite("pairs/back") { Size = new(size), DrawOrder = 2 } },
            });
        return button;
    }

    /// <summary>A toy that looks out from behind a pad.</summary>
    static SceneObject Host(string name, float lean, float delay)
    {
        // The toy stands 1.5 above the middle of its host, so a lean of -90 swings it round to the
        // pad's side, lying over. The lower pads use this.
        var toy = new SceneObject("Toy") { Position = new(0, 1.5f, 0), Components = { new Sprite("pairs/" + name) { Size = new(2.1f) } } };
        return new("Host") { Turn = new(0, 0, lean), Children = { Lively.Around(toy, delay, rock: 5) } };
    }

    static SceneObject Cloth(TextVisual praise)
    {
        // The root is both a child of the cloth and the Root of the tray, and Objects passes it on
        // as the memory's answersRoot. The three must remain the same object, or the cards would
        // land outside the cloth.
        var (left, right, root) = (Peg(-1), Peg(1), new SceneObject("Cards"));
        return new("Cloth")
        {
            Components =
            {
                new Sprite("pairs/cloth") { Edge = 90 },
                new Tray { Root = root, Sideways = new(11.6f, 8.7f), Upright = new(9.3f, 9.3f), Margin = 0.55f, Pegs = (left, right) },
            },
            Children = { root, left, right, new("Praise") { Active = false, Components = { praise, new Lively { Rock = 4 } } } },
        };
    }

    static SceneObject Peg(int side)
    {
        var clip = new Sprite("pairs/peg") { Size = new(0.5f, 0.8f), DrawOrder = 1 };
        // The side mirrors the peg: -1 sends the line off to the left, 1 to the right. It starts
        // at the clip, a quarter unit towards the middle, and ends 9 units out and 5 up.
        var line = new Line { Points = { new(-side * 0.25f, 0.34f, 0), new(side * 0.6f, 0.62f, 0), new(side * 9, 5, 0) }, Width = 0.07f, DrawOrder = -1 };
        return new("Peg")
        {
            Components = { line },
            Children = { new("Clip") { Position = new(-side * 0.25f, 0.42f, 0), Turn = new(0, 0, -side * 8), Components = { clip } } },
        };
    }

    SceneObject Scores()
    {
        // The labels and the confetti are made with the board and then placed in the tree below,
        // so the board writes to the very objects that are shown.
        var board = new Scoreboard { timeLabel = new("", scoreStyle), triesLabel = new("", scoreStyle), confetti = new() { Rains = false } };
        return new("Scores")
        {
            Components = { new Canvas { TakesTouches = false }, board },
            Children =
            {
                View.PutOnCanvas(new Pill("Time", "sliding/clock", board.timeLabel, Plate()), new(-6.8f, 2.85f, 0.92f), new(2.1f, -4.7f, 1.15f)),
                View.PutOnCanvas(new Pill("Tries", "pairs/tries", board.triesLabel, Plate()), new(-6.8f, 1.85f, 0.92f), new(2.1f, -5.95f, 1.15f)),
                new("Confetti") { Components = { board.confetti } },
            },
        };

        // Both pills get the same measures, so the two plates line up.
        static Place Plate() => new(Anchor.Center, PlateWidth, 84);
    }

    /// <summary>
    /// The phase shifts path and wing beat alike, so the two butterflies, at 0 and 2, do not move
    /// in step.
    /// </summary>
    static SceneObject Flutters(float phase, Color tint) =>
        new("Butterfly") { Components = { new Sprite("pairs/butterfly") { Size = new(0.62f), Tint = tint, DrawOrder = -4 }, new Butterfly(phase) } };
}
