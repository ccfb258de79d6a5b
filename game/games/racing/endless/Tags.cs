namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>By these the player and its beam know what they touch.</summary>
public static class Tags
{
    public const string Player = "Player", Coin = "Coin", Obstacle = "Obstacle", BoltCloud = "BoltCloud", SpeedDown = "SpeedDown", Boost = "Boost";

    /// <summary>A swarm as a whole.</summary>
    public const string Birds = "Birds";

    /// <summary>Every car but the player's.</summary>
    public const string EnemyCar = "EnemyCar";

    /// <summary>The player's car, for police cars.</summary>
    public const string Car = "Car";
}
