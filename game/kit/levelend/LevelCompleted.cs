using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>
/// How a level went. It moves the player on, keeps stars and records, and celebrates: stars land one by one, the score counts up.
/// <see cref="NavigationButtons"/> lead on.
/// </summary>
public sealed class LevelCompleted(KitGame game) : Component
{
    const float FirstStar = 0.55f, NextStar = 0.42f; // seconds
    const int Ticks = 14; // heard while the score counts up

    /// <summary>By stars.</summary>
    static readonly string[] praise = ["voice/yay_1", "voice/well_done", "voice/bravo", "voice/yay_0"];

    float shownSince;
    int ticks;
    Label scoreText = null!;

    public bool success;

    /// <summary>0 to 3.</summary>
    public int stars;

    public int score;

    /// <summary>Seconds in which the score counts up.</summary>
    public float secondsCountPoints;

    public bool hasNewRecord { get; private set; }

    /// <summary>Nothing is left to play.</summary>
    public bool lastLevelReached => game.LevelManager.LastLevelPlayed == LevelResult.AllDone;

    /// <summary>The level that has ended.</summary>
    public int PlayedGroup { get; private set; }

    public int PlayedLevel { get; private set; }

    /// <summary>The level end that is shown now.</summary>
    public static LevelCompleted? instance => Scenes.Find<LevelCompleted>();

    public static bool IsShown => instance != null;

    /// <summary>A game calls this once when its level ends. While it is shown, further calls do nothing.</summary>
    public static void Show(KitGame game, bool success, int stars = 0, int score = 0, float secondsCountPoints = 3)
    {
        if (IsShown) return;
        if (Scenes.FindAny<LevelCompleted>() is not { } end) throw new InvalidOperationException($"Scene \"{Scenes.Active.Name}\" is not the game scene of a game on the kit.");
        end.success = success;
        end.stars = success ? Math.Clamp(stars, 0, 3) : 0;
        end.score = success ? Math.Max(0, score) : 0;
        end.secondsCountPoints = secondsCountPoints;
        end.Object.Active = true;
    }

    protected override void SwitchedOn()
    {
        var levels = game.LevelManager;
        (PlayedGroup, PlayedLevel) = (levels.GetCurrentGroup(), levels.GetCurrentLevelInCurrentGroup());
        hasNewRecord = success && levels.Record(PlayedGroup, PlayedLevel, stars, score);
        levels.LastLevelPlayed = success ? levels.MoveOn(PlayedGroup, PlayedLevel) : LevelResult.Lost;
        SendLog();
        AppSpots.Show(Scenes, true);

        (shownSince, ticks) = (Time.RealNow, 0);
        scoreText = Part("Panel/Score").GetBelow<Label>(alsoInactive: true)!;
        Part("Glad").Active = Part("Shade/Cheers").Active = Part("Confetti").Active = Part("Panel/Score").Active = Part("Panel/Next").Active = Part("Panel/Reload").Active = success;
        Part("Oops").Active = Part("Panel/Again").Active = !success;
        var shade = Part("Shade").Get<Engine.Interface.Group>()!;
        shade.Opacity = 0;
        shade.Fade(1, 0.35f);
        Run.Sound.PlayOnce(success ? "effects/party" : "effects/fail_soft");
        Begin(Celebrate());
    }

    protected override void SwitchedOff() => AppSpots.Show(Scenes, false);

    protected override void Update()
    {
        var part = (Time.RealNow - shownSince) / Math.Max(secondsCountPoints, 0.01f);
        scoreText.Set((int)Math.Min(score, (double)score * part));
        if (score == 0 || part > 1 || part * Ticks < ticks) return;
        ticks++;
        Run.Sound.PlayOnce("effects/pop_small", volume: 0.3f, pitch: 1 + 0.6f * part);
    }

    IEnumerator<Wait> Celebrate()
    {
        yield return Wait.RealSeconds(FirstStar);
        if (!success)
        {
            Run.Sound.PlayOnce("voice/aww", 0.7f);
            yield return Wait.RealSeconds(1.3f);
            Run.Sound.PlayOnce("voice/try_again", 0.7f);
            yield break;
        }
        for (var i = 0; i < stars; i++)
        {
            Land(Part("Panel/Star " + i), "effects/star_" + (i + 1));
            Part("Panel/Place " + i).Active = false;
            yield return Wait.RealSeconds(NextStar);
        }
        if (hasNewRecord) Land(Part("Panel/Record"), "effects/star_sparkle");
        if (game.LevelManager.LastLevelPlayed == LevelResult.NextGroup) Land(Part("Panel/New group"), "effects/unlock");
        Run.Sound.PlayOnce(praise[stars], 0.7f);
    }

    void Land(SceneObject item, string sound)
    {
        item.Active = true;
        item.Scale = new(2.4f, 2.4f, 1);
        item.ScaleTo(Vector3.One, 0.4f, Ease.OutBounce).RealTime();
        Run.Sound.PlayOnce(sound);
    }

    void SendLog()
    {
        if (ZelvoraLevelLogs.instance == null) Scenes.Place(new("LevelLog") { Components = { new ZelvoraLevelLogs() } });
        ZelvoraLevelLogs.instance!.makeLog(PlayedLevel, PlayedGroup);
    }

    SceneObject Part(string path) => Object.Child(path)!;
}
