using System.Numerics;
using Playhouse.Engine;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A block: the cell where it belongs, where it is seen meanwhile, and its fuse.</summary>
public sealed class CellItem(CELL_TYPE cellType)
{
    /// <summary>Closer than this to its cell, in cells, it has arrived.</summary>
    const float Near = 0.1f;

    /// <summary>Seconds that the longest fuse burns.</summary>
    public const int LongestFuse = 37;

    /// <summary>Seconds of a fuse: in levels that teach the shortest and the longest that is drawn and the longest that burns; later the shortest.</summary>
    const float TaughtFuse = 4, LongestTaughtFuse = 7, MostTaught = 11, ShortestFuse = 2;

    const int NeverMoved = -17;

    float _startTime;
    int _lastGridIndex = NeverMoved;

    public CELL_TYPE cellType { get; } = cellType;

    /// <summary>A plain colour.</summary>
    public bool IsPlain => cellType < CELL_TYPE.Tnt;

    /// <summary>-1 while it waits in the preview.</summary>
    public int gridIndex { get; set; } = -1;

    /// <summary>Where its middle is seen, in cells: x right and y down from the middle of the first one.</summary>
    public Vector2 Place { get; set; }

    /// <summary>It has landed: only then it takes part in runs and blasts.</summary>
    public bool isOnTargetGridCell { get; set; }

    /// <summary>It has landed, or is part of a wall.</summary>
    public bool Lies => isOnTargetGridCell || cellType == CELL_TYPE.Obstacle;

    /// <summary>Seconds that its fuse has left.</summary>
    public float timer { get; set; }

    /// <summary>The whole length of the fuse; 0 before it is lit.</summary>
    public float timerInit { get; set; }

    /// <summary>The player has moved it, and it is not there yet.</summary>
    public bool IsPushed { get; set; }

    /// <summary>The player lets it fall, until it lands.</summary>
    public bool IsDropped { get; set; }

    /// <summary>Taken off the board without a trace.</summary>
    public bool IsGone { get; set; }

    public bool IsAtRest => Vector2.Distance(Place, Grid.PlaceOf(gridIndex)) <= Near;

    /// <summary>Goes on towards its cell, faster and faster. In the top row it is there at once.</summary>
    public void Glide(float now, float delayMovement)
    {
        if (gridIndex != _lastGridIndex) (_lastGridIndex, _startTime) = (gridIndex, now);
        var goal = Grid.PlaceOf(gridIndex);
        var way = Vector2.Distance(Place, goal);
        var part = gridIndex < Grid.cols || way <= Near ? 1 : Math.Min(1, (now - _startTime) / (way * delayMovement));
        Place = Vector2.Lerp(Place, goal, part);
        IsPushed &= Place != goal;
    }

    public void Burn(float seconds, int level, Random random)
    {
        var isTaught = level < Levels.FirstFree;
        if (timerInit == 0 && cellType == CELL_TYPE.TntTimer)
            timerInit = timer = isTaught ? random.Between(TaughtFuse, LongestTaughtFuse) : random.Between(ShortestFuse, (401 - level) / 10f + 5);
        timer = Math.Clamp(timer - seconds, 0, isTaught ? MostTaught : LongestFuse);
    }
}
