using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Fills the list of levels with a button for each figure of a world.</summary>
/// <param name="emptyWorldText">Shown instead when there is none.</param>
public sealed class LevelsTable(World world, UIEvents events, SceneObject emptyWorldText) : Component
{
    /// <summary>The button of the figure that is still to be drawn; none when all are done.</summary>
    public SceneObject? Next { get; private set; }

    protected override void Wake() => CreateLevels();

    void CreateLevels()
    {
        emptyWorldText.Active = world.shapes.Length == 0;
        if (emptyWorldText.Active) return;
        foreach (var level in DataManager.instance[world].levelsData)
        {
            var button = new LevelButton(events.OnLevelClick);
            Scenes.Place(button.Make("Level-" + level.ID), Object.FindChild("LevelsParent"));
            button.Show(level.ID, StateOf(level), level.starsNumber);
            if (button.State == LevelState.Current) Next ??= button.Object;
        }
    }

    static LevelState StateOf(LevelData level) =>
        level.isLocked ? LevelState.Locked : level.starsNumber > 0 ? LevelState.Cleared : LevelState.Current;
}
