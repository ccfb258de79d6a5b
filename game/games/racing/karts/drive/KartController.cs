using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>
/// Moves a boat or a car. Four wheels carry it and brake it; drive, drag and turning act on its body in every physics step. Its driver sets
/// throttle and steering; pickups and obstacles speed it up, slow it down, or make it spin, wiggle and jump.
/// </summary>
public sealed class KartController : Component
{
    public const float metresToMiles = 1 / 1609.344f, secondsToHours = 3600;
    const float MilesAnHour = metresToMiles * secondsToHours; // one metre a second

    /// <summary>Seconds to the top speed.</summary>
    const float accelTime = 1;

    /// <summary>0 to 1.</summary>
    const float traction = 0.4f;

    /// <summary>How much it slows down without throttle, 0 to 1.</summary>
    const float decelerationSpeed = 0.5f;

    /// <summary>Degrees.</summary>
    public const float maxSteerAngle = 30;

    const float offRoadDrag = 2;
    const float airDrag = 0.5f;
    const float visualOversteerAmount = 0.2f;
    const float wiggleMaxAngle = 15;
    const float penaltyDrag = 10;

    const float Suspension = 0.1f, WheelGrip = 0.01f; // metres; part of full grip
    const float HoldsBelow = 10, BrakeTorque = 20; // miles an hour
    const float SlowestTurn = 0.1f; // squared metres a second
    const float LeanTime = 0.5f; // seconds
    const float Gravity = 9.81f;
    const string OffRoad = "OffRoad";

    Body physicsBody = null!;
    readonly Wheel[] wheelColliders = new Wheel[4];
    SceneObject steeringFL = null!, steeringFR = null!;
    float thrust, steer, engineThrust, currentMPH, visualOversteerVel;
    float spinTime, spinTimer, wiggleTime, wiggleTimer;
    float boostMPH, boostAccel, boostAmount, boostAmountVel, boostTimer, boostFadeTime;
    float penaltyAmount, penaltyAmountVel, penaltyTimer, penaltyFadeTime;

    /// <summary>Miles an hour.</summary>
    public float topSpeedMPH { get; set; } = 30;

    /// <summary>At 0.5 a full turn of the wheels turns the kart by 60 degrees a second, at 0 by half of that.</summary>
    public required float steerSpeed { get; init; }

    /// <summary>What is seen of it: turns in bends, spins and wiggles while the kart itself drives on.</summary>
    public required SceneObject body { get; init; }

    public required SceneObject wheelFL { get; init; }
    public required SceneObject wheelFR { get; init; }
    public required SceneObject wheelBL { get; init; }
    public required SceneObject wheelBR { get; init; }
    public float wheelRadiusFront { get; init; } = 0.5f;
    public float wheelRadiusBack { get; init; } = 0.6f;

    /// <summary>-1 to 1.</summary>
    public float Thrust
    {
        get => thrust;
        set => thrust = Math.Clamp(value, -1, 1);
    }

    /// <summary>-1 is left, 1 is right.</summary>
    public float Steering
    {
        get => steer;
        set => steer = Math.Clamp(value, -1, 1);
    }

    /// <summary>Forward speed; below 0 when it reverses.</summary>
    public float MPH => currentMPH;

    public bool IsGrounded { get; private set; } = true;
    public bool IsOffRoad { get; private set; }

    /// <summary>It lies on its back.</summary>
    public bool IsOverturned { get; private set; }

    /// <summary>Metres high; nothing in the air.</summary>
    public void Jump(float height)
    {
        if (IsGrounded) physicsBody.Velocity += new Vector3(0, MathF.Sqrt(2 * height * Gravity), 0);
    }

    public void SpeedBoost() => SpeedBoost(topSpeedMPH * 1.6f, accelTime * 0.25f, 1, 1);

    /// <summary>Ends a penalty.</summary>
    public void SpeedBoost(float boostTopSpeedMPH, float boostAccelTime, float boostTime, float fadeTime)
    {
        (boostMPH, boostAccel, boostAmount, boostAmountVel) = (boostTopSpeedMPH, boostAccelTime, 1, 0);
        (boostTimer, boostFadeTime, penaltyAmount) = (boostTime, fadeTime, 0);
    }

    public void SpeedPenalty() => SpeedPenalty(0.4f, 0.5f, 1);

    /// <summary>Ends a boost.</summary>
    public void SpeedPenalty(float amount, float penaltyTime, float fadeTime)
    {
        (penaltyAmount, penaltyAmountVel, penaltyTimer) = (amount, 0, penaltyTime);
        (penaltyFadeTime, boostAmount) = (fadeTime, 0);
    }

    /// <summary>Two whole turns.</summary>
    public void Spin(float time) => (spinTime, spinTimer) = (time, 0);

    public void Wiggle(float time) => (wiggleTime, wiggleTimer) = (time, 0);

    /// <summary>Three swings that get smaller, over a time from 0 to 1.</summary>
    public static float WiggleCurve(float t) => (2 * t * t * t - 3 * t * t + 1) * MathF.Sin(6 * MathF.PI * t);

    protected override void Start()
    {
        physicsBody = Get<Body>();
        CreateWheels();
        (steeringFL, steeringFR) = (SteeringPivot("SteeringFL", wheelFL), SteeringPivot("SteeringFR", wheelFR));
        var (front, back) = ((wheelFL.Position + wheelFR.Position) / 2, (wheelBL.Position + wheelBR.Position) / 2);
        physicsBody.CenterOfMass = (front + back) / 2 - new Vector3(0, (wheelRadiusFront + wheelRadiusBack) * 0.5f * 0.8f, 0);
    }

    protected override void PhysicsUpdate()
    {
        var speed = Vector3.Transform(physicsBody.Velocity, Quaternion.Conjugate(Object.WorldRotation));
        currentMPH = speed.Z * MilesAnHour;
        ProbeGround();
        IsOverturned = Object.Up.Y < 0;
        engineThrust = thrust * (1 - penaltyAmount * penaltyAmount);
        if (IsGrounded) ApplyThrust();
        ApplyDrag();
        ApplySteering(speed.Z);
        ApplyEffects();
        Roll(speed.Z / wheelRadiusFront, wheelFL, wheelFR);
        Roll(speed.Z / wheelRadiusBack, wheelBL, wheelBR);
    }

    /// <summary>All four are there before the first one wakes: they share the kart's weight.</summary>
    void CreateWheels()
    {
        SceneObject[] wheels = [wheelFL, wheelFR, wheelBL, wheelBR];
        for (var i = 0; i < wheels.Length; i++)
        {
            wheelColliders[i] = new() { Radius = i < 2 ? wheelRadiusFront : wheelRadiusBack, Travel = Suspension, Grip = WheelGrip };
            body.Children.Add(new SceneObject("WheelCollision")
            {
                Active = false, Position = body.FromWorld(wheels[i].WorldPosition),
                Components = { wheelColliders[i] },
            });
        }
        foreach (var wheel in wheelColliders) wheel.Object.Active = true;
    }

    /// <summary>Carries the steering turn; the wheel below it rolls.</summary>
    static SceneObject SteeringPivot(string name, SceneObject wheel)
    {
        var pivot = new SceneObject(name) { Position = wheel.Position, Rotation = wheel.Rotation };
        wheel.Parent!.Children.Add(pivot);
        wheel.SetParent(pivot);
        return pivot;
    }

    void ProbeGround()
    {
        var from = (wheelFL.WorldPosition + wheelFR.WorldPosition) / 2 - new Vector3(0, 0.5f, 1) * wheelRadiusFront;
        IsGrounded = Run.Physics.Raycast(from, -Vector3.UnitY, out var hit, 2 * wheelRadiusFront, triggers: false);
        if (IsGrounded) IsOffRoad = hit.Object.Tag == OffRoad;
    }

    void ApplyThrust()
    {
        var top = Between(topSpeedMPH, boostMPH, boostAmount);
        var time = MathF.Max(0.01f, Between(accelTime, boostAccel, boostAmount));
        var drives = currentMPH > top * -0.2f && currentMPH < top;
        if (drives) physicsBody.Velocity += Object.Forward * (top / MilesAnHour / time * engineThrust * Time.Delta);
        var rests = engineThrust == 0 && currentMPH < HoldsBelow;
        foreach (var wheel in wheelColliders) wheel.Brake = rests ? Math.Clamp((HoldsBelow - currentMPH) * decelerationSpeed, 0, 1) * BrakeTorque : 0;
    }

    void ApplyDrag()
    {
        var turn = Object.WorldRotation;
        var speed = Vector3.Transform(physicsBody.Velocity, Quaternion.Conjugate(turn));
        var rolling = Between(0.1f, 0.5f, traction) + Between(0, 5, decelerationSpeed) * (1 - MathF.Abs(engineThrust));
        if (IsOffRoad) rolling += offRoadDrag;
        var drag = new Vector3(speed.X * Between(1, 5, traction), 0, speed.Z * rolling);
        if (!IsGrounded) drag *= airDrag;
        drag *= Between(1, penaltyDrag, penaltyAmount);
        physicsBody.Velocity -= Vector3.Transform(drag, turn) * Time.Delta;
    }

    void ApplySteering(float forward)
    {
        var angle = steer * maxSteerAngle;
        steeringFL.Turn = steeringFR.Turn = new(0, angle, 0);
        if (!IsGrounded || physicsBody.Velocity.LengthSquared() <= SlowestTurn) return;
        if (forward < 0) angle = -angle;
        Object.WorldRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(angle * Time.Delta * (steerSpeed * 2 + 1)));
        body.Turn = new(0, Smooth.DampAngle(body.Turn.Y, angle * visualOversteerAmount, ref visualOversteerVel, LeanTime), 0);
    }

    void ApplyEffects()
    {
        if (wiggleTime > 0) TurnBody(wiggleMaxAngle * WiggleCurve(Passed(ref wiggleTime, ref wiggleTimer)));
        if (spinTime > 0)
        {
            var left = 1 - Passed(ref spinTime, ref spinTimer);
            TurnBody((1 - left * left) * 720);
        }
        Fade(ref boostAmount, ref boostAmountVel, ref boostTimer, boostFadeTime);
        Fade(ref penaltyAmount, ref penaltyAmountVel, ref penaltyTimer, penaltyFadeTime);
    }

    /// <summary>The part of an effect's time that is over; 0 in its last step, after which it ends.</summary>
    static float Passed(ref float time, ref float timer)
    {
        timer += Time.Delta;
        if (timer < time) return timer / time;
        time = 0;
        return 0;
    }

    void TurnBody(float yaw) => body.Turn = body.Turn with { Y = yaw };

    static void Fade(ref float amount, ref float speed, ref float timer, float seconds)
    {
        timer -= Time.Delta;
        if (timer < 0) amount = Smooth.Damp(amount, 0, ref speed, seconds);
    }

    static void Roll(float radians, SceneObject left, SceneObject right)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, radians * Time.Delta);
        left.Rotation *= turn;
        right.Rotation *= turn;
    }

    static float Between(float from, float to, float part) => from + (to - from) * Math.Clamp(part, 0, 1);
}
