namespace Playhouse.Game.Games.Runner;

/// <summary>What carries the player.</summary>
public enum Ride
{
    None,
    Kart,
    Motorcycle,
    JumperBall,
    JetPack,
}
