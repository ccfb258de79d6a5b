using Playhouse.Engine.Physics;

namespace Playhouse.Engine;

public sealed partial class Run
{
    /// <summary>Gravity, rays, sweeps and searches among the colliders of all open scenes.</summary>
    public PhysicsWorld Physics { get; private set; } = null!;

    partial void CreatePhysics() => Physics = new(this);
    partial void StepPhysics() => Physics.Step();
    partial void PlaceBodies(bool exactly) => Physics.PlaceBodies(exactly);
    partial void DisposePhysics() => Physics.Dispose();
}
