using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The first scene of a game. In some games the level pages wait in it too.</summary>
public sealed class EntryPage(KitGame game) : KitPage(game)
{
    protected override bool HasWayBack => Game.HasLevelsOnEntryPage;

    protected override IEnumerable<SceneObject> Content() =>
    [
        .. new EntryPageTool(Game) { isPortraitMode = !IsWide }.Trees(shown: true),
        .. Game.HasLevelsOnEntryPage && !EntryPageTool.IsSkipped(Game) ? new LevelManagerTool(Game) { isPortraitMode = !IsWide }.Trees(shown: false) : [],
    ];
}
