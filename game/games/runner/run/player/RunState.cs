namespace Playhouse.Game.Games.Runner;

/// <summary>How far a run is.</summary>
public enum RunState
{
    Running,

    /// <summary>It may be revived.</summary>
    Crashed,

    /// <summary>It goes into the house at the end of the stage.</summary>
    Arrived,
}
