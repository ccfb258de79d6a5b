using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Where the processor draws, each scene with solid things gets the samples and pixels that it has time for. Several samples a pixel
/// (anti-aliasing) come if it ran smoothly the last time (a new one: if the last such scene did), and only as it opens: that costs a moment.
/// A heavy scene is drawn with fewer pixels; if it then runs smoothly, it gets a step more when it opens again: perhaps something else had kept the
/// machine busy. Samples that turned out too slow are not tried again.
/// </summary>
sealed class ScenePace
{
    /// <summary>Seconds a picture: faster than the first there is time to spare, slower than the second there is none. Samples about double it.</summary>
    const float Fast = 1 / 55f, Slow = 1 / 30f;

    /// <summary>Seconds a picture from which on fewer pixels are drawn. A screen may show 30 a second and no more.</summary>
    const float Heavy = 1 / 29f;

    /// <summary>The middle one of so many counts, so that a hiccup does not.</summary>
    const int Pictures = 31;

    /// <summary>Parts of the picture's width and height.</summary>
    static readonly float[] scales = [1, 0.8f, 0.66f];

    readonly Run run;
    readonly float[] times = new float[Pictures];
    readonly Dictionary<string, bool> hasTime = [];
    readonly Dictionary<string, int> steps = [];
    readonly HashSet<string> tooSlow = [];
    int measured;
    bool isSolid, lastHadTime;

    public ScenePace(Run run)
    {
        this.run = run;
        run.Graphics.HasTimeForSamples = false;
        run.Scenes.Loaded += Choose;
    }

    string Scene => run.Scenes.Active.Name;

    /// <summary>Takes the seconds that a picture took.</summary>
    public void Note(float seconds)
    {
        if (run.Scenes.IsHidden) run.Graphics.HasTimeForSamples = false; // they take 25 MB just when two scenes are in memory
        if (!isSolid || run.Scenes.IsCovered || run.FpsLimit is > 0 and < 60) return; // a limit tells nothing about the processor
        times[measured++] = seconds;
        if (measured < Pictures) return;
        measured = 0;
        Array.Sort(times);
        var (time, smooths) = (times[Pictures / 2], run.Graphics.HasTimeForSamples);
        hasTime[Scene] = lastHadTime = time < (smooths ? Slow : Fast);
        if (smooths && !lastHadTime)
        {
            tooSlow.Add(Scene);
            run.Graphics.HasTimeForSamples = false;
        }
        else if (time > Heavy)
        {
            steps[Scene] = Math.Min(steps.GetValueOrDefault(Scene) + 1, scales.Length - 1);
            run.Screen.SceneScale = scales[steps[Scene]];
        }
    }

    void Choose(LoadedScene opened)
    {
        measured = 0;
        isSolid = run.Scenes.FindAny<SolidVisual>() != null;
        var step = steps.GetValueOrDefault(Scene);
        run.Graphics.HasTimeForSamples = isSolid && step == 0 && !tooSlow.Contains(Scene) && hasTime.GetValueOrDefault(Scene, lastHadTime);
        if (step > 0 && hasTime.GetValueOrDefault(Scene)) steps[Scene] = --step;
        run.Screen.SceneScale = scales[step];
    }
}
