using System.Text.RegularExpressions;
using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>App, machine and installation as the servers are told them, and how requests carry them on.</summary>
public static partial class AppQuery
{
    public static string Build(string version, int versionCode, string name, string id)
    {
        var device = Run.Current.Device;
        var (kind, system) = (Clean(device.Name), Clean(device.System));
        (string Key, object Value)[] pairs =
        [
            ("own_apps", ""),
            ("app_ver", version),
            ("app_name", name),
            ("app_id", id),
            ("app_la", device.Language.Name),
            ("build_fingerprint", $"device:{kind}.model:{kind}.type:{(device.IsHandheld ? "Handheld" : "Desktop")}"),
            ("build_model", kind),
            ("build_brand", kind),
            ("app_code", versionCode),
            ("user_id", device.Id),
            ("sysos", system),
            ("cpus", device.Cores),
            ("smemory", device.Memory),
            ("gmemory", device.GraphicsMemory),
        ];
        return string.Join('&', pairs.Select(static p => $"{p.Key}={p.Value}"));
    }

    /// <summary>The pairs as fields of a form. One without "=" is empty, one without a key is left out.</summary>
    public static IEnumerable<KeyValuePair<string, string>> Pairs(string query) =>
        from pair in query.Split('&')
        let parts = pair.Split('=')
        where parts[0] != ""
        select new KeyValuePair<string, string>(parts[0], parts.Length > 1 ? parts[1] : "");

    /// <summary>Small letters and digits only.</summary>
    public static string CleanName(string name) => NotInName().Replace(name.ToLowerInvariant(), "");

    /// <summary>Letters, digits and points only.</summary>
    public static string Clean(string text) => NotInText().Replace(text, "");

    [GeneratedRegex("[^a-z0-9]+")]
    private static partial Regex NotInName();

    [GeneratedRegex("[^a-zA-Z0-9.]+")]
    private static partial Regex NotInText();
}
