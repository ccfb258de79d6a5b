using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>
/// Judges how fast the machine draws: the middle one of some frame times, taken once the program has warmed up,
/// so that a hiccup counts for nothing.
/// </summary>
sealed class SpeedTest
{
    const int WarmUp = 45, Frames = 30; // updates

    readonly float[] times = new float[Frames];
    int passed;

    /// <summary>Seconds a picture takes; 0 until the test is over.</summary>
    public float FrameTime { get; private set; }

    /// <summary>Call once an update; true in the one that ends the test.</summary>
    public bool Measure(Time time)
    {
        if (FrameTime > 0 || passed++ < WarmUp) return false;
        times[passed - WarmUp - 1] = time.FrameTime;
        if (passed < WarmUp + Frames) return false;
        Array.Sort(times);
        FrameTime = times[Frames / 2];
        return true;
    }
}
