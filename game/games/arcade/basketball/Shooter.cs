using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

public enum ShotState { Charging, Ready, DirectionAndPower }

/// <summary>Rolls balls in, one at a time, and throws them as the finger flicks: quickly means far, and where it ends is the aim.</summary>
public sealed class Shooter : Component
{
    const float OnSpot = 0.1f, Sight = 100;
    const float Fingertip = 0.25f; // small fingers miss

    /// <summary>Distance from the camera at which the place of the finger is taken.</summary>
    const float TargetZ = 12;

    /// <summary>Units a second.</summary>
    const float ShotPowerMin = 3, ShotPowerMax = 12;

    /// <summary>How much higher a ball aims, times its speed.</summary>
    const float OffsetY = 100;

    /// <summary>Seconds of the quickest and of the slowest flick. Small children need most of a second, and should hit.</summary>
    const float ShotTimeMin = 0.2f, ShotTimeMax = 1.6f;

    /// <summary>Back-spin.</summary>
    const float Torque = 30;

    /// <summary>How far behind the spot a ball comes in, and how hard it is pushed.</summary>
    const float OffsetZShotPoint = 1, PowerToRoll = 2;

    /// <summary>Seconds after which a ball that is never let go is taken away.</summary>
    const float TimeoutForShot = 5;

    public required Camera cameraForShooter;
    public required SceneObject ball, shotPoint;

    SceneObject? objBall;
    Body? ballRigidbody;
    float startTime;
    Vector2? touchPos;

    public float shotPower { get; private set; }
    public Vector3 direction { get; private set; }
    public ShotState state { get; private set; }

    /// <summary>The ball was tapped, and flies to where the next tap is.</summary>
    public bool IsAiming => IsOn && touchPos != null && !Run.Input.Holding;

    /// <summary>The ball that waits to be thrown.</summary>
    public SceneObject? Ball => objBall != null ? objBall : null;

    protected override void Wake()
    {
        Run.Physics.Ignore(ShotBall.Waiting, ShotBall.Flying);
        Run.Physics.Ignore(ShotBall.Waiting, ShotBall.Down);
        Run.Physics.Ignore(ShotBall.Flying, ShotBall.Down);
    }

    protected override void Update()
    {
        if (state == ShotState.DirectionAndPower)
        {
            Release();
            return;
        }
        if (state == ShotState.Charging) Charge();
        Touch();
    }

    /// <summary>The ball lies still on its spot, also while it is being flicked.</summary>
    protected override void PhysicsUpdate()
    {
        if (state != ShotState.Charging && objBall != null) (ballRigidbody!.Velocity, ballRigidbody.Spin) = (Vector3.Zero, Vector3.Zero);
    }

    void Charge()
    {
        var spot = shotPoint.WorldPosition;
        if (objBall == null)
        {
            var behind = Vector3.Transform(shotPoint.Position - new Vector3(0, 0, OffsetZShotPoint), shotPoint.ToWorld);
            objBall = ball.Copy(behind, shotPoint.WorldRotation);
            ballRigidbody = objBall.Find<Body>();
            ballRigidbody!.AddImpulse(Vector3.Transform(new(0, 0, PowerToRoll), shotPoint.WorldRotation));
        }
        if (Vector3.Distance(objBall.WorldPosition, spot) <= OnSpot) state = ShotState.Ready;
    }

    void Touch()
    {
        var pointer = Run.Input.MousePosition;
        if (touchPos is { } touched)
        {
            if (pointer == touched) return;
            (touchPos, startTime, state) = (null, Time.Now, ShotState.DirectionAndPower);
            return;
        }
        if (!Run.Input.Pressed || Run.Interface.IsTouched) return;
        var ray = cameraForShooter.RayAt(pointer);
        if (!Run.Physics.SweepBall(ray.Start, Fingertip, ray.Direction, out var hit, Sight, triggers: false)
            || hit.Object.Find<ShotBall>() is not { isActive: false } shot)
        {
            if (Ball is { } waiting) waiting.Get<ShotBall>().Beckon();
            return;
        }
        shot.ChangeActive();
        (touchPos, shotPower) = (pointer, 0);
    }

    void Release()
    {
        var elapsed = Time.Now - startTime;
        if (Run.Input.Released)
        {
            if (objBall != null) Shoot(objBall, elapsed);
        }
        else if (elapsed > TimeoutForShot)
        {
            if (objBall != null) objBall.Remove();
        }
        else
        {
            return;
        }
        (state, objBall) = (ShotState.Charging, null);
    }

    void Shoot(SceneObject thrown, float elapsed)
    {
        var slowness = Math.Clamp((elapsed - ShotTimeMin) / (ShotTimeMax - ShotTimeMin), 0, 1);
        shotPower = ShotPowerMax - slowness * (ShotPowerMax - ShotPowerMin);
        var aim = cameraForShooter.ScreenToWorld(Run.Input.MousePosition, TargetZ) + new Vector3(0, OffsetY / shotPower, 0);
        direction = Vector3.Normalize(aim - shotPoint.WorldPosition);
        ballRigidbody!.Velocity = direction * shotPower;
        ballRigidbody.AddTorque(-shotPoint.Right * Torque);
        thrown.Get<ShotBall>().Fly();
    }
}
