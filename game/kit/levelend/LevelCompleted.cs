using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>
/// How a level went. It moves the player on and keeps stars and records; <see cref="Celebration"/> shows it, <see cref="LevelChange"/> leads on.
/// It waits, hidden, in the game's scene, so a game may set its fields at any time through <see cref="OfScene"/>.
/// </summary>
public sealed class LevelCompleted(KitGame game) : Component
{
    readonly LevelManager levels = game.LevelManager;

    /// <summary>An object that changes the level inside the game's scene. With one, "Next" and "Reload" load no scene.</summary>
    public SceneObject? eventListener;

    /// <summary>The message that the listener gets, when the level to play is stored and any break is over.</summary>
    public string loadLevelCallbackName = "LoadLevelEvent";

    /// <summary>False for a game that keeps its own best results and sets <see cref="hasNewRecord"/> itself.</summary>
    public bool needToCheckNewRecord = true;

    public bool hasNewRecord;

    /// <summary>Shown after a win in place of the theme's picture.</summary>
    public Texture? backgroundTexture;

    /// <summary>False: the player's progress is neither read nor changed.</summary>
    public bool useLevelManager = true;

    public bool success { get; private set; }

    /// <summary>0 to 3.</summary>
    public int stars { get; private set; }

    public int score { get; private set; }

    /// <summary>Seconds in which the score counts up.</summary>
    public float secondsCountPoints { get; private set; }

    /// <summary>The level that has ended.</summary>
    public int currentGroup { get; private set; } = 1;

    public int currentLevel { get; private set; } = 1;

    public LevelResult Result { get; private set; }

    /// <summary>Nothing is left to play.</summary>
    public bool lastLevelReached => Result == LevelResult.AllDone;

    /// <summary>The level end that is shown now.</summary>
    public static LevelCompleted? instance => Scenes.Find<LevelCompleted>();

    public static bool IsShown => instance != null;

    /// <summary>The level end of the open scene, shown or not.</summary>
    public static LevelCompleted OfScene =>
        Scenes.FindAny<LevelCompleted>() ?? throw new InvalidOperationException($"Scene \"{Scenes.Active.Name}\" is not the game scene of a game on the kit.");

    /// <summary>A game calls this once when its level ends. While it is shown, further calls do nothing.</summary>
    public static void Show(KitGame game, bool success, int stars = 0, int score = 0, float secondsCountPoints = 3)
    {
        if (IsShown) return;
        var end = OfScene;
        if (end.levels != game.LevelManager) throw new InvalidOperationException($"Scene \"{Scenes.Active.Name}\" belongs to another game on the kit.");
        end.Init(success, stars, score);
        end.Open(secondsCountPoints);
    }

    /// <summary>Stores the result. A game that celebrates first calls this at the finish and <see cref="Open"/> later: then leaving loses nothing.</summary>
    public void Init(bool won, int earnedStars, int points)
    {
        success = won;
        (currentGroup, currentLevel) = useLevelManager ? levels.Current : (1, 1);
        SendLog();
        Result = success ? LevelResult.NextLevel : LevelResult.Lost;
        if (success && useLevelManager) Result = levels.CheckAndUnlockNextLevelInGroup(currentGroup, currentLevel);
        if (!success || useLevelManager) levels.LastLevelPlayed = Result;
        if (needToCheckNewRecord) hasNewRecord = false;
        Rate(earnedStars, points);
    }

    /// <summary>Shows this result and keeps the best. A game in which something still counts after the finish calls it again.</summary>
    public void Rate(int earnedStars, int points)
    {
        (stars, score) = success ? (Math.Clamp(earnedStars, 0, LevelManager.MostStars), Math.Max(0, points)) : (0, 0);
        if (useLevelManager) levels.setScoredStarsNumbers(currentGroup, currentLevel, stars);
        if (needToCheckNewRecord) hasNewRecord |= levels.KeepRecord(currentGroup, currentLevel, score);
        hasNewRecord &= success;
    }

    public void Open(float secondsToCount)
    {
        if (Object.Active) return;
        secondsCountPoints = secondsToCount;
        Object.Active = true;
        AppSpots.Switch(game, on: true);
        Get<AudioController>().Init(this);
    }

    /// <summary>Hides it until the next level of the same scene has ended.</summary>
    public void Close() => Object.Active = false;

    /// <summary>Each game has a sender of its own. It comes with the game's first win of a run; losses before that are not told.</summary>
    void SendLog()
    {
        var name = "LevelLog " + game.EntryScene;
        if (success && Scenes.Find(name) == null) Scenes.Place(new(name) { Components = { new ZelvoraLevelLogs() } });
        if (Scenes.Find(name)?.Find<ZelvoraLevelLogs>() is not { } sender) return;
        if (game.LogsOutcome) sender.makeLog(currentLevel, currentGroup, success ? "y" : "n", branch: ".android");
        else sender.makeLog(currentLevel, currentGroup);
    }
}
