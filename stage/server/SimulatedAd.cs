/*
 * Simulates one advertisement from loading to closing, without a real network. Load records the
 * request and, unless the network is mute, goes straight on to Arrive, which settles success or
 * failure from the network's switches. A banner then shows itself, while a full-screen
 * advertisement waits for Show. Whether a page is on screen is read from one field, page, which
 * Show fills and Hide empties. TestPage draws that page, and its close button leads back to Close,
 * so the events come out in a fixed order.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Server;

/// <summary>One advertisement of the simulated network. A banner shows as soon as it has loaded.</summary>
public sealed class SimulatedAd(SimulatedNetwork network, AdShape shape, string unitId) : INetworkAd
{
    SceneObject? page;

    public event Action<AdEvent, string>? Reported;

    public AdShape Shape => shape;
    public string UnitId => unitId;
    public bool IsBanner => shape is AdShape.TopBanner or AdShape.BottomBanner;
    public bool IsLoaded { get; private set; }
    public bool IsDestroyed { get; private set; }
    public bool IsShown => page != null;

    /// <summary>What it was asked to load, and when on the wall.</summary>
    public List<(AdRequest Request, float At)> Loads { get; } = [];

    /// <summary>
    /// The request is noted before the mute check, so a load without an answer is remembered too.
    /// Such a load stays open until Arrive is called from elsewhere.
    /// </summary>
    public void Load(AdRequest request)
    {
        Loads.Add((request, Run.Current.Time.RealNow));
        if (!network.IsMute) Arrive();
    }

    /// <summary>The answer to a load.</summary>
    public void Arrive()
    {
        // A banner is shown before Loaded is reported, so listeners already find IsShown true.
        IsLoaded = !(IsBanner ? network.BannersFail : network.Fails);
        if (IsLoaded && IsBanner) Show();
        Report(IsLoaded ? AdEvent.Loaded : AdEvent.FailedToLoad);
    }

    public void Show()
    {
        if (!IsLoaded || IsShown) return;
        page = new("Test advertisement") { Components = { new TestPage(this) } };
        Run.Current.Scenes.Place(page);
        page.Keep();
        if (IsBanner) return;
        // A full-screen load is good for one showing: Show does nothing again until another load
        // succeeds. A banner returned above and stays loaded, so it can be hidden and shown
        // repeatedly.
        IsLoaded = false;
        Report(AdEvent.Opened);
        if (network.Pauses) Run.Current.Pause(away: true);
    }

    /// <summary>The player has watched it to its end and closes it.</summary>
    public void Close()
    {
        // The page goes first, so listeners find IsShown false. The reward is reported before
        // Closed, and the pause ends only after both.
        Hide();
        if (shape == AdShape.Rewarded) Report(AdEvent.Rewarded);
        Report(AdEvent.Closed);
        if (network.Pauses) Run.Current.Pause(away: false);
    }

    public void Hide()
    {
        if (page != null) page.Remove();
        page = null;
    }

    public void Destroy()
    {
        Hide();
        (IsLoaded, IsDestroyed) = (false, true);
    }

    public void Report(AdEvent what) => Reported?.Invoke(what, what == AdEvent.FailedToLoad ? "no fill" : "");

    sealed class TestPage(SimulatedAd ad) : Component
    {
        const int OverTheCover = -300_000_000, UnderTheLabel = -99_000_000;

        static readonly TextStyle style = new(28, Color.White);

        readonly Texture close = Run.Content.Get<Texture>("ui/close");
        readonly string words = $"Test advertisement\n{ad.Shape} {ad.UnitId}";

        protected override void DrawGui()
        {
            // A banner is 50/320 of the shorter side: on 1080 by 1920 the strip is 168.75 high.
            float width = Gui.Width, height = Gui.Height, side = Math.Min(width, height), strip = side * 50 / 320;
            var place = ad.Shape switch
            {
                AdShape.TopBanner => new(0, 0, width, strip),
                AdShape.BottomBanner => new(0, height - strip, width, strip),
                _ => new Area(width * 0.05f, height * 0.05f, width * 0.9f, height * 0.9f),
            };
            Gui.Depth = ad.IsBanner ? UnderTheLabel : OverTheCover;
            Gui.Fill(place, Palette.Violet, ad.IsBanner ? 0 : side / 20);
            Gui.Label(place, words, Anchor.Center, style);
            if (!ad.IsBanner && Gui.Button(new(width - side / 5, 0, side / 5, side / 5), close)) ad.Close();
        }
    }
}
