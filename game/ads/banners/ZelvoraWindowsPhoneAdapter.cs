/*
 * Passes the game's wishes to a platform control by events and public fields. Each method first
 * sets the fields the control reads, then raises the event that makes it look. Errors come back
 * through ErrorReceived, which Update polls and turns into the state that CheckAd reports.
 * Although the manager does not select this banner, its Place still calls SetPosition here.
 */
using Playhouse.Engine.Device;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>The banner of the Windows edition. A control of that platform listens to its events and draws it; the manager never selects it.</summary>
public sealed class ZelvoraWindowsPhoneAdapter : Component, IBanner
{
    const int SizeStep = 10; // pixels

    static readonly (Key Key, string Side)[] arrows = [(Key.Up, "top"), (Key.Down, "bot"), (Key.Right, "right"), (Key.Left, "left")];

    const int WidthWSA = 728, HeightWSA = 90, WidthPhone = 480, HeightPhone = 80;
    public Alignement adAlignement = Alignement.top;
    public bool DebugOn, test;

    // What the control reads.
    public string wpApplicationId = "", wpAdUnitId = "", alignement = "top";
    public int width, height;

    /// <summary>Written by the control.</summary>
    public string? ErrorReceived;

    /// <summary>
    /// _bannerCreated is set by the first RefreshAd and stays set; adOK says that showing was asked
    /// for, not that the control has an advertisement.
    /// </summary>
    bool _bannerCreated, error, adOK;

    public delegate void DisplayAds(ZelvoraWindowsPhoneAdapter sender);
    public delegate void HideAds(ZelvoraWindowsPhoneAdapter sender);
    public delegate void ResizeAds(ZelvoraWindowsPhoneAdapter sender);
    public delegate void ChangeAlignement(ZelvoraWindowsPhoneAdapter sender);
    public delegate void SetId(ZelvoraWindowsPhoneAdapter sender);

    public event DisplayAds? displayAdsEvent;
    public event HideAds? hideAdsEvent;
    public event ResizeAds? resizeAdsEvent;
    public event ChangeAlignement? changeAlignementEvent;
    public event SetId? setIdEvent;

    /// <summary>
    /// The names are the very texts the control reads in alignement, by way of ToString; renaming a
    /// member changes what it receives.
    /// </summary>
    public enum Alignement { bot, top, right, left }

    BannerLog? Debug => DebugOn ? new("ZVWPHA - ", true) : null;

    public void ShowAd()
    {
        error = false;
        RefreshAd();
    }

    public void RefreshAd()
    {
        Debug?.Info("creating banner");
        (_bannerCreated, alignement) = (true, adAlignement.ToString());
        // The side is announced before the display, so that the control has it when it draws.
        Raise(changeAlignementEvent, "creating banner - changeAlignementEvent");
        Raise(displayAdsEvent, "creating banner - displayAdsEvent");
        adOK = true;
    }

    public void RemoveAd()
    {
        (error, adOK) = (false, false);
        Hide();
        Debug?.Info("banner removed");
    }

    /// <summary>
    /// error is tested first because adOK stays true when the control reports an error.
    /// </summary>
    public string CheckAd() => error ? IBanner.Error : adOK ? IBanner.OK : IBanner.NotYet;

    public void SetPosition(string position)
    {
        if (position == IBanner.Nowhere) Debug?.Info("removing banner 2");
        if (position == IBanner.Top) (adAlignement, alignement) = (Alignement.top, "top");
        if (position == IBanner.Bottom) (adAlignement, alignement) = (Alignement.bot, "bot");
        // A banner that is not showing only notes its new side, which the next RefreshAd uses.
        // Nowhere leaves adOK set, so a later top or bottom shows the banner again.
        if (position == IBanner.Nowhere || CheckAd() != IBanner.OK)
        {
            Hide();
            return;
        }
        Debug?.Info("refreshing ads");
        Raise(changeAlignementEvent, "change Alignment");
        Raise(displayAdsEvent, "displayAdsEvent");
    }

    protected override void Start()
    {
        Debug?.Info("start with windows banner - 0");
        alignement = adAlignement.ToString();
        Debug?.Info("alignment: " + alignement);
        displayAdsEvent?.Invoke(this);
        hideAdsEvent?.Invoke(this);
        Debug?.Info("start with windows banner - 1");
        ChooseIds();
        Debug?.Info("start with windows banner - End Start()");
    }

    protected override void Update()
    {
        if (test) TryOut();
        // The control leaves its message here at a time of its own; it is taken up in the next
        // frame and cleared, so that it counts once.
        if (string.IsNullOrEmpty(ErrorReceived)) return;
        Hide();
        Debug?.Info("ErrorReceived with Windows Ads: " + ErrorReceived);
        (ErrorReceived, error) = (null, true);
    }

    void ChooseIds()
    {
        var ids = AdSettings.Current.Banners;
        // Both editions are looked up before the choice, so a missing id is logged for the unused
        // one too.
        var phone = (Id(ids.wpAdUnitIdPhone, "Ad-Unit-ID", "Phone"), Id(ids.wpApplicationIdPhone, "Application-ID", "Phone"), WidthPhone, HeightPhone);
        var store = (Id(ids.wpAdUnitIdWSA, "Ad-Unit-ID", "WSA"), Id(ids.wpApplicationIdWSA, "Application-ID", "WSA"), WidthWSA, HeightWSA);
        (wpAdUnitId, wpApplicationId, width, height) = Run.Device is { Platform: Platform.WindowsPhone, IsHandheld: false } ? store : phone;
        if (!test) return;
        // A test replaces both ids but keeps the chosen size.
        wpAdUnitId = wpApplicationId = AdSettings.Current.TestId;
        Debug?.Info("Test mode ON - Keys replaced");

        static string Id(string id, string kind, string edition) =>
            AdSettings.Current.OrStandard(id, $"NO {kind} FOR Windows Ads on Windows {edition} FOUND!!!! - Setting id to standard id.");
    }

    /// <summary>Fingers and keys with which a developer tries the control.</summary>
    void TryOut()
    {
        var (input, fingers) = (Run.Input, 0);
        // Exactly two fingers display the banner and exactly three hide it; other counts do
        // nothing.
        foreach (var finger in input.Fingers)
            if (finger.IsDown) fingers++;
        if (fingers == 3) hideAdsEvent?.Invoke(this);
        if (fingers == 2) Log.Info("Fingercount1" + fingers);
        if (fingers == 2 && displayAdsEvent != null) LogAndRaise("Fingercount2" + fingers, displayAdsEvent);
        if (input.Held(Key.A)) LogAndRaise("display ad" + fingers, displayAdsEvent);
        if (input.Held(Key.Q)) LogAndRaise($"hide ad{fingers}{hideAdsEvent}", hideAdsEvent);
        // This key is the only thing that raises setIdEvent.
        if (input.Held(Key.C)) LogAndRaise("create ad" + fingers, setIdEvent);
        foreach (var (key, side) in arrows)
        {
            if (!input.Held(key)) continue;
            // Only the text changes, not adAlignement, so the next RefreshAd returns to the side
            // set there.
            alignement = side;
            changeAlignementEvent?.Invoke(this);
        }
        if (input.Held(Key.W)) Resize(SizeStep);
        if (input.Held(Key.S)) Resize(-SizeStep);
    }

    void Resize(int by)
    {
        (width, height) = (width + by, height + by);
        resizeAdsEvent?.Invoke(this);
    }

    void Hide()
    {
        // Before the first RefreshAd there is nothing to hide; afterwards each call raises the
        // event, even if the banner is already hidden.
        if (_bannerCreated) hideAdsEvent?.Invoke(this);
    }

    /// <summary>
    /// The events have different delegate types with the same parameter, hence the common base type
    /// and DynamicInvoke. An exception from a listener arrives wrapped in a
    /// TargetInvocationException.
    /// </summary>
    void Raise(Delegate? listeners, string line)
    {
        // Without a listener the line is not logged either, unlike in LogAndRaise, which logs in
        // any case.
        if (listeners == null) return;
        Debug?.Info(line);
        listeners.DynamicInvoke(this);
    }

    void LogAndRaise(string line, Delegate? listeners)
    {
        Log.Info(line);
        listeners?.DynamicInvoke(this);
    }
}
