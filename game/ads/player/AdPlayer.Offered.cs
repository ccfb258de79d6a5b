/*
 * Lets scenes request videos, ask whether a rewarded one is loaded, and steer single networks. The
 * timed request keeps a minimum distance from the last one, measured from waitStartTimeSave. The
 * methods for single networks look their unit up in Units, which is empty until the start is
 * complete, so early calls pass without effect. Those that show go through ShowStep, where a
 * second call for the running advertisement ends it.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>What any scene may ask of the player, also by message; none does at present.</summary>
public sealed partial class AdPlayer
{
    public void ZelvoraShowVideoAdIncentive(SceneObject sender)
    {
        Debug?.Info("VAD--- Incentive start");
        Ask(sender, instant: true, rewarded: true);
    }

    public void ZelvoraShowVideoAdTimed(SceneObject sender)
    {
        // The wait is drawn anew at each call, not once per advertisement. With settings of 60 and
        // 120, a call 50 seconds after the mark is refused, one after 90 passes only if the draw
        // is 90 or less, so frequent calls tend to pass early.
        if (Time.RealNow < waitStartTimeSave + Random.Next(Settings.videoTimedMinWait, Settings.videoTimedMaxWait)) return;
        // The mark moves before the request is made, so a request that leads to no advertisement
        // uses up the wait too.
        OnLoadingLevel();
        ZelvoraShowVideoAd(sender);
    }

    /// <summary>The wait of timed requests begins anew.</summary>
    public void OnLoadingLevel() => waitStartTimeSave = Time.RealNow;

    /// <summary>There is nothing to do.</summary>
    public void KillAllAds(SceneObject sender) { }

    public bool areThereIncentiveAds()
    {
        if (!Allows(UnitKind.Rewarded)) return false;
        // A missing unit and a unit without an advertisement object both fall through to the log
        // line and false.
        if (Unit(UnitKind.Rewarded)?.Ad is { } video) return video.IsLoaded;
        Debug?.Info("VAD*are there incentive ads? admob *********************************************** there is no object");
        return false;
    }

    public void StopOnBadDeviceInterstitial()
    {
        // Rewarded videos stay, as StopAllInterstitial passes them over.
        if (IsWeakDevice) StopAllInterstitial();
    }

    // Each network's unit by name. Before the player's age is known there are none, and nothing happens.

    public void CreateAndLoadInterstitial() => Unit(UnitKind.AdMob)?.CreateAndLoad();
    public void AdmobInterstitial() => ShowStep(UnitKind.AdMob);
    public void OnRotateAdmob(string orientation) => Unit(UnitKind.AdMob)?.OnRotate(orientation);
    /// <summary>
    /// Unlike StopAllInterstitial, this sets no adstopped here and does not itself end a running
    /// break.
    /// </summary>
    public void AdmobStop() => Unit(UnitKind.AdMob)?.Stop();
    public void AdmobRestart() => Unit(UnitKind.AdMob)?.Restart();

    public void CreateAndLoadIncentive() => Unit(UnitKind.Rewarded)?.CreateAndLoad();
    public void AdmobIncentive() => ShowStep(UnitKind.Rewarded);
    public void OnRotateAdmobInc(string orientation) => Unit(UnitKind.Rewarded)?.OnRotate(orientation);
    public void AdmobIncentiveStop() => Unit(UnitKind.Rewarded)?.Stop();
    public void AdmobIncentiveRestart() => Unit(UnitKind.Rewarded)?.Restart();

    public void AdxCreateAndLoadInterstitial() => Unit(UnitKind.Adx0)?.CreateAndLoad();
    public void AdxInterstitial() => ShowStep(UnitKind.Adx0);
    public void OnRotateAdx(string orientation) => Unit(UnitKind.Adx0)?.OnRotate(orientation);
    public void AdxStop() => Unit(UnitKind.Adx0)?.Stop();
    public void AdxRestart() => Unit(UnitKind.Adx0)?.Restart();

    public void AdxCreateAndLoadInterstitial1() => Unit(UnitKind.Adx1)?.CreateAndLoad();
    public void AdxInterstitial1() => ShowStep(UnitKind.Adx1);
    public void OnRotateAdx1(string orientation) => Unit(UnitKind.Adx1)?.OnRotate(orientation);
    public void AdxStop1() => Unit(UnitKind.Adx1)?.Stop();
    public void AdxRestart1() => Unit(UnitKind.Adx1)?.Restart();

    public void AdxCreateAndLoadInterstitial2() => Unit(UnitKind.Adx2)?.CreateAndLoad();
    public void AdxInterstitial2() => ShowStep(UnitKind.Adx2);
    public void OnRotateAdx2(string orientation) => Unit(UnitKind.Adx2)?.OnRotate(orientation);
    public void AdxStop2() => Unit(UnitKind.Adx2)?.Stop();
    public void AdxRestart2() => Unit(UnitKind.Adx2)?.Restart();

    public void AdxCreateAndLoadInterstitial3() => Unit(UnitKind.Adx3)?.CreateAndLoad();
    public void AdxInterstitial3() => ShowStep(UnitKind.Adx3);
    public void OnRotateAdx3(string orientation) => Unit(UnitKind.Adx3)?.OnRotate(orientation);
    public void AdxStop3() => Unit(UnitKind.Adx3)?.Stop();
    public void AdxRestart3() => Unit(UnitKind.Adx3)?.Restart();

    /// <summary>
    /// Null when no unit has this kind, which callers must allow for.
    /// </summary>
    NetworkUnit? Unit(UnitKind kind) => Array.Find(Units, unit => unit.Kind == kind);

    /// <summary>Within a break: shows the unit's advertisement, or completes it when it is the one that runs.</summary>
    void ShowStep(UnitKind kind)
    {
        if (!showingAd || Unit(kind) is not { } unit) return;
        // The null check matters because runningAd can be null as well: Runs would then take a
        // unit without an advertisement for the running one, and the break would move on too soon.
        if (unit.Ad != null && Runs(unit.Ad)) internalShowAd();
        else if (!adStarted && unit.IsReady()) StartUnit(unit);
    }
}
