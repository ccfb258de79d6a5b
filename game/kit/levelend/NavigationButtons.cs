using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>What the buttons of a level's end do. Some games go on by themselves after a while.</summary>
public sealed class NavigationButtons(KitGame game, LevelCompleted end) : Component
{
    const float Leave = 0.3f; // seconds
    const int SkippedTo = 4;

    readonly LevelManager levels = game.LevelManager;

    protected override void Start()
    {
        if (game.GoesOnAfter > 0) Begin(GoOn());
    }

    public void Next()
    {
        if (end.lastLevelReached) NextStep.GoTo(game.FinishScene, Leave, withBreak: true);
        else PlayNext();
    }

    /// <summary>The same level again, whatever the player has reached with it.</summary>
    public void Reload() => Play(end.PlayedGroup, end.PlayedLevel, game.BreakBeforeReload);

    public void Menu()
    {
        if (!NextStep.GoTo(game.LevelsScene, Leave)) return;
        levels.SetReturnedFromGame(true);
        Run.Prefs.SetInt(EntryPageTool.OpensLevels, 1);
    }

    IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(game.GoesOnAfter);
        PlayNext();
    }

    void PlayNext()
    {
        var (group, level) = (levels.GetCurrentGroup(), levels.GetCurrentLevelInCurrentGroup());
        if (game.SkipsLessons && (group, level) == (1, 2))
        {
            level = SkippedTo;
            levels.UnlockNextLevelInGroup(group, level);
        }
        Play(group, level, mayBreak: true);
    }

    void Play(int group, int level, bool mayBreak)
    {
        var hasBreak = mayBreak && (group > 1 || level > game.LevelsWithoutBreak);
        if (!NextStep.GoTo(game.GameScene, Leave, hasBreak)) return;
        levels.Choose(group, level);
        levels.LastLevelPlayed = LevelResult.NextLevel;
    }
}
