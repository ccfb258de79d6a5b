using System.Numerics;
using Jitter2.Collision.Shapes;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// A shape that others touch. It belongs to the nearest <see cref="Physics.Body"/> on its object or above;
/// without one it stands still.
/// </summary>
public abstract class Collider : Component
{
    internal SimulatedBody? Simulated;
    internal SceneObject? Watched;
    internal Matrix4x4 BuiltFrom;
    internal ulong FirstShape, LastShape;
    internal int Id;
    internal bool Joining;
    List<RigidBodyShape>? built;
    (Matrix4x4 ToBody, bool Moves, float Depth)? builtFor;

    /// <summary>The shape's middle, in the object's own space.</summary>
    public Vector3 Offset { get; set { field = value; Reshape(); } }

    /// <summary>0: none, 1: all speed comes back (a crowd of those even gains some). Two colliders meet in the middle.</summary>
    public float Bounce { get; set; }

    /// <summary>0: ice. Two colliders meet in the middle.</summary>
    public float Friction { get; set; } = 0.6f;

    /// <summary>Lets everything pass and tells who is inside or went through: bodies and other triggers; walls only when it has a body itself.</summary>
    public bool IsTrigger { get; set { field = value; Reshape(); } }

    /// <summary>The body that this collider moves with, or null.</summary>
    public Body? Body => Simulated?.Body;

    protected internal override void SwitchedOn() => Run.Physics.Join(this);
    protected internal override void SwitchedOff() => Run.Physics.Leave(this);

    /// <summary>After a change of size.</summary>
    protected void Reshape()
    {
        builtFor = null;
        Simulated?.Reshape();
    }

    /// <summary>What <see cref="Build"/> makes; the shapes of the last time where they still fit and no body holds them.</summary>
    internal List<RigidBodyShape> Shapes(Matrix4x4 toBody, bool moves, float depth)
    {
        if (builtFor == (toBody, moves, depth) && built is [{ RigidBody: null }, ..]) return built;
        built ??= [];
        built.Clear();
        builtFor = (toBody, moves, depth);
        try
        {
            Build(built, toBody, moves, depth);
        }
        catch (Exception error) when (error is InvalidOperationException or ArgumentException)
        {
            built.Clear();
            Run.Physics.Refuse(this, "shape");
        }
        if (built.Count > 0) (FirstShape, LastShape) = (built[0].ShapeId, built[^1].ShapeId);
        return built;
    }

    /// <summary>Adds the collider's shapes in the space of its body, which has no scale of its own.</summary>
    /// <param name="moves">The body is a dynamic one.</param>
    /// <param name="depth">How far a flat shape reaches along z; 0 leaves it solid.</param>
    internal abstract void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves, float depth);

    private protected static RigidBodyShape Placed(RigidBodyShape shape, Vector3 at, Quaternion turned)
    {
        var straight = MathF.Abs(turned.W) > 0.999999f;
        if (straight && at.LengthSquared() < 1e-8f) return shape;
        if (straight) return new TransformedShape(shape, at.ToJitter());
        var rotation = Jitter2.LinearMath.JMatrix.CreateFromQuaternion(turned.ToJitter());
        return new TransformedShape(shape, at.ToJitter(), rotation);
    }

    private protected static void TakeApart(Matrix4x4 matrix, out Vector3 scale, out Quaternion rotation)
    {
        if (!Matrix4x4.Decompose(matrix, out scale, out rotation, out _))
        {
            rotation = Quaternion.Identity;
            scale = new(new Vector3(matrix.M11, matrix.M12, matrix.M13).Length(), new Vector3(matrix.M21, matrix.M22, matrix.M23).Length(),
                new Vector3(matrix.M31, matrix.M32, matrix.M33).Length());
        }
        scale = Vector3.Abs(scale);
    }
}
