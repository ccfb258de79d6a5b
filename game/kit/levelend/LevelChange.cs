/*
 * Carries out what the buttons of a level end ask for. Next, Reload and Menu first pass Begins,
 * which refuses a second wish, then bring the stored progress in line, and then leave. LoadLevel
 * reads the level to play from the LevelManager, so it has to be chosen before that call. It
 * either loads a scene or closes the level end and tells an object in the open scene to change the
 * level.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Where a level's end leads: to the next level, the same one, or the level pages. Some games go on by themselves after a while.</summary>
public sealed class LevelChange(KitGame game, LevelCompleted end) : Component
{
    const float Leave = 0.3f; // seconds
    const int SkippedTo = 4;

    readonly LevelManager levels = game.LevelManager;

    protected override void SwitchedOn()
    {
        // With 0 or less the level end stays until a button is used.
        if (game.GoesOnAfter > 0) Begin(AutomaticForwardNextLevel());
    }

    public void Next()
    {
        if (!Begins()) return;
        if (game.NextCountsAsReturn) levels.SetReturnedFromGame(true);
        // Going on after a loss, or into a new group, counts from here as an ordinary next level.
        if (levels.LastLevelPlayed is LevelResult.Lost or LevelResult.NextGroup) levels.LastLevelPlayed = LevelResult.NextLevel;
        SkipLessons();
        if (end.lastLevelReached) NextStep.GoTo(game.FinishScene, Leave, IsBreakDue);
        else LoadLevel(Leave, IsBreakDue);
    }

    /// <summary>The same level again, whatever the player has reached with it.</summary>
    public void Reload()
    {
        if (!Begins()) return;
        // After a win the stored level may already be the following one, so the level that has
        // ended is chosen again. Without the level manager the progress is left alone.
        if (end.useLevelManager) levels.Choose(end.currentGroup, end.currentLevel);
        LoadLevel(Leave, game.BreakBeforeReload && IsBreakDue);
    }

    /// <summary>
    /// The preference makes the first page lead straight on to the levels when it opens next.
    /// </summary>
    public void Menu()
    {
        if (!Begins()) return;
        Ways.FromPlay(game, Leave);
        Run.Prefs.SetInt(EntryPageTool.OpensLevels, 1);
    }

    /// <summary>
    /// If LevelsWithoutBreak is 3, levels 1 to 3 of group 1 have no break; level 4 and later groups
    /// do. It judges the level stored at the moment of the call.
    /// </summary>
    bool IsBreakDue => levels.GetCurrentGroup() > 1 || levels.GetCurrentLevelInCurrentGroup() > game.LevelsWithoutBreak;

    /// <summary>One wish counts: false while another is being fulfilled.</summary>
    bool Begins()
    {
        if (!Way.IsFreeFor("another level")) return false;
        AppSpots.Switch(game, on: false);
        return true;
    }

    IEnumerator<Wait> AutomaticForwardNextLevel()
    {
        yield return Wait.Seconds(game.GoesOnAfter);
        // A button may have been used during the wait, and its wish comes first.
        if (Way.IsTaken) yield break;
        SkipLessons();
        LoadLevel(after: 0, IsBreakDue);
    }

    /// <summary>
    /// Applies when level 2 of group 1 is stored: levels up to 4 are unlocked and 4 is chosen, so 2
    /// and 3 are passed over.
    /// </summary>
    void SkipLessons()
    {
        if (!game.SkipsLessons || levels.Current != (1, 2)) return;
        levels.UnlockUpTo(1, SkippedTo);
        levels.Choose(1, SkippedTo);
        levels.LastLevelPlayed = LevelResult.NextLevel;
    }

    /// <summary>
    /// A listener takes precedence over loading a scene, even in a game that reloads its scenes.
    /// </summary>
    void LoadLevel(float after, bool withBreak)
    {
        var (group, level) = levels.Current;
        if (end.eventListener == null && game.ReloadSceneComplete) NextStep.GoTo(game.SceneOf(group, level), after, withBreak);
        else NextStep.Do(ChangeInScene, after, withBreak);
    }

    void ChangeInScene()
    {
        // The level end is hidden before the message goes out, so the new level does not start
        // beneath it.
        end.Close();
        if (end.eventListener != null) end.eventListener.Send(end.loadLevelCallbackName, needsReceiver: true);
        else Scenes.Find("Level Editor")?.Send("ZelvoraChangeLevel", needsReceiver: true);
    }
}
