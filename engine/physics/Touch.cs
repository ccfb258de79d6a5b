using System.Numerics;

namespace Playhouse.Engine.Physics;

/// <summary>Two colliders that touched in the last step.</summary>
sealed class Touch
{
    public Collider A = null!, B = null!;
    public int IdA, IdB, Seen;
    public bool Told;

    /// <summary>One of the two is a trigger: they pass through each other.</summary>
    public bool Passes;

    public Vector3 Point, Normal, Velocity;

    /// <summary>The shapes that met there, of all that the two colliders consist of.</summary>
    public (ulong, ulong) Shapes;

    /// <summary>Both are still where they were; switched-off and removed ones are not.</summary>
    public bool Alive => A.Simulated != null && B.Simulated != null && A.Id == IdA && B.Id == IdB;

    public bool Resting => A.Simulated is not { Awake: true } && B.Simulated is not { Awake: true };
}
