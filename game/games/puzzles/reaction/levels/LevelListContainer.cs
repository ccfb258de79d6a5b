/*
 * Builds a button for each level and shows the player's progress on them. Make adds the buttons in
 * level order, so a level's number from 0 is its index in the list. UpdateLevelList relies on
 * this, and on a ScrollView above the container.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>The buttons of all levels, in three rows that scroll sideways.</summary>
public sealed class LevelListContainer : Component
{
    const int Rows = 3;

    static readonly float cell = LevelFace.Size.X + LevelGrid.Gap;

    readonly List<LevelButton> buttons = [];

    public static SceneObject Make(int levels, Action<int> start)
    {
        var list = new LevelListContainer();
        var container = new SceneObject("Container") { Components = { new Place(Anchor.Left, Width(cell, levels), Rows * cell, LevelGrid.Gap), list } };
        for (var level = 0; level < levels; level++)
        {
            var button = new LevelButton(number => start(number - 1));
            list.buttons.Add(button);
            // Whole division fills column by column: level 7 goes to column 7 / 3 = 2, row 7 % 3 =
            // 1.
            var place = new Place(Anchor.TopLeft, LevelFace.Size.X, LevelFace.Size.X, level / Rows * cell, level % Rows * cell);
            container.Children.Add(button.Make("Level " + (level + 1), place));
        }
        return container;
    }

    /// <summary>Leaves room for a row that is not full.</summary>
    public static float Width(float cell, int levels) => cell * levels / Rows + cell;

    public void UpdateLevelList(IReadOnlyList<LevelProperties> levels)
    {
        var actual = Run.Prefs.GetInt(LevelKeys.Actual);
        // The first match wins, so an unlocked level shows as open even if cleared. More levels
        // than Make had would overrun the buttons.
        for (var level = 0; level < levels.Count; level++)
            buttons[level].Show(level + 1, levels[level] switch
            {
                _ when level == actual => LevelState.Current,
                { UnLocked: true } => LevelState.Open,
                { Cleared: true } => LevelState.Cleared,
                _ => LevelState.Locked,
            });
        Object.GetAbove<ScrollView>().Show(actual / Rows * cell);
    }
}
