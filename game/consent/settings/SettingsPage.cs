/*
 * Builds the tree that ZVGDPRSettings switches: a door that opens the page, and one panel with the
 * menu, withdrawal and privacy views. The component gets the same view objects that hang in the
 * panel and shows one at a time. From the menu an entry leads to its view, whose back button
 * returns to the menu. Whether a privacy policy exists, and whether the player was of an age to
 * consent, decides which ways in remain.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>The settings as a tree: the cog wheel on the hub's page, and the page that it opens.</summary>
public static class SettingsPage
{
    /// <param name="x">Where the cog wheel stands, as parts of the picture.</param>
    public static SceneObject Make(float x, float y)
    {
        var (menu, withdrawal, privacy) = (Menu(), Withdrawal(), Privacy());
        var settings = new ZVGDPRSettings
        {
            Menu = menu, withdrawPanel = withdrawal, privacyPanel = privacy, backgroundPanel = Page.Make("Settings page", menu, withdrawal, privacy),
        };
        // The door can call the component directly because it is built after it; the views are
        // built earlier and reach it by type through On. Without a policy the door hides under the
        // same rule as the withdraw entry, which would otherwise be the only entry on the page.
        var door = Page.Door("Settings", "ui/settings", x, y, settings.activateSettings);
        // Without a privacy policy, the page has nothing for a child's parents.
        if (!PrivacyPage.Exists) door.Components.Add(new deactivateWithdraw());
        return new("Zelvora GDPR Settings") { Components = { settings }, Children = { door, settings.backgroundPanel } };
    }

    /// <summary>
    /// Two entries of 190 with a gap of 36 need 416, a single one 190, hence the two card heights.
    /// The withdraw entry hides itself even where the door stays for the policy. Its label
    /// "wdTitleMenu" takes the text of "wdTitle" through ZVGDPRSettings.ElementOf.
    /// </summary>
    static SceneObject Menu() => Page.View("Settings menu",
        Page.Portrait("hello"),
        Page.Bubble("heading", Page.Title),
        Page.Card(PrivacyPage.Exists ? 640 : 420,
            new("Entries")
            {
                Components = { new Stack { Cell = new(760, 190), Gap = 36 } },
                Children =
                {
                    Entry("Privacy entry", "wdPrivacyPolicy", "blue", static settings => settings.activatePrivacyPanel(), "consent/privacy")
                        .OnlyIf(PrivacyPage.Exists),
                    Entry("Withdraw entry", "wdTitleMenu", "pink", static settings => settings.activateWithdrawPanel(), "ui/replay")
                        .With(new deactivateWithdraw()),
                },
            },
            Page.Close(On(static settings => settings.exit()))));

    static SceneObject Entry(string name, string element, string color, Action<ZVGDPRSettings> opens, string picture) =>
        Page.Pill(name, element, color, Page.Row(0, 190, 760), new(On(opens)), picture);

    /// <summary>
    /// Only "Withdraw" changes anything: OnClick deletes the stored age and consent keys and goes
    /// to the start scene. "Keep" and the back button just return to the menu.
    /// </summary>
    static SceneObject Withdrawal() => Page.View("Withdraw panel",
        Page.Portrait("wonders"),
        Page.Bubble("wdTitle", Page.Title),
        Page.ReadingCard(1000,
            Page.Words("wdText", Page.Prose, Page.Inset(60, 76, 204)),
            Page.Pill("Withdraw", "wdYes", "pink", new(Anchor.BottomLeft, 370, 146, 62, -52), new(On(static settings => settings.OnClick()))),
            Page.Pill("Keep", "wdNo", "green", new(Anchor.BottomRight, 370, 146, -62, -52), new(On(static settings => settings.ShowMenu()))),
            Page.Back(On(static settings => settings.ShowMenu()))));

    static SceneObject Privacy() => Page.View("Privacy panel",
        Page.Portrait("listens"),
        Page.Bubble("wdPrivacyPolicy", Page.Title),
        Page.Card(760,
            new("Shield") { Components = { Page.Row(90, 260), new Image("consent/privacy"), new Breathe() } },
            new("Address") { Components = { Page.Row(370, 120), new Label(PrivacyPage.Address, Page.Prose) { Wraps = true } } },
            Page.Pill("Read", "wdPrivacyPolicy", "blue", Page.Row(510, 180, 760), new(On(static settings => settings.Leave())), "ui/next"),
            Page.Back(On(static settings => settings.ShowMenu()))));

    static Action On(Action<ZVGDPRSettings> call) => Calls.On(call);
}
