using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tests the machine's speed while the logo moves, once a run.</summary>
public sealed class CheckOptimization : Component
{
    const int Kilo = 1024;

    /// <summary>Frames that are measured.</summary>
    public int passedFrames = 10;

    public bool doOptimize = true;

    /// <summary>Takes memory and lets it go before the test, so that a machine that is short of it shows it now.</summary>
    public bool ActiveMemoryCheck;

    public int preLoadMemoryMB = 20;

    [NotCopied] SpeedTest? test;

    public bool IsRunning => test is { IsOver: false } && GlobalVariables.Find() is { optimizeAppSlow: false };

    protected override void Start()
    {
        if (GlobalVariables.Find() is { global_postpread: "pread", optimizeAppSlow: false }) StartOptimizationProcess();
    }

    public void StartOptimizationProcess()
    {
        if (ActiveMemoryCheck) GC.KeepAlive(Enumerable.Range(0, preLoadMemoryMB * Kilo).Select(static _ => new byte[Kilo]).ToArray());
        test = new(SpeedTest.WarmUp, passedFrames);
    }

    protected override void Update()
    {
        if (!IsRunning || !test!.Measure(Time) || !doOptimize) return;
        OptimizeScreen.Find()?.calculateOptimization(test.FrameTime);
        Scenes.Find(ZVExplode.ObjectName)?.Remove();
        Object.Remove();
    }
}
