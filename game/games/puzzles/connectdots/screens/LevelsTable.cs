using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Fills the list of levels with a button for each figure of a world.</summary>
public sealed class LevelsTable(World world, UIEvents events) : Component
{
    protected override void Wake() => CreateLevels();

    void CreateLevels()
    {
        var levels = DataManager.instance[world].levelsData;
        foreach (var level in levels)
        {
            var button = new LevelButton(events.OnLevelClick);
            Scenes.Place(button.Make("Level-" + level.ID), Object.Child("LevelsParent"));
            button.Show(level.ID, StateOf(level), level.starsNumber);
        }
    }

    static LevelState StateOf(LevelData level) =>
        level.isLocked ? LevelState.Locked : level.starsNumber > 0 ? LevelState.Cleared : LevelState.Current;
}
