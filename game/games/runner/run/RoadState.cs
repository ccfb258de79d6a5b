namespace Playhouse.Game.Games.Runner;

enum RoadState
{
    /// <summary>A stage's first blocks are being laid.</summary>
    Building,

    /// <summary>A block follows whenever one is passed.</summary>
    Open,

    /// <summary>The world is moved back to the origin in the next physics step.</summary>
    FarOut,

    /// <summary>The last block of a stage lies.</summary>
    Complete,
}
