using Playhouse.Engine;
using Playhouse.Engine.Device;
using Playhouse.Engine.Web;

namespace Playhouse.Game.Frame;

/// <summary>
/// The hosts that this edition talks to, from "content/settings/servers.json". They are empty by default: then nothing is sent.
/// Every host is asked over https; only one on this machine may be written with "http://" in front.
/// </summary>
public sealed record Servers(string Ads = "", string AdsFallback = "", string StorePage = "")
{
    static readonly PerRun<Servers> current = new(static () => SettingsFile.Read<Servers>("servers"));

    public static Servers Current
    {
        get => current.Value;
        set => current.Value = value;
    }

    /// <summary>The advertising hosts of the other editions.</summary>
    public string AdsIOS { get; init; } = "";

    public string AdsWindows { get; init; } = "";

    /// <summary>The host that the quit menu asks for more apps.</summary>
    public string MoreApps { get; init; } = "";

    /// <summary>The address of a path on the advertising host, or "" without a host.</summary>
    /// <param name="branch">Name in front of the host, as "myapp" in "myapp.example.org".</param>
    public string Address(string path, string branch = "") => AddressOn(Ads, path, branch);

    public string Address(Platform edition, string path) =>
        AddressOn(edition switch { Platform.IOS => AdsIOS, Platform.WindowsPhone => AdsWindows, _ => Ads }, path);

    public string MoreAppsAddress(string path) => AddressOn(MoreApps, path);

    /// <summary>A page of the store is for the player's browser, not for the game to fetch.</summary>
    public bool IsStorePage(string address) => StorePage != "" && address.StartsWith(StorePage, StringComparison.Ordinal);

    /// <summary>One of our own hosts, which may be told a whole form.</summary>
    public bool Own(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri)
        && ((string[])[Ads, AdsFallback, AdsIOS, AdsWindows, MoreApps]).Any(setting => Belongs(uri.Authority, setting));

    /// <summary>A reply may lead on over a secure connection, and into this machine or its network only when our own server runs there.</summary>
    public bool MayLeadTo(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri)) return false;
        var isFine = LocalNetwork.Holds(uri) ? Own(address) : uri.Scheme == "https";
        if (!isFine) Run.Current.Log.Warning($"A server's reply leads to {address}, which is refused: only https is followed, and nothing of a local network.");
        return isFine;
    }

    public static string Host(string setting) => setting[(setting.IndexOf("//", StringComparison.Ordinal) is >= 0 and var at ? at + 2 : 0)..];

    static string AddressOn(string setting, string path, string branch = "")
    {
        if (setting == "") return "";
        var scheme = Uri.TryCreate(setting, UriKind.Absolute, out var uri) && uri is { Scheme: "http", IsLoopback: true } ? "http://" : "https://";
        var host = Host(setting);
        var isNumbers = Uri.CheckHostName(host.Split(':')[0]) == UriHostNameType.IPv4; // such a host has no branches
        return branch == "" || isNumbers ? scheme + host + path : $"{scheme}{branch}.{host}{path}";
    }

    static bool Belongs(string host, string setting) =>
        setting != "" && (host == Host(setting) || host.EndsWith("." + Host(setting), StringComparison.Ordinal));
}
