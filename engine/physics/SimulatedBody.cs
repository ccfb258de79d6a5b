using Jitter2.Dynamics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// One rigid body of the physics library with the colliders that belong to it: either those of a <see cref="Physics.Body"/>,
/// or a single one that stands still. It keeps the object and the library's body at the same place.
/// </summary>
sealed partial class SimulatedBody
{
    readonly PhysicsWorld world;
    readonly SceneObject? parent;
    bool shapeChanged, reported;

    public readonly SceneObject Object;
    public readonly Body? Body;
    public readonly RigidBody Rigid;
    public readonly List<Collider> Colliders = [];

    public SimulatedBody(PhysicsWorld world, RigidBody rigid, SceneObject item, Body? body)
    {
        (this.world, Rigid, Object, Body) = (world, rigid, item, body);
        rigid.Tag = this;
        rigid.AffectedByGravity = false;
        parent = item.Parent;
        Object.WhenMoved += Report;
        TakePlace();
        ApplySettings();
        Reshape();
    }

    /// <summary>Its body or collider was switched off.</summary>
    public bool Gone { get; private set; }

    public bool Awake => Rigid.IsActive;

    public bool MeetsAllDepths => Body is { } body && (body.Locked & LockedAxes.AllDepths) != 0;

    public void Report()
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
            collider.Object.WhenMoved += Report;
        }
        Reshape();
    }

    public void Take(Collider collider)
    {
        Colliders.Remove(collider);
        collider.Simulated = null;
        if (collider.Watched is { } watched) watched.WhenMoved -= Report;
        collider.Watched = null;
        if (!Gone) Reshape();
    }

    public void End()
    {
        Gone = true;
        Object.WhenMoved -= Report;
        while (Colliders.Count > 0) Take(Colliders[^1]);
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
        Rigid.AllowedMotion = body.AllowedMotion;
    }

    /// <summary>Takes over what was changed by hand since the last look.</summary>
    public void Refresh()
    {
        reported = false;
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
        if (Body is null) return !ReferenceEquals(Object.Parent, parent) && collider.Object.GetAbove<Body>() is { IsOn: true };
        for (var item = collider.Object; item is not null; item = item.Parent)
            if (ReferenceEquals(item, Object)) return false;
        return true;
    }
}
