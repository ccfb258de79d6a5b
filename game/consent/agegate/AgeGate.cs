/*
 * Builds the year page and the consent page as trees of objects and wires their components
 * together. Years hands a cell template, the scroll parts and the play button to AgeModule, which
 * fills the list with copies. Dialog gives one confirm button to both the tick box and the pill. A
 * picked year reaches PlayButton through the stored preferences, and PlayButton finds the pages by
 * the two names below.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The two pages of a first start, as trees: the year of birth, and the consent of those who are old enough.</summary>
public static class AgeGate
{
    public const string YearPage = "Zelvora Age Verification", ConsentPage = "Zelvora GDPR";

    public static SceneObject Years()
    {
        var bar = ScrollBar();
        // Has no height yet: AgeModule sets it from the number of years. 126 cells fill 42 rows of
        // 132 units, plus a gap of 16, which makes 5560.
        var content = new SceneObject("Years") { Components = { new Place { Min = new(0), Max = new(1, 0), Pivot = new(0.5f, 0) } } };
        var list = new ScrollView { Margin = 0, Reach = 0 };
        var play = new PlayButton();
        // AgeModule hides this button when it wakes and shows it once a year is picked.
        var playButton = new PictureButton("Play", "ui/play", new Place(Anchor.Bottom, 200, 200, 0, -48),
            new Button(play.OnClick) { Key = Key.Return, Sound = "voice/yay_1" });
        var privacy = new PrivacyPolicyButton();
        var question = Page.Bubble("question", Page.Title).With(new AgeText());
        // AgeModule and YearKeys must share the page's object: YearKeys gets the module from its
        // own object, and the module looks for the Greeter below it.
        return Page.Make(YearPage,
            Greeter.Make(Greeter.Waves),
            question,
            Page.Card(Page.TallCard,
                new("List") { Components = { new Place(Anchor.Top, 700, 660, -30, 58), list }, Children = { content } },
                bar,
                new("Hollow") { Components = { new Place(Anchor.Bottom, 170, 170, 0, -63), new Box(0xF1E4C6) { Radius = 85 } } },
                playButton.With(play, new Breathe()),
                new PictureButton("Privacy policy", "consent/privacy", new Place(Anchor.BottomLeft, 124, 124, 70, -84), privacy.OnClick)
                    .With(privacy).OnlyIf(PrivacyPage.Exists),
                PartnerName()))
            .With(new AgeModule(content, Cell(), playButton, list, bar.Get<Slider>()), new YearKeys());
    }

    public static SceneObject Dialog()
    {
        var dialog = new ZVGDPR();
        var confirm = new PlayButton();
        // Tick box and pill get this same instance, so ticking makes usable the very button that
        // stores the consent.
        var ok = new Button(confirm.OnClickAfterGDPR) { Key = Key.Return, Sound = "voice/thank_you" };
        var policy = new SceneObject("Policy board")
        {
            Components = { Page.Inset(50, 208, 206), new Box(0x27549E) { Radius = 44, Rim = 8 } },
            Children = { Page.Words("Policy", Page.Prose with { Color = Color.White, ColorTags = true }, Page.Inset(24, 14, 14)) },
        };
        // Without an address the board still shows its text but takes no press.
        if (PrivacyPage.Exists) policy.Components.Add(new Button(dialog.OnClick));
        // The dialog component sits on the page itself, because its way back switches off its own
        // object and the whole page must go with it.
        return Page.Make(ConsentPage, Arrangement.UprightForReading,
            Greeter.Make(Greeter.ShowsThumb),
            Page.Bubble("bubbleText", Page.Prose),
            Page.ReadingCard(1070,
                Tick(new(ok)),
                policy,
                Page.Pill("Confirm", "OKButton", "green", new(Anchor.Bottom, 480, 146, 0, -48), ok).With(confirm),
                Page.Back(dialog.BackToYears)))
            .With(dialog);
    }

    /// <summary>The cell's colour lies as a glaze over turquoise: white makes it pale, blue makes it glow.</summary>
    static SceneObject Cell()
    {
        // Over turquoise (112, 226, 255), a white glaze of 0.6 gives about (198, 243, 255) and a
        // blue one about (45, 90, 255). CellYear gets only this image, so the turquoise stays.
        var glaze = new Image("consent/year") { Tint = Color.White.Fade(0.6f) };
        var cell = new CellYear(glaze);
        return new("Year")
        {
            Components = { new Button(cell.OnClick) { Reach = 6 }, new Image("consent/year") { Tint = 0x70E2FF }, glaze, cell },
            Children = { new("Number") { Position = new(0, -4, 0), Components = { new Label("", new(62, Color.White)) { Tint = Color.Black.Fade(0.86f) } } } },
        };
    }

    /// <summary>
    /// Built in all editions; ggRemove switches it off on waking unless the partner publishes.
    /// </summary>
    static SceneObject PartnerName() => new("Partner")
    {
        Components = { new Place(Anchor.BottomRight, 250, 120, -66, -86), new Label(Partner.Name, Page.Prose) { Wraps = true }, new ggRemove() },
    };

    static SceneObject ScrollBar() => new("Scroll bar")
    {
        Components = { new Place(Anchor.TopRight, 50, 540, -58, 118), new Slider() },
        Children =
        {
            new("Track") { Components = { new Place(Anchor.Center, 20, 630), new Box(0xF1E4C6) { Radius = 10 } } },
            new("Knob") { Components = { new Place(Anchor.Center, 44, 100), new Box(Palette.Orange) { Radius = 22, Rim = 7 } } },
        },
    };

    static SceneObject Tick(TickButton tick)
    {
        var button = new Button(tick.Switch) { Key = Key.Space, Sound = "", IgnoresTremor = true };
        // TickButton looks up its faces as "On" and "Off", so these names must stay.
        return new("Accept")
        {
            Components = { Page.Row(52, 146, 660), button, tick },
            Children = { TickFace("Off", "AcceptButton", "orange", "ui/round_cream"), TickFace("On", "AcceptedButton", "blue", "ui/tick") },
        };
    }

    /// <summary>
    /// Both faces have the same place and size, so a switch moves nothing; the press belongs to the
    /// parent, hence no button here.
    /// </summary>
    static SceneObject TickFace(string name, string element, string color, string box) =>
        Page.Pill(name, element, color, new(Anchor.Center, 660, 146), null, box);
}
