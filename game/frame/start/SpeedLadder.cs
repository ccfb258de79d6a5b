using Playhouse.Engine.Device;

namespace Playhouse.Game.Frame;

/// <summary>From which frame time on how many fewer pixels are drawn.</summary>
public sealed class SpeedLadder
{
    readonly record struct Rung(float DeltaTime, float ResolutionDivider, float DividerElsewhere);

    static readonly Rung[] rungs =
    [
        new(0.04f, 1.5f, 1.1f),
        new(0.05f, 2, 1.2f),
        new(0.06f, 2, 1.3f),
        new(0.07f, 2.5f, 1.5f),
    ];

    /// <summary>Which of the four levels count.</summary>
    public bool[] activateLevel { get; init; } = [true, true, true, true];

    /// <summary>For trying it out: levels that count as reached on any machine.</summary>
    public bool[] testSlowVersionLevel { get; init; } = [false, false, false, false];

    public bool IsActive => activateLevel.Contains(true);
    public bool IsTested => testSlowVersionLevel.Contains(true);

    /// <summary>The highest level passed, and what both sides of the picture are divided by there; 0 and 1 on a fast machine.</summary>
    public (int Level, float Divider) Climb(float frameTime, Platform platform)
    {
        for (var i = rungs.Length - 1; i >= 0; i--)
        {
            var isPassed = activateLevel[i] && frameTime > rungs[i].DeltaTime;
            if (isPassed || testSlowVersionLevel[i]) return (i + 1, platform == Platform.Android ? rungs[i].ResolutionDivider : rungs[i].DividerElsewhere);
        }
        return (0, 1);
    }
}
