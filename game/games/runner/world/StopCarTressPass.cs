using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A zone in which cars stop for good, as at a crossing.</summary>
public sealed class StopCarTressPass : Touchable
{
    protected override void Touched(SceneObject other)
    {
        if (other.FindAbove<MovingForward>() is { } car) car.isStopMovment = true;
    }
}
