using Playhouse.Engine;

namespace Playhouse.Game.Kit;

/// <summary>The ways between a game's pages. A page that waits in the open scene is shown; any other is reached by its scene.</summary>
public static class Ways
{
    /// <summary>From the first page to the groups.</summary>
    public static void ToLevels(KitGame game)
    {
        if (!Turn(game, EntryPageTool.Tree, LevelManagerTool.Tree, game.LevelsScene, NextStep.Moment)) return;
        Run.Current.Prefs.SetInt(EntryPageTool.OpensLevels, 0);
        game.LevelManager.SetReturnedFromGame(false);
    }

    public static void ToEntryPage(KitGame game, float after) => Turn(game, LevelManagerTool.Tree, EntryPageTool.Tree, game.EntryScene, after);

    /// <summary>From the game, its lesson or its party to the levels of the current group.</summary>
    /// <returns>False when something else is about to happen.</returns>
    public static bool FromPlay(KitGame game, float after = NextStep.Moment)
    {
        if (!NextStep.GoTo(game.LevelsScene, after)) return false;
        game.LevelManager.SetReturnedFromGame(true);
        if (game.HasOneMenuScene) Run.Current.Prefs.SetInt(EntryPageTool.OpensLevels, 1);
        return true;
    }

    /// <summary>Whether the page can be shown without loading a scene.</summary>
    internal static bool Waits(KitGame game, PageTree page) => !game.ForceLoadScene && page.Exists;

    static bool Turn(KitGame game, PageTree from, PageTree to, string scene, float after) =>
        Waits(game, to) ? NextStep.ClearFor(() => from.GiveWayTo(to), after) : NextStep.GoTo(scene, after);
}
