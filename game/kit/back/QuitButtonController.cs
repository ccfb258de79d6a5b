using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>
/// The back key: step by step from play to the first page, half a second after it was let go. From there the frame leads to the hub.
/// One controller goes along from scene to scene until a first page opens. This file holds its life; the others, its steps.
/// </summary>
public sealed partial class QuitButtonController(KitGame game, QuitRules rules) : Component
{
    /// <summary>Preference of the game: 1 once the quit menu was brought out from its first page.</summary>
    public const string FromEntryKey = "FromEnrty";

    public const string Name = "QuitController";

    const string EntryWord = "Entry_Page";

    /// <summary>The scenes in which the program starts and ends.</summary>
    public static readonly IReadOnlyList<string> AdScenes = ["PrePostAd", "PreAd", "PreAdPostAd"];

    readonly KitGame game = game;
    bool dieApp, isKept;
    string listensIn = "";

    /// <summary>Tells the log which step is taken.</summary>
    public bool printDebug;

    /// <summary>Where the way back from the level pages leads.</summary>
    public string sceneName { get; private set; } = game.EntryScene;

    /// <summary>Where the way back from play leads.</summary>
    public string sceneNameLevelManager { get; private set; } = game.LevelsScene;

    static string Here => Scenes.Active.Name;

    static bool IsInKit => Scenes.Find<NextStep>() != null;

    public static SceneObject Make(KitGame game, QuitRules rules) => new(Name) { Components = { new QuitButtonController(game, rules) } };

    /// <summary>The frame tells this when the player leaves the game: from now on every way back leads to that page.</summary>
    public void LeadBackTo(string hubPage) => sceneName = sceneNameLevelManager = hubPage;

    protected override void Wake()
    {
        printDebug |= PageTool.IsForDevelopers;
        var older = Scenes.AllAny<QuitButtonController>().Find(other => other != this);

        // Level pages that wait in the first scene need a controller too, but it ends with that scene.
        isKept = game.HasOneMenuScene || Scenes.Find<EntryPageTool>() == null;
        if (isKept && older?.game == game && older.sceneName == sceneName)
        {
            Enabled = false;
            Object.Remove();
            return;
        }
        older?.Object.RemoveNow();
        if (isKept) Object.Keep();
    }

    protected override void Start() => game.KitPreferences.SetInt(FromEntryKey, 0);

    protected override void Update()
    {
        if (listensIn != Here) Listen();
        var isOwnMenu = game.HasOneMenuScene && Here == game.EntryScene;
        if (isKept && !isOwnMenu && Here.Contains(EntryWord)) Object.Remove();
    }

    protected override void SwitchedOn() => listensIn = "";

    protected override void Paused(bool away) => Tell(away ? "QuitController: paused" : "QuitController: resumed");

    protected override void WhenRemoved()
    {
        if (Run.QuitRequested) Tell("QuitController: the program quits");
    }

    /// <summary>One press has one effect: a game's own listener comes first, and outside the kit everybody else does.</summary>
    void Listen()
    {
        listensIn = Here;
        Run.BackKey.Listen(this, (IsInKit ? BackOrder.Game : BackOrder.Leave) + 1, TakeBackKey);
    }

    bool TakeBackKey()
    {
        if (EntryPageTool.Tree.IsShown && !QuitMenus.Any()) return false;
        Run.Sound.PlayOnce(KitButton.Sound);
        Begin(WaitMe());
        return true;
    }

    IEnumerator<Wait> WaitMe()
    {
        while (Run.Input.BackKeyHeld) yield return Wait.Frame;
        Tell("QuitController: back key released");
        if (AdScenes.Contains(Here))
        {
            Begin(QuitWait());
            yield break;
        }
        Tell("QuitController: one step back");

        // The kit's own pages use the pause to leave.
        if (!IsInKit) yield return Wait.RealSeconds(StepAfter);
        myloadLevel();
    }

    IEnumerator<Wait> QuitWait()
    {
        Tell("QuitWait()");
        if (dieApp) yield break;
        dieApp = true;
        yield return Wait.Frame;
        Run.Quit();
    }

    void Tell(string line)
    {
        if (printDebug) Log.Info(line);
    }
}
