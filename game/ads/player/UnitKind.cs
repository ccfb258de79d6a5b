/*
 * Describes the advertising units as data: each static instance joins a server entry name to
 * functions that read its switch and id from a PlayerSettings. Since the settings come in as an
 * argument, one shared instance serves the separate copy of each player, and a changed setting
 * counts from the next call. The AdX units come from one factory that builds their texts from a
 * slot number. Static fields are initialised in textual order, so All must stay below the
 * instances it lists or it would hold nulls.
 */
namespace Playhouse.Game.Ads;

/// <summary>What tells the units of the advertising networks apart.</summary>
/// <param name="Entry">Its name in the server's order.</param>
/// <param name="PlayedName">Its name in the log of what was seen.</param>
public sealed record UnitKind(string Entry, string PlayedName, Func<PlayerSettings, bool> IsOn, Func<PlayerSettings, string> UnitId)
{
    const string Long = "***********************************", Short = "******************";

    public static readonly UnitKind AdMob = new("admobinterstitial", "admob", static s => s.AdmobActive, static s => s.adMobPublisherId)
    {
        Name = "Admob",
        AtStart = "VAD--- init admob 1",
        Creating = ($"VAD*Admob{Long} init the ad 1 {{0}}", $"VAD*Admob{Short} init the ad 2 {{0}}"),
        Timing = "VAD*Admob" + Short,
        Loading = "VAD*Admob" + Short,
        Handler = "Admob HandleInterstitial",
        Retrying = $"VAD*Admob{Short} correct Errors",
        Restarting = $"VAD*Admob{Short} AdmobRestart",
    };

    /// <summary>
    /// Shares the played name "admob" with AdMob, so that name does not tell the two apart; the
    /// entry does.
    /// </summary>
    public static readonly UnitKind Rewarded = new("admobincentive", "admob", static s => s.AdmobIncentiveActive, static s => s.adMobIncentivePublisherId)
    {
        IsRewarded = true,
        IsExcludedWhenWeak = static s => s.AdmobIncentiveExcludeWithBadDevices,
        AtStart = "VAD--- init admob incentive",
        Creating = ($"VAD*Admob Incentive{Long} init the ad 1 {{0}}", $"VAD*Admob Incentive{Long} init the ad 2 {{0}}"),
        Loading = "VAD*Admob Incentive" + Long,
        Handler = "Admob HandleIncentive",
    };

    /// <summary>
    /// Slot 1 is a copy that replaces Creating; the other slots keep its default, a pair of nulls.
    /// </summary>
    public static readonly UnitKind
        Adx0 = Adx(0, static s => s.AdxActive, static s => s.adxPublisherId),
        Adx1 = Adx(1, static s => s.AdxActive1, static s => s.adxPublisherId1) with { Creating = ("1 Adx initalized start", "1 Adx initalized end") },
        Adx2 = Adx(2, static s => s.AdxActive2, static s => s.adxPublisherId2),
        Adx3 = Adx(3, static s => s.AdxActive3, static s => s.adxPublisherId3);

    /// <summary>In the order in which they are created.</summary>
    public static readonly UnitKind[] All = [AdMob, Rewarded, Adx0, Adx1, Adx2, Adx3];

    public bool IsRewarded { get; private init; }

    /// <summary>Without an id it is never created.</summary>
    public bool NeedsId { get; private init; }

    public Func<PlayerSettings, bool> IsExcludedWhenWeak { get; private init; } = static _ => false;

    // Its lines in the debug log, or how they begin.
    internal string Name { get; private init; } = "";
    internal string Step { get; private init; } = "VAD*Admob" + Long;
    internal string Loading { get; private init; } = "";
    internal string Handler { get; private init; } = "";
    internal (string? Before, string? After) Creating { get; private init; }
    internal string? AtStart { get; private init; }
    internal string? Timing { get; private init; }
    internal string? Retrying { get; private init; }
    internal string? Restarting { get; private init; }

    static UnitKind Adx(int slot, Func<PlayerSettings, bool> isOn, Func<PlayerSettings, string> id)
    {
        // Slot 0 goes without a digit in the entry, "adxinterstitial", while slot 2 gives
        // "adxinterstitial2"; Name, Step and Handler show the 0.
        var number = slot == 0 ? "" : slot.ToString();
        // NeedsId is false for slot 0, whose id PlayerSettings.ForPlayer sets to the test id or
        // passes through OrStandard.
        return new("adxinterstitial" + number, "adx", isOn, id)
        {
            NeedsId = slot > 0,
            IsExcludedWhenWeak = static s => s.AdxExcludeWithBadDevice,
            Name = "Adx" + slot,
            Step = $"VAD*Adx*{slot}{Long[1..]}",
            Timing = $"VAD*Adx{number}{Short}",
            Loading = $"VAD*Adx{number}{Long}",
            Handler = slot + " AdxHandleInterstitial",
        };
    }
}
