using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>The smallest game on the kit, and the ways that no real game goes: one scene for all menus, one for each level, words on the buttons.</summary>
public static class ExampleGame
{
    public static readonly KitGame Kit = new("Example")
    {
        Groups = [new(2), new(2, Season.Winter)],
        Play = static () => new ExampleScene(Kit!),
        Title = "boxtap/title", Banner = "Example", Theme = new("boxes"),
        EntryScene = "Entry_Page and Level_Manager", LevelsScene = "Entry_Page and Level_Manager", GameScene = "",
        HasHowToPlay = false, HasCaptions = true, PlayMusic = "", CanPlayInAnyScene = true, KeepsMusicAcrossScenes = false,
    };
}
