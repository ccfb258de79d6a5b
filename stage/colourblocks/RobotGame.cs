using Playhouse.Game.Games.ColourBlocks;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>One level played by the robot on the rules alone.</summary>
/// <param name="MostAtOnce">What one piece has brought at most, in points.</param>
/// <param name="Seconds">Of the game, for a robot that does not think.</param>
public readonly record struct RobotGame(bool Won, int Score, int Pieces, int MostAtOnce, float Seconds)
{
    /// <summary>Long enough to be quick, short enough for blocks to glide from row to row as in the game.</summary>
    const float Step = 1 / 15f;

    /// <summary>Plays until the target is reached, the level ends, or so many pieces have come.</summary>
    public static RobotGame Play(int level, string layout, int seed, int mostPieces = int.MaxValue, float care = 1)
    {
        var (grid, robot, pieces, before, most) = (new Grid(new(seed)), new Robot(care), 0, 0, 0);
        grid.PieceComes += () =>
        {
            pieces++;
            Count();
        };
        grid.Init(level);
        grid.isTutorialGoing = false;
        grid.SetCurrentAndNextCellItems();
        grid.InitGridCellItems(layout);
        while (grid.state != STATE.GameOver && !grid.HasReachedTarget && pieces < mostPieces)
        {
            grid.Update(Step);
            robot.Play(grid);
        }
        Count();
        return new(grid.HasReachedTarget, grid.score, pieces, most, grid.gameTimeDuration);

        void Count() => (most, before) = (Math.Max(most, grid.score - before), grid.score);
    }
}
