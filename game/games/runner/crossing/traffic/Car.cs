using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>A toy car that drives along its road, pushes on, crashes, gets up and drives on.</summary>
public sealed class Car : Component
{
    /// <summary>The tag of every car.</summary>
    public const string Name = "Car";

    const float Upright = 5; // degrees that it may lean and still drive on
    const float TimeAfterCollision = 1; // seconds before it drives on, once it stands
    const float LeavesAfterBlast = 3, LeavesAfterThrownCar = 1.5f; // seconds
    const float Closest = 0.1f; // units; nearer cars are pushed no harder

    Body body = null!;
    Animator? anim;
    CarManager carManager = null!;
    ExplodeParticle carHit = null!;
    LockedAxes locked;
    Vector3 spawnPos;
    float time, leavesAt;

    /// <summary>Units a second; below 0 it drives to the left.</summary>
    public float Speed { get; set; }

    /// <summary>Height from which it looks ahead.</summary>
    public required float EyeHeight { get; init; }

    /// <summary>Units from where it came in to where it leaves.</summary>
    public required float LongestWay { get; init; }

    /// <summary>The baby or a blast makes it tumble freely.</summary>
    public required bool BreaksLoose { get; init; }

    /// <summary>It has crashed and does not drive.</summary>
    public bool Collided { get; private set; }

    /// <summary>Was thrown by a blast, or ran into a car that was.</summary>
    public bool IsAffectedByExplosion { get; private set; }

    protected override void Wake()
    {
        (body, anim, carManager) = (Get<Body>(), Object.FindBelow<Animator>(), Scenes.Get<CarManager>());
        carHit = Scenes.Get("CarHit").Get<ExplodeParticle>();
        locked = body.Locked;
        Get<ViewWatcher>().Vanished = () => Object.Active = false;
    }

    protected override void SwitchedOn()
    {
        (spawnPos, time, leavesAt) = (Object.WorldPosition, Time.Now, float.PositiveInfinity);
        (Collided, IsAffectedByExplosion) = (false, false);
        body.Locked = locked;
    }

    protected override void PhysicsUpdate()
    {
        if (!Collided) Drive();
        else if (!carManager.Accident && IsUpright && Time.Now - time > TimeAfterCollision && !IsAffectedByExplosion) Crash(false);
        if (Time.Now >= leavesAt || Vector3.Distance(Object.WorldPosition, spawnPos) > LongestWay) Object.Active = false;
    }

    protected override void ContactBegan(Contact contact)
    {
        var isPlayer = contact.Object.Tag == "Player";
        if (!isPlayer && contact.Object.Tag != Name) return;
        Get<AudioSource>().Play();
        carHit.Explode(contact.Point);
        if (isPlayer)
        {
            contact.Object.Get<RudIvevaer>().Hit(new(-contact.Normal.X, 0, -contact.Normal.Z));
            carManager.Accident = true;
            BreakLoose();
        }
        else if (contact.Object.Find<Car>() is { IsAffectedByExplosion: true }) Leave(LeavesAfterThrownCar);
        Crash(true);
    }

    public void AffectedByExplosion()
    {
        BreakLoose();
        Leave(LeavesAfterBlast);
        Crash(true);
    }

    bool IsUpright => MathF.Abs(Smooth.AngleBetween(0, Object.Turn.Z)) < Upright;

    void Drive()
    {
        var ahead = new Vector3(MathF.Sign(Speed), 0, 0);
        var pace = body.Velocity.Length();
        if (!Run.Physics.Raycast(Object.WorldPosition + new Vector3(0, EyeHeight, 0), ahead, out var hit, pace, triggers: false))
        {
            if (pace > MathF.Abs(Speed)) body.Velocity = new(Speed, 0, 0);
            else body.Velocity += new Vector3(Speed * Time.Delta, 0, 0);
        }
        else if (hit.Object.Tag == Name) body.AddForce(new(Speed / MathF.Max(hit.Distance, Closest), 0, 0));
    }

    void Crash(bool crashed)
    {
        Collided = crashed;
        if (crashed) time = Time.Now;
        anim?.Set("Accident", crashed);
    }

    void Leave(float after)
    {
        IsAffectedByExplosion = true;
        leavesAt = MathF.Min(leavesAt, Time.Now + after);
    }

    void BreakLoose()
    {
        if (BreaksLoose) body.Locked = LockedAxes.None;
    }
}
