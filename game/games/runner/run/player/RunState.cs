namespace Playhouse.Game.Games.Runner;

/// <summary>How far a run is.</summary>
public enum RunState
{
    /// <summary>The comic scene before the run still plays.</summary>
    Waiting,

    /// <summary>It stands still for a countdown.</summary>
    Held,

    Running,

    /// <summary>It may be revived.</summary>
    Crashed,

    /// <summary>It goes into the house at the end of the stage.</summary>
    Arrived,

    /// <summary>The door of the house has closed behind the player.</summary>
    Won,
}
