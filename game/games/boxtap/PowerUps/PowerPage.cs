/*
 * Lays out five power-up buttons in a row on one canvas, then a pointing hand for each, so the
 * hands follow all the buttons among the children.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The row of power-ups below the crate, with the hands of the lessons that teach them.</summary>
static class PowerPage
{
    const float Step = 208, Margin = 14, Hand = 240;

    /// <summary>
    /// From left to right, which differs from the order in PowerUp.All. Each word must match a Word
    /// there, or Find gives null.
    /// </summary>
    static readonly string[] order = ["Minimize", "Identical", "Reorganize", "DeleteSame", "SuperStone"];

    public static SceneObject Make()
    {
        var page = new SceneObject("CanvasLayoutText") { Components = { new Canvas() } };
        for (var i = 0; i < order.Length; i++)
        {
            var power = Array.Find(PowerUp.All, power => power.Word == order[i])!;
            // The 2 is the index of the middle button, so the offsets run -416, -208, 0, 208, 416;
            // another count needs another middle.
            page.Children.Add(PowerButton.Make(power, (i - 2) * Step, Margin));
        }
        for (var i = 0; i < order.Length; i++) page.Children.Add(PointTo(order[i], (i - 2) * Step));
        return page;
    }

    /// <summary>Comes from above, its finger on the button's upper half.</summary>
    static SceneObject PointTo(string word, float x)
    {
        // Only this hand is mirrored, set 40 further right and moved by moveButtonHand.
        var slides = word == "Minimize";
        return new("Hand" + word)
        {
            Turn = new(0, 0, slides ? -205 : 205), Scale = new(slides ? -1 : 1, 1, 1),
            Components =
            {
                new Place { Min = new(0.5f, 1), Max = new(0.5f, 1), Pivot = LessonHand.FingerTip, Size = new(Hand), Offset = new(x + (slides ? 40 : 0), -Margin - PowerButton.Size * 0.72f) },
                new Image("ui/hand"), slides ? new moveButtonHand() : new TapsButton(),
            },
        };
    }
}
