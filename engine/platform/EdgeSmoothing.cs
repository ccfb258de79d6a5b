using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Anti-aliasing where the processor draws: a scene with solid things gets several samples a pixel if the scene before it ran smoothly, and
/// loses them for good when it turns out too slow. They are switched on only as a scene opens, because that costs a moment.
/// </summary>
sealed class EdgeSmoothing
{
    /// <summary>Seconds a picture: faster than the first there is time to spare, slower than the second there is none.</summary>
    const float Fast = 1 / 45f, Slow = 1 / 30f;

    /// <summary>The middle one of so many counts, so that a hiccup does not.</summary>
    const int Pictures = 31;

    readonly Run run;
    readonly float[] times = new float[Pictures];
    readonly HashSet<string> tooSlow = [];
    int measured;
    bool hasTime;

    public EdgeSmoothing(Run run)
    {
        this.run = run;
        run.Graphics.HasTimeForSamples = false;
        run.Scenes.Loaded += Choose;
    }

    /// <summary>Takes the seconds that a picture took.</summary>
    public void Note(float seconds)
    {
        times[measured++] = seconds;
        if (measured < Pictures) return;
        measured = 0;
        Array.Sort(times);
        var usual = times[Pictures / 2];
        var smooths = run.Graphics.HasTimeForSamples;
        hasTime = usual < (smooths ? Slow : Fast);
        if (hasTime || !smooths) return;
        tooSlow.Add(run.Scenes.Active.Name);
        run.Graphics.HasTimeForSamples = false;
    }

    void Choose(LoadedScene opened)
    {
        measured = 0;
        run.Graphics.HasTimeForSamples = hasTime && !tooSlow.Contains(run.Scenes.Active.Name) && run.Scenes.FindAny<SolidVisual>() != null;
    }
}
