namespace Playhouse.Game.Games.Runner;

/// <summary>How far a run is.</summary>
public enum RunState
{
    /// <summary>The comic scene before the run still plays.</summary>
    Waiting,

    /// <summary>It stands still, as for a countdown. Any scene may set this; none does at present, for a pause holds the time instead.</summary>
    Held,

    Running,

    /// <summary>It may be revived.</summary>
    Crashed,

    /// <summary>It goes into the house at the end of the stage.</summary>
    Arrived,

    /// <summary>The door of the house has closed behind the player.</summary>
    Won,
}
