using Jitter2.Dynamics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// One rigid body of the physics library with the colliders that belong to it: either those of a <see cref="Physics.Body"/>,
/// or a single one that stands still. It keeps the object and the library's body at the same place.
/// After its end it serves another object, so that switching colliders on and off allocates nothing.
/// </summary>
sealed partial class SimulatedBody
{
    readonly PhysicsWorld world;
    readonly Action report;
    SceneObject? parent;
    bool shapeChanged, reported;

    public readonly RigidBody Rigid;
    public readonly List<Collider> Colliders = [];

    public SimulatedBody(PhysicsWorld world, RigidBody rigid)
    {
        (this.world, Rigid, report) = (world, rigid, Report);
        rigid.Tag = this;
        rigid.AffectedByGravity = false;
    }

    public SceneObject Object { get; private set; } = null!;
    public Body? Body { get; private set; }

    /// <summary>Its body or collider was switched off.</summary>
    public bool Gone { get; private set; }

    public bool Awake => Rigid.IsActive;

    public bool MeetsAllDepths => Body is { } body && (body.Locked & LockedAxes.AllDepths) != 0;

    public void Begin(SceneObject item, Body? body)
    {
        (Object, Body, parent, Gone) = (item, body, item.Parent, false);
        Rigid.MotionType = MotionType.Dynamic;
        Rigid.SetMassInertia();
        Rigid.SetActivationState(true);
        Object.WhenMoved += report;
        BeginMotion();
        ApplySettings();
        Reshape();
    }

    void Report()
    {
        if (reported || Gone) return;
        reported = true;
        world.Reported(this);
    }

    public void Reshape()
    {
        shapeChanged = true;
        Report();
    }

    public void Add(Collider collider)
    {
        Colliders.Add(collider);
        collider.Simulated = this;
        if (!ReferenceEquals(collider.Object, Object))
        {
            collider.Watched = collider.Object;
            collider.Object.WhenMoved += report;
        }
        Reshape();
    }

    public void Take(Collider collider)
    {
        Colliders.Remove(collider);
        collider.Simulated = null;
        if (collider.Watched is { } watched) watched.WhenMoved -= report;
        collider.Watched = null;
        if (!Gone) Reshape();
    }

    public void End()
    {
        Gone = true;
        Object.WhenMoved -= report;
        while (Colliders.Count > 0) Take(Colliders[^1]);
        ClearShapes();
        Rigid.MotionType = MotionType.Static;
        (Object, Body, parent) = (null!, null, null);
    }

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
        Rigid.Damping = (Math.Clamp(body.Drag * (float)Time.PhysicsStep, 0, 1), Math.Clamp(body.SpinDrag * (float)Time.PhysicsStep, 0, 1));
        Rigid.DeactivationTime = TimeSpan.FromSeconds(body.SleepsAfter);
        Rigid.AllowedMotion = body.AllowedMotion;
    }

    /// <summary>Takes over what was changed by hand since the last look.</summary>
    public void Refresh()
    {
        reported = false;
        if (Gone) return;
        var moved = TakeMove();
        var parts = Colliders.Count > 0 && PartsMoved();
        if (!shapeChanged && !parts && Object.WorldScale == builtScale)
        {
            if (moved) PlaceRigid();
            return;
        }
        shapeChanged = false;
        Build();
        PlaceRigid();
    }

    /// <summary>Colliders that were hung elsewhere, and so may belong to another body.</summary>
    public bool HasLeft(Collider collider)
    {
        if (Body is null) return !ReferenceEquals(Object.Parent, parent) && collider.Object.FindAbove<Body>() is { IsOn: true };
        for (var item = collider.Object; item is not null; item = item.Parent)
            if (ReferenceEquals(item, Object)) return false;
        return true;
    }
}
