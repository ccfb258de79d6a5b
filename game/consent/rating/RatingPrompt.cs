using System.Globalization;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>What both rating prompts share: the earliest time to ask, and the way to the store.</summary>
public abstract partial class RatingPrompt(string screen, Language[] rotation) : Translated(screen, rotation)
{
    /// <summary>From the first start on this machine to the earliest time.</summary>
    public double waitMinutes;

    /// <summary>Only the texts are set at the start; the automatic prompt is always due.</summary>
    public bool test;

    public required SceneObject myPanel;

    /// <summary>Without a page in a store there is nothing to rate.</summary>
    public static bool HasStore => Servers.Current.StorePage != "";

    /// <summary>Somebody is there for what a player has to say.</summary>
    public static bool HasReader => HasStore || Servers.Current.Ads != "";

    protected static int Stars => Run.Prefs.GetInt(RatingKeys.Stars);

    public void resetPlayerprefs()
    {
        foreach (var key in (string[])[RatingKeys.PanelAnswered, RatingKeys.StartTime, RatingKeys.Stars]) Run.Prefs.Delete(key);
    }

    /// <summary>Opens the game's page in the store.</summary>
    public virtual void Clicked()
    {
        var link = "market://details?id=" + Publisher.Current.AppId;
        Say("Clicked:" + link);
        Run.Device.OpenLink(link);
    }

    public override void setLanguage()
    {
        base.setLanguage();
        StopRoutines();
        Start();
    }

    protected sealed override void Start()
    {
        if (testResetPlayerprefs) resetPlayerprefs();
        ShowTexts();
        if (!test) Prepare();
    }

    /// <summary>Decides when and how to ask.</summary>
    protected abstract void Prepare();

    /// <summary>Whether the earliest time has passed; sets it when none can be read.</summary>
    protected bool IsTimeOver()
    {
        if (!long.TryParse(Run.Prefs.GetText(RatingKeys.StartTime), CultureInfo.InvariantCulture, out var ticks))
        {
            Say("No time set, setting it.");
            ticks = AskAfter(TimeSpan.FromMinutes(waitMinutes));
        }
        if (DateTime.Now.Ticks > ticks) return true;
        Say("Time now still deeper than the saved value");
        return false;
    }

    protected static long AskAfter(TimeSpan wait)
    {
        var ticks = (DateTime.Now + wait).Ticks;
        Run.Prefs.SetText(RatingKeys.StartTime, ticks.ToString(CultureInfo.InvariantCulture));
        return ticks;
    }
}
