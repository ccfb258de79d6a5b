using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Keeps its distance from its parent however that turns: the light comes from one side only.</summary>
public sealed class DWGForcePosition(Vector3 relativePosition) : Component
{
    protected override void LateUpdate() => Object.WorldPosition = Object.Parent!.WorldPosition + relativePosition;
}
