/*
 * Builds a test scene with a column of buttons that set off, switch or break the advertising.
 * Objects makes the advertising objects and the buttons together; the presses either use objects
 * it has captured, such as the banner controller, or look up what they need in the current run at
 * that moment. Change, Break and the two switches do the work behind the longer presses.
 * StandsInForTheStart supplies global settings when no earlier scene has done so.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;
using Playhouse.Stage.Helpers;
using Playhouse.Stage.Server;

namespace Playhouse.Stage.Features;

/// <summary>Every kind of advertisement at the press of a button; best --with-server, in an upright window of 720 x 1280.</summary>
sealed class AdvertsScene : Scene
{
    /// <summary>The build index that the test screen loads after its advertisement.</summary>
    public const int Index = 2;

    /// <summary>What a publisher's own scenes may tell single networks.</summary>
    static readonly string[] unitCalls =
    [
        nameof(AdPlayer.CreateAndLoadInterstitial), nameof(AdPlayer.AdmobInterstitial), nameof(AdPlayer.AdmobStop), nameof(AdPlayer.AdmobRestart),
        nameof(AdPlayer.CreateAndLoadIncentive), nameof(AdPlayer.AdmobIncentive), nameof(AdPlayer.AdmobIncentiveStop), nameof(AdPlayer.AdmobIncentiveRestart),
        nameof(AdPlayer.AdxCreateAndLoadInterstitial), nameof(AdPlayer.AdxInterstitial), nameof(AdPlayer.AdxStop), nameof(AdPlayer.AdxRestart),
        nameof(AdPlayer.AdxCreateAndLoadInterstitial1), nameof(AdPlayer.AdxInterstitial1), nameof(AdPlayer.AdxStop1), nameof(AdPlayer.AdxRestart1),
        nameof(AdPlayer.AdxCreateAndLoadInterstitial2), nameof(AdPlayer.AdxInterstitial2), nameof(AdPlayer.AdxStop2), nameof(AdPlayer.AdxRestart2),
        nameof(AdPlayer.AdxCreateAndLoadInterstitial3), nameof(AdPlayer.AdxInterstitial3), nameof(AdPlayer.AdxStop3), nameof(AdPlayer.AdxRestart3),
    ];

    public override IEnumerable<SceneObject> Objects()
    {
        // The same controller is placed in the scene below and held by the banner buttons, so a
        // press moves the banner that is really there.
        var mover = new ZelvoraBannerController();
        // Begins inactive. The button for no banner sets it to false and then to true, in that
        // order, so that each press activates it anew even if it was already on.
        var panel = new SceneObject("Panel") { Active = false, Components = { new deActivateBanner { activateBannerAds = false, debugOn = true } } };
        var buttons = new SceneObject("Buttons") { Components = { new Canvas { Depth = 0 }, new Image("adverts/sky") { Fit = Fit.Cover } } };
        (string Label, Action Press)[] rows =
        [
            ("Banner on top", () => mover.SetPlacement(IBanner.Top)),
            ("Banner below", () => mover.SetPlacement(IBanner.Bottom)),
            ("No banner", () => (panel.Active, panel.Active) = (false, true)),
            ("Banners' buttons", ShowBannerButtons),
            ("Network's banners", static () => Change(static network => network.BannersFail ^= true)),
            ("Network fails", static () => Change(static network => network.Fails ^= true)),
            ("Network's turn", static () => Break(["admobinterstitial"])),
            ("House's turn", static () => Break(["zelvorainterstitial"])),
            ("Logs", SwitchLogs),
            ("Network's units", static () => Engine.Run.Current.Scenes.GetAny("Units").Active ^= true),
            ("Offline", static () => Engine.Run.Current.Device.Network.IsOnline ^= true),
        ];
        // Hands over the search itself and not its result, because the AdPlayer is only made
        // further down and is not in the scene yet.
        var units = new SceneObject("Units") { Active = false, Components = { new CallWindow("Units", Engine.Run.Current.Scenes.Find<AdPlayer>, unitCalls) } };
        // The index is the button's row, so the order of the table is the order on the screen.
        for (var i = 0; i < rows.Length; i++) buttons.Children.Add(Button(rows[i].Label, rows[i].Press, i));
        return
        [
            new("Camera") { Components = { new Camera { Background = Palette.Sky } } },
            new("Settings") { Components = { new StandsInForTheStart() } },
            AdPlayer.Make(),
            ZelvoraAdsManager.Make(),
            new("Banner place") { Components = { mover } },
            new("Test screen") { Components = { new example() } },
            appSpot.Make(placementList.RightTop, 42, new(Right: 4, Top: 26)),
            shopSpot.Make(Place.At(0.85f, 0.27f, 177, 177)),
            panel,
            buttons,
            units,
        ];
    }

    /// <summary>
    /// The switches exist on the simulated network only; with any other network in use the press
    /// does nothing.
    /// </summary>
    static void Change(Action<SimulatedNetwork> change)
    {
        if (AdNetwork.Current is SimulatedNetwork network) change(network);
    }

    /// <summary>
    /// Asks for a break with the given order of providers. Settings and order are written before
    /// the request, so that it finds them, and nothing here puts them back: they stay on the player
    /// after the break.
    /// </summary>
    static void Break(string[] order)
    {
        var player = Engine.Run.Current.Scenes.Get<AdPlayer>();
        (player.Settings.getPrioList, player.Settings.ZelvoraNoConnectionActive, player.adOrder) = (false, true, order);
        // The answer is only logged, which shows whether the caller was told that the
        // advertisement was seen.
        AdBreak.Ask(player, static seen => Engine.Run.Current.Log.Info("seen: " + seen), instant: true);
    }

    static void ShowBannerButtons()
    {
        // Objects always places a manager, so the search is taken to succeed.
        var manager = ZelvoraAdsManager.Find()!;
        // Flips the manager's flag and gives the banner the result. Flipping each by itself would
        // keep them opposed if they ever differed.
        manager.Object.GetBelow<ZelvoraBanner>().showTestGUIButtons = manager.showTestGUIButtons ^= true;
    }

    /// <summary>Everybody tells the log what happens.</summary>
    static void SwitchLogs()
    {
        var scenes = Engine.Run.Current.Scenes;
        // One flag is flipped, and its new value is copied to all the others below, so that a
        // press brings them into step whatever they were before. It reaches what the scenes hold
        // at that moment.
        var isOn = scenes.Get<AdPlayer>().Settings.debugMessages ^= true;
        foreach (var spot in scenes.All<Game.Ads.Spot>()) spot.debugOn = isOn;
        foreach (var screen in scenes.All<zelvoraInterstitial>()) screen.debugMessages = isOn;
        foreach (var screen in scenes.All<zelvoraNoConnection>()) screen.debugMessages = isOn;
        foreach (var banner in scenes.All<ZelvoraBanner>()) banner.printDebug = isOn;
        // These two kinds have a pair of flags each, and both must be set.
        foreach (var banner in scenes.All<ZelvoraHouseAd>()) banner.debug = banner.printDebugLog = isOn;
        foreach (var manager in scenes.All<ZelvoraAdsManager>()) manager.debug = manager.printDebugLog = isOn;
    }

    /// <summary>
    /// Makes one button of the column. Rows are 135 apart and buttons 120 high, which leaves a gap
    /// of 15; row 2 begins at 200 + 270 = 470.
    /// </summary>
    static SceneObject Button(string label, Action press, int row) => new(label)
    {
        Components =
        {
            new Place(Anchor.TopLeft, 300, 120, 12, 200 + row * 135),
            new Image("ui/pill_blue") { Edge = 60, Fit = Fit.Stretch },
            new Button(press),
        },
        Children = { new("Label") { Components = { Place.Fill(24), new Label(label, new(34, Color.White)) } } },
    };

    /// <summary>Opened by itself, the scene has no start scene before it to make the run's settings.</summary>
    sealed class StandsInForTheStart : Component
    {
        protected override void Wake()
        {
            // Settings made by an earlier scene are kept; a second set would compete with them.
            if (GlobalVariables.Find() != null) return;
            var query = AppQuery.Build("1.0", 1, "workbench", "workbench");
            var settings = new GlobalVariables { global_app_name = "workbench", global_app_query = query };
            // Placed as an object of its own under the name GlobalVariables gives, not below this
            // scene's objects, and then kept.
            Scenes.Place(new(GlobalVariables.ObjectName) { Components = { settings } });
            settings.Object.Keep();
        }
    }
}
