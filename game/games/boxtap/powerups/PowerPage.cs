using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// The power-ups that the player has met, on their board below the crate or beside it, with the hands of the lessons that teach them.
/// </summary>
static class PowerPage
{
    static readonly Area row = new(14, 1706, 1052, 204), block = new(1350, 346, 544, 392);

    /// <summary>Of the block while one row is enough.</summary>
    const float LowBlock = 214;

    public static SceneObject Make(bool wide)
    {
        var size = wide ? 172 : 186;
        var level = Level.Of(BoxGame.Kit);
        var known = PowerUp.All.Where(power => power.IsKnown(level.Group, level.InGroup)).ToArray();
        var board = !wide ? row : known.Length > 3 ? block : block with { Height = LowBlock };
        return new("CanvasLayoutText")
        {
            Components = { new Canvas() },
            Children =
            {
                Again(),
                known.Take(1).Select(_ => TapPage.Board(board)),
                known.Select((power, i) => PowerButton.Make(power, Middle(i), size)),
                known.Select((power, i) => PointTo(power, Middle(i))),
            },
        };

        // In one row, or three above the others.
        Vector2 Middle(int number)
        {
            if (!wide) return board.Center + new Vector2((number - (known.Length - 1) / 2f) * 204, -5);
            if (known.Length <= 3) return board.Center + new Vector2((number - (known.Length - 1) / 2f) * 174, 0);
            return board.Center + (number < 3 ? new Vector2((number - 1) * 174, -88) : new((number - 3 - (known.Length - 4) / 2f) * 174, 80));
        }
    }

    /// <summary>Below the way back.</summary>
    static SceneObject Again() => new PictureButton("Begin again", "ui/replay", PictureButton.BelowHome(1),
        new Button(Calls.On<ButtonsManager>(static manager => manager.LoadMain())) { OnRelease = true });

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
