/*
 * Makes the level pages for a tall or wide picture and clears the preference that leads there from
 * the first page.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Makes a game's level pages.</summary>
public sealed class LevelManagerTool(KitGame game) : PageTool(Tree, "LEVEL MANAGER")
{
    public static readonly PageTree Tree = new("LEVEL_MANAGER");

    protected override SceneObject Layout(string name) => new LevelLayout(game, isPortraitMode).Make(name);

    protected override void Wake()
    {
        base.Wake();
        // Left at 1, it would make EntryPageTool load the levels again whenever the first page
        // opens.
        Run.Prefs.SetInt(EntryPageTool.OpensLevels, 0);
    }
}
