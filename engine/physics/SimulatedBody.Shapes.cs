/*
 * Turns the colliders of a SimulatedBody into shapes of its rigid body. Build gathers the solid
 * ones, finds the centre of mass, gathers them again around it, weighs them, and adds the triggers
 * last. The library turns a body about its origin, so shapes are shifted by -centre, and
 * PlaceRigid adds centre back to the position. PartsMoved tells Refresh when a collider no longer
 * lies where it was built.
 */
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
    const int ManyShapes = 64;

    /// <summary>
    /// Filled by Gather and emptied by AddGathered; it holds nothing between two builds.
    /// </summary>
    readonly List<RigidBodyShape> shapes = [];
    Vector3 centre, builtScale;

    /// <summary>Half the thickness of its thinnest shape.</summary>
    public float InnerRadius { get; private set; }

    bool PartsMoved()
    {
        var moved = false;
        foreach (var collider in Colliders)
        {
            // A collider on the body's own object can change only by scale, which Refresh compares
            // itself.
            if (ReferenceEquals(collider.Object, Object)) continue;
            _ = collider.Object.ToWorld;
            moved |= ToBody(collider) != collider.BuiltFrom;
        }
        return moved;
    }

    void Build()
    {
        builtScale = Object.WorldScale;
        ClearShapes();
        var kind = Body?.Motion ?? Motion.Fixed;
        Rigid.MotionType = kind switch { Motion.Dynamic => MotionType.Dynamic, Motion.Kinematic => MotionType.Kinematic, _ => MotionType.Static };
        var moves = kind == Motion.Dynamic;
        centre = Vector3.Zero;
        Gather(moves, triggers: false);
        if (moves)
        {
            centre = Body!.CenterOfMass is { } given && given.IsFinite() ? given : CentreOf(shapes);
            // Shapes are made in place, so a new centre means making them anew: two equal ones at
            // x = 0 and 2 have their centre at 1 and end up at -1 and 1.
            if (centre != Vector3.Zero) Gather(moves, triggers: false);
        }
        // Read before AddGathered empties the list.
        InnerRadius = moves ? Core.SmallestRadius(shapes) : 0;
        AddGathered();
        // Weighed while only solid shapes are attached, so that triggers add no inertia.
        if (moves) Weigh(MathF.Max(Body!.Mass, 1e-4f));
        Gather(moves, triggers: true);
        AddGathered();
    }

    /// <summary>All at once leaves garbage, one by one takes long for the triangles of a landscape.</summary>
    void ClearShapes()
    {
        if (Rigid.Shapes.Count > ManyShapes) Rigid.ClearShapes(MassInertiaUpdateMode.Preserve);
        while (Rigid.Shapes.Count > 0) Rigid.RemoveShape(Rigid.Shapes[^1], MassInertiaUpdateMode.Preserve);
    }

    void AddGathered()
    {
        // Preserve leaves mass and inertia alone, which Weigh sets once for all shapes.
        foreach (var shape in shapes) Rigid.AddShape(shape, MassInertiaUpdateMode.Preserve);
        shapes.Clear();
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
        // An inertia of (0, 2, 0.5) becomes (0.0001, 2, 0.5), as zero could not be inverted; one
        // that isn't finite becomes 1 on each axis.
        inertia = inertia.IsFinite() ? Vector3.Max(inertia, new(LeastInertia)) : Vector3.One;
        return new() { M11 = inertia.X, M22 = inertia.Y, M33 = inertia.Z };
    }

    void Gather(bool moves, bool triggers)
    {
        shapes.Clear();
        foreach (var collider in Colliders)
        {
            if (collider.IsTrigger != triggers) continue;
            if (triggers) world.Watch(collider);
            // Kept without the shift by centre, so that PartsMoved can compare it with a fresh
            // ToBody.
            collider.BuiltFrom = ToBody(collider);
            var shifted = collider.BuiltFrom;
            shifted.Translation -= centre;
            shapes.AddRange(collider.Shapes(shifted, moves, MeetsAllDepths ? Depth : 0));
        }
    }

    Matrix4x4 ToBody(Collider collider)
    {
        // Goes from the collider up to the body, whose own place and rotation stay out; its scale
        // comes last. A child at x = 1 under a body of scale 2 lies at 2.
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
        // Weighted by mass: 1 at x = 0 and 3 at x = 4 give 12 / 4 = 3. No shapes give zero.
        var centre = total > 0 ? sum / total : Vector3.Zero;
        // Closer than 0.0001 counts as zero, which spares Build the second gathering.
        return centre.LengthSquared() < 1e-8f ? Vector3.Zero : centre;
    }
}
