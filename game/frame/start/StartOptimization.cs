using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tests the speed anew in a scene that is heavier than the start scene was.</summary>
public sealed class StartOptimization : Component
{
    SpeedTest test = null!;

    protected override void Wake() => test = new();

    protected override void Update()
    {
        if (!test.Measure(Time)) return;
        Scenes.Find("Optimize Screen Resolution")?.Get<OptimizeScreen>()?.optimizeScreenResolutionNow(test.FrameTime);
        Remove();
    }
}
