/*
 * Builds the tree for RateItNow and the ZVStars row inside its panel, and ties the two together by
 * shared objects. A tap on a star goes to ZVStars.click, which stores the number and shows either
 * the OK or the rate pill; that pill, or the closing button, then ends the panel through
 * RateItNow.deactivateRating.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>The older rating panel as a tree, with the star that opens it.</summary>
public static class StarsPage
{
    const int Count = 5;
    const float StarSize = 150;

    /// <param name="x">Where its button stands, as parts of the picture.</param>
    public static SceneObject Make(float x = 0, float y = 0)
    {
        // Both pills start hidden and share one place, since click shows just one of them: the
        // rate pill for five stars, OK for fewer.
        var (ok, rate) = (Answer("OK", "ok", "blue", "ok"), Answer("Rate", "rateIt", "green", "rate"));
        var row = new ZVStars { buttonOK = ok, buttonRate = rate };
        // The row must exist before its stars, because each star's button calls click on it with
        // its own index.
        row.starImages = [.. Enumerable.Range(0, Count).Select(i => Star(row, i))];
        // The order counts: click shows the reply at star + 1, so index 0 is the opening line and
        // a tap on the third star (index 2) shows "text3".
        row.replies = [Reply("textStar"), .. Enumerable.Range(1, Count).Select(static stars => Reply($"text{stars}").OnlyIf(false))];
        var panel = new RateItNow
        {
            Order = -1, // in the quit scene it decides before the advertisement starts
            startButton = Page.Door("Rate us", "consent/rate", x, y, Calls.On<RateItNow>(static panel => panel.activateRating())),
            okButton = ok, rateButton = rate,
            myPanel = Page.Make("Stars page",
                Page.Portrait("begs"),
                Page.Bubble("textTop", Page.Title with { Size = 54 }),
                Page.Card(780,
                [
                    .. Enumerable.Range(0, Count).Select(Hollow), .. row.starImages, .. row.replies,
                    ok, rate, Page.Close(Leave("exit")),
                ]).With(row)),
        };
        return new("Rate It Now") { Components = { panel }, Children = { panel.startButton, panel.myPanel } };
    }

    static SceneObject Hollow(int index) => new("Hollow") { Components = { PlaceOf(index), new Image("ui/star_empty") } };

    static SceneObject Star(ZVStars row, int index) => new($"Star {index + 1}")
    {
        Components =
        {
            PlaceOf(index), new Image("ui/star") { Tint = ZVStars.Unlit },
            new Button(() => row.click(index)) { Sound = $"effects/combo_{2 * index + 1}", Reach = 0 },
        },
    };

    /// <summary>
    /// Count / 2 is a whole-number division, 5 / 2 = 2, so star 2 stands in the middle and the
    /// others at -300, -150, 150 and 300. Hollow and lit stars share these places.
    /// </summary>
    static Place PlaceOf(int star) => new(Anchor.Top, StarSize, StarSize, (star - Count / 2) * StarSize, 130);

    static SceneObject Reply(string element) => Page.Words(element, Page.Title with { Size = 50 }, Page.Row(310, 220)).With(new PopIn());

    static SceneObject Answer(string name, string element, string color, string logType) =>
        Page.Pill(name, element, color, Page.Row(540, 176, 620), new(Leave(logType))).With(new PopIn()).OnlyIf(false);

    static Action Leave(string logType) => Calls.On<RateItNow>(panel => panel.deactivateRating(logType));
}
