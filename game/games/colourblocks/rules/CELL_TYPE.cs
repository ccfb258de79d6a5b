namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The kinds of blocks. The first seven are plain colours and form runs. The numbers are stored.</summary>
public enum CELL_TYPE
{
    Blue = 1, Green, Lblue, Magenta, Orange, Red, Yellow,

    /// <summary>Takes the eight blocks around it along.</summary>
    Tnt,

    /// <summary>Crushes the block below.</summary>
    Brick,

    /// <summary>The same as <see cref="Tnt"/>, when its fuse has run down.</summary>
    TntTimer,

    /// <summary>Strikes every second cell around it.</summary>
    Electric,

    /// <summary>Gives its neighbours new colours.</summary>
    RandomColor,

    /// <summary>Breaks what lies up to two cells away, straight.</summary>
    Ice,

    /// <summary>Never falls and never goes.</summary>
    Obstacle,
}
