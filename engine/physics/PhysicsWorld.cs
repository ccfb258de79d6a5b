using System.Numerics;
using Playhouse.Engine.Scenes;
using JitterWorld = Jitter2.World;

namespace Playhouse.Engine.Physics;

/// <summary>All bodies and colliders of a run, flat and solid games alike, moved on in steps of 0.02 s.</summary>
public sealed partial class PhysicsWorld : IDisposable
{
    const int Substeps = 2;

    readonly Run run;
    readonly PairFilter pairs = new();
    readonly ContactTracker contacts;
    readonly List<Solid> bodies = [], reported = [];
    readonly List<Collider> joining = [];
    JitterWorld? jitter;
    int lastId;
    long markedFrame;

    internal PhysicsWorld(Run run)
    {
        this.run = run;
        contacts = new(run, pairs);
        CreateFilters();
    }

    public Vector3 Gravity
    {
        get;
        set
        {
            field = value;
            foreach (var solid in bodies) solid.Rigid.SetActivationState(true);
        }
    } = new(0, -9.81f, 0);

    /// <summary>Made at the first use: many scenes have nothing that touches.</summary>
    JitterWorld Jitter => jitter ??= new()
    {
        SubstepCount = Substeps, SolveMode = Jitter2.SolveMode.Deterministic,
        BroadPhaseFilter = pairs, NarrowPhaseFilter = new GentlePush(),
    };

    /// <summary>Lets the objects of two layers pass through each other, or touch again.</summary>
    public void Ignore(int layer, int other, bool ignore = true) => pairs.Ignore(layer, other, ignore);

    internal Solid Add(Body body)
    {
        var solid = new Solid(this, Jitter.CreateRigidBody(), body.Object, body);
        bodies.Add(solid);
        foreach (var collider in body.Object.AllBelow<Collider>())
            if (collider.Solid != null) Rejoin(collider);
        return solid;
    }

    /// <summary>Ends a body; colliders that are still switched on stand still from now on.</summary>
    internal void Remove(Solid solid)
    {
        foreach (var collider in solid.Colliders) Join(collider);
        solid.End();
        if (solid.Body is not null) bodies.Remove(solid);
        Jitter.Remove(solid.Rigid);
    }

    internal void Join(Collider collider)
    {
        if (collider.Joining) return;
        collider.Joining = true;
        joining.Add(collider);
    }

    internal void Leave(Collider collider)
    {
        if (collider.Solid is not { } solid) return;
        if (solid.Body is null) Remove(solid);
        else solid.Take(collider);
    }

    internal void Watch(Collider trigger) => contacts.Watch(trigger);

    internal void Reported(Solid solid) => reported.Add(solid);

    internal void Step()
    {
        if (bodies.Count == 0) return;
        TakeChanges();
        foreach (var solid in bodies) solid.BeforeStep((float)Time.PhysicsStep, Substeps);
        Jitter.Step((float)Time.PhysicsStep, multiThread: false);
        foreach (var solid in bodies) solid.AfterStep();
        foreach (var solid in bodies) solid.Show(1);
        contacts.Step(bodies, Jitter.DynamicTree);
    }

    /// <summary>Physics sees exact places; everything else sees them between two steps, where they are drawn.</summary>
    internal void PlaceBodies(bool exactly)
    {
        TakeChanges();
        if (markedFrame != run.Time.Frame)
        {
            markedFrame = run.Time.Frame;
            foreach (var solid in bodies) solid.MarkHandMotion((float)Time.Step * run.Time.Scale);
        }
        var fraction = exactly ? 1 : run.Time.PhysicsFraction;
        foreach (var solid in bodies)
        {
            solid.Show(fraction);
            if (exactly) solid.BeginStep();
        }
    }

    /// <summary>Takes over what rules switched, hung elsewhere, moved or resized since the last look.</summary>
    internal void TakeChanges()
    {
        for (var i = 0; i < reported.Count; i++)
            for (var c = reported[i].Colliders.Count - 1; c >= 0; c--)
                if (reported[i].HasLeft(reported[i].Colliders[c])) Rejoin(reported[i].Colliders[c]);
        for (var i = 0; i < joining.Count; i++) Settle(joining[i]);
        joining.Clear();
        for (var i = 0; i < reported.Count; i++)
            if (!reported[i].Gone) reported[i].Refresh();
        reported.Clear();
    }

    void Rejoin(Collider collider)
    {
        Leave(collider);
        Join(collider);
    }

    void Settle(Collider collider)
    {
        collider.Joining = false;
        if (!collider.IsOn || collider.Solid != null) return;
        collider.Id = ++lastId;
        var solid = FindBody(collider.Object) ?? new Solid(this, Jitter.CreateRigidBody(), collider.Object, null);
        solid.Add(collider);
    }

    static Solid? FindBody(SceneObject? item)
    {
        for (; item is not null; item = item.Parent)
            if (item.Get<Body>() is { Solid: { } solid }) return solid;
        return null;
    }

    internal void Refuse(Component where, string what) => Refuse(where.Object, what);

    /// <summary>Numbers that are none would spoil everything they touch.</summary>
    internal void Refuse(SceneObject where, string what) =>
        run.Log.Warning($"physics: impossible {what} of \"{where.Path}\" in scene \"{where.Scene?.Name}\" was left out");

    public void Dispose()
    {
        jitter?.Dispose();
        jitter = null;
    }
}
