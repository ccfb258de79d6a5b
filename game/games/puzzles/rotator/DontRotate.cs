using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Stays upright while its parent turns.</summary>
public sealed class DontRotate : Component
{
    protected override void LateUpdate() => Object.WorldRotation = Quaternion.Identity;
}
