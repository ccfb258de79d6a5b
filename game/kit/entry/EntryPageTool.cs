using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Makes a game's first page, and leads past it where the hub or the end of a level has asked for that.</summary>
public sealed class EntryPageTool(KitGame game) : PageTool(Tree, "Entry Page Tool")
{
    /// <summary>Preference, shared by all games: 1 when the first page that opens next leads on to its levels at once.</summary>
    public const string OpensLevels = "HomeButtonPressedInGame";

    public static readonly PageTree Tree = new("ENTRY_PAGE");

    /// <summary>The hub has asked to begin playing at once.</summary>
    public static bool IsSkipped(KitGame game) => game.StartsPlaying && StartFlags.isLoadAutoEntryPage;

    protected override SceneObject Layout(string name) => new EntryLayout(game, isPortraitMode).Make(name);

    protected override void Start()
    {
        base.Start();
        game.LevelManager.StoreGroups();
        if (IsSkipped(game)) AutoStart();
        else if (Run.Prefs.GetInt(OpensLevels) == 1) StartLevelManager();
        else if (!Tree.IsLayoutShown) StartOver();
    }

    /// <summary>Without its page a child could do nothing here.</summary>
    void StartOver()
    {
        Run.Prefs.SetInt(OpensLevels, 0);
        if (!Scenes.IsLoading) Way.OnTo(Scenes.Active.Name);
    }

    void AutoStart()
    {
        StartFlags.isLoadAutoEntryPage = false;
        var (group, level) = game.LevelManager.Current;
        Way.OnTo(game.SceneOf(group, level));
    }

    void StartLevelManager()
    {
        if (Ways.Waits(game, LevelManagerTool.Tree)) Tree.GiveWayTo(LevelManagerTool.Tree);
        else Way.OnTo(game.LevelsScene);
    }
}
