/*
 * Ties Body and Collider components to rigid bodies of the physics library. Joining colliders and
 * reported changes first wait in the lists joining and reported; TakeChanges settles both, and
 * Step and PlaceBodies begin with it, so that shapes and places are up to date before they are
 * used. Step then simulates, looks for contacts along the ways that things came, and tells of
 * them. An ended SimulatedBody goes to spare and serves the next object.
 */
using System.Numerics;
using Playhouse.Engine.Scenes;
using JitterWorld = Jitter2.World;

namespace Playhouse.Engine.Physics;

/// <summary>All bodies and colliders of a run, flat and solid games alike, moved on in steps of 0.02 s.</summary>
public sealed partial class PhysicsWorld : IDisposable
{
    const int Substeps = 2;

    readonly Run run;
    /// <summary>
    /// One filter shared by the library, the contact tracker and the fast bodies, so that Ignore
    /// reaches them together.
    /// </summary>
    readonly PairFilter pairs = new();
    readonly ContactTracker contacts;
    readonly FastBodies fastBodies;
    /// <summary>
    /// Only what has a Body is in bodies; a lone collider's SimulatedBody is not, and so is never
    /// stepped.
    /// </summary>
    readonly List<SimulatedBody> bodies = [], reported = [];

    /// <summary>What has come some way since the last step, colliders without a body too.</summary>
    readonly List<SimulatedBody> moved = [];

    readonly Stack<SimulatedBody> spare = [];
    readonly List<Collider> joining = [];
    JitterWorld? jitter;
    int lastId;
    /// <summary>
    /// The frame in which hand motion was last measured, since PlaceBodies may run more than once a
    /// frame.
    /// </summary>
    long markedFrame;

    internal PhysicsWorld(Run run)
    {
        this.run = run;
        contacts = new(run, pairs);
        fastBodies = new(pairs);
        CreateFilters();
    }

    public Vector3 Gravity
    {
        get;
        set
        {
            field = value;
            // A body at rest would sleep on and not feel the new gravity.
            foreach (var simulated in bodies) simulated.Rigid.SetActivationState(true);
        }
    } = new(0, -9.81f, 0);

    /// <summary>Made at the first use: many scenes have nothing that touches.</summary>
    JitterWorld Jitter => jitter ??= new()
    {
        SubstepCount = Substeps, SolveMode = Jitter2.SolveMode.Deterministic,
        BroadPhaseFilter = pairs, NarrowPhaseFilter = new GentlePush(),
    };

    /// <summary>Lets the objects of two layers pass through each other until the active scene closes. Call it in <c>Wake</c> or later.</summary>
    public void Ignore(int layer, int other) => pairs.Ignore(layer, other);

    internal void ForgetIgnored() => pairs.Clear();

    internal SimulatedBody Add(Body body)
    {
        var simulated = Begin(body.Object, body);
        bodies.Add(simulated);
        // Colliders below may stand alone or belong to a body higher up. They only queue here,
        // because FindBody goes by Body.Simulated, which is not set yet.
        RejoinBelow(body.Object);
        return simulated;
    }

    /// <summary>Ends a body; colliders that are still switched on stand still from now on.</summary>
    internal void Remove(SimulatedBody simulated)
    {
        // Queued before End, which empties the list. Settle later drops those that are switched
        // off.
        foreach (var collider in simulated.Colliders) Join(collider);
        if (simulated.Body is not null) bodies.Remove(simulated);
        simulated.End();
        spare.Push(simulated);
    }

    internal void Join(Collider collider)
    {
        if (collider.Joining) return;
        collider.Joining = true;
        joining.Add(collider);
    }

    internal void Leave(Collider collider)
    {
        if (collider.Simulated is not { } simulated) return;
        // A lone collider is all that its SimulatedBody has, so both end together.
        if (simulated.Body is null) Remove(simulated);
        else simulated.Take(collider);
    }

    internal void Watch(Collider trigger) => contacts.Watch(trigger);

    internal void Reported(SimulatedBody simulated) => reported.Add(simulated);

    internal void Moved(SimulatedBody bodiless)
    {
        // At pace 0 the way is forgotten at once, or it would be searched when time goes on.
        if (run.Time.Pace > 0) moved.Add(bodiless);
        else bodiless.EndWay();
    }

    internal void Step()
    {
        TakeChanges();
        // Nothing has ever begun, so there is nothing to step or to touch.
        if (jitter == null) return;
        if (bodies.Count > 0) Simulate();
        foreach (var simulated in bodies)
            if (simulated.Way != Vector3.Zero) moved.Add(simulated);
        contacts.Find(bodies, moved, jitter.DynamicTree);
        // Only after Find, which needs the ways that this wipes out.
        foreach (var simulated in moved) simulated.EndWay();
        moved.Clear();
        contacts.Tell();
    }

    void Simulate()
    {
        foreach (var simulated in bodies) simulated.BeforeStep((float)Time.PhysicsStep, Substeps);
        Jitter.Step((float)Time.PhysicsStep, multiThread: false);
        foreach (var simulated in bodies) simulated.AfterStep();
        fastBodies.HoldBack(bodies, Jitter.DynamicTree);
        // Shown last, because HoldBack may still have changed the places that AfterStep read.
        foreach (var simulated in bodies) simulated.Show(1);
    }

    /// <summary>Physics sees exact places; everything else sees them between two steps, where they are drawn.</summary>
    internal void PlaceBodies(bool exactly)
    {
        // Has to come before Show, which would write over moves by rules that were not yet taken
        // in.
        TakeChanges();
        if (markedFrame != run.Time.Frame)
        {
            markedFrame = run.Time.Frame;
            foreach (var simulated in bodies) simulated.MarkHandMotion((float)Time.Step * run.Time.Pace);
        }
        // With a fraction of 0.25, a body that went from x = 2 to x = 4 is shown at 2.5; exactly,
        // at 4.
        var fraction = exactly ? 1 : run.Time.PhysicsFraction;
        foreach (var simulated in bodies)
        {
            simulated.Show(fraction);
            if (exactly) simulated.BeginStep();
        }
    }

    /// <summary>Takes over what rules switched, hung elsewhere, moved or resized since the last look.</summary>
    internal void TakeChanges()
    {
        // Goes backwards through the colliders because Rejoin takes them out of the list.
        for (var i = 0; i < reported.Count; i++)
            for (var c = reported[i].Colliders.Count - 1; c >= 0; c--)
                if (reported[i].HasLeft(reported[i].Colliders[c])) Rejoin(reported[i].Colliders[c]);
        // Settling comes before Refresh, so that a body is built once with all its new colliders.
        // It can lengthen reported, hence the loops by index.
        for (var i = 0; i < joining.Count; i++) Settle(joining[i]);
        joining.Clear();
        for (var i = 0; i < reported.Count; i++) reported[i].Refresh();
        reported.Clear();
    }

    SimulatedBody Begin(SceneObject item, Body? body)
    {
        var simulated = spare.TryPop(out var known) ? known : new(this, Jitter.CreateRigidBody());
        simulated.Begin(item, body);
        return simulated;
    }

    void RejoinBelow(SceneObject item)
    {
        // Colliders without a SimulatedBody are off or already waiting, and are left alone.
        foreach (var component in item.Components)
            if (component is Collider { Simulated: not null } collider) Rejoin(collider);
        foreach (var child in item.Children) RejoinBelow(child);
    }

    void Rejoin(Collider collider)
    {
        // Leaving comes first: Settle passes over a collider that still belongs somewhere.
        Leave(collider);
        Join(collider);
    }

    void Settle(Collider collider)
    {
        // Cleared even if the collider is turned away below, or it could never queue again.
        collider.Joining = false;
        if (!collider.IsOn || collider.Simulated != null) return;
        collider.Id = ++lastId;
        // Without a body at or above its object, the collider gets a fixed SimulatedBody of its
        // own.
        var simulated = FindBody(collider.Object) ?? Begin(collider.Object, null);
        simulated.Add(collider);
    }

    static SimulatedBody? FindBody(SceneObject? item)
    {
        // Starts at the object itself, so the nearest simulated body wins over one further up.
        for (; item is not null; item = item.Parent)
            if (item.Find<Body>() is { Simulated: { } simulated }) return simulated;
        return null;
    }

    internal void Refuse(Component where, string what) => Refuse(where.Object, what);

    /// <summary>Numbers that are none would spoil everything they touch.</summary>
    internal void Refuse(SceneObject where, string what) =>
        run.Log.Warning($"physics: impossible {what} of \"{where.Path}\" in scene \"{where.Scene?.Name}\" was left out");

    public void Dispose()
    {
        // Asks the field, as the property would make a world just to dispose of it.
        jitter?.Dispose();
        jitter = null;
    }
}
