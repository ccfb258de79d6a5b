using Playhouse.Engine.Device;

namespace Playhouse.Game.Frame;

/// <summary>From which frame time on how many fewer pixels are drawn.</summary>
static class SpeedLadder
{
    readonly record struct Rung(float FrameTime, float Divider, float DividerElsewhere);

    static readonly Rung[] rungs =
    [
        new(0.04f, 1.5f, 1.1f),
        new(0.05f, 2, 1.2f),
        new(0.06f, 2, 1.3f),
        new(0.07f, 2.5f, 1.5f),
    ];

    /// <summary>What both sides of the picture are divided by: that of the highest rung passed; 1 on a fast machine.</summary>
    /// <param name="active">Which rungs count.</param>
    public static float Divider(float frameTime, Platform platform, ReadOnlySpan<bool> active)
    {
        var divider = 1f;
        for (var i = 0; i < rungs.Length; i++)
            if (active[i] && frameTime > rungs[i].FrameTime)
                divider = platform == Platform.Android ? rungs[i].Divider : rungs[i].DividerElsewhere;
        return divider;
    }
}
