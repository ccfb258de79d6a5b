using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Stays upright, whatever it hangs on.</summary>
public sealed class RotationZero : Component
{
    protected override void Update() => Object.WorldRotation = Quaternion.Identity;
}
