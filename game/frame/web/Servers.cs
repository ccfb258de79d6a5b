using System.Text.Json;
using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>
/// The hosts that this edition talks to, from "content/settings/servers.json". They are empty by default: then nothing is sent.
/// A host is taken as https unless it is written with "http://" in front.
/// </summary>
public sealed record Servers(string Ads = "", string AdsFallback = "", string StorePage = "")
{
    static readonly PerRun<Servers> current = new(Read);

    public static Servers Current
    {
        get => current.Value;
        set => current.Value = value;
    }

    /// <summary>The address of a path on the advertising host, or "" without a host.</summary>
    /// <param name="branch">Name in front of the host, as "myapp" in "myapp.example.org".</param>
    public string Address(string path, string branch = "")
    {
        if (Ads == "") return "";
        var (scheme, host) = Ads.StartsWith("http://", StringComparison.Ordinal) ? ("http://", Ads[7..]) : ("https://", Host(Ads));
        return scheme + (branch == "" ? "" : branch + ".") + host + path;
    }

    /// <summary>A page of the store is for the player's browser, not for the game to fetch.</summary>
    public bool IsStorePage(string address) => StorePage != "" && address.StartsWith(StorePage, StringComparison.Ordinal);

    /// <summary>One of our own hosts, which may be told a whole form.</summary>
    public bool Own(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (Belongs(uri.Host, Ads) || Belongs(uri.Host, AdsFallback));

    public static string Host(string setting) => setting[(setting.IndexOf("//", StringComparison.Ordinal) is >= 0 and var at ? at + 2 : 0)..];

    static bool Belongs(string host, string setting) =>
        setting != "" && (host == Host(setting) || host.EndsWith("." + Host(setting), StringComparison.Ordinal));

    static Servers Read()
    {
        const string file = "settings/servers.json";
        try
        {
            return JsonSerializer.Deserialize<Servers>(Run.Current.Content.Text(file) ?? "{}") ?? new();
        }
        catch (JsonException error)
        {
            Run.Current.Log.Error($"content \"{file}\" cannot be read, nothing is sent: {error.Message}");
            return new();
        }
    }
}
