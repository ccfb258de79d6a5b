using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tests the machine's speed while the logo moves, once a run.</summary>
public sealed class CheckOptimization : Component
{
    SpeedTest test = null!;

    protected override void Wake() => test = new();

    protected override void Update()
    {
        if (GlobalVariables.Find() is not { global_postpread: "pread", optimizeAppSlow: false } || !test.Measure(Time)) return;
        Scenes.Find("Optimize Screen Resolution")?.Get<OptimizeScreen>()?.calculateOptimization(test.FrameTime);
        Object.Remove();
    }
}
