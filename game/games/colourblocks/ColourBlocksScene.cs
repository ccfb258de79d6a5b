/*
 * Builds the objects of the colour-blocks scene. Objects first fetches the sounds and reads the
 * levels, then makes the parts that several others share, and last puts the list together with the
 * help of the page and the methods below. The same ViewOrientation sits on the camera and gives
 * the page, the visitors and the well their places for both layouts.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A well in the middle of a land of blocks. The scene is laid out upright and sideways, as the window is.</summary>
public sealed class ColourBlocksScene : Scene
{
    const int Places = 9;

    static readonly string[] sounds =
    [
        "effects/tap", Touches.Sound, ControlButtons.TurnSound, ControlButtons.ColoursSound, ButtonNextLevel.Sound, Companion.Sound, Gate.Sound,
        Board.BumpSound,
    ];

    readonly ViewOrientation view = new();

    public override Orientation Orientation => Orientation.Any;

    public override IEnumerable<SceneObject> Objects()
    {
        foreach (var sound in sounds) Run.Current.Content.Get<Clip>(sound); // ready before the first touch
        var levels = new GameStateData();
        // Read before the Board is made, which is handed these levels.
        levels.LoadData(GameStateXML.LoadXML(GameStateData.XML_FILE_NAME));
        // The sign shows these three markers and the Board gets the very same ones, in the order
        // left, middle, right.
        var next = new SceneObject("Next piece") { Children = { Marker(-1), Marker(0), Marker(1) } };
        // One hand for two users: it hangs under the board in the well, and the teacher points
        // with it.
        var hand = new SceneObject("Hand") { Components = { new Hand(), new Band() } };
        var board = new Board(levels) { nextCellItemPoints = [.. next.Children] };
        var (page, howTo) = (new ColourBlocksPage(view), new HowToShowImage());
        return
        [
            new("Main Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Clear = Clear.Depth }, view } },
            Background(),
            new("Weather") { Components = { new Weather(), new PlaceSong() } },
            view.Put(page.Visitors(), new(0, -3.05f), new(0, -50)), // upright there is no room beside the well
            view.Put(Well(board, hand), new(0, -5.36f, 10.72f), new(0, -7.2f, 12.1f)),
            page.SignBoard(next),
            page.Make(howTo),
            Teacher(hand, howTo),
        ];
    }

    static SceneObject Background()
    {
        // Nine places mean the textures place_0 to place_8, so a higher count needs a picture for
        // each new number.
        var places = Enumerable.Range(0, Places).Select(static number => Run.Current.Content.Get<Texture>($"colourblocks/place_{number}"));
        return new("Background")
        {
            Components = { new Canvas { Depth = -1 } },
            Children = { new("Place") { Components = { new Image { Fit = Fit.Cover }, new RandomBackground([.. places]), new CoversWindow() } } },
        };
    }

    /// <summary>The board's origin is the middle of its first cell.</summary>
    static SceneObject Well(Board board, SceneObject hand)
    {
        // Made ahead of the tree because it is used twice: as a component of the board, and for
        // its Bits, each of which gets an object of its own beneath the board.
        var effects = new EffectsManager
        {
            effects =
            [
                (EffectsManager.Bits("colourblocks/bit", 0.44f, 8, 15), new(3.5f, 3.5f, 3.5f)),
                (EffectsManager.Bits("colourblocks/bolt", 0.62f, 9, 0), new(2.2f, 2, 1)),
                (EffectsManager.Bits("colourblocks/puff", 1, 6, -2), new(6, 5.5f, 5)),
                (EffectsManager.Bits("colourblocks/flake", 0.6f, 6, 5), new(1.4f, 1.9f, 2.6f)),
            ],
        };
        // The frame takes its size from the Grid's columns and rows, so it keeps to the well if
        // those change.
        return new("Well")
        {
            Components = { new Frame(Grid.cols) { Rows = Grid.rows }, new Sight() },
            Children =
            {
                Gate.Make(),
                new("Board")
                {
                    Position = Sight.FirstCell,
                    Components = { board, new Gestures(), new Touches(), new Ripples(), new Marks(), effects, new Lanes(board) },
                    Children = { effects.effects.Select(static one => new SceneObject("Bits") { Components = { one.Bits } }), hand },
                },
            },
        };
    }

    /// <summary>A place for one block of the next piece.</summary>
    static SceneObject Marker(int side) => new("Marker") { Position = new(side, 0, 0) };

    /// <summary>
    /// The object passed as fingerTip must carry a Hand, which the tutorial receives. The pointing
    /// hand asks through functions, so it follows the Hand's present state: while that isn't shown,
    /// it gets null and has nothing to point at.
    /// </summary>
    static SceneObject Teacher(SceneObject fingerTip, HowToShowImage howTo)
    {
        var hand = fingerTip.Get<Hand>();
        return new("Teacher")
        {
            Components = { new Tutorial { handTutor = hand, howToShowImage = howTo } },
            Children = { new("Pointing hand") { Components = { new PointingHand(() => hand.IsShown ? fingerTip : null) { Lifted = () => hand.Lifted } } } },
        };
    }
}
