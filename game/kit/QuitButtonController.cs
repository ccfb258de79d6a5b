using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The back key: step by step from play to the first page, half a second after it was let go. From there the frame leads to the hub.</summary>
public sealed class QuitButtonController(KitGame game) : Component
{
    /// <summary>Preference of the game: 1 once the quit menu was brought out from its first page.</summary>
    public const string FromEntryKey = "FromEnrty";

    const float StepAfter = 0.5f; // seconds

    static readonly string[] quitMenus = ["Quit Menu", "Quit Menu Test"];

    /// <summary>Tells the log which step is taken.</summary>
    public bool printDebug;

    public static SceneObject Make(KitGame game) => new("QuitController") { Components = { new QuitButtonController(game) } };

    protected override void Wake() => printDebug |= PageTool.IsForDevelopers;

    protected override void Start() => game.KitPreferences.SetInt(FromEntryKey, 0);

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    bool TakeBackKey()
    {
        if (EntryPageTool.Tree.IsShown) return game.HasOneMenuScene && ShowQuitMenu();
        Run.Sound.PlayOnce(KitButton.Sound);
        Begin(WaitMe());
        return true;
    }

    IEnumerator<Wait> WaitMe()
    {
        while (Run.Input.BackKeyHeld) yield return Wait.Frame;
        myloadLevel();
    }

    void myloadLevel()
    {
        var screen = Scenes.Find<LevelScreen>();
        if (screen == null)
        {
            Tell(game.IsScenesGame ? "Scenes Game -> Start Level_Manager" : " WE ARE IN GAME!");
            if (!EntryPageTool.Tree.IsShown) Ways.FromPlay(game, StepAfter);
        }
        else if (screen.mode == Mode.ShowLevels && !game.IsScenesGame)
        {
            Tell("LEVEL_MANAGER found -> activate Levels");
            screen.GoToGroups(StepAfter);
        }
        else
        {
            Tell(game.IsScenesGame ? "Scenes Level_Manager -> Entry_Page" : "t1 - LEVEL_MANAGER found -> load entryPage");
            Ways.ToEntryPage(game, StepAfter);
        }
    }

    /// <summary>Only a game whose one menu scene has a quit menu ends there; false without one.</summary>
    bool ShowQuitMenu()
    {
        Tell("ENTRY_PAGE found");
        var menus = quitMenus.Select(Scenes.FindAny).OfType<SceneObject>().ToArray();
        foreach (var menu in menus)
        {
            game.KitPreferences.SetInt(FromEntryKey, 1);
            menu.Active = true;
            menu.Send("Open");
        }
        return menus.Length > 0;
    }

    void Tell(string line)
    {
        if (printDebug) Log.Info(line);
    }
}
