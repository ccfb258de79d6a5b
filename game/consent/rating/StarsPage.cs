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
        var panel = new RateItNow { Order = -1 }; // in the quit scene it decides before the advertisement starts
        panel.startButton = Page.Door("Rate us", "consent/rate", x, y, panel.activateRating);
        panel.okButton = Answer("OK", "ok", "blue", panel, "ok");
        panel.rateButton = Answer("Rate", "rateIt", "green", panel, "rate");
        var row = new ZVStars { buttonOK = panel.okButton, buttonRate = panel.rateButton };
        row.starImages = [.. Enumerable.Range(0, Count).Select(i => Star(row, i))];
        row.replies = [Reply("textStar"), .. Enumerable.Range(1, Count).Select(static stars => Reply($"text{stars}").OnlyIf(false))];
        panel.myPanel = Page.Make("Stars page",
            Page.Portrait("begs"),
            Page.Bubble("textTop", Page.Title with { Size = 54 }),
            Page.Card(780,
            [
                .. Enumerable.Range(0, Count).Select(Hollow), .. row.starImages, .. row.replies,
                panel.okButton, panel.rateButton, Page.Close(() => panel.deactivateRating("exit")),
            ]).With(row));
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

    static Place PlaceOf(int star) => new(Anchor.Top, StarSize, StarSize, (star - Count / 2) * StarSize, 130);

    static SceneObject Reply(string element) => Page.Words(element, Page.Title with { Size = 50 }, Page.Row(310, 220)).With(new PopIn());

    static SceneObject Answer(string name, string element, string color, RateItNow panel, string logType) =>
        Page.Pill(name, element, color, Page.Row(540, 176, 620), new(() => panel.deactivateRating(logType))).With(new PopIn()).OnlyIf(false);
}
