/*
 * Turns one released back key into one step back. myloadLevel goes either by the scene's name,
 * through StepByScenes, or by the pages on show, through StepByPages, whose From methods bring out
 * the quit menu or move to another page or scene. ToEntryPage and ToLevels do the leaving for
 * both, and the rules settle where games differ.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Which step back is the right one: told by the scene's name, or by the pages that are shown.</summary>
public sealed partial class QuitButtonController
{
    const float StepAfter = 0.5f; // seconds

    static readonly string[] quitMenus = ["Quit Menu", "Quit Menu Test"];

    /// <summary>
    /// The search runs anew at each use, so it finds the menus of the scene that is open now; a
    /// name without an object drops out as null.
    /// </summary>
    static IEnumerable<SceneObject> QuitMenus => quitMenus.Select(Scenes.FindAny).OfType<SceneObject>();
    static PageTree Entry => EntryPageTool.Tree;
    static PageTree Levels => LevelManagerTool.Tree;

    void myloadLevel()
    {
        var hasBothPages = Entry.Exists && Levels.Exists;
        // Only a scene-by-scene game that lacks one of the two pages and has no common menu scene
        // goes by names.
        if (game.IsScenesGame && !hasBothPages && !sceneGameWithEntryManagerInSameScene) StepByScenes();
        else StepByPages();
    }

    void StepByPages()
    {
        Tell("t0");
        // The first match wins. Level pages without their tool, or with the entry layout shown as
        // well, fail the second test and reach FromLoneLevelManager.
        if (Entry.IsLayoutShown && Entry.IsToolShown) FromEntryPage();
        else if (Levels.IsLayoutShown && Levels.IsToolShown && !Entry.IsLayoutShown) FromLevelManager();
        else if (Levels.IsLayoutShown) FromLoneLevelManager();
        else if (sceneGameWithEntryManagerInSameScene) ToLevels();
        else if (Entry.IsLayoutShown) FromLoneEntryPage();
        else FromGame();
    }

    void FromEntryPage()
    {
        Tell("ENTRY_PAGE found");
        ShowQuitMenu(rules.OpensMenuOnEntryPage);
    }

    void FromLevelManager()
    {
        Tell("LEVEL_MANAGER/TOOL found");
        if (rules.IsDetailed) TellPages();
        var screen = Scenes.Find<LevelScreen>();
        if (Scenes.FindAny("Level_PAGE") is { } page)
        {
            Tell($"---- We are in {(page.Active ? "Levels" : "Group")} Selection! -- {page.Active}");
            Tell("---- countNotActiveGroups = 0");
            // From a list of levels the step ends at the groups; the return keeps it from going on
            // to the first page.
            if (page.Active && screen is { mode: Mode.ShowLevels })
            {
                Tell("LEVEL_MANAGER found -> activate Levels");
                screen.GoToGroups(StepAfter);
                return;
            }
            Tell(page.Active ? "t1 - LEVEL_MANAGER found -> activate ???? entry????" : "t0 - LEVEL_MANAGER found -> activate ????");
        }
        Tell("t1 - LEVEL_MANAGER found -> load entryPage");
        ToEntryPage();
    }

    void TellPages()
    {
        foreach (var name in new[] { Levels.Portrait, Levels.Landscape, Levels.Tool })
            if (Scenes.Find(name) != null) Tell("1-" + name);
        Tell("1-!" + Entry.Portrait);
        Tell("1-!" + Entry.Landscape);
    }

    /// <summary>Level pages without their tool are all that there is to this game.</summary>
    void FromLoneLevelManager()
    {
        if (Scenes.Find<LevelScreen>() is { mode: Mode.ShowLevels }) return;
        Tell("if(!LevelManager.instance.levelPage.activeSelf) -> GOTO POSTAD");
        if (Here.Contains(EntryWord)) ShowQuitMenu(rules.OpensMenuOnGroups);
    }

    void FromLoneEntryPage()
    {
        Tell("Position LEVELMANAGER AND SHOW 1. PAGE!");
        Scenes.FindAny<LevelScreen>()?.GoToGroups(StepAfter);
    }

    void FromGame()
    {
        Tell(rules.IsDetailed ? "2) WE ARE IN GAME!" : " WE ARE IN GAME!");
        var startsOver = rules.IsDetailed && Here.Contains("Entry");
        if (rules.IsDetailed) Tell(startsOver ? "carica 0" : "carica 2");
        if (startsOver) Way.To(0);
        else ToLevels();
    }

    void ToEntryPage()
    {
        // Ways is given the pause to use while the page leaves; outside the kit WaitMe has already
        // waited, so none is passed on.
        if (IsInKit) Ways.ToEntryPage(game, StepAfter);
        else Way.To(sceneName, doors: false);
    }

    void ToLevels()
    {
        if (IsInKit) Ways.FromPlay(game, StepAfter);
        else Way.To(sceneNameLevelManager, doors: false);
    }

    void ShowQuitMenu(bool opens)
    {
        // With no menu found the preference stays as it is. Under QuitRules.Usual, opens is false
        // from the first page and true from the groups.
        foreach (var menu in QuitMenus)
        {
            game.KitPreferences.SetInt(FromEntryKey, 1);
            menu.Active = true;
            if (opens) menu.Send("Open");
        }
    }
}
