using System.Globalization;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>
/// Plays a scene without a person, as fast as the machine can. The workbench plays moves files with it,
/// tests write the same moves as calls.
/// </summary>
public sealed class Player : IDisposable
{
    const int LongestLoad = 600;
    const long Finger = 1, Palm = 77;

    readonly PriorityQueue<Action, (double Time, int Turn)> moves = new();
    int turns;
    long hand = Controls.Mouse;

    public Player(string scene, PlaySettings? settings = null) : this(Make(settings ??= new()))
    {
        Run.Screen.Resize(settings.Width, settings.Height);
        settings.Server?.Connect(Run);
        if (settings.Age is { } age) PassAgeGate(age);
        foreach (var (key, value) in settings.Preferences) Set(key, value);
        if (Run.Scenes.Load(scene) == null) throw new ArgumentException($"There is no scene \"{scene}\".");
        Update();
    }

    /// <summary>Plays in a run that goes by the clock: whoever shows its window calls <see cref="Step"/>.</summary>
    internal Player(Run run) => (Run, Report) = (run, new(run));

    public Run Run { get; }
    public PlayReport Report { get; }

    /// <summary>The name of the scene that is open now.</summary>
    public string Scene => Run.Scenes.Active.Name;

    /// <summary>Files for the picture of the next update; moves may name one, too.</summary>
    internal List<string> NextPictures { get; } = [];

    /// <summary>One step of the game; moves that are due come first.</summary>
    public void Update()
    {
        MakeMoves();
        Report.Measure(draw: NextPictures.Count > 0);
        foreach (var file in NextPictures) Run.Graphics.SavePicture(file);
        NextPictures.Clear();
    }

    /// <summary>Steps once and keeps its picture.</summary>
    public void Picture(string file)
    {
        NextPictures.Add(file);
        Update();
    }

    /// <summary>One step of a run that draws all the time; nothing keeps the picture.</summary>
    internal void Step(bool draw)
    {
        MakeMoves();
        Report.Measure(draw);
        if (draw) Report.NoteLate();
    }

    public void Updates(int count)
    {
        for (var i = 0; i < count; i++) Update();
    }

    public void Seconds(double seconds) => Updates((int)Math.Round(seconds * 60));

    /// <summary>Plays until something is true, or complains after some seconds.</summary>
    public void Until(Func<bool> isTrue, double atMost = 20, string what = "what was waited for")
    {
        for (var i = 0; i < atMost * 60; i++)
        {
            if (isTrue()) return;
            Update();
        }
        if (!isTrue()) throw new TimeoutException($"After {atMost} s in scene \"{Scene}\" {what} had not come.");
    }

    /// <summary>Plays until a scene is open and nothing loads any more.</summary>
    public void UntilScene(string name) =>
        Until(() => Scene == name && !Run.Scenes.IsLoading, LongestLoad / 60.0, $"the scene \"{name}\"");

    /// <summary>An active object by name; a missing one is an error that names the scene.</summary>
    public SceneObject Object(string name) => Run.Scenes.Get(name);

    /// <summary>The one component of a kind in the open scenes.</summary>
    public T The<T>() where T : class => Run.Scenes.Get<T>();

    /// <summary>Calls something after some seconds from now, before the update then due.</summary>
    public void After(double seconds, Action move) => moves.Enqueue(move, (Run.Time.RealNow + seconds, turns++));

    /// <summary>A short press; places are fractions of the picture from its top left.</summary>
    public void Tap(float x, float y)
    {
        Press(x, y);
        Updates(3);
        Release();
        Update();
    }

    /// <summary>Taps where an object of the world is seen by the first camera that draws it.</summary>
    public void Tap(SceneObject target)
    {
        var at = Places.OnScreen(Run, target);
        Tap(at.X, at.Y);
    }

    public void Press(float x, float y) => Run.Input.Press(hand, At(x, y));
    public void Move(float x, float y) => Run.Input.Move(hand, At(x, y));
    public void Release() => Run.Input.Release(hand);

    /// <summary>A palm comes to rest on a touch screen, where everything else is done with a finger from now on.</summary>
    public void RestPalm(float x, float y)
    {
        hand = Finger;
        Run.Input.Press(Palm, At(x, y));
    }

    public void Drag(float x1, float y1, float x2, float y2, double seconds = 0.2)
    {
        Press(x1, y1);
        var steps = Math.Max(1, (int)Math.Round(seconds * 60));
        for (var i = 1; i <= steps; i++)
        {
            Update();
            var part = i / (float)steps;
            Move(x1 + (x2 - x1) * part, y1 + (y2 - y1) * part);
        }
        Release();
        Update();
    }

    public void Key(Key key)
    {
        Run.Input.PressKey(key);
        Updates(2);
        Run.Input.ReleaseKey(key);
        Update();
    }

    /// <summary>The window is minimised for some seconds on the wall.</summary>
    public void Minimise(double seconds)
    {
        Run.Input.ReleaseAll();
        Run.Pause(away: true);
        Run.Time.SkipReal(seconds);
        Run.Pause(away: false);
    }

    /// <summary>Stores a preference: a whole number, a fraction or a text, as the value reads.</summary>
    public void Set(string key, string value)
    {
        if (int.TryParse(value, out var whole)) Run.Prefs.SetInt(key, whole);
        else if (float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var fraction)) Run.Prefs.SetFloat(key, fraction);
        else Run.Prefs.SetText(key, value);
    }

    public void Dispose() => Run.Dispose();

    void PassAgeGate(int age)
    {
        Run.Prefs.SetInt(AgeKeys.BirthYear, DateTime.Now.Year - age);
        Run.Prefs.SetInt(AgeKeys.Decision, age < AgeKeys.AgeOfConsent ? AgeKeys.TooYoung : AgeKeys.Accepted);
    }

    void MakeMoves()
    {
        while (moves.TryPeek(out var move, out var due) && due.Time <= Run.Time.RealNow + 1e-4)
        {
            moves.Dequeue();
            move();
        }
    }

    static Run Make(PlaySettings settings) => new(new()
    {
        Scenes = settings.Scenes ?? Workbench.Scenes,
        Seed = settings.Seed,
        DataFolder = settings.DataFolder,
        CanDraw = settings.CanDraw,
        LogOutput = settings.LogOutput,
    });

    Vector2 At(float x, float y) => Run.Screen.At(x, y);
}
