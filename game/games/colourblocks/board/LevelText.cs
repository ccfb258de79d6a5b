/*
 * Writes the label only when the grid's level differs from the last one shown; starting at -1 lets
 * level 0 count as new.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Tells the number of the level.</summary>
public sealed class LevelText : Component
{
    int shown = -1;

    protected override void LateUpdate()
    {
        if (Board.main.Grid.level == shown) return;
        shown = Board.main.Grid.level;
        Get<Label>().Text = $"Level: {shown}";
    }
}
