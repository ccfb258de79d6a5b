using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Judges how fast the machine draws: the middle one of some frame times, so that a hiccup counts for nothing.</summary>
/// <param name="warmUp">Updates that are not measured: the first ones of a program or a scene are slow on any machine.</param>
sealed class SpeedTest(int warmUp, int frames)
{
    /// <summary>Updates after which a new scene runs at its own speed.</summary>
    public const int WarmUp = 45;

    readonly float[] times = new float[frames];
    int passed;

    /// <summary>Seconds a picture takes; 0 until the test is over.</summary>
    public float FrameTime { get; private set; }

    public bool IsOver => passed == warmUp + frames;

    /// <summary>Call once an update; true in the one that ends the test.</summary>
    public bool Measure(Time time)
    {
        if (IsOver || passed++ < warmUp) return false;
        times[passed - warmUp - 1] = time.FrameTime;
        if (!IsOver) return false;
        Array.Sort(times);
        FrameTime = times[frames / 2];
        return true;
    }
}
