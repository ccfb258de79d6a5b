/*
 * Answers rays, sweeps and overlaps from the library's tree of shapes. Each query first calls
 * Prepare, which takes in pending changes and stores what is asked for in fields; Counts reads
 * those fields when the tree offers a shape. The filters and the candidate list are shared, so
 * queries must not overlap one another, and CreateFilters has to run before the first cast.
 * Queries made for a body set asking after Prepare, so that the body does not find itself.
 */
using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>
/// Questions about what is where. They see objects that were moved, switched or made earlier in the same frame.
/// <c>layers</c> has a bit for each layer that counts; triggers count unless left out.
/// </summary>
public sealed partial class PhysicsWorld
{
    const float Farthest = 100_000;

    /// <summary>
    /// Scratch space, cleared before each use; what it holds means nothing once a query has
    /// returned.
    /// </summary>
    readonly List<IDynamicTreeProxy> candidates = [];
    DynamicTree.RayCastFilterPre rayFilter = null!;
    DynamicTree.RayCastFilterPost outsideRay = null!;
    DynamicTree.SweepCastFilterPre sweepFilter = null!;
    int askedLayers;
    bool askedTriggers;
    SimulatedBody? asking;

    /// <summary>The bit of one layer, for queries: <c>LayerBit(8) | LayerBit(9)</c>.</summary>
    public static int LayerBit(int layer) => 1 << layer;

    /// <summary>The nearest collider that a ray meets. One that the ray starts in does not count.</summary>
    public bool Raycast(Vector3 from, Vector3 direction, out Hit hit, float length = Farthest, int layers = -1, bool triggers = true)
    {
        hit = default;
        // Normalizes the direction, so distances are in units: (0, 0, 5) becomes (0, 0, 1), and a
        // hit at distance 3 lies 3 units away.
        if (!Prepare(ref direction, layers, triggers)) return false;
        if (!Jitter.DynamicTree.RayCast(from.ToJitter(), direction.ToJitter(), length, rayFilter, outsideRay,
            out var proxy, out var normal, out var distance)) return false;
        hit = new(ColliderOf((RigidBodyShape)proxy!), from + direction * distance, normal.ToNumerics(), distance);
        return true;
    }

    /// <summary>Every collider that a ray meets, nearest first.</summary>
    public int Raycast(Vector3 from, Vector3 direction, List<Hit> hits, float length = Farthest, int layers = -1)
    {
        hits.Clear();
        if (!Prepare(ref direction, layers, triggers: true)) return 0;
        candidates.Clear();
        Jitter.DynamicTree.Query(candidates, from.ToJitter(), direction.ToJitter());
        foreach (var proxy in candidates)
        {
            var shape = (RigidBodyShape)proxy;
            // This tree query takes neither filter nor length, so layers, start and reach are
            // checked here by hand.
            if (!Counts(proxy) || !shape.RayCast(from.ToJitter(), direction.ToJitter(), out var normal, out var distance)) continue;
            if (distance <= 0 || distance > length) continue;
            var hit = new Hit(ColliderOf(shape), from + direction * distance, normal.ToNumerics(), distance);
            // Sorts while inserting: with hits at 2 and 5, one at 3 moves past the 5 and lands
            // between them. Equal distances stay in the order found.
            var place = hits.Count;
            while (place > 0 && hits[place - 1].Distance > distance) place--;
            hits.Insert(place, hit);
        }
        return hits.Count;
    }

    /// <summary>A sphere cast: what a ball meets first on its way.</summary>
    public bool SweepBall(Vector3 from, float radius, Vector3 direction, out Hit hit, float length = Farthest, int layers = -1, bool triggers = true)
    {
        hit = default;
        return Prepare(ref direction, layers, triggers) && Cast(SupportPrimitives.CreateSphere(radius), Quaternion.Identity, from, direction, length, out hit);
    }

    /// <summary>Fills the list with the colliders that a ball touches.</summary>
    public int OverlapBall(Vector3 at, float radius, List<Collider> found, int layers = -1, bool triggers = true) =>
        Overlap(SupportPrimitives.CreateSphere(MathF.Max(radius, 1e-4f)), new(radius), Quaternion.Identity, at, found, layers, triggers);

    /// <summary>Fills the list with the colliders that a box touches.</summary>
    public int OverlapBox(Vector3 at, Vector3 size, List<Collider> found, Quaternion? rotation = null) =>
        Overlap(SupportPrimitives.CreateBox((size / 2).ToJitter()), new(size.Length() / 2), rotation ?? Quaternion.Identity, at, found);

    /// <summary>Throws every dynamic body around a point away from it.</summary>
    public void Blast(Vector3 from, float radius, float strength, float lift = 0, int layers = -1)
    {
        // A body with three colliders in the ball is found three times; Distinct lets it be thrown
        // once. Colliders without a body give null and are passed over.
        var found = new List<Collider>();
        OverlapBall(from, radius, found, layers, triggers: false);
        foreach (var body in found.Select(static c => c.Body).Distinct())
            if (body != null) body.AddBlast(strength, from, radius, lift);
    }

    /// <summary>What a body would touch first on its way, leaving out itself, triggers and ignored layers.</summary>
    internal bool Sweep<T>(SimulatedBody own, T form, Vector3 from, Vector3 direction, float length, out Hit hit) where T : ISupportMappable
    {
        hit = default;
        if (own.Gone || !Prepare(ref direction, pairs.MetBy(own.Object.Layer), triggers: false)) return false;
        // Only after Prepare, which resets it to null.
        asking = own;
        return Cast(form, Quaternion.Identity, from, direction, length, out hit);
    }

    /// <summary>How a body that stands in others gets out of them the shortest way.</summary>
    internal Vector3 WayOut<T>(SimulatedBody own, T form, Vector3 at, float reach) where T : ISupportMappable
    {
        // Prepare insists on a usable direction; this one only satisfies it and is not used
        // further.
        var any = Vector3.UnitY;
        if (!Prepare(ref any, pairs.MetBy(own.Object.Layer), triggers: false)) return Vector3.Zero;
        asking = own;
        candidates.Clear();
        Jitter.DynamicTree.Query(candidates, new JBoundingBox((at - new Vector3(reach)).ToJitter(), (at + new Vector3(reach)).ToJitter()));
        // Each shape is tested from where the earlier ones have already pushed the form. Two floor
        // pieces, each 0.1 deep, thus give 0.1 and not 0.2, as the second finds no depth left.
        var way = Vector3.Zero;
        foreach (var proxy in candidates)
        {
            var shape = (RigidBodyShape)proxy;
            if (!Counts(proxy)) continue;
            var met = NarrowPhase.Collision(form, shape, JQuaternion.Identity, shape.RigidBody!.Orientation,
                (at + way).ToJitter(), shape.RigidBody.Position, out _, out _, out var normal, out var depth);
            if (met && depth > 0) way -= normal.ToNumerics() * depth;
        }
        return way;
    }

    internal bool RayFrom(SimulatedBody own, Vector3 from, Vector3 direction, float length, out Hit hit)
    {
        hit = default;
        if (own.Gone || !Prepare(ref direction, pairs.MetBy(own.Object.Layer), triggers: false)) return false;
        asking = own;
        if (!Jitter.DynamicTree.RayCast(from.ToJitter(), direction.ToJitter(), length, rayFilter, outsideRay,
            out var proxy, out var normal, out var distance)) return false;
        // Found flips the normal, as sweeps need. A ray's normal already points away from the
        // surface, so it is negated here to come out unchanged.
        return Found(proxy!, (from + direction * distance).ToJitter(), -normal, distance, out hit);
    }

    /// <summary>
    /// Relies on the Tag of each rigid body holding its SimulatedBody, which knows the collider of
    /// each shape id.
    /// </summary>
    internal static Collider ColliderOf(RigidBodyShape shape) => ((SimulatedBody)shape.RigidBody!.Tag!).ColliderOf(shape.ShapeId);

    /// <summary>Made once, so that asking allocates nothing.</summary>
    void CreateFilters()
    {
        rayFilter = Counts;
        sweepFilter = Counts;
        outsideRay = static result => result.Lambda > 0;
    }

    /// <summary>
    /// Layer 3 is bit 8, so it passes layers 8 or 12 but not 4; -1 has every bit set. With asking
    /// null, the first test rejects only a collider that has no Simulated.
    /// </summary>
    bool Counts(IDynamicTreeProxy proxy)
    {
        var collider = ColliderOf((RigidBodyShape)proxy);
        return !ReferenceEquals(collider.Simulated, asking) && (askedLayers & 1 << collider.Object.Layer) != 0 && (askedTriggers || !collider.IsTrigger);
    }

    /// <summary>
    /// TakeChanges comes first, so the query sees the current state and jitter is checked after it.
    /// False means there is nothing to ask: no world yet, or a direction that is not finite or is
    /// shorter than about a millionth.
    /// </summary>
    bool Prepare(ref Vector3 direction, int layers, bool triggers)
    {
        TakeChanges();
        (askedLayers, askedTriggers, asking) = (layers, triggers, null);
        if (jitter == null || !direction.IsFinite() || direction.LengthSquared() < 1e-12f) return false;
        direction = Vector3.Normalize(direction);
        return true;
    }

    bool Cast<T>(T form, Quaternion rotation, Vector3 from, Vector3 direction, float length, out Hit hit) where T : ISupportMappable
    {
        hit = default;
        return Jitter.DynamicTree.SweepCast(form, rotation.ToJitter(), from.ToJitter(), direction.ToJitter(), length,
            sweepFilter, null, out var proxy, out _, out var point, out var normal, out var distance) && Found(proxy!, point, normal, distance, out hit);
    }

    /// <summary>
    /// Returns true so that callers can chain it after a successful cast. The sweep's normal points
    /// into what was hit and is turned round here.
    /// </summary>
    static bool Found(IDynamicTreeProxy proxy, JVector point, JVector normal, float distance, out Hit hit)
    {
        hit = new(ColliderOf((RigidBodyShape)proxy), point.ToNumerics(), -normal.ToNumerics(), distance);
        return true;
    }

    /// <summary>
    /// The reach is half the size of the search box, which is not rotated. For a turned box it is
    /// therefore half the diagonal: size (2, 2, 1) has length 3 and reaches 1.5 each way.
    /// </summary>
    int Overlap<T>(T form, Vector3 reach, Quaternion rotation, Vector3 at, List<Collider> found, int layers = -1, bool triggers = true)
        where T : ISupportMappable
    {
        found.Clear();
        var any = Vector3.UnitY;
        if (!Prepare(ref any, layers, triggers) || !at.IsFinite()) return 0;
        candidates.Clear();
        Jitter.DynamicTree.Query(candidates, new JBoundingBox((at - reach).ToJitter(), (at + reach).ToJitter()));
        foreach (var proxy in candidates)
        {
            var shape = (RigidBodyShape)proxy;
            var body = shape.RigidBody!;
            // A collider can have many shapes, a landscape one for each triangle; once found, it
            // is neither tested nor listed again.
            if (!Counts(proxy) || found.Contains(ColliderOf(shape))) continue;
            if (NarrowPhase.Overlap(form, shape, rotation.ToJitter(), body.Orientation, at.ToJitter(), body.Position)) found.Add(ColliderOf(shape));
        }
        return found.Count;
    }
}
