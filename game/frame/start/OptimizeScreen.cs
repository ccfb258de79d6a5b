using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// Prepares the scene after the start scene, and has slow machines draw fewer pixels.
/// The screen's own mode never changes, so no scene has to be loaded again.
/// </summary>
public sealed class OptimizeScreen : Component
{
    public const string ObjectName = "Optimize Screen Resolution";
    const int optimizeScreenGUIDepth = -10_000_000;

    const string Debug = "----------> calculateOptimization: ";
    const float VerySlow = 0.5f; // from this part of each side down, edges are no longer smoothed by samples
    const int SecondTestFrames = 10;

    static readonly string[] fullSizeScenes = ["PrePostAd", "VideoAd"];
    static readonly PerRun<SceneLoad?> async = new(static () => null);

    readonly Texture loadImage = Run.Content.Get<Texture>("ui/spinner"), backgroundTexture = Run.Content.Get<Texture>("ui/round_cream");
    bool isloading, showOptimize;

    /// <summary>This scene is drawn with all pixels, also on a slow machine.</summary>
    public bool resetToOriginalResolution;

    public bool debugShowSpeed;

    public SpeedLadder Ladder { get; init; } = new();
    public QualityRules Rules { get; init; } = new();

    public bool optimizeAppSlow { get; private set; }

    /// <summary>Pixels that the ladder chose; 0 while it has chosen none.</summary>
    public int calculatedWidth { get; private set; }

    public int calculatedHeight { get; private set; }

    /// <summary>The next scene is being prepared, or waits to be let in.</summary>
    public static bool HoldsScene => async.Value is { Done: false };

    static bool IsFullSizeScene => fullSizeScenes.Contains(Scenes.Active.Name);

    public static OptimizeScreen? Find() => Scenes.Find(ObjectName)?.Find<OptimizeScreen>();

    protected override void Wake()
    {
        var settings = GlobalVariables.Find();
        optimizeAppSlow = settings is { optimizeAppSlow: true };
        if (IsFullSizeScene || resetToOriginalResolution) Run.Screen.RenderScale = 1;
        else if (settings is { optimizeAppSlow: true, newResolutionHeight: > 0 }) Draw(settings.newResolutionHeight, settings.optimizeOriginalHeight);
    }

    /// <summary>By the time the first doors close, their pictures are there.</summary>
    protected override void Start() => ScreenLOader.Ensure();

    protected override void WhenRemoved() => async.Value?.GiveUp();

    /// <summary>Judges a measured frame time, chooses the light, and begins to load the next scene.</summary>
    public void calculateOptimization(float frameTime)
    {
        if (debugShowSpeed) TellMachine(frameTime);
        Judge(frameTime);
        ChooseQuality();
        Scenes.Find("PreAd")?.Send("Preload");
    }

    /// <summary>Judges and applies at once, in any scene but the start scene.</summary>
    public void optimizeScreenResolutionNow(float frameTime)
    {
        Say("----------> ShowSpeed Message: " + frameTime);
        if (!IsFullSizeScene && Judge(frameTime)) Begin(StartSceneAfterWait(calculatedWidth, calculatedHeight, doNotSave: false));
    }

    /// <summary>
    /// Loads a scene by its build index and holds it back, for the start scene goes on showing until it is left; one at a time.
    /// Below 1: the open scene anew.
    /// </summary>
    public void LoadLevel(int level)
    {
        if (HoldsScene) return;
        async.Value = Scenes.LoadInBackground(level < 1 ? Scenes.Active.Index : level, hold: true);
    }

    /// <summary>Applies what the speed test found, and goes on to the prepared scene behind the doors.</summary>
    public void LoadLevelAndOptimize(int level)
    {
        if (isloading) return;
        isloading = true;
        LoadLevel(level);
        Begin(LoadLevelAndOptimizeNoNetwork());
    }

    /// <summary>Lets a running test finish; a machine that seemed fast is measured once more.</summary>
    IEnumerator<Wait> LoadLevelAndOptimizeNoNetwork()
    {
        do yield return Wait.Frame;
        while (Scenes.Find<CheckOptimization>() is { IsRunning: true });
        if (calculatedHeight == 0)
        {
            var test = new SpeedTest(warmUp: 0, SecondTestFrames);
            while (!test.Measure(Time)) yield return Wait.Frame;
            calculateOptimization(test.FrameTime);
        }
        var (width, height) = calculatedHeight > 0 ? (calculatedWidth, calculatedHeight) : (Run.Screen.Width, Run.Screen.Height);
        Begin(StartSceneAfterWait(width, height, doNotSave: false));
    }

    /// <summary>Draws so many pixels from now on, and lets in the scene that was held back.</summary>
    public IEnumerator<Wait> StartSceneAfterWait(int width, int height, bool doNotSave)
    {
        var screen = Run.Screen;
        showOptimize = !HoldsScene;
        yield return Wait.Frame;
        showOptimize = false;
        if (GlobalVariables.Find() is { } settings)
        {
            if (!doNotSave) (settings.newResolutionWidth, settings.newResolutionHeight) = (width, height);
            if (settings.optimizeOriginalHeight == 0) (settings.optimizeOriginalWidth, settings.optimizeOriginalHeight) = (screen.Width, screen.Height);
            if (loadingActivityIndicator.Find() is { } spinner) spinner.timeOut = true;
        }
        Say($"{Debug}Set screen resolution {width} x {height} of {screen.Width} x {screen.Height}");
        if (Ladder.IsActive) Draw(height, screen.Height);
        if (async.Value is { Done: false } load) ScreenLOader.Ensure().LetIn(load);
    }

    protected override void DrawGui()
    {
        if (!showOptimize) return;
        Gui.Depth = optimizeScreenGUIDepth;
        Spinner.Draw(loadImage, backgroundTexture);
    }

    /// <summary>True when the machine is found slow for the first time.</summary>
    bool Judge(float frameTime)
    {
        if (Ladder.IsTested) Log.Warning("testSlowVersion is still active for test in Optimize Screen Resolution!!!!");
        var (level, divider) = Ladder.Climb(frameTime, Run.Device.Platform);
        if (optimizeAppSlow || level == 0) return false;
        optimizeAppSlow = true;
        if (GlobalVariables.Find() is { } settings) settings.optimizeAppSlow = true;
        Say($"{Debug}I'm using Level {level} and the divider is {divider} <----------");
        (calculatedWidth, calculatedHeight) = ((int)(Run.Screen.Width / divider), (int)(Run.Screen.Height / divider));
        return true;
    }

    /// <summary>Never finer than it is: a machine without a graphics card begins plain.</summary>
    void ChooseQuality()
    {
        if (Rules.Choose(Run.Device.Cores, Run.Device.Platform) is not var (rule, quality)) return;
        if (quality < Run.Graphics.Quality) Run.Graphics.Quality = quality;
        Say($"Optimizer: level {rule} {(int)quality}");
    }

    static void Draw(int rows, int of)
    {
        Run.Screen.RenderScale = (float)rows / of;
        if (Run.Screen.RenderScale <= VerySlow) Run.Graphics.Samples = 1;
    }

    void TellMachine(float frameTime)
    {
        var machine = Run.Device;
        Say($"{Debug}graphics memory {machine.GraphicsMemory}");
        Say($"{Debug}graphics multithreaded {false}");
        Say($"{Debug}processors {machine.Cores}");
        Say($"{Debug}system memory {machine.Memory}");
        Say($"{Debug}processor type {System.Runtime.InteropServices.RuntimeInformation.ProcessArchitecture}");
        Say($"{Debug}ShowSpeed Message: {frameTime} {Time.FrameTime}");
    }

    void Say(string line)
    {
        if (debugShowSpeed) Log.Info(line);
    }
}
