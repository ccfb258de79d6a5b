using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>The smallest games on the kit, and the ways that no real game goes.</summary>
public static class ExampleGame
{
    /// <summary>One scene for all menus, one for each level, words on the buttons.</summary>
    public static readonly KitGame Kit = new("Example")
    {
        Groups = [new(2), new(2, Season.Winter)],
        Play = static () => new ExampleScene(Kit!),
        Title = "boxtap/title", Banner = "Example", Theme = new("boxes"),
        EntryScene = "Entry_Page and Level_Manager", LevelsScene = "Entry_Page and Level_Manager", GameScene = "",
        HasHowToPlay = false, HasCaptions = true, PlayMusic = "", CanPlayInAnyScene = true,
    };

    /// <summary>For who builds levels: an editor changes the level in place, and what was reached before is forgotten.</summary>
    public static readonly KitGame Editor = new("Editor")
    {
        Groups = [new()],
        Play = static () => new EditorScene(Editor!),
        Title = "boxtap/title", Banner = "Editor", Theme = new("boxes"), HasHowToPlay = false,
        IsScenesGame = true, HasLevelsOnEntryPage = true, ForceLoadScene = true, DeletesAllPreferences = true, ReloadSceneComplete = false,
    };
}
