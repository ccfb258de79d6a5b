/*
 * Passes the baby's left and right steps on to Powers, which has a method for each foot.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On the running baby: its steps.</summary>
public sealed class CatAnimationEvent : Component
{
    public required Powers Powers { get; init; }

    public void LeftStep() => Powers.SpawnLShouePartical();

    public void RightStep() => Powers.SpawnRShouePartical();
}
