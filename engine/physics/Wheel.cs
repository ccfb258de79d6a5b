using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>A raycast wheel: carries a dynamic body on a spring, rolls forwards and holds sideways. Engines push the body itself.</summary>
public sealed class Wheel : Component
{
    /// <summary>The spring: swings a second, and how soon they end.</summary>
    const float Swings = 3, Calm = 0.6f;

    /// <summary>Part of the sideways speed that full grip takes in one step; more would make the body tremble.</summary>
    const float Hold = 0.6f;

    Body body = null!;
    int wheels;

    public float Radius { get; set; } = 0.3f;

    /// <summary>How far the wheel can move up and down.</summary>
    public float Travel { get; set; } = 0.15f;

    /// <summary>0 slides sideways as on ice, 1 keeps its track.</summary>
    public float Grip { get; set; } = 1;

    /// <summary>Force against rolling.</summary>
    public float Brake { get; set; }

    protected internal override void Wake()
    {
        body = Object.GetAbove<Body>();
        wheels = body.Object.AllBelow<Wheel>(alsoInactive: true).Count();
    }

    protected internal override void PhysicsUpdate()
    {
        var (mount, up) = (Object.WorldPosition, Object.Up);
        if (body.Simulated is not { } simulated || !Run.Physics.RayFrom(simulated, mount + up * Radius, -up, 2 * Radius + Travel, out var ground)) return;
        var pressed = 2 * Radius + Travel - ground.Distance;

        var mass = body.Mass / wheels;
        var speed = simulated.SpeedAtStart(mount);
        var stiffness = MathF.Tau * Swings;
        var push = mass * (stiffness * stiffness * pressed - 2 * Calm * stiffness * Vector3.Dot(speed, up));
        if (push > 0) body.AddForce(up * push, mount);

        // At the height of the body's middle, so that bends don't tip it over.
        var hold = mount + up * Vector3.Dot(body.Object.WorldPosition - mount, up);
        var right = Object.Right;
        body.AddImpulse(right * (-Vector3.Dot(speed, right) * mass * Hold * Math.Clamp(Grip, 0, 1)), hold);
        var forward = Vector3.Dot(speed, Object.Forward);
        var most = mass * MathF.Abs(forward);
        body.AddImpulse(Object.Forward * (-MathF.Sign(forward) * MathF.Min(Brake * Time.Delta, most)), hold);
    }
}
