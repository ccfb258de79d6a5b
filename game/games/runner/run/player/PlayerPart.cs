using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>One side of the player. All of them lie on its object, and begin before the road is laid.</summary>
public abstract class PlayerPart : Component
{
    protected PlayerPart() => Order = -4;
}
