using Playhouse.Engine;

namespace Playhouse.Game.Kit;

/// <summary>Measures how many pictures a second are shown, for windows of developers.</summary>
public sealed class FrameRate
{
    /// <summary>The most that the program then tries to show.</summary>
    public const int Limit = 300;

    const float updateInterval = 0.5f; // seconds between two readings

    float accum, timeleft = updateInterval;
    int frames;

    /// <summary>The last reading.</summary>
    public string format { get; private set; } = "";

    /// <summary>Once an update.</summary>
    public void Measure(Time time)
    {
        if (time.RealDelta <= 0) return;
        timeleft -= time.RealDelta;
        accum += time.Scale / time.RealDelta;
        frames++;
        if (timeleft > 0) return;
        format = $"{accum / frames:F0}";
        (timeleft, accum, frames) = (updateInterval, 0, 0);
    }
}
