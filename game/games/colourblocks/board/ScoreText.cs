using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Tells the score, and below it the one to reach.</summary>
public sealed class ScoreText : Component
{
    (int, int) shown = (-1, -1);

    /// <summary>Fills up to the target, for those who can't read.</summary>
    public required Box bar { get; init; }

    protected override void LateUpdate()
    {
        var grid = Board.main.Grid;
        if ((grid.showScore, grid.targetScore) == shown) return;
        shown = (grid.showScore, grid.targetScore);
        bar.Filled = Math.Min(1, (float)grid.showScore / grid.targetScore);
        Get<Label>().Text = $"Score: {grid.showScore}\nTask: {grid.targetScore}";
    }
}
