using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>How much light a machine gets for the number of its processors.</summary>
public sealed record QualityRules(bool androidLowActive = false, bool androidMiddleActive = false, bool androidHighActive = false)
{
    const int androidLowProcessors = 2, androidMiddleProcessors = 4;

    /// <summary>The rule that applies and its quality; null leaves the quality as it is.</summary>
    public (string Rule, Quality Quality)? Choose(int processors, Platform platform)
    {
        if (platform != Platform.Android) return null;
        if (processors <= androidLowProcessors && androidLowActive) return ("low", Quality.Low);
        if (processors <= androidMiddleProcessors) return androidMiddleActive ? ("middle", Quality.Medium) : null;
        return androidHighActive && (androidMiddleActive || androidLowActive) ? ("high", Quality.High) : null;
    }
}
