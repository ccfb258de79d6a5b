using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Takes a fixed turn whenever it is switched on.</summary>
public sealed class SetLocalRoatation : Component
{
    public Vector3 Q; // degrees

    protected override void SwitchedOn() => Object.Turn = Q;
}
