using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>A publisher's ids and choices for advertising, from "content/settings/ads.json".</summary>
public sealed class AdSettings
{
    static readonly PerRun<AdSettings> current = new(static () => SettingsFile.Read<AdSettings>("ads"));

    public static AdSettings Current => current.Value;

    /// <summary>Stands in for ids that are left empty.</summary>
    public string StandardId = "";

    /// <summary>What the networks are told in test mode.</summary>
    public string TestId = "", TestDevice = "";

    /// <summary>The versions of the networks' software, of the advertising package and of the analytics, with " - " between them.</summary>
    public string verAdmobAndroidIOS = "";

    public PlayerSettings Player = new();
    public BannerSettings Banners = new();

    /// <summary>The publisher's other apps.</summary>
    public List<OtherApp> Apps = [];

    /// <param name="warning">Logged when the id is empty.</param>
    public string OrStandard(string id, string? warning = null)
    {
        if (id != "") return id;
        if (warning != null) Run.Current.Log.Warning(warning);
        return StandardId;
    }
}
