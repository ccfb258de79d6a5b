using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Hears from the baby's movements when an exercise is over.</summary>
public sealed class GymAnimationEvents : Component
{
    public required Playground3D playground;

    public void StopGym() => playground.DisableAllGymImtes();
}
