using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Where the processor draws, one sample a pixel is enough: several take a hundred megabytes, for the driver holds on to the surfaces of earlier
/// scenes. A heavy scene is drawn with fewer pixels. If it then runs smoothly, it gets a step more when it opens again: perhaps something else had
/// kept the machine busy.
/// </summary>
sealed class ScenePace
{
    /// <summary>
    /// Seconds a picture: faster than the first there is time to spare, slower than the second there are too many pixels. A screen may show 30 a
    /// second and no more.
    /// </summary>
    const float Fast = 1 / 55f, Heavy = 1 / 29f;

    /// <summary>The middle one of so many counts, so that a hiccup does not.</summary>
    const int Pictures = 31;

    /// <summary>Parts of the picture's width and height.</summary>
    static readonly float[] scales = [1, 0.8f, 0.66f];

    readonly Run run;
    readonly float[] times = new float[Pictures];
    readonly Dictionary<string, int> steps = [];
    readonly HashSet<string> quick = [];
    int measured;
    bool isSolid;

    public ScenePace(Run run)
    {
        this.run = run;
        run.Graphics.Samples = 1;
        run.Scenes.Loaded += Choose;
    }

    string Scene => run.Scenes.Active.Name;

    /// <summary>Takes the seconds that a picture took.</summary>
    public void Note(float seconds)
    {
        if (!isSolid || run.Scenes.IsCovered || run.FpsLimit is > 0 and < 60) return; // a limit tells nothing about the processor
        times[measured++] = seconds;
        if (measured < Pictures) return;
        measured = 0;
        Array.Sort(times);
        var time = times[Pictures / 2];
        if (time < Fast) quick.Add(Scene);
        else quick.Remove(Scene);
        if (time <= Heavy) return;
        steps[Scene] = Math.Min(steps.GetValueOrDefault(Scene) + 1, scales.Length - 1);
        run.Screen.SceneScale = scales[steps[Scene]];
    }

    void Choose(LoadedScene opened)
    {
        measured = 0;
        isSolid = run.Scenes.FindAny<SolidVisual>() != null;
        var step = steps.GetValueOrDefault(Scene);
        if (step > 0 && quick.Remove(Scene)) steps[Scene] = --step;
        run.Screen.SceneScale = scales[step];
    }
}
