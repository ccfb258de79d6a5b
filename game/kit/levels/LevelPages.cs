using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The scene in which a level is chosen.</summary>
public sealed class LevelPages(KitGame game) : KitPage(game)
{
    protected override IEnumerable<SceneObject> Content() => new LevelManagerTool(Game) { isPortraitMode = !IsWide }.Trees(shown: true);
}
