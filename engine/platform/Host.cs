using System.Diagnostics;
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;

namespace Playhouse.Engine.Platform;

/// <summary>Plays a run in a window: events in, as many steady updates as are due, one picture out.</summary>
public sealed class Host : IDisposable
{
    const string FullScreenKey = "FullScreen";

    /// <summary>More updates than this for one picture, and the game slows down instead.</summary>
    const int MostUpdatesAPicture = 4;

    /// <summary>A single picture that takes so long (seconds), and three times as long as usual, is not made up for: nothing leaps after a stumble.</summary>
    const float Stumble = 0.1f;

    /// <summary>Screens of nearly 60 Hz show one update a picture, without a stumble now and then.</summary>
    const double Tolerance = 0.12 * Time.Step;

    readonly Window window;
    readonly SdlInput input;
    readonly ScenePace? pace;
    readonly EndSignals signals;
    bool away;

    /// <param name="scene">The first scene.</param>
    /// <param name="fullScreen">How the window opens when the player has not chosen yet.</param>
    /// <param name="prepare">Sets up the run before its first scene is built.</param>
    public Host(string title, RunSettings settings, string scene, bool fullScreen = true, Action<Run>? prepare = null)
    {
        Machine.KeepLittleMemory();
        Window.Prepare();
        var clock = Stopwatch.StartNew();
        Run = new(new()
        {
            Scenes = settings.Scenes,
            Seed = settings.Seed,
            ContentFolder = settings.ContentFolder,
            DataFolder = settings.DataFolder,
            LogOutput = settings.LogOutput,
            WallClock = () => clock.Elapsed.TotalSeconds,
            CanDraw = true,
        });
        Step = Run.Update;
        prepare?.Invoke(Run);
        Run.Scenes.Begin(scene);
        window = Window.Open(title, 1280, 800, Run.Prefs.GetInt(FullScreenKey, fullScreen ? 1 : 0) == 1);
        FitScreen(window.Width, window.Height);
        for (var i = 0; i < 2; i++) // some desktops open a framed window first and fill the screen a moment later
        {
            Run.Graphics.ShowPlain();
            window.Present();
            window.Settle();
        }
        input = new(Run.Input, window);
        if (Run.Graphics.Gpu!.IsSoftware) (Run.Graphics.Quality, pace) = (Quality.Low, new(Run));
        window.Resized += FitScreen;
        window.Exposed += Run.Graphics.ForgetWindow;
        FitScreen(window.Width, window.Height);
        signals = new(); // who cannot play waits with a sentence on the screen, and a signal ends that at once
    }

    public Run Run { get; }

    /// <summary>Seconds after which the program ends by itself; for plays without a person.</summary>
    public double? EndsAfter { get; set; }

    /// <summary>Does one update, with or without a picture. The workbench measures around it.</summary>
    public Action<bool> Step { get; set; }

    /// <summary>Plays until the game quits or the window is closed.</summary>
    public void Play()
    {
        window.Pump();
        Update(draw: false); // the first scene opens at the end of it
        var clock = Stopwatch.StartNew();
        double last = 0, debt = Time.Step;
        var isWarm = false;
        while (!Run.QuitRequested && !window.CloseRequested && !signals.Came && !(clock.Elapsed.TotalSeconds > EndsAfter))
        {
            if (IsAway())
            {
                Thread.Sleep(30);
                window.Pump();
                last = clock.Elapsed.TotalSeconds;
                continue;
            }
            var now = clock.Elapsed.TotalSeconds;
            var passed = now - last;
            last = now;
            var stumbled = passed > Math.Max(Stumble, 3 * Run.Time.SmoothFrameTime);
            debt = Math.Min(debt + (stumbled ? Time.Step : passed), MostUpdatesAPicture * Time.Step);
            if (passed < 0.25) Run.Time.MeasureFrame((float)passed);
            pace?.Note((float)passed);
            var due = (int)((debt + Tolerance) / Time.Step);
            debt -= due * Time.Step;
            for (var i = 1; i <= due; i++)
            {
                Update(draw: i == due);
                if (Run.Input.DownForWindow(Key.F11)) SwitchFullScreen();
            }
            Run.Graphics.Show();
            window.Present();
            if (!isWarm) WarmUp.Begin(Run);
            isWarm = true;
            if (due == 0) Thread.Sleep(1);
            while (Run.FpsLimit > 0 && clock.Elapsed.TotalSeconds - now < 1.0 / Run.FpsLimit) Thread.Sleep(1);
            window.Pump();
        }
    }

    public void Dispose()
    {
        input.Dispose();
        Run.Dispose();
        window.Dispose();
        signals.Dispose();
        Ending.SkipLastCalls();
    }

    void FitScreen(int width, int height)
    {
        Run.Screen.Dpi = window.Dpi;
        Run.Screen.Resize(width, height);
    }

    /// <summary>Components answer for their own errors; whatever else goes wrong must not end the game either.</summary>
    void Update(bool draw)
    {
        try
        {
            Step(draw);
        }
        catch (Exception error) when (error is not UnsuitableComputerException)
        {
            Run.Log.Error($"update in scene \"{Run.Scenes.Active.Name}\": {error}");
        }
    }

    /// <summary>Minimised, or the player follows a link that the game opened.</summary>
    bool IsAway()
    {
        var nowAway = window.Minimised || (Run.Device.Links.IsAway && !window.HasFocus);
        if (nowAway == away) return away;
        away = nowAway;
        if (!away) Run.Device.Links.IsAway = false;
        Run.Pause(away);
        return away;
    }

    void SwitchFullScreen()
    {
        var wanted = !window.FullScreen;
        window.FullScreen = wanted; // which the system does in its own time
        Run.Prefs.SetInt(FullScreenKey, wanted ? 1 : 0);
    }
}
