using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>The toy on which a finger was laid follows it through the pit. Meanwhile the view stays as it is.</summary>
public sealed class ToyHand : Component
{
    const float DragStart = 0.02f; // part of the picture's height: until then it is a tap
    const float Lift = 2.2f; // units: above the other toys
    const float Lag = 0.08f, Fastest = 14, Throw = 7; // seconds, units a second

    public required Camera Eye { get; init; }

    /// <summary>How far from the middle a toy is carried: to either side, up, and to the front and the back.</summary>
    public required Vector3 Room { get; init; }

    LookPad? lookPad;
    Body? held;
    Vector2 start;
    bool drags;

    public void Take(Body toy)
    {
        LetGo();
        (held, start) = (toy, Run.Input.MousePosition);
        lookPad = Scenes.Find<LookPad>();
        lookPad?.Enabled = false;
    }

    protected override void Update()
    {
        if (held == null) return;
        if (!Run.Input.Holding) LetGo();
        else drags |= Vector2.Distance(start, Run.Input.MousePosition) > DragStart * Run.Screen.Height;
    }

    protected override void PhysicsUpdate()
    {
        if (held == null || !drags) return;
        held.GravityFactor = 0;
        held.Velocity = Slower((Object.PointToWorld(Place()) - held.Object.WorldPosition) / Lag, Fastest);
    }

    protected override void SwitchedOff() => LetGo();

    void LetGo()
    {
        if (held == null) return;
        if (drags) (held.GravityFactor, held.Velocity) = (1, Slower(held.Velocity, Throw));
        (held, drags) = (null, false);
        lookPad?.Enabled = true;
    }

    /// <summary>Below the finger: over the ground, and up along the back where the finger points beyond it.</summary>
    Vector3 Place()
    {
        var ray = Eye.RayAt(Run.Input.MousePosition);
        var place = Meets(new(0, Lift, 0), Object.Up);
        if (place == null || place.Value.Z > Room.Z) place = Meets(new(0, 0, Room.Z), Object.Forward);
        return Vector3.Clamp(place ?? Vector3.Zero, -Room with { Y = Lift }, Room);

        Vector3? Meets(Vector3 point, Vector3 normal) => ray.Meets(Object.PointToWorld(point), normal) is { } met ? Object.FromWorld(met) : null;
    }

    static Vector3 Slower(Vector3 speed, float most) => speed.Length() > most ? speed * (most / speed.Length()) : speed;
}
