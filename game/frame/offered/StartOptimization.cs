using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tests the speed anew in a scene that is heavier than the start scene was; twice, as a fast machine may have been lucky.</summary>
public sealed class StartOptimization : Component
{
    const int Frames = 30;

    SpeedTest first = null!, second = null!;

    protected override void Wake() => (first, second) = (new(SpeedTest.WarmUp, Frames), new(SpeedTest.WarmUp + Frames, Frames));

    protected override void Update()
    {
        if (first.Measure(Time)) OptimizeScreen.Find()?.optimizeScreenResolutionNow(first.FrameTime);
        if (!second.Measure(Time)) return;
        OptimizeScreen.Find()?.optimizeScreenResolutionNow(second.FrameTime);
        Remove();
    }
}
