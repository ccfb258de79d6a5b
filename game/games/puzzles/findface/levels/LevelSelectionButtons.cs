/*
 * Fills a page with up to sixteen level buttons, which start their level through the game control,
 * and marks them open or locked from the saved prefs. Create adds the buttons, and Reload
 * refreshes only those that exist by then.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>A page of the list of levels.</summary>
public sealed class LevelSelectionButtons(RotatingCoinsControl gamecontrol) : Component
{
    public const int rows = 4, columns = 4;

    readonly List<LevelButton> buttons = [];

    public int Count => rows * columns;

    /// <param name="first">The level of the first button.</param>
    public void Create(int first)
    {
        // Stops at the last level: with 20 levels, the page that begins at 17 gets four buttons.
        for (var level = first; level < first + Count && level <= gamecontrol.LastLevel; level++)
        {
            var button = new LevelButton(gamecontrol.StartLevel);
            Scenes.Place(button.Make("Level " + level), Object);
            buttons.Add(button);
            Show(button, level);
        }
    }

    /// <summary>Shows which levels are open by now.</summary>
    public void Reload()
    {
        foreach (var button in buttons) Show(button, button.Level);
    }

    void Show(LevelButton button, int level) => button.Show(level, IsOpen(level) ? LevelState.Open : LevelState.Locked);

    /// <summary>
    /// Level 1 needs no saved key.
    /// </summary>
    static bool IsOpen(int level) => level == 1 || Run.Prefs.Has(RotatingCoinsControl.UnlockKey + level);
}
