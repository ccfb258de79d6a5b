using Playhouse.Game.Games.ColourBlocks;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>One level played by the robot on the rules alone.</summary>
public static class RobotGame
{
    const float Step = 1 / 60f;

    /// <summary>Plays until the target is reached, the level ends, or so many pieces have come.</summary>
    public static (bool Won, int Score, int Pieces) Play(int level, string layout, int seed, int mostPieces = int.MaxValue, float care = 1)
    {
        var (grid, robot, pieces) = (new Grid(new(seed)), new Robot(care), 0);
        grid.PieceComes += () => pieces++;
        grid.Init(level);
        grid.isTutorialGoing = false;
        grid.SetCurrentAndNextCellItems();
        grid.InitGridCellItems(layout);
        while (grid.state != STATE.GameOver && !grid.HasReachedTarget && pieces < mostPieces)
        {
            grid.Update(Step);
            robot.Play(grid);
        }
        return (grid.HasReachedTarget, grid.score, pieces);
    }
}
