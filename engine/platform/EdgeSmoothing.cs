using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Anti-aliasing where the processor draws: a scene with solid things gets several samples a pixel if it ran smoothly the last time (a new one:
/// if the last such scene did), and loses them for good when it turns out too slow. They come on only as a scene opens: that costs a moment.
/// </summary>
sealed class EdgeSmoothing
{
    /// <summary>Seconds a picture: faster than the first there is time to spare, slower than the second there is none. Samples about double it.</summary>
    const float Fast = 1 / 55f, Slow = 1 / 30f;

    /// <summary>The middle one of so many counts, so that a hiccup does not.</summary>
    const int Pictures = 31;

    readonly Run run;
    readonly float[] times = new float[Pictures];
    readonly Dictionary<string, bool> hasTime = [];
    readonly HashSet<string> tooSlow = [];
    int measured;
    bool isSolid, lastHadTime;

    public EdgeSmoothing(Run run)
    {
        this.run = run;
        run.Graphics.HasTimeForSamples = false;
        run.Scenes.Loaded += Choose;
    }

    string Scene => run.Scenes.Active.Name;

    /// <summary>Takes the seconds that a picture took.</summary>
    public void Note(float seconds)
    {
        if (!isSolid || run.Scenes.IsCovered) return;
        times[measured++] = seconds;
        if (measured < Pictures) return;
        measured = 0;
        Array.Sort(times);
        var smooths = run.Graphics.HasTimeForSamples;
        hasTime[Scene] = lastHadTime = times[Pictures / 2] < (smooths ? Slow : Fast);
        if (lastHadTime || !smooths) return;
        tooSlow.Add(Scene);
        run.Graphics.HasTimeForSamples = false;
    }

    void Choose(LoadedScene opened)
    {
        measured = 0;
        isSolid = run.Scenes.FindAny<SolidVisual>() != null;
        run.Graphics.HasTimeForSamples = isSolid && !tooSlow.Contains(Scene) && hasTime.GetValueOrDefault(Scene, lastHadTime);
    }
}
