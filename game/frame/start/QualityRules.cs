using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>How much light a machine gets for the number of its processors.</summary>
public sealed record QualityRules(bool androidLowActive = false, bool androidMiddleActive = false, bool androidHighActive = false)
{
    static readonly Dictionary<string, Quality> levels = new() { ["Fastest"] = Quality.Low, ["Simple"] = Quality.Medium, ["Good"] = Quality.High };

    public int androidLowProcessors { get; init; } = 2;
    public int androidMiddleProcessors { get; init; } = 4;
    public string androidLowQualitySettingName { get; init; } = "Fastest";
    public string androidMiddleQualitySettingName { get; init; } = "Simple";
    public string androidHighQualitySettingName { get; init; } = "Good";

    /// <summary>The rule that applies and its quality; null leaves the quality as it is.</summary>
    public (string Rule, Quality Quality)? Choose(int processors, Platform platform)
    {
        if (platform != Platform.Android) return null;
        if (processors <= androidLowProcessors && androidLowActive) return Level("low", androidLowQualitySettingName);
        if (processors <= androidMiddleProcessors) return androidMiddleActive ? Level("middle", androidMiddleQualitySettingName) : null;
        return androidHighActive && (androidMiddleActive || androidLowActive) ? Level("high", androidHighQualitySettingName) : null;
    }

    static (string, Quality)? Level(string rule, string name) => levels.TryGetValue(name, out var quality) ? (rule, quality) : null;
}
