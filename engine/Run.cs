using Playhouse.Engine.Content;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine;

/// <summary>
/// One run of a game: everything that lives from start to quit hangs on it, so a second run begins like the first.
/// A run is stepped on one thread, where <see cref="Current"/> finds it.
/// </summary>
public sealed partial class Run : IDisposable
{
    [ThreadStatic] static Run? current;

    readonly List<object?> statics = [];

    /// <summary>The run that this thread works for.</summary>
    public static Run Current => current ?? throw new InvalidOperationException("No run on this thread: create one, or call Enter().");

    /// <summary>Whether this thread works for a run.</summary>
    public static bool Exists => current != null;

    public RunSettings Settings { get; }
    public Log Log { get; }
    public Time Time { get; }
    public Random Random { get; }
    public ContentStore Content { get; }
    public World Scenes { get; }
    public RoutineList Routines { get; }

    /// <summary>Set to end the program after this update.</summary>
    public bool QuitRequested { get; private set; }

    /// <summary>The window shows at most so many pictures a second, however fast the screen is; 0: no limit. Updates keep their own pace.</summary>
    public int FpsLimit { get; set; }

    public Run(RunSettings settings)
    {
        Settings = settings;
        current = this;
        Log = new(settings.LogOutput);
        Time = new(settings.WallClock);
        Random = new(settings.Seed);
        Content = new(settings.ContentFolder, Log);
        Routines = new(this);
        Scenes = new(this, settings.Scenes);
        CreateServices();
    }

    /// <summary>Makes this the run that the calling thread works for.</summary>
    public void Enter() => current = this;

    public void Quit() => QuitRequested = true;

    /// <summary>The player went away (the window is minimised, or a link was followed) or came back. No updates come in between.</summary>
    public void Pause(bool away)
    {
        Sound.Away = away;
        Scenes.TellPaused(away);
        if (away) Prefs.Save();
    }

    /// <summary>One step of 1/60 s, in the order that games rely on. Draws a picture only when asked.</summary>
    public void Update(bool draw = false)
    {
        current = this;
        Time.Advance();
        BeforeFrame();
        Scenes.Start();
        while (Time.TakePhysicsStep())
        {
            TakeStepInput();
            PlaceBodies(exactly: true);
            Scenes.PhysicsUpdate();
            StepPhysics();
            Routines.AfterPhysics();
        }
        PlaceBodies(exactly: false);
        TouchInterface();
        Scenes.Update();
        Routines.Step();
        Scenes.Animate();
        StepTweens();
        Scenes.LateUpdate();
        DrawFrame(draw);
        Routines.EndOfFrame();
        Scenes.EndFrame();
        AfterFrame();
    }

    public void Dispose()
    {
        current = this;
        Scenes.Clear();
        DisposeServices();
        current = null;
    }

    /// <summary>Also asked by scenes that are built beside the main thread.</summary>
    internal T Static<T>(int slot, Func<T> make)
    {
        lock (statics) return BoxOf(slot, make).Value;
    }

    internal void SetStatic<T>(int slot, T value)
    {
        lock (statics) BoxOf<T>(slot, static () => default!).Value = value;
    }

    Box<T> BoxOf<T>(int slot, Func<T> make)
    {
        while (statics.Count <= slot) statics.Add(null);
        if (statics[slot] is Box<T> known) return known;
        var box = new Box<T> { Value = make() };
        statics[slot] = box;
        return box;
    }

    sealed class Box<T>
    {
        public required T Value;
    }
}
