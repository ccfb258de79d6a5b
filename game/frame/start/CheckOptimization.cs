/*
 * Start begins a SpeedTest only on a first opening with the machine not yet marked slow, and
 * Update feeds it. The result goes to OptimizeScreen; then the burst object and this one are
 * removed.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tests the machine's speed while the logo moves, once a run.</summary>
public sealed partial class CheckOptimization : Component
{
    /// <summary>Frames that are measured.</summary>
    public int passedFrames = 10;

    SpeedTest? test;

    /// <summary>
    /// OptimizeScreen holds back the scene change while this is true.
    /// </summary>
    public bool IsRunning => test is { IsOver: false } && GlobalVariables.Find() is { optimizeAppSlow: false };

    protected override void Start()
    {
        if (GlobalVariables.Find() is { global_postpread: "pread", optimizeAppSlow: false }) StartOptimizationProcess();
    }

    public void StartOptimizationProcess()
    {
        if (ActiveMemoryCheck) TakeMemory();
        // With 10 frames the result comes in update 45 + 10 = 55.
        test = new(SpeedTest.WarmUp, passedFrames);
    }

    protected override void Update()
    {
        if (!IsRunning || !test!.Measure(Time)) return;
        OptimizeScreen.Find()?.calculateOptimization(test.FrameTime);
        Scenes.Find(ZVExplode.ObjectName)?.Remove();
        Object.Remove();
    }
}
