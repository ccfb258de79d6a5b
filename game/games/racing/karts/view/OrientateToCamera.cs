using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Keeps its object upright on the map, whichever way the kart below it drives.</summary>
public sealed class OrientateToCamera : Component
{
    protected override void LateUpdate() => Object.WorldRotation = Quaternion.Identity;
}
