using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The power-ups on their board, below the crate or beside it, with the hands of the lessons that teach them.</summary>
static class PowerPage
{
    const float Hand = 240;

    static readonly Area row = new(14, 1706, 1052, 204), block = new(1350, 346, 544, 392);

    public static SceneObject Make(bool wide)
    {
        var size = wide ? 172 : 186;
        return new("CanvasLayoutText")
        {
            Components = { new Canvas() },
            Children =
            {
                Again(),
                TapPage.Board(wide ? block : row),
                PowerUp.All.Select((power, i) => PowerButton.Make(power, Middle(i, wide), size)),
                PowerUp.All.Select((power, i) => PointTo(power, Middle(i, wide) - new Vector2(0, size * 0.22f))),
            },
        };
    }

    /// <summary>Below the way back.</summary>
    static SceneObject Again() => new("Begin again")
    {
        Components =
        {
            new Place(Anchor.TopLeft, 136, 136, 37, 196),
            new Image("ui/replay"),
            new Button(Calls.On<ButtonsManager>(static manager => manager.LoadMain())) { OnRelease = true },
        },
    };

    /// <summary>Five in a row, or three above two.</summary>
    static Vector2 Middle(int number, bool wide)
    {
        if (!wide) return row.Center + new Vector2((number - 2) * 204, -5);
        return block.Center + (number < 3 ? new Vector2((number - 1) * 174, -88) : new((number - 3.5f) * 174, 80));
    }

    /// <summary>Comes from above, its finger on the button's upper half.</summary>
    static SceneObject PointTo(PowerUp power, Vector2 tip)
    {
        var slides = power.Word == "Minimize";
        return new(power.Hand)
        {
            Turn = new(0, 0, slides ? -205 : 205), Scale = new(slides ? -1 : 1, 1, 1),
            Components =
            {
                new Place
                {
                    Min = Vector2.Zero,
                    Max = Vector2.Zero,
                    Pivot = PointingHand.FingerTip,
                    Size = new(Hand),
                    Offset = tip + new Vector2(slides ? 40 : 0, 0),
                },
                new Image("ui/hand"), slides ? new moveButtonHand() : new TapsButton(),
            },
        };
    }
}
