namespace Playhouse.Game.Frame;

/// <summary>The test may take memory first; in no scene it does at present.</summary>
public sealed partial class CheckOptimization
{
    const int preLoadMemoryMB = 20, Kilobyte = 1024;

    /// <summary>Takes memory before the test, and lets go of it again.</summary>
    public bool ActiveMemoryCheck;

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
