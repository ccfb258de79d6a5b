/*
 * Forwards each footfall to myCharacter, which must be set before the first step because nothing
 * here checks it.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On the running baby: its steps.</summary>
public sealed class CatAnimationEvent : Component
{
    public MyCharacter myCharacter = null!;

    public void LeftStep() => myCharacter.SpawnLShouePartical();

    public void RightStep() => myCharacter.SpawnRShouePartical();
}
