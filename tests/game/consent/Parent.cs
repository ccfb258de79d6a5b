/*
 * Gives the tests the steps of a parent as extension methods on Player, so that they read as a
 * list of actions. TapOn finds a named object and taps it, and PickYear and Consent are built on
 * it; TapMenu does the same for menus that are one image with areas. Reach and GoToGames wait for
 * a scene and close advertisements meanwhile. No state is kept here.
 */
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Ads;
using Playhouse.Game.Consent;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Consent;

/// <summary>What a parent does on these pages, with real touches.</summary>
static class Parent
{
    /// <summary>
    /// Waited before a tap and not after it, so a caller that checks the result at once has to let
    /// time pass itself.
    /// </summary>
    const double Settles = 0.6; // seconds

    public static int BornAgo(int years) => DateTime.Now.Year - years;

    public static bool Shows(this Player player, string name) => player.Run.Scenes.Find(name) != null;

    public static int Stored(this Player player, string key) => player.Run.Prefs.GetInt(key);

    /// <summary>
    /// Leaves out the host, so tests compare only path and query.
    /// </summary>
    public static string[] Opened(this Player player) => [.. ((RecordedLinks)player.Run.Device.Links).Opened.Select(static page => page.PathAndQuery)];

    public static string Says(this Player player, string element) => player.Object(element).Get<Label>().Text;

    public static void TapOn(this Player player, string name)
    {
        player.Seconds(Settles);
        var (at, screen) = (player.Run.Interface.PlaceOf(player.Object(name)), player.Run.Screen);
        // Places count from the top and Tap counts from the bottom, so the height is turned over:
        // 200 of 800 becomes 0.75.
        player.Tap(at.X / screen.Width, 1 - at.Y / screen.Height);
    }

    public static void PickYear(this Player player, int year)
    {
        player.Seconds(Settles);
        // The cell has to be scrolled into view first, or the tap would miss it.
        player.The<AgeModule>().List.Show(AgeModule.Down(DateTime.Now.Year - year));
        player.TapOn($"YEAR {year}");
    }

    /// <summary>
    /// Needs a year of at least sixteen years ago, since the dialog with Accept does not open for
    /// younger ones.
    /// </summary>
    public static void Consent(this Player player, int year)
    {
        player.PickYear(year);
        foreach (var button in (string[])["Play", "Accept", "Confirm"]) player.TapOn(button);
    }

    /// <summary>Closes the advertisements on the way.</summary>
    public static void Reach(this Player player, string page)
    {
        // Closing is tried at every check, because an advertisement may open at any moment of the
        // wait.
        player.Until(() =>
        {
            player.Run.Scenes.Find<zelvoraInterstitial>()?.Close();
            return player.Scene == page;
        }, what: $"the scene \"{page}\"");
        // The scene can already have its new name while the loader is still busy. No loader at all
        // counts as ready.
        player.Until(() => ScreenLOader.Instance is not { IsBusy: true });
        player.Seconds(1);
    }

    public static void GoToGames(this Player player)
    {
        player.Reach("Page_Main");
        Way.To("Page_Games", withBreak: true);
        player.Reach("Page_Games");
    }

    /// <summary>Taps an area of the menu that is open.</summary>
    public static void TapMenu(this Player player, string label)
    {
        player.Seconds(Settles);
        var quit = player.The<quitMenu>();
        // An open social menu goes first. Otherwise the resume screen and the quit menu share one
        // rectangle but have different areas.
        if (player.Run.Scenes.Find<socialNetworks>() is { socialActive: true } social) player.Tap(social.imageBackground.AreaOf(label, social.createImage()));
        else player.Tap((quit.resumeActive ? quit.imageBackgroundResume : quit.imageBackground).AreaOf(label, quit.createImage()));
    }

    public static void Tap(this Player player, Area area) => player.Tap(area.Center.X / player.Run.Screen.Width, area.Center.Y / player.Run.Screen.Height);

    public static void ChooseQuit(this Player player)
    {
        player.Key(Key.Escape);
        player.TapMenu("quit");
    }
}
