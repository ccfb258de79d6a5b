using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Leads the game: turns the wheel, counts targets and lives, and takes the player's aim.</summary>
public sealed partial class DWGGameController(Display display) : OnePerScene<DWGGameController>
{
    /// <summary>Tags of what sticks to the wheel until the level is over.</summary>
    public const string StuckDart = "Finish", Splash = "DartWheelSplash";

    /// <summary>The tag of all targets.</summary>
    public const string Targets = "Player";

    /// <summary>Preference: how many lessons were won so far.</summary>
    const string Won = "DartLessons";

    const string LevelNamePrefix = "LEVEL";
    const int TargetsToWin = 8;
    const float WheelSpeedIncrease = 5; // degrees a second, with each level
    const float Smoothness = 4; // of the wheel's changes of speed
    const float ClearDelay = 0.5f, OpenDelay = 0.5f, OverDelay = 1; // seconds

    static readonly Lessons lessons = new(3, static level => level <= Run.Prefs.GetInt(Won));

    float wheelSpeed = 5, wheelDirection = 1; // at first slow enough to throw at what one sees
    int targetCount = TargetsToWin, lives = 3, knownScore;
    bool hasHit, isGameOver;

    public required SceneObject Wheel { get; init; }

    /// <summary>Counted from 1.</summary>
    public int CurrentLevel { get; private set; } = 1;

    public int Score { get; private set; }

    /// <summary>In a lesson, unless the last dart has hit a target.</summary>
    public bool NeedsHint => !hasHit && !isGameOver && lessons.Has(CurrentLevel);

    /// <summary>Degrees a second; positive against the clock.</summary>
    public float WheelCurrentSpeed { get; private set; }

    static string HighScoreKey => Scenes.Active.Name + "HighScore";

    static int HighScore => Math.Max(0, Run.Prefs.GetInt(HighScoreKey));

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void Start()
    {
        knownScore = HighScore;
        ChangeScore(0);
        ChangeLives(0);
        display.Canvases.ForeseeGameOver(Object);
    }

    protected override void Update()
    {
        TurnWheel();
        if (isGameOver || Time.Stands)
        {
            pressed = null;
            return;
        }
        CoolDown();
        AimByPointer();
        AimByKeys();
        ThrowWhenReleased();
    }

    public void ChangeScore(int change)
    {
        Score += change;
        display.ShowScore(Score);
        if (change > 0) hasHit = true;
        Run.Prefs.KeepBest(HighScoreKey, Score);
    }

    public void ChangeLives(int change)
    {
        if (isGameOver) return;
        lives += change;
        display.ShowLives(lives);
        if (change < 0) hasHit = false;
        if (lives < 1) Begin(GameOver(OverDelay));
    }

    /// <summary>A dart sticks in the bare wheel, which costs nothing.</summary>
    public void Miss() => hasHit = false;

    /// <summary>A target was hit. After the last one of a level all open again.</summary>
    public IEnumerator<Wait> ReduceTarget()
    {
        if (targetCount > 1)
        {
            targetCount--;
            yield break;
        }
        yield return Wait.Seconds(ClearDelay);
        ClearTargets();
        yield return Wait.Seconds(OpenDelay);
        if (!isGameOver) LevelUp();
    }

    public void LevelUp()
    {
        Run.Prefs.KeepBest(Won, Math.Min(CurrentLevel++, lessons.Count));
        display.Canvases.ShowLevelUp($"{LevelNamePrefix} {CurrentLevel}");
        targetCount = TargetsToWin;
        foreach (var target in Scenes.All<DWGTarget>()) target.OpenTarget();
        wheelSpeed += WheelSpeedIncrease;
        wheelDirection = -wheelDirection;
    }

    public void Pause() => display.Canvases.ShowPause(true);

    public void Unpause() => display.Canvases.ShowPause(false);

    void TurnWheel()
    {
        var wanted = isGameOver ? 0 : wheelSpeed * wheelDirection;
        WheelCurrentSpeed += (wanted - WheelCurrentSpeed) * Math.Min(1, Smoothness * Time.Delta);
        Wheel.Turn = new(0, 0, (Wheel.Turn.Z + WheelCurrentSpeed * Time.Delta) % 360);
    }

    static void ClearTargets()
    {
        foreach (var dart in Scenes.AllTagged(StuckDart).ToList()) dart.Get<RemoveAfterTime>().End();
        foreach (var splash in Scenes.AllTagged(Splash).ToList()) splash.Remove();
    }

    /// <param name="delay">Seconds until the page at the end comes.</param>
    IEnumerator<Wait> GameOver(float delay)
    {
        isGameOver = true;
        Crosshair.Active = false;
        yield return Wait.Seconds(delay);
        display.Canvases.ShowGameOver(Score, HighScore, knownScore);
    }

    /// <summary>The first press pauses, the second leads out of the game.</summary>
    bool TakeBackKey()
    {
        if (Time.Stands || isGameOver) return false;
        Pause();
        return true;
    }
}
