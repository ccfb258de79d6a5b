using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Lets a movement switch its object off.</summary>
public sealed class DisableOwnObject : Component
{
    public void DisableThis() => Object.Active = false;
}
