/*
 * Renders each chosen screen of the pages for parents once in each language of its table and
 * writes the pictures to a PNG named after the screen. Make works through the table of screens: it
 * starts a player in the screen's scene, lets Show switch on the listed objects, then changes
 * language and takes a picture in turn. Along the way it measures the smallest fitted letters and
 * prints the languages in which they fall under the limit. Errors in the players' logs decide the
 * exit code; small letters are only reported.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Platform;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Consent;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;
using Playhouse.Stage.Server;

namespace Playhouse.Stage.Consent;

/// <summary>"--languages FOLDER": one sheet for each screen of the pages for parents, with a picture of it in each of its languages.</summary>
static class LanguageSheets
{
    const int SheetWidth = 3200;
    /// <summary>
    /// At a height of 1080 pixels the limit is about 26.9, so letters of exactly 1/40 of the
    /// height, 27 pixels, still pass.
    /// </summary>
    const float SmallestLetters = 1 / 40.2f; // of the height, with a little slack

    /// <summary>Where a screen stands, its name in the table of texts, the object that translates it, and the objects that make it show.</summary>
    static readonly (string Name, string Scene, string Texts, string Owner, string[] Shown)[] screens =
    [
        ("age", "PrePostAd", "age", "Zelvora Age Verification", ["Zelvora Age Verification"]),
        ("consent", "PrePostAd", "consent", "Zelvora GDPR", ["Zelvora GDPR"]),
        ("consent_ticked", "PrePostAd", "consent", "Zelvora GDPR", ["Zelvora GDPR", "On", "-Off"]),
        ("settings", "Page_Games", "settings", "Zelvora GDPR Settings", ["Settings page", "Settings menu"]),
        ("withdrawal", "Page_Games", "settings", "Zelvora GDPR Settings", ["Settings page", "Withdraw panel"]),
        ("privacy", "Page_Games", "settings", "Zelvora GDPR Settings", ["Settings page", "Privacy panel"]),
        ("rating_question", "Page_Games", "rating", RateItAutomatic.ObjectName, ["Panel", "Start screen"]),
        ("rating_yes", "Page_Games", "rating", RateItAutomatic.ObjectName, ["Panel", "Yes screen"]),
        ("rating_feedback", "Page_Games", "rating", RateItAutomatic.ObjectName, ["Panel", "Feedback screen"]),
        ("rating_again", "Page_Games", "rating", RateItAutomatic.ObjectName, ["Panel", "Ask-again screen"]),
        ("stars_0", "Page_Main", "stars", "Rate It Now", ["Stars page"]),
        .. Enumerable.Range(1, 5).Select(static stars => ($"stars_{stars}", "Page_Main", "stars", "Rate It Now", (string[])["Stars page", $"Star {stars}"])),
    ];

    /// <param name="asked">A word in place of the scene chooses the screens whose names begin with it.</param>
    public static int Make(Arguments asked, string folder)
    {
        Directory.CreateDirectory(folder);
        using var window = Window.Offscreen(asked.Width, asked.Height);
        using var server = new StandInServer();
        var settings = new PlaySettings { Width = asked.Width, Height = asked.Height, CanDraw = true, Server = server, LogOutput = Console.WriteLine };
        var errors = 0;
        // With no word given, the empty prefix matches all screens. The word "consent" chooses
        // both "consent" and "consent_ticked", and "stars_3" a single one.
        foreach (var (name, scene, texts, owner, shown) in screens.Where(screen => screen.Name.StartsWith(asked.Scene ?? "", StringComparison.Ordinal)))
        {
            // A new player for each screen keeps objects switched on for one screen out of the
            // next; only the settings and the server are shared.
            using var player = new Player(scene, settings);
            if (GlobalVariables.Find() == null) player.Run.Scenes.Place(ParentsScene.GrownUp());
            player.Updates(2);
            // Hides what could cover the page; names the scene lacks are skipped. This comes
            // before Show, so an object that is on both lists ends up switched on.
            foreach (var other in (string[])[AgeGate.YearPage, "Social Networks", "App Spot Android", "Shop Spot Android", "ZelvoraAdsManager"])
                player.Run.Scenes.Find(other)?.Active = false;
            var page = player.Run.Scenes.GetAny(owner);
            foreach (var item in shown) Show(page, item);
            player.Seconds(1.2);

            string[] languages = [.. TextTable.Current.Languages(texts)];
            using var sheet = new FilmStrip(Path.Combine(folder, name + ".png"), SheetWidth, asked.Width > asked.Height ? 5 : 10);
            Dictionary<string, float> smallest = [];
            foreach (var language in languages)
            {
                // The language must change before the picture and the measurement, because the
                // size of a fitted label depends on its text.
                page.GetBelow<Translated>().Speak(new(language));
                sheet.Take(player);
                // Min throws on an empty sequence, so a page needs at least one FittedLabel.
                smallest[language] = page.AllBelow<FittedLabel>().Min(LetterPixels);
            }
            Console.WriteLine($"{name}.png: {string.Join(' ', languages)}");
            var small = smallest.Where(letters => letters.Value < SmallestLetters * asked.Height);
            // Letters of 20 pixels at a height of 1080 are printed as 1/54.
            foreach (var (language, pixels) in small) Console.WriteLine($"  small letters in {language}: 1/{asked.Height / pixels:0} of the height");
            errors += player.Run.Log.ErrorCount;
        }
        return errors > 0 ? 1 : 0;
    }

    static float LetterPixels(FittedLabel fitted) => fitted.Get<Label>().Style.Size * fitted.Pane.Pixels;

    /// <summary>Switches an object on, or off with a minus before its name; a star is pressed.</summary>
    static void Show(SceneObject page, string name)
    {
        // Takes the first match in the order of the tree, and throws if there is none, so a
        // misspelt name in the table stops the run.
        var item = page.Tree().First(below => below.Name == name.TrimStart('-'));
        item.Active = !name.StartsWith('-');
        if (name.StartsWith("Star ", StringComparison.Ordinal)) item.Get<Button>().Push();
    }
}
