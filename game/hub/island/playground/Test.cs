using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Toys fall as fast as small things seen from near by. Ends with its object, however that is left.</summary>
public sealed class Test : Component
{
    static readonly Vector3 strong = new(0, -209, 0);

    Vector3 OriginalGravity;

    protected override void SwitchedOn() => (OriginalGravity, Run.Physics.Gravity) = (Run.Physics.Gravity, strong);

    protected override void SwitchedOff() => Run.Physics.Gravity = OriginalGravity;
}
