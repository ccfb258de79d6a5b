using System.Numerics;
using Jitter2.Dynamics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// A rigid body: makes an object fall, roll and be pushed. Its shape are the colliders on the object and below it.
/// Setting the object's position moves the body.
/// </summary>
public sealed class Body : Component
{
    const float Degrees = MathF.PI / 180;

    SimulatedBody? simulated;
    Vector3 startVelocity, startSpin;

    internal SimulatedBody? Simulated => simulated;

    public Motion Motion { get; set { field = value; simulated?.Reshape(); } }
    public float Mass { get; set { field = value; simulated?.Reshape(); } } = 1;

    /// <summary>How much of the world's gravity acts: 0 floats, -1 rises.</summary>
    public float GravityFactor { get; set { field = value; Rouse(); } } = 1;

    /// <summary>Part of the speed that is lost in a second.</summary>
    public float Drag { get; set { field = value; simulated?.ApplySettings(); } }

    /// <summary>Part of the spin that is lost in a second.</summary>
    public float SpinDrag { get; set { field = value; simulated?.ApplySettings(); } } = 0.05f;

    /// <summary>A pile falls asleep when all in it have lain still for so many seconds; an early sleep is cheap.</summary>
    public float SleepsAfter { get; set { field = value; simulated?.ApplySettings(); } } = 1;

    /// <summary>Directions in which it never moves or turns by itself.</summary>
    public LockedAxes Locked
    {
        get;
        set
        {
            var changed = field ^ value;
            field = value;
            if (changed != 0) simulated?.ApplySettings();
            if ((changed & LockedAxes.AllDepths) != 0) simulated?.Reshape();
        }
    }

    /// <summary>
    /// Continuous collision detection at every speed, so that it never sinks into a thing or misses its edge. Without it that begins
    /// only when one step takes the body further than its own radius, or it spins wildly.
    /// </summary>
    public bool Fast { get; set; }

    /// <summary>The point that it turns about, along its object's axes and in units of the world; unless given, the middle of its colliders.</summary>
    public Vector3? CenterOfMass { get; set { field = value; simulated?.Reshape(); } }

    /// <summary>The inertia tensor: how hard it is to turn about each of its own axes; unless given, that follows from its colliders and mass.</summary>
    public Vector3? Inertia { get; set { field = value; simulated?.Reshape(); } }

    /// <summary>Units per second.</summary>
    public Vector3 Velocity
    {
        get => simulated?.Rigid.Velocity.ToNumerics() ?? startVelocity;
        set
        {
            if (!value.IsFinite()) Run.Physics.Refuse(this, "velocity");
            else if (simulated == null) startVelocity = value;
            else if (Motion != Motion.Fixed) simulated.Rigid.Velocity = value.ToJitter();
        }
    }

    /// <summary>Degrees per second about each axis of the world.</summary>
    public Vector3 Spin
    {
        get => simulated?.Rigid.AngularVelocity.ToNumerics() / Degrees ?? startSpin;
        set
        {
            if (!value.IsFinite()) Run.Physics.Refuse(this, "spin");
            else if (simulated == null) startSpin = value;
            else if (Motion != Motion.Fixed) simulated.Rigid.AngularVelocity = (value * Degrees).ToJitter();
        }
    }

    /// <summary>Lies still and costs nothing until something touches it.</summary>
    public bool Asleep
    {
        get => simulated is { Rigid.IsActive: false };
        set
        {
            if (value) (Velocity, Spin) = (Vector3.Zero, Vector3.Zero);
            simulated?.Rigid.SetActivationState(!value);
        }
    }

    internal Vector3 GravityNow => Run.Physics.Gravity * GravityFactor;

    /// <summary>A push that lasts one physics step; call it in every <c>PhysicsUpdate</c> for a lasting one.</summary>
    public void AddForce(Vector3 force, Vector3? at = null) => AddImpulse(force * (float)Time.PhysicsStep, at);

    /// <summary>A blow: speed changes at once by impulse / mass.</summary>
    public void AddImpulse(Vector3 impulse, Vector3? at = null)
    {
        Run.Physics.TakeChanges();
        if (!impulse.IsFinite()) Run.Physics.Refuse(this, "impulse");
        else if (simulated == null) startVelocity += impulse / Mass;
        else if (Motion != Motion.Dynamic) return;
        else if (at is { } point) simulated.Rigid.ApplyImpulse(impulse.ToJitter(), point.ToJitter());
        else simulated.Rigid.ApplyImpulse(impulse.ToJitter());
    }

    /// <summary>A turning push that lasts one physics step.</summary>
    public void AddTorque(Vector3 torque)
    {
        Run.Physics.TakeChanges();
        if (simulated == null || Motion != Motion.Dynamic || !torque.IsFinite()) return;
        var change = Jitter2.LinearMath.JVector.Transform(torque.ToJitter(), simulated.Rigid.Data.InverseInertiaWorld);
        simulated.Rigid.AngularVelocity += change * (float)Time.PhysicsStep;
    }

    /// <summary>A blow away from a point, weaker with distance, none from <paramref name="radius"/> on.</summary>
    /// <param name="lift">Moves the blast this far down, so that things fly up.</param>
    public void AddBlast(float strength, Vector3 from, float radius, float lift = 0)
    {
        var place = Object.WorldPosition;
        var weight = radius <= 0 ? 1 : 1 - Vector3.Distance(place, from) / radius;
        if (weight <= 0) return;
        var away = place - from + new Vector3(0, lift, 0);
        AddImpulse((away.LengthSquared() < 1e-8f ? Vector3.UnitY : Vector3.Normalize(away)) * (strength * weight));
    }

    protected internal override void SwitchedOn()
    {
        simulated = Run.Physics.Add(this);
        Velocity = startVelocity;
        Spin = startSpin;
    }

    protected internal override void SwitchedOff()
    {
        (startVelocity, startSpin) = (Vector3.Zero, Vector3.Zero);
        if (simulated != null) Run.Physics.Remove(simulated);
        simulated = null;
    }

    internal MotionAxes AllowedMotion => MotionAxes.All & ~(MotionAxes)(int)(Locked & ~LockedAxes.AllDepths);

    void Rouse() => simulated?.Rigid.SetActivationState(true);
}
