using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>The shapes of all colliders as one body, which turns about its centre of mass.</summary>
sealed partial class SimulatedBody
{
    /// <summary>How far flat bodies reach along z.</summary>
    const float Depth = 40;

    const float LeastInertia = 1e-4f;

    Vector3 centre, builtScale;

    /// <summary>Half the thickness of its thinnest shape.</summary>
    public float InnerRadius { get; private set; }

    bool PartsMoved()
    {
        var moved = false;
        foreach (var collider in Colliders)
        {
            if (ReferenceEquals(collider.Object, Object)) continue;
            _ = collider.Object.ToWorld;
            moved |= ToBody(collider) != collider.BuiltFrom;
        }
        return moved;
    }

    void Build()
    {
        builtScale = Object.WorldScale;
        Rigid.ClearShapes(MassInertiaUpdateMode.Preserve);
        var kind = Body?.Motion ?? Motion.Fixed;
        Rigid.MotionType = kind switch { Motion.Dynamic => MotionType.Dynamic, Motion.Kinematic => MotionType.Kinematic, _ => MotionType.Static };
        var moves = kind == Motion.Dynamic;
        centre = Vector3.Zero;
        var shapes = Shapes(moves, triggers: false);
        if (moves)
        {
            centre = Body!.CenterOfMass is { } given && given.IsFinite() ? given : CentreOf(shapes);
            if (centre != Vector3.Zero) shapes = Shapes(moves, triggers: false);
        }
        Rigid.AddShapes(shapes, MassInertiaUpdateMode.Preserve);
        InnerRadius = moves ? Core.SmallestRadius(shapes) : 0;
        if (moves) Weigh(MathF.Max(Body!.Mass, 1e-4f));
        Rigid.AddShapes(Shapes(moves, triggers: true), MassInertiaUpdateMode.Preserve);
    }

    void Weigh(float mass)
    {
        try
        {
            if (Body!.Inertia is { } given) Rigid.SetMassInertia(Tensor(given), mass);
            else Rigid.SetMassInertia(mass);
        }
        catch (InvalidOperationException)
        {
            // Shrunk to nearly nothing: too small for an inertia of its own.
            Rigid.SetMassInertia(JSymmetricMatrix.Identity, mass);
        }
    }

    static JSymmetricMatrix Tensor(Vector3 inertia)
    {
        inertia = inertia.IsFinite() ? Vector3.Max(inertia, new(LeastInertia)) : Vector3.One;
        return new() { M11 = inertia.X, M22 = inertia.Y, M33 = inertia.Z };
    }

    List<RigidBodyShape> Shapes(bool moves, bool triggers)
    {
        var shapes = new List<RigidBodyShape>();
        foreach (var collider in Colliders)
        {
            if (collider.IsTrigger != triggers) continue;
            if (triggers) world.Watch(collider);
            collider.BuiltFrom = ToBody(collider);
            var shifted = collider.BuiltFrom;
            shifted.Translation -= centre;
            var first = shapes.Count;
            try
            {
                collider.Build(shapes, shifted, moves, MeetsAllDepths ? Depth : 0);
            }
            catch (Exception error) when (error is InvalidOperationException or ArgumentException)
            {
                shapes.RemoveRange(first, shapes.Count - first);
                world.Refuse(collider, "shape");
            }
            if (shapes.Count == first) continue;
            collider.FirstShape = shapes[first].ShapeId;
            collider.LastShape = shapes[^1].ShapeId;
        }
        return shapes;
    }

    Matrix4x4 ToBody(Collider collider)
    {
        var matrix = Matrix4x4.Identity;
        for (var item = collider.Object; item is not null && !ReferenceEquals(item, Object); item = item.Parent)
            matrix *= Matrix4x4.CreateScale(item.Scale) * Matrix4x4.CreateFromQuaternion(item.Rotation) * Matrix4x4.CreateTranslation(item.Position);
        return matrix * Matrix4x4.CreateScale(Object.WorldScale);
    }

    static Vector3 CentreOf(List<RigidBodyShape> shapes)
    {
        var sum = Vector3.Zero;
        var total = 0f;
        foreach (var shape in shapes)
        {
            shape.CalculateMassInertia(out _, out var middle, out var mass);
            sum += middle.ToNumerics() * mass;
            total += mass;
        }
        var centre = total > 0 ? sum / total : Vector3.Zero;
        return centre.LengthSquared() < 1e-8f ? Vector3.Zero : centre;
    }
}
