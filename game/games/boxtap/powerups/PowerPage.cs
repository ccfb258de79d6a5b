using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The row of power-ups below the crate, with the hands of the lessons that teach them.</summary>
static class PowerPage
{
    const float Step = 208, Margin = 14, Hand = 240;

    /// <summary>The buttons lie behind what falls and the hands that point at it.</summary>
    public static IEnumerable<SceneObject> Make() =>
    [
        new("CanvasLayoutText") { Components = { new Canvas { Depth = -1 } }, Children = { PowerUp.All.Select(static (power, i) => PowerButton.Make(power, (i - 2) * Step, Margin)) } },
        new("Hands") { Components = { new Canvas { TakesTouches = false } }, Children = { PowerUp.All.Select(static (power, i) => PointTo(power, (i - 2) * Step)) } },
    ];

    /// <summary>Comes from above, its finger on the button's upper half.</summary>
    static SceneObject PointTo(PowerUp power, float x)
    {
        var slides = power.Word == "Minimize";
        return new(power.Hand)
        {
            Turn = new(0, 0, slides ? -205 : 205), Scale = new(slides ? -1 : 1, 1, 1),
            Components =
            {
                new Place { Min = new(0.5f, 1), Max = new(0.5f, 1), Pivot = PointingHand.FingerTip, Size = new(Hand), Offset = new(x + (slides ? 40 : 0), -Margin - PowerButton.Size * 0.72f) },
                new Image("ui/hand"), slides ? new moveButtonHand() : new TapsButton(),
            },
        };
    }
}
