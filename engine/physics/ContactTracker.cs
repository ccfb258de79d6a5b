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

    readonly Dictionary<long, Touch> known = [];
    readonly List<Touch> touches = [];
    readonly Stack<Touch> spare = [];
    readonly List<Collider> triggers = [];
    readonly List<IDynamicTreeProxy> near = [];
    int step;

    public void Watch(Collider trigger)
    {
        if (!triggers.Contains(trigger)) triggers.Add(trigger);
    }

    public void Step(List<SimulatedBody> bodies, DynamicTree tree)
    {
        step++;
        foreach (var simulated in bodies)
            if (simulated.Awake) FindContacts(simulated);
        triggers.RemoveAll(static t => !t.IsTrigger || t.Simulated == null);
        foreach (var trigger in triggers) FindInside(trigger, tree);
        Tell();
    }

    void FindContacts(SimulatedBody simulated)
    {
        foreach (var arbiter in simulated.Rigid.Contacts)
        {
            var (first, second) = ((SimulatedBody)arbiter.Body1.Tag!, (SimulatedBody)arbiter.Body2.Tag!);
            if (ReferenceEquals(simulated, second) && first.Awake) continue;
            ref var data = ref arbiter.Handle.Data;
            var (a, b) = (first.ColliderOf(data.Key.Key1), second.ColliderOf(data.Key.Key2));
            if (!HearsContacts(a) && !HearsContacts(b)) continue;
            var touch = Find(a, b);
            if (touch.Seen == step) continue;
            touch.Seen = step;
            ref var contact = ref UsedOne(ref data);
            touch.Point = first.Rigid.Position.ToNumerics() + contact.RelativePosition1.ToNumerics();
            if (first.MeetsAllDepths || second.MeetsAllDepths) touch.Point.Z = simulated.Position.Z;
            touch.Normal = -contact.Normal.ToNumerics();
            touch.Velocity = first.SpeedBefore(touch.Point) - second.SpeedBefore(touch.Point);
        }
    }

    static ref ContactData.Contact UsedOne(ref ContactData data)
    {
        var used = data.UsageMask | data.UsageMask >> 4;
        if ((used & ContactData.MaskContact0) != 0) return ref data.Contact0;
        if ((used & ContactData.MaskContact1) != 0) return ref data.Contact1;
        if ((used & ContactData.MaskContact2) != 0) return ref data.Contact2;
        return ref data.Contact3;
    }

    void FindInside(Collider trigger, DynamicTree tree)
    {
        var simulated = trigger.Simulated!;
        var heard = HearsTriggers(trigger);
        foreach (var shape in simulated.Rigid.Shapes)
        {
            if (!ReferenceEquals(simulated.ColliderOf(shape.ShapeId), trigger)) continue;
            near.Clear();
            tree.Query(near, shape.WorldBoundingBox);
            foreach (var proxy in near)
            {
                var otherShape = (RigidBodyShape)proxy;
                var other = PhysicsWorld.ColliderOf(otherShape);
                if (ReferenceEquals(other.Simulated, simulated) || simulated.Body is null && other.Simulated!.Body is null) continue;
                if (other.IsTrigger && other.Id < trigger.Id || !heard && !HearsTriggers(other) || !pairs.Meet(trigger, other)) continue;
                if (Overlap(shape, otherShape)) Find(trigger, other).Seen = step;
            }
        }
    }

    static bool Overlap(RigidBodyShape a, RigidBodyShape b)
    {
        var (one, two) = (a.RigidBody!, b.RigidBody!);
        return NarrowPhase.Overlap(a, b, one.Orientation, two.Orientation, one.Position, two.Position);
    }

    Touch Find(Collider a, Collider b)
    {
        var key = (long)a.Id << 32 | (uint)b.Id;
        if (known.TryGetValue(key, out var touch)) return touch;
        if (!spare.TryPop(out touch)) touch = new();
        (touch.A, touch.B, touch.IdA, touch.IdB, touch.Seen, touch.Told) = (a, b, a.Id, b.Id, 0, false);
        touch.Passes = a.IsTrigger || b.IsTrigger;
        known.Add(key, touch);
        touches.Add(touch);
        return touch;
    }

    void Tell()
    {
        var kept = 0;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            var goes = !touch.Alive;
            if (!goes)
            {
                var seen = touch.Seen == step;
                goes = !seen && (touch.Passes || !touch.Resting && step - touch.Seen > Patience);
                var news = goes ? News.Ended : touch.Told ? News.Stayed : News.Began;
                touch.Told = true;
                if (seen || goes) Tell(touch, news);
            }
            if (goes)
            {
                known.Remove((long)touch.IdA << 32 | (uint)touch.IdB);
                spare.Push(touch);
            }
            else touches[kept++] = touch;
        }
        touches.RemoveRange(kept, touches.Count - kept);
    }

    void Tell(Touch touch, News news)
    {
        var (a, b) = (touch.A, touch.B);
        if (touch.Passes)
        {
            Tell(a, news, b, null);
            if (touch.Alive) Tell(b, news, a, null);
            return;
        }
        Tell(a, news, b, new(a, b, touch.Point, touch.Normal, touch.Velocity));
        if (touch.Alive) Tell(b, news, a, new(b, a, touch.Point, -touch.Normal, -touch.Velocity));
    }

    void Tell(Collider own, News news, Collider other, Contact? contact)
    {
        var bodysObject = own.Simulated!.Object;
        Tell(own.Object, news, other, contact);
        if (!ReferenceEquals(bodysObject, own.Object)) Tell(bodysObject, news, other, contact);
    }

    void Tell(SceneObject item, News news, Collider other, Contact? contact)
    {
        for (var i = 0; i < item.Components.Count; i++)
        {
            var component = item.Components[i];
            if (component.Removed || !(contact == null ? component.Kind.HearsTriggers : component.Kind.HearsContacts)) continue;
            try
            {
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
                run.Log.Error(component, error);
            }
        }
    }

    static bool HearsContacts(Collider collider) =>
        Hears(collider, static k => k.HearsContacts);

    static bool HearsTriggers(Collider collider) =>
        Hears(collider, static k => k.HearsTriggers);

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
