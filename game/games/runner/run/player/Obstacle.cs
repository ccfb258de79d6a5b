namespace Playhouse.Game.Games.Runner;

/// <summary>How something stands in the way.</summary>
public enum Obstacle
{
    None,

    /// <summary>To jump over.</summary>
    Low,

    /// <summary>To slide under.</summary>
    Hanging,

    /// <summary>To go round.</summary>
    Wall,
}
