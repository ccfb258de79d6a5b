using Playhouse.Engine.Physics;

namespace Playhouse.Game.Games.Runner;

/// <summary>Layers of colliders. What lies on none of them is ground: the player runs on it.</summary>
public static class Layers
{
    public const int Player = 8;

    /// <summary>The player's feelers, which find what the controller passes through.</summary>
    public const int Sensors = 9;

    /// <summary>The player runs through them.</summary>
    public const int PickUps = 10;

    /// <summary>Looked for ahead of the player: put the colliders of all things here that a run can end at.</summary>
    public const int Obstacles = 11;

    public const int Chaser = 12;

    /// <summary>Both ends of a tunnel, which only a flying camera looks for.</summary>
    public const int Tunnels = 13;

    public static readonly int TunnelBit = PhysicsWorld.LayerBit(Tunnels);
    public static readonly int ObstacleBit = PhysicsWorld.LayerBit(Obstacles);
}
