/*
 * Turns the physics library's contacts of one step into began, stayed and ended news for
 * components. Find runs once per step and Tell once after it: Find stamps the pairs it meets with
 * the step number, and Tell compares that stamp with the current step to choose the news. Solid
 * pairs come from the arbiters of awake bodies, trigger pairs from overlap and sweep tests on
 * shapes found in the tree. A pair stays in both known and touches until Tell drops it and keeps
 * its Touch in spare for reuse.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>Compares who touches whom with the step before, and tells the components that want to know.</summary>
sealed class ContactTracker(Run run, PairFilter pairs)
{
    /// <summary>Steps for which two colliders may lose each other without it being an end: what rolls or slides hops a little.</summary>
    const int Patience = 3;

    /// <summary>The library lists contacts in another order in every process; who meets several at once hears of the oldest first.</summary>
    static readonly Comparer<Touch> byAge = Comparer<Touch>.Create(static (a, b) => (a.Passes, a.IdA, a.IdB).CompareTo((b.Passes, b.IdA, b.IdB)));

    /// <summary>
    /// Keyed by Key of the two collider ids. It holds the same touches as the list below, so both
    /// must change together.
    /// </summary>
    readonly Dictionary<long, Touch> known = [];
    /// <summary>
    /// Oldest first: Find sorts only the tail it has just added, and Tell closes gaps without
    /// changing the order.
    /// </summary>
    readonly List<Touch> touches = [];
    readonly Stack<Touch> spare = [];
    readonly List<Collider> triggers = [];
    readonly List<IDynamicTreeProxy> near = [];
    int step;

    public void Watch(Collider trigger)
    {
        if (!triggers.Contains(trigger)) triggers.Add(trigger);
    }

    public void Find(List<SimulatedBody> bodies, List<SimulatedBody> moved, DynamicTree tree)
    {
        step++;
        var old = touches.Count;
        foreach (var simulated in bodies)
            if (simulated.Awake) FindContacts(simulated);
        // Must come before FindInside, which relies on Simulated being set.
        triggers.RemoveAll(static t => !t.IsTrigger || t.Simulated == null);
        foreach (var trigger in triggers) FindInside(trigger, tree);
        // Must follow FindInside: the sweep skips pairs that are already known, including those
        // just found inside.
        if (triggers.Count > 0) FindPassed(moved, tree);
        touches.Sort(old, touches.Count - old, byAge);
    }

    void FindContacts(SimulatedBody simulated)
    {
        foreach (var arbiter in simulated.Rigid.Contacts)
        {
            var (first, second) = ((SimulatedBody)arbiter.Body1.Tag!, (SimulatedBody)arbiter.Body2.Tag!);
            // An arbiter is listed with both of its bodies. When both are awake, the first one's
            // turn handles it; the second takes over only while the first sleeps.
            if (ReferenceEquals(simulated, second) && first.Awake) continue;
            ref var data = ref arbiter.Handle.Data;
            var (a, b) = (first.ColliderOf(data.Key.Key1), second.ColliderOf(data.Key.Key2));
            // A pair that nobody listens to gets no Touch. If a listener is added while the two
            // still touch, the contact begins at that moment.
            if (!HearsContacts(a) && !HearsContacts(b)) continue;
            var touch = TouchOf(a, b);
            var shapes = (data.Key.Key1, data.Key.Key2);
            // Colliders of several shapes can have several arbiters, and the lowest pair of shape
            // ids wins, whatever order they come in. With (5, 9), (3, 12), (7, 1) the second
            // replaces the first and the third is skipped.
            if (touch.Seen == step && shapes.CompareTo(touch.Shapes) >= 0) continue;
            (touch.Seen, touch.Shapes) = (step, shapes);
            ref var contact = ref UsedOne(ref data);
            touch.Point = first.Rigid.Position.ToNumerics() + contact.RelativePosition1.ToNumerics();
            if (first.MeetsAllDepths || second.MeetsAllDepths) touch.Point.Z = simulated.Position.Z;
            // Normal and velocity are stored as A sees them, A being on the first body; Tell
            // negates both for B.
            touch.Normal = -contact.Normal.ToNumerics();
            touch.Velocity = first.SpeedBefore(touch.Point) - second.SpeedBefore(touch.Point);
        }
    }

    static ref ContactData.Contact UsedOne(ref ContactData data)
    {
        // Folds bits 4 to 7 onto bits 0 to 3, so a contact marked in either group counts: 0x20
        // becomes 0x22.
        var used = data.UsageMask | data.UsageMask >> 4;
        if ((used & ContactData.MaskContact0) != 0) return ref data.Contact0;
        if ((used & ContactData.MaskContact1) != 0) return ref data.Contact1;
        if ((used & ContactData.MaskContact2) != 0) return ref data.Contact2;
        if ((used & ContactData.MaskContact3) != 0) return ref data.Contact3;
        return ref data.Contact0; // the two have parted again within the step; here it still stands how they met
    }

    void FindInside(Collider trigger, DynamicTree tree)
    {
        var simulated = trigger.Simulated!;
        foreach (var shape in simulated.Rigid.Shapes)
        {
            // A body can carry shapes of several colliders; only the trigger's own are tested.
            if (!ReferenceEquals(simulated.ColliderOf(shape.ShapeId), trigger)) continue;
            near.Clear();
            tree.Query(near, shape.WorldBoundingBox);
            foreach (var proxy in near)
            {
                var otherShape = (RigidBodyShape)proxy;
                var other = PhysicsWorld.ColliderOf(otherShape);
                // The tree compares boxes only, so Overlap decides on the real shapes. Of two
                // triggers only the one with the lower id leads, which keeps the pair from being
                // entered twice.
                if (Leads(trigger, other) && Notices(trigger, other) && Overlap(shape, otherShape)) TouchOf(trigger, other).Seen = step;
            }
        }
    }

    /// <summary>Swept triggers: what was in front of a trigger in the last step and is behind it now enters it for this one step.</summary>
    void FindPassed(List<SimulatedBody> moved, DynamicTree tree)
    {
        // The other side may have moved too, so each search box takes in the longest way of all
        // movers besides the mover's own.
        var longestWay = 0f;
        foreach (var mover in moved) longestWay = MathF.Max(longestWay, mover.Way.Length());
        foreach (var mover in moved)
        {
            if (mover.Gone || !mover.HasMoved) continue;
            foreach (var shape in mover.Rigid.Shapes)
            {
                near.Clear();
                tree.Query(near, Sweeps.Around(shape, mover.Way, longestWay));
                foreach (var proxy in near) FindPassed(shape, (RigidBodyShape)proxy);
            }
        }
    }

    void FindPassed(RigidBodyShape shape, RigidBodyShape otherShape)
    {
        var (own, other) = (PhysicsWorld.ColliderOf(shape), PhysicsWorld.ColliderOf(otherShape));
        var (trigger, guest) = Leads(own, other) ? (own, other) : (other, own);
        // If neither is a trigger, Leads is false and the test of IsTrigger ends it here. A known
        // pair is left alone: without a new stamp from FindInside, Tell ends it.
        if (!trigger.IsTrigger || known.ContainsKey(Key(trigger.Id, guest.Id)) || !Notices(trigger, guest)) return;
        // Meeting gives the share of the step at which the two meet; above 1 they did not meet
        // within it.
        if (Sweeps.Meeting(shape, shape.RigidBody!, own.Simulated!.Way, otherShape, other.Simulated!.Way) <= 1) TouchOf(trigger, guest).Seen = step;
    }

    /// <summary>Each pair is known once: under its trigger, or under the older of two.</summary>
    static bool Leads(Collider one, Collider other) => one.IsTrigger && (!other.IsTrigger || one.Id < other.Id);

    /// <summary>A trigger without a body takes no notice of the walls and floors that it stands in.</summary>
    bool Notices(Collider trigger, Collider other)
    {
        if (ReferenceEquals(other.Simulated, trigger.Simulated) || !pairs.Meet(trigger, other)) return false;
        if (trigger.Body is null && other.Body is null && !other.IsTrigger) return false;
        return HearsTriggers(trigger) || HearsTriggers(other);
    }

    /// <summary>
    /// The cast to uint keeps a negative second id from overwriting the upper half. Order counts:
    /// Key(2, 5) and Key(5, 2) differ, so trigger pairs are put in order by Leads first.
    /// </summary>
    static long Key(int first, int second) => (long)first << 32 | (uint)second;

    static bool Overlap(RigidBodyShape a, RigidBodyShape b)
    {
        var (one, two) = (a.RigidBody!, b.RigidBody!);
        return NarrowPhase.Overlap(a, b, one.Orientation, two.Orientation, one.Position, two.Position);
    }

    /// <summary>
    /// Finds the pair's Touch or enters a new one. A reused Touch keeps its old point and shapes,
    /// but Seen = 0 makes FindContacts overwrite them before they are read.
    /// </summary>
    Touch TouchOf(Collider a, Collider b)
    {
        var key = Key(a.Id, b.Id);
        if (known.TryGetValue(key, out var touch)) return touch;
        if (!spare.TryPop(out touch)) touch = new();
        (touch.A, touch.B, touch.IdA, touch.IdB, touch.Seen, touch.Told) = (a, b, a.Id, b.Id, 0, false);
        touch.Passes = a.IsTrigger || b.IsTrigger;
        known.Add(key, touch);
        touches.Add(touch);
        return touch;
    }

    public void Tell()
    {
        var kept = 0;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            // A touch that is no longer Alive is dropped without any news, not even an end.
            var goes = !touch.Alive;
            if (!goes)
            {
                var seen = touch.Seen == step;
                // A solid contact last seen in step 10 is silent in steps 11 to 13 and ends in
                // step 14, unless it is Resting. If seen again in step 12 it goes on as Stayed,
                // not Began. A trigger pair already ends in step 11.
                goes = !seen && (touch.Passes || (!touch.Resting && step - touch.Seen > Patience));
                var news = goes ? News.Ended : touch.Told ? News.Stayed : News.Began;
                touch.Told = true;
                if (seen || goes) Tell(touch, news);
            }
            if (goes)
            {
                known.Remove(Key(touch.IdA, touch.IdB));
                touch.A = touch.B = null!; // or a closed scene would stay in memory
                spare.Push(touch);
            }
            else touches[kept++] = touch;
        }
        // The kept touches have moved to the front; with 5 touches of which 2 went, the last 2
        // places are cut off.
        touches.RemoveRange(kept, touches.Count - kept);
    }

    void Tell(Touch touch, News news)
    {
        var (a, b) = (touch.A, touch.B);
        if (touch.Passes)
        {
            Tell(a, news, b, null);
            // What the first side did on hearing the news may have ended the touch, so Alive is
            // asked again.
            if (touch.Alive) Tell(b, news, a, null);
            return;
        }
        Tell(a, news, b, new(b, touch.Point, touch.Normal, touch.Velocity));
        if (touch.Alive) Tell(b, news, a, new(a, touch.Point, -touch.Normal, -touch.Velocity));
    }

    void Tell(Collider own, News news, Collider other, Contact? contact)
    {
        // Read before anyone is told, since a component may react by taking the collider out of
        // the simulation.
        var bodysObject = own.Simulated!.Object;
        Tell(own.Object, news, other, contact);
        if (!ReferenceEquals(bodysObject, own.Object)) Tell(bodysObject, news, other, contact);
    }

    void Tell(SceneObject item, News news, Collider other, Contact? contact)
    {
        // Counts by index because a component may add or remove others while it is being told,
        // which would break an enumeration of a list.
        for (var i = 0; i < item.Components.Count; i++)
        {
            var component = item.Components[i];
            if (component.Removed || !(contact == null ? component.Kind.HearsTriggers : component.Kind.HearsContacts)) continue;
            try
            {
                // A contact marks solid news. For triggers it is null, so the first three cases
                // fail and the last three apply.
                switch (news)
                {
                    case News.Began when contact is { } c: component.ContactBegan(c); break;
                    case News.Stayed when contact is { } c: component.ContactStayed(c); break;
                    case News.Ended when contact is { } c: component.ContactEnded(c); break;
                    case News.Began: component.TriggerEntered(other); break;
                    case News.Stayed: component.TriggerStayed(other); break;
                    case News.Ended: component.TriggerLeft(other); break;
                }
            }
            catch (Exception error)
            {
                // Caught for each component, so one failure neither silences the others nor stops
                // Tell halfway through closing the gaps in touches.
                run.Log.Error(component, error);
            }
        }
    }

    static bool HearsContacts(Collider collider) =>
        Hears(collider, static k => k.HearsContacts);

    static bool HearsTriggers(Collider collider) =>
        Hears(collider, static k => k.HearsTriggers);

    /// <summary>
    /// Asks the collider's own object and then that of its body, the same two that Tell addresses;
    /// change both together.
    /// </summary>
    static bool Hears(Collider collider, Func<ComponentKind, bool> hears)
    {
        foreach (var component in collider.Object.Components)
            if (hears(component.Kind)) return true;
        if (collider.Simulated!.Object is not { } above || ReferenceEquals(above, collider.Object)) return false;
        foreach (var component in above.Components)
            if (hears(component.Kind)) return true;
        return false;
    }

    enum News { Began, Stayed, Ended }
}
