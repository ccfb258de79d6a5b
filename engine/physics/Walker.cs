using System.Numerics;
using Jitter2.Collision;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// A character controller: moves a figure by rules without letting it pass through anything. It slides along walls, climbs steps and stands
/// on the ground. Its size is that of the <see cref="CapsuleCollider"/> beside it:
/// <c>new CapsuleCollider { Height = 1.8f }, new Body { Motion = Motion.Kinematic }, new Walker()</c>.
/// </summary>
public sealed class Walker : Component
{
    /// <summary>Gap that is kept to everything.</summary>
    const float Skin = 0.01f;
    const int Corners = 4;

    /// <summary>Edges up to this height are climbed.</summary>
    const float StepHeight = 0.3f;

    /// <summary>Cosine of the slope from which on ground is a wall: 45 degrees.</summary>
    const float SteepestGround = 0.7071f;

    CapsuleCollider capsule = null!;
    Body body = null!;

    /// <summary>The last move ended on the ground.</summary>
    public bool IsGrounded { get; private set; }

    /// <summary>Told about each thing that stops or turns a move.</summary>
    public Action<Hit>? Touched { get; set; }

    protected internal override void Wake() => (capsule, body) = (Get<CapsuleCollider>(), Get<Body>());

    /// <summary>Goes this way as far as possible. Falling is part of the way: add gravity to it.</summary>
    public void Move(Vector3 way)
    {
        if (body.Simulated is not { } simulated || !way.IsFinite()) return;
        var scale = Object.WorldScale;
        var radius = capsule.Radius * MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Z));
        var straight = MathF.Max(0, capsule.Height * MathF.Abs(scale.Y) / 2 - radius);
        var form = SupportPrimitives.CreateCapsule(radius, straight);
        var start = Object.PointToWorld(capsule.Offset);
        // With a gap, for whatever it touches would stop it in every direction.
        var wider = SupportPrimitives.CreateCapsule(radius + Skin / 2, straight);
        var at = start + Run.Physics.WayOut(simulated, wider, start, radius + straight + Skin);

        var aside = way with { Y = 0 };
        var climb = IsGrounded && aside != Vector3.Zero ? StepHeight : 0;
        var risen = Go(simulated, form, ref at, Vector3.UnitY, MathF.Max(0, way.Y) + climb, out _);
        Slide(simulated, form, ref at, aside);
        var down = MathF.Max(0, -way.Y) + MathF.Min(climb, risen);
        // Going downhill it keeps to the ground instead of hopping from step to step.
        var ground = (Hit?)null;
        if (!IsGrounded || way.Y > 0 || !Reach(simulated, form, ref at, down + StepHeight, out ground))
            Go(simulated, form, ref at, -Vector3.UnitY, down, out ground);
        IsGrounded = ground is { } floor && (IsFlat(floor) || IsEdge(simulated, floor));

        Object.WorldPosition += at - start;
    }

    bool IsFlat(Hit ground) => ground.Normal.Y >= SteepestGround;

    /// <summary>Round feet on the edge of a step: what counts is the ground behind the edge.</summary>
    bool IsEdge(SimulatedBody simulated, Hit edge)
    {
        const float near = 0.03f;
        var behind = edge.Point - Vector3.Normalize(edge.Normal with { Y = 0 }) * near + new Vector3(0, near, 0);
        return edge.Normal.Y > 0 && Run.Physics.RayFrom(simulated, behind, -Vector3.UnitY, 2 * near, out var ground) && IsFlat(ground);
    }

    bool Reach(SimulatedBody simulated, SupportPrimitives.Capsule form, ref Vector3 at, float depth, out Hit? ground)
    {
        var from = at;
        Go(simulated, form, ref at, -Vector3.UnitY, depth, out ground);
        if (ground == null) at = from;
        return ground != null;
    }

    void Slide(SimulatedBody simulated, SupportPrimitives.Capsule form, ref Vector3 at, Vector3 way)
    {
        for (var i = 0; i < Corners && way.LengthSquared() > 1e-10f; i++)
        {
            var length = way.Length();
            var gone = Go(simulated, form, ref at, way / length, length, out var wall);
            if (wall is not { } hit) return;
            var normal = hit.Normal with { Y = 0 };
            if (normal.LengthSquared() < 1e-8f) return;
            normal = Vector3.Normalize(normal);
            way *= 1 - gone / length;
            way -= normal * MathF.Min(0, Vector3.Dot(way, normal));
        }
    }

    /// <summary>Goes straight on up to the first thing, and tells about it.</summary>
    float Go(SimulatedBody simulated, SupportPrimitives.Capsule form, ref Vector3 at, Vector3 direction, float length, out Hit? met)
    {
        met = null;
        if (length <= 0) return 0;
        if (Run.Physics.Sweep(simulated, form, at, direction, length + Skin, out var hit))
        {
            met = hit;
            length = Math.Clamp(hit.Distance - Skin, 0, length);
            Touched?.Invoke(hit);
        }
        at += direction * length;
        return length;
    }
}
