/*
 * Keeps a scene object and its rigid body in step. Changes from outside arrive through Report,
 * which queues the solid once with the world; Refresh then takes over the new place and rebuilds
 * the shapes if needed. Around each physics step, BeforeStep sets speeds and AfterStep reads the
 * result into Position and Rotation, which Show blends with the previous ones for the object. The
 * shown place is remembered, so that a place written by Show is not mistaken for a move by the
 * game.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// One body of the physics library with the colliders that belong to it: either those of a <see cref="Physics.Body"/>,
/// or a single one that stands still. It keeps the object and the library's body at the same place.
/// </summary>
sealed class Solid
{
    const float Degrees = MathF.PI / 180;

    readonly PhysicsWorld world;
    /// <summary>
    /// The centre of mass, measured from the object's origin in the body's own directions. The
    /// rigid body's position is this point, not the origin.
    /// </summary>
    Vector3 centre, builtScale;
    SceneObject? parent;
    /// <summary>
    /// The object's place as last read back here; TakeMove treats a difference from it as a change
    /// by the game.
    /// </summary>
    Vector3 shownPosition;
    Quaternion shownRotation;
    /// <summary>
    /// Goal of a carried body for the next step, cleared by AfterStep.
    /// </summary>
    Vector3? carryTo;
    Quaternion? carryTurn;
    /// <summary>
    /// Set once a sleeping body has been shown at its final place, so that Show can skip it.
    /// </summary>
    bool settled;

    public readonly SceneObject Object;
    public readonly Body? Body;
    public readonly RigidBody Rigid;
    public readonly List<Collider> Colliders = [];

    /// <summary>
    /// Place of the object's origin after the latest step, and before it.
    /// </summary>
    public Vector3 Position, LastPosition;
    public Quaternion Rotation, LastRotation;

    /// <summary>Motion before the last step, from which contacts tell how hard they were.</summary>
    public Vector3 VelocityBefore, SpinBefore;

    public bool ShapeChanged, Reported, Gone;

    public Solid(PhysicsWorld world, RigidBody rigid, SceneObject item, Body? body)
    {
        (this.world, Rigid, Object, Body) = (world, rigid, item, body);
        rigid.Tag = this;
        // BeforeStep adds gravity itself, for each body and without its locked axes.
        rigid.AffectedByGravity = false;
        parent = item.Parent;
        Object.WhenMoved += Report;
        TakePlace();
        ApplySettings();
        Reshape();
    }

    public bool Awake => Rigid.IsActive;

    /// <summary>Its speed at a point before the last step.</summary>
    public Vector3 SpeedBefore(Vector3 at) => VelocityBefore + Vector3.Cross(SpinBefore, at - Rigid.Position.ToNumerics());

    /// <summary>
    /// Many changes between two looks queue the solid once; Refresh opens it for reports again.
    /// </summary>
    public void Report()
    {
        if (Reported || Gone) return;
        Reported = true;
        world.Reported(this);
    }

    public void Reshape()
    {
        ShapeChanged = true;
        Report();
    }

    public void Add(Collider collider)
    {
        Colliders.Add(collider);
        collider.Solid = this;
        // The object's own moves are reported since the constructor; only colliders on other
        // objects need a subscription of their own.
        if (!ReferenceEquals(collider.Object, Object))
        {
            collider.Watched = collider.Object;
            collider.Object.WhenMoved += Report;
        }
        Reshape();
    }

    public void Take(Collider collider)
    {
        Colliders.Remove(collider);
        collider.Solid = null;
        // Watched holds the object that was subscribed to, so the handler comes off the same one.
        if (collider.Watched is { } watched) watched.WhenMoved -= Report;
        collider.Watched = null;
        if (!Gone) Reshape();
    }

    public void End()
    {
        // Set before the colliders go, so that Take no longer asks for a rebuild.
        Gone = true;
        Object.WhenMoved -= Report;
        while (Colliders.Count > 0) Take(Colliders[^1]);
    }

    /// <summary>
    /// Finds the collider whose range of shape ids, noted in Shapes, holds this one. Without a
    /// match the first collider answers, so there must be at least one.
    /// </summary>
    public Collider ColliderOf(ulong shape)
    {
        if (Colliders.Count > 1)
            foreach (var collider in Colliders)
                if (shape >= collider.FirstShape && shape <= collider.LastShape) return collider;
        return Colliders[0];
    }

    public void ApplySettings()
    {
        if (Body is not { } body) return;
        // Drag per second becomes drag per step: 0.5 with steps of 0.02 s gives 0.01.
        Rigid.Damping = (Math.Clamp(body.Drag * (float)Time.PhysicsStep, 0, 1), Math.Clamp(body.SpinDrag * (float)Time.PhysicsStep, 0, 1));
        Rigid.AllowedMotion = body.AllowedMotion;
        Rigid.EnableCcd = body.Fast;
    }

    /// <summary>Takes over what was changed by hand since the last look.</summary>
    public void Refresh()
    {
        Reported = false;
        // A move alone only needs the rigid body placed anew. Scale is built into the shapes, so a
        // new scale needs a rebuild, as do colliders that moved against the body.
        var moved = TakeMove();
        var parts = Colliders.Count > 0 && PartsMoved();
        if (!ShapeChanged && !parts && Object.WorldScale == builtScale)
        {
            if (moved) PlaceRigid();
            return;
        }
        ShapeChanged = false;
        Build();
        // Needed even if the object stood still, because Build may have shifted the centre of
        // mass.
        PlaceRigid();
    }

    /// <summary>Colliders that were hung elsewhere, and so may belong to another body.</summary>
    public bool HasLeft(Collider collider)
    {
        // A collider without a body leaves only if its object has a new parent and finds a
        // switched-on body above it. One with a body leaves when the solid's object is no longer
        // among its ancestors.
        if (Body is null) return !ReferenceEquals(Object.Parent, parent) && collider.Object.GetAbove<Body>() is { IsOn: true };
        for (var item = collider.Object; item is not null; item = item.Parent)
            if (ReferenceEquals(item, Object)) return false;
        return true;
    }

    /// <summary>
    /// Needs a Body. Keeps the old place for Show and the old speeds for contacts, then sets what
    /// drives this step.
    /// </summary>
    public void BeforeStep(float step, int substeps)
    {
        (LastPosition, LastRotation) = (Position, Rotation);
        (VelocityBefore, SpinBefore) = (Rigid.Velocity.ToNumerics(), Rigid.AngularVelocity.ToNumerics());
        if (Body!.Motion == Motion.Dynamic)
        {
            // The speed gained in one substep: gravity 10 with a step of 0.02 s and 4 substeps
            // gives 0.05.
            var gravity = Body.GravityNow * (step / substeps);
            if ((Body.Locked & Axes.X) != 0) gravity.X = 0;
            if ((Body.Locked & Axes.Y) != 0) gravity.Y = 0;
            if ((Body.Locked & Axes.Z) != 0) gravity.Z = 0;
            Rigid.Data.DeltaVelocity = gravity.ToJitter();
        }
        else if (carryTo is { } place)
        {
            var turn = carryTurn ?? Rotation;
            // The speed that reaches the goal in just one step, so that the body sweeps there
            // instead of jumping: 0.1 away in 0.02 s gives 5.
            Rigid.Velocity = ((place + Vector3.Transform(centre, turn) - Rigid.Position.ToNumerics()) / step).ToJitter();
            Rigid.AngularVelocity = (TurnBetween(Rotation, turn) / step).ToJitter();
        }
    }

    public void AfterStep()
    {
        var rotation = Rigid.Orientation.ToNumerics();
        // Reverses PlaceRigid: from the centre of mass back to the object's origin.
        var position = Rigid.Position.ToNumerics() - Vector3.Transform(centre, rotation);
        // A carried body ends exactly at its goal, free of rounding, and stops there, or its speed
        // would take it further in the next step.
        if (carryTo is { } place)
        {
            (position, rotation) = (place, carryTurn ?? rotation);
            Rigid.Velocity = Rigid.AngularVelocity = JVector.Zero;
            (carryTo, carryTurn) = (null, null);
        }
        // A place or speed that is not finite, or a place beyond the edge of the world, is
        // refused: the body returns to where it was before the step, at rest.
        if (!position.IsFinite() || !rotation.IsFinite() || !Rigid.Velocity.ToNumerics().IsFinite() || position.LengthSquared() > PhysicsWorld.Edge * PhysicsWorld.Edge)
        {
            world.Refuse(Body!, "place");
            (Position, Rotation) = (LastPosition, LastRotation);
            Rigid.Velocity = Rigid.AngularVelocity = JVector.Zero;
            PlaceRigid();
            return;
        }
        (Position, Rotation) = (position, rotation);
    }

    /// <summary>Puts the object where the body is, 0 to 1 of the way between the last two steps.</summary>
    public void Show(float fraction)
    {
        // A body that fell asleep is shown once more, at its final place whatever the fraction,
        // and then left alone until it wakes or is moved.
        if (!Awake)
        {
            if (settled) return;
            (LastPosition, LastRotation) = (Position, Rotation);
        }
        settled = !Awake;
        var position = LastPosition + (Position - LastPosition) * fraction;
        var rotation = LastRotation == Rotation ? Rotation : Quaternion.Slerp(LastRotation, Rotation, fraction);
        // The place is read back after writing, since passing through the parents may round it,
        // and TakeMove compares exactly.
        if (position != shownPosition) Object.WorldPosition = position;
        if (rotation != shownRotation) Object.WorldRotation = rotation;
        (shownPosition, shownRotation) = (Object.ToWorld.Translation, Object.WorldRotation);
    }

    /// <summary>
    /// Sets the goal of the next step and wakes the body. A later call before that step replaces
    /// the goal; without a rotation the body keeps its own.
    /// </summary>
    public void Carry(Vector3 place, Quaternion? rotation)
    {
        if (!place.IsFinite())
        {
            world.Refuse(Body!, "place");
            return;
        }
        (carryTo, carryTurn) = (place, rotation);
        Rigid.SetActivationState(true);
    }

    void TakePlace()
    {
        (Position, Rotation) = (LastPosition, LastRotation) = (shownPosition, shownRotation) = (Object.ToWorld.Translation, Object.WorldRotation);
        PlaceRigid();
    }

    /// <summary>Only what a rule really changed moves the body: the rest of the object's place lies between two steps.</summary>
    bool TakeMove()
    {
        var place = Object.ToWorld.Translation;
        var rotation = Object.WorldRotation;
        if (place == shownPosition && rotation == shownRotation) return false;
        if (!place.IsFinite() || !rotation.IsFinite())
        {
            world.Refuse(Object, "place");
            (Object.WorldPosition, Object.WorldRotation) = (Position, Rotation);
        }
        else
        {
            // Only changed axes are taken. If 1.5 is shown while the body is at 1.6, setting y
            // leaves x at 1.6 instead of pulling it back. The last position changes too, so that
            // Show doesn't slide across the jump.
            for (var axis = 0; axis < 3; axis++)
                if (place[axis] != shownPosition[axis]) Position[axis] = LastPosition[axis] = place[axis];
            if (rotation != shownRotation) Rotation = LastRotation = rotation;
        }
        (shownPosition, shownRotation) = (Object.ToWorld.Translation, Object.WorldRotation);
        // Lets Show treat a sleeping body once more.
        settled = false;
        return true;
    }

    void PlaceRigid()
    {
        Rigid.Position = (Position + Vector3.Transform(centre, Rotation)).ToJitter();
        Rigid.Orientation = Rotation.ToJitter();
    }

    bool PartsMoved()
    {
        var moved = false;
        foreach (var collider in Colliders)
        {
            if (ReferenceEquals(collider.Object, Object)) continue;
            _ = collider.Object.ToWorld;
            // Compares with the matrix that the shapes were last built from.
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
        // The first pass, with the centre at zero, only measures where the mass lies. If that is
        // elsewhere, the shapes are built again, shifted so that it falls on the rigid body's
        // position.
        var shapes = Shapes(moves, triggers: false);
        if (moves)
        {
            centre = CentreOf(shapes);
            if (centre != Vector3.Zero) shapes = Shapes(moves, triggers: false);
        }
        Rigid.AddShapes(shapes, MassInertiaUpdateMode.Preserve);
        // Set before the triggers are added, which preserve it, so triggers add no weight.
        if (moves) Rigid.SetMassInertia(MathF.Max(Body!.Mass, 1e-4f));
        Rigid.AddShapes(Shapes(moves, triggers: true), MassInertiaUpdateMode.Preserve);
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
                collider.Build(shapes, shifted, moves);
            }
            catch (Exception error) when (error is InvalidOperationException or ArgumentException)
            {
                // Drops what the failing collider had added, so the others still get their shapes.
                shapes.RemoveRange(first, shapes.Count - first);
                world.Refuse(collider, "shape");
            }
            if (shapes.Count == first) continue;
            // Ids are noted in each pass, so those of the last build count for ColliderOf.
            collider.FirstShape = shapes[first].ShapeId;
            collider.LastShape = shapes[^1].ShapeId;
        }
        return shapes;
    }

    /// <summary>
    /// Multiplies the local transforms from the collider's object up to the solid's own, which adds
    /// only its world scale: its place and rotation are in the rigid body.
    /// </summary>
    Matrix4x4 ToBody(Collider collider)
    {
        var matrix = Matrix4x4.Identity;
        for (var item = collider.Object; item is not null && !ReferenceEquals(item, Object); item = item.Parent)
            matrix *= Matrix4x4.CreateScale(item.Scale) * Matrix4x4.CreateFromQuaternion(item.Rotation) * Matrix4x4.CreateTranslation(item.Position);
        return matrix * Matrix4x4.CreateScale(Object.WorldScale);
    }

    /// <summary>
    /// Mean of the shapes' centres, weighted by mass: 1 at x = 0 and 3 at x = 4 give x = 3. A
    /// centre within 0.0001 of the origin counts as zero, which spares the second pass in Build.
    /// </summary>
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

    /// <summary>
    /// The rotation as an axis times its angle in radians; divided by the step's time, it is the
    /// spin.
    /// </summary>
    static Vector3 TurnBetween(Quaternion from, Quaternion to)
    {
        var turn = to * Quaternion.Inverse(from);
        // A quaternion and its negative are the same rotation; a positive W picks the shorter way,
        // so 270 degrees become 90 the other way.
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        var sine = axis.Length();
        // Without a turn there is no axis to divide by. For a quarter turn sine and W are both
        // 0.707, which gives 2 × π/4.
        return sine < 1e-6f ? Vector3.Zero : axis * (2 * MathF.Atan2(sine, turn.W) / sine);
    }
}
