using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// On the object "Optimize Screen Resolution": prepares the scene after the start scene, and has slow machines draw fewer pixels
/// in plainer light.
/// The screen's own mode never changes.
/// </summary>
public sealed class OptimizeScreen : Component
{
    const int FewCores = 2, SomeCores = 4;
    const float VerySlow = 2;

    static readonly PerRun<SceneLoad?> async = new(static () => null);

    /// <summary>Which rungs of the ladder count.</summary>
    public bool[] activateLevels = [true, true, true, true];

    float divider = 1;
    bool isLeaving;

    /// <summary>Judges the measured frame time, once a run, and begins to load the next scene.</summary>
    public void calculateOptimization(float frameTime)
    {
        if (GlobalVariables.Find() is not { optimizeAppSlow: true }) Judge(frameTime);
        Scenes.Find("PreAd")?.Send("Preload");
    }

    /// <summary>Loads a scene by its build index beside the running one and holds it back; one at a time.</summary>
    public void LoadLevel(int level)
    {
        if (async.Value is { Done: false }) return;
        async.Value = Scenes.LoadInBackground(level, hold: true);
    }

    /// <summary>Applies what the speed test found, and goes on to the prepared scene behind the doors.</summary>
    public void LoadLevelAndOptimize(int level)
    {
        if (isLeaving) return;
        isLeaving = true;
        Begin(Leave(level));
    }

    IEnumerator<Wait> Leave(int level)
    {
        while (Scenes.Find<CheckOptimization>() != null && GlobalVariables.Find() is { global_postpread: "pread" }) yield return Wait.Frame;
        Apply();
        LoadLevel(level);
        if (async.Value is { } load) ScreenLOader.Ensure().GoTo(load);
        async.Value = null;
    }

    /// <summary>Judges and applies at once, in any scene.</summary>
    public void optimizeScreenResolutionNow(float frameTime)
    {
        calculateOptimization(frameTime);
        Apply();
    }

    void Judge(float frameTime)
    {
        divider = SpeedLadder.Divider(frameTime, Run.Device.Platform, activateLevels);
        if (divider > 1 && GlobalVariables.Find() is { } settings) settings.optimizeAppSlow = true;
        var affordable = divider > 1 ? Quality.Low : Run.Device.Cores switch
        {
            <= FewCores => Quality.Low,
            <= SomeCores => Quality.Medium,
            _ => Quality.High,
        };
        if (affordable < Run.Graphics.Quality) Run.Graphics.Quality = affordable;
    }

    void Apply()
    {
        if (divider > 1) Run.Screen.RenderScale = 1 / divider;
        if (divider >= VerySlow) Run.Graphics.Samples = 1;
        if (GlobalVariables.Find() is not { } settings) return;
        var (screen, drawn) = (Run.Screen, Run.Screen.RenderScale);
        if (settings.optimizeOriginalHeight == 0) (settings.optimizeOriginalWidth, settings.optimizeOriginalHeight) = (screen.Width, screen.Height);
        (settings.newResolutionWidth, settings.newResolutionHeight) = ((int)(screen.Width * drawn), (int)(screen.Height * drawn));
    }
}
