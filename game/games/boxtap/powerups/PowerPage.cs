/*
 * Builds the board of five power buttons, upright or wide, with a replay button and a teaching
 * hand for each power-up. Make reads the current level once, to choose the board and the sizes,
 * and Middle gives each button and its hand the same spot. The object names taken from PowerUp are
 * what ButtonsManager later searches for, to open the buttons and to show or hide the hands.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The power-ups on their board, below the crate or beside it, with the hands of the lessons that teach them.</summary>
static class PowerPage
{
    static readonly Area row = new(14, 1706, 1052, 204), block = new(1446, 312, 462, 350), line = block with { Height = 112 };

    public static SceneObject Make(bool wide)
    {
        var size = wide ? 150 : 186;
        var level = Level.Of(BoxGame.Kit);
        // The low board serves wide pictures only while no power-up is known, which is before
        // level 7 of the first group.
        var board = !wide ? row : PowerUp.All.Any(IsKnown) ? block : line;
        return new("CanvasLayoutText")
        {
            Components = { new Canvas() },
            Children =
            {
                Again(),
                TapPage.Board(board),
                PowerUp.All.Select((power, i) => PowerButton.Make(power, Middle(i, board), size, IsKnown(power))),
                PowerUp.All.Select((power, i) => PointTo(power, Middle(i, board))),
            },
        };

        bool IsKnown(PowerUp power) => power.IsKnown(level.Group, level.InGroup);
    }

    /// <summary>Below the way back.</summary>
    static SceneObject Again() => new PictureButton("Begin again", "ui/replay", PictureButton.BelowHome(1),
        new Button(Calls.On<ButtonsManager>(static manager => manager.LoadMain())) { OnRelease = true });

    /// <summary>Five in a row, or three above two.</summary>
    static Vector2 Middle(int number, Area board)
    {
        // The step follows the board's width: 1052 gives about 204 for buttons of 186, and 462
        // gives about 90 for unknown ones of 75.
        if (board != block) return board.Center + new Vector2((number - 2) * board.Width * 0.194f, -5);
        // The lower two sit at -74 and 74, between the upper three at -148, 0 and 148.
        return board.Center + (number < 3 ? new Vector2((number - 1) * 148, -78) : new((number - 3.5f) * 148, 72));
    }

    static SceneObject PointTo(PowerUp power, Vector2 middle)
    {
        var slides = power.Word == "Minimize";
        var tip = new SceneObject("Tip") { Components = { new Group() } };
        var start = slides ? middle - new Vector2(moveButtonHand.Way / 2, 0) : middle;
        var hand = new SceneObject(power.Hand)
        {
            Components = { new Place { Min = Vector2.Zero, Max = Vector2.Zero, Offset = start, Size = Vector2.One }, new PointingHand(() => tip) },
            Children = { tip },
        };
        if (slides) hand.Components.Add(new moveButtonHand());
        return hand;
    }
}
