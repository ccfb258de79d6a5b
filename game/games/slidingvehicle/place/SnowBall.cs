using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Its movement calls both methods: a snowball comes, and all is gone until it is switched on again.</summary>
public sealed class SnowBall(SceneObject snowBall) : Component
{
    public bool isEnabled = true;

    public void SnowBallStart()
    {
        if (isEnabled) snowBall.Active = true;
    }

    public void SnowBallStop()
    {
        if (isEnabled) Object.Active = false;
    }
}
