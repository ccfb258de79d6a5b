using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tests the machine's speed while the logo moves, once a run.</summary>
public sealed class CheckOptimization : Component
{
    const int preLoadMemoryMB = 20, Kilobyte = 1024;

    /// <summary>Frames that are measured.</summary>
    public int passedFrames = 10;

    /// <summary>Takes memory before the test, and lets go of it again.</summary>
    public bool ActiveMemoryCheck;

    SpeedTest? test;

    public bool IsRunning => test is { IsOver: false } && GlobalVariables.Find() is { optimizeAppSlow: false };

    protected override void Start()
    {
        if (GlobalVariables.Find() is { global_postpread: "pread", optimizeAppSlow: false }) StartOptimizationProcess();
    }

    public void StartOptimizationProcess()
    {
        if (ActiveMemoryCheck) TakeMemory();
        test = new(SpeedTest.WarmUp, passedFrames);
    }

    protected override void Update()
    {
        if (!IsRunning || !test!.Measure(Time)) return;
        OptimizeScreen.Find()?.calculateOptimization(test.FrameTime);
        Scenes.Find(ZVExplode.ObjectName)?.Remove();
        Object.Remove();
    }

    /// <summary>As many blocks again are dropped at once.</summary>
    static void TakeMemory()
    {
        var blocks = new byte[preLoadMemoryMB * Kilobyte][];
        for (var i = 0; i < blocks.Length; i++)
        {
            GC.KeepAlive(new byte[Kilobyte]);
            blocks[i] = new byte[Kilobyte];
        }
    }
}
