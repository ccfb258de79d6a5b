namespace Playhouse.Game.Kit;

/// <summary>More ways that a game may go; none does at present, but for the workbench's examples.</summary>
public sealed partial class KitGame
{
    /// <summary>First page and level pages have one scene, and no other.</summary>
    public bool HasOneMenuScene => EntryScene == LevelsScene;

    /// <summary>The other page is reached by its scene, even where it waits in this one.</summary>
    public bool ForceLoadScene { get; init; }

    /// <summary>Words beside the pictures on the buttons.</summary>
    public bool HasCaptions { get; init; }

    /// <summary>For developers: all progress of this game is forgotten whenever its level pages are made.</summary>
    public bool DeletesAllPreferences { get; init; }

    /// <summary>The back key goes scene by scene: from a group's levels straight to the first page.</summary>
    public bool IsScenesGame { get; init; }

    /// <summary>The menu's song also plays where none is listed: in a game scene without one, and at the party.</summary>
    public bool CanPlayInAnyScene { get; init; }

    /// <summary>False: the object "Level Editor" changes the level, and no scene is loaded.</summary>
    public bool ReloadSceneComplete { get; init; } = true;
}
