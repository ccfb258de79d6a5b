using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Racing;

/// <summary>Says in the log when something is in front of its object.</summary>
sealed class LaserRayCast(float laserLength) : Component
{
    bool seen;

    protected override void Update()
    {
        var sees = Run.Physics.Raycast(Object.WorldPosition with { Z = 0 }, Object.Forward, out _, laserLength);
        if (sees && !seen) Log.Info("There is something in front of the object!");
        seen = sees;
    }
}
