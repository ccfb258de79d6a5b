using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>
/// The player of both endless games: a hero that flies to the right, or with <see cref="TopDownRacer"/> a car seen from above. Places are
/// those within the parent, where x leads along the way, y across it and z away from the viewer.
/// </summary>
public sealed partial class TwoDEndlessPlayerControl : Component
{
    const int MetresPerStep = 100;
    const float TiltPerUnit = 10; // degrees for each unit that it steers
    const float BoostFactor = 1.5f;
    const float GroundRadius = 0.1f;
    const float SafeHeight = -2; // where it goes on after an end
    const float FullFlame = 300, SmallFlame = 75; // particles a second

    /// <summary>Units a second at the start.</summary>
    public const float forwardMovementSpeed = 3;

    /// <summary>Seconds that a boost lasts.</summary>
    const float boostime = 3;

    readonly List<Collider> ground = [];

    public bool TopDownRacer { get; init; }

    /// <summary>The upward force of the flight, and how fast it steers, in units a second.</summary>
    public float jetpackForce { get; init; } = 75;

    /// <summary>Touching the floor is no harm.</summary>
    public bool canGround { get; init; }

    /// <summary>The heights that steering can reach.</summary>
    public required float maximumYPosition { get; init; }
    public required float minimumYPosition { get; init; }

    /// <summary>How far it tilts, in degrees; downwards below 0.</summary>
    public required float maximumUpRotation { get; init; }
    public required float maximumDownRotation { get; init; }

    /// <summary>Where the feet are, and the layers that they can stand on.</summary>
    public SceneObject? groundCheckTransform { get; init; }
    public int groundCheckLayerMask { get; init; }

    public bool UseJetPack { get; init; }
    public Particles? jet { get; init; }

    /// <summary>Shown in the air only.</summary>
    public List<SceneObject> Trails { get; init; } = [];

    /// <summary>What streams out during a run.</summary>
    public List<Particles> extusiasts { get; init; } = [];

    public string obstacletag { get; init; } = Tags.Obstacle;

    public required Body rigid { get; init; }

    /// <summary>The hero as it is seen. Its animator knows <see cref="Runs"/>, <see cref="Flies"/> and <see cref="OnGround"/>.</summary>
    public required SceneObject PlayerRenderer { get; init; }

    public required RunSounds Sounds { get; init; }

    /// <summary>The hint that asks for the first tap.</summary>
    public required SceneObject TapScreenFeedBack { get; init; }

    public RunState State { get; private set; }
    public bool GameStarted => State == RunState.UnderWay;
    public bool dead => State == RunState.Over;
    public bool indestructable { get; private set; }
    public uint coins { get; private set; }

    /// <summary>Metres in this scene.</summary>
    public float Distance { get; private set; }
    public Vector3 StartPosition { get; private set; }
    public Vector3 EndPosition { get; private set; }

    /// <summary>One more for every hundred metres: so many units a second are added.</summary>
    public int DistanceStep { get; private set; }
    public int LastDistanceStepValue { get; private set; } = MetresPerStep;

    /// <summary>Seconds that are left of a boost.</summary>
    public float currentboosttime { get; private set; }

    public bool jetpackActive { get; private set; }

    /// <summary>1 up, -1 down, 0 straight on.</summary>
    public int Steering { get; private set; }

    public bool grounded { get; private set; }
    public float parallaxforegroundSpeed { get; private set; }
    public float parallaxbackgroundSpeed { get; private set; }

    /// <summary>Values of the hero's animator.</summary>
    public const string Runs = "runs", Flies = "flies", OnGround = "on ground";

    Animator Moves => PlayerRenderer.GetBelow<Animator>(alsoInactive: true);

    /// <summary>The fly control, held and let go.</summary>
    public void Fly() => jetpackActive = true;

    public void StopFly() => jetpackActive = false;

    /// <summary>The steering controls, pressed and let go.</summary>
    public void PlayerUp() => Steering = 1;

    public void PlayerDown() => Steering = -1;

    public void PlayerUpRealese() => Steering = Math.Min(Steering, 0);

    public void PlayerDownRealese() => Steering = Math.Max(Steering, 0);

    /// <summary>Waits for a tap again, where nothing can hurt it for some seconds.</summary>
    public void Revive(float shieldSeconds)
    {
        State = RunState.Waiting;
        grounded = false;
        Begin(Indestructabel(shieldSeconds));
        TapScreenFeedBack.Active = true;
        Object.Position = Object.Position with { Y = SafeHeight };
        PlayerRenderer.Active = true;
    }

    protected override void Wake() => Run.FpsLimit = 0;

    protected override void Start()
    {
        foreach (var stream in extusiasts) stream.Stop();
        TapScreenFeedBack.Active = true;
        StartPosition = EndPosition = new(Object.Position.X, 0, 0);
    }

    protected override void Update()
    {
        ReadKeys();
        if (!GameStarted) WaitForTap();
        else if (!TopDownRacer) rigid.Motion = Motion.Dynamic;
        if (!dead) Steer();
        if (LastDistanceStepValue < (int)Distance)
        {
            LastDistanceStepValue += MetresPerStep;
            DistanceStep++;
        }
        Moves.Set(Runs, GameStarted);
        Moves.Set(Flies, jetpackActive);
        Moves.Set(OnGround, grounded);
    }

    protected override void PhysicsUpdate()
    {
        foreach (var trail in Trails) trail.Active = !grounded;
        if (dead) rigid.Velocity = Vector3.Zero;
        else if (GameStarted) Advance();
        jetpackActive &= !dead;
        // After the speed was set, which would else take the push back.
        if (jetpackActive && !TopDownRacer) rigid.AddForce(new(0, jetpackForce, 0));

        Distance = Vector3.Distance(StartPosition, EndPosition);
        EndPosition = new(Object.Position.X, 0, 0);
        grounded = groundCheckTransform != null && Run.Physics.OverlapBall(groundCheckTransform.WorldPosition, GroundRadius, ground, groundCheckLayerMask) > 0;
        if (UseJetPack) jet!.Rate = grounded || !GameStarted ? 0 : jetpackActive ? FullFlame : SmallFlame;
        if (GameStarted) Sounds.Follow(forwardMovementSpeed + DistanceStep, jetpackActive);
    }

    void ReadKeys()
    {
        if (!GameStarted)
        {
            Steering = 0;
            return;
        }
        if (Run.Input.Down(Key.Down)) PlayerDown();
        if (Run.Input.Up(Key.Down)) PlayerDownRealese();
        if (Run.Input.Down(Key.Up)) PlayerUp();
        if (Run.Input.Up(Key.Up)) PlayerUpRealese();
    }

    void WaitForTap()
    {
        rigid.Motion = Motion.Kinematic;
        if (Touched) StartRun();
    }

    /// <summary>A tap on the world does it, and one on the button that shoots.</summary>
    public void StartRun()
    {
        if (State != RunState.Waiting || Time.Stands) return;
        if (!TopDownRacer) rigid.Motion = Motion.Dynamic;
        Camera.Main?.Object.Find<AudioSource>()?.Play();
        TapScreenFeedBack.Active = false;
        State = RunState.UnderWay;
        foreach (var stream in extusiasts) stream.Play();
        Sounds.Begin();
    }

    /// <summary>A finger came down on the world, not on a button.</summary>
    static bool Touched
    {
        get
        {
            foreach (var finger in Run.Input.Fingers)
                if (finger.Phase == FingerPhase.Began && !Run.Interface.Has(finger)) return true;
            return false;
        }
    }

    void Steer()
    {
        var way = jetpackForce * Time.Delta;
        var (turn, place) = (Object.Turn, Object.Position);
        var tilt = turn.Z > 180 ? turn.Z - 360 : turn.Z;
        if (Steering > 0 && place.Y < maximumYPosition)
        {
            if (tilt < maximumUpRotation) tilt += TiltPerUnit * way;
            place.Y += way;
        }
        else if (Steering < 0 && place.Y > minimumYPosition)
        {
            if (tilt > maximumDownRotation) tilt -= TiltPerUnit * way;
            place.Y -= way;
        }
        else tilt = Level(tilt, TiltPerUnit * way);
        if (place != Object.Position) Object.Position = place;
        if (tilt != turn.Z) Object.Turn = turn with { Z = tilt };
    }

    /// <summary>A step back to level, on which it stays as soon as less than a degree is left.</summary>
    public static float Level(float tilt, float step) => (int)tilt == 0 ? 0 : tilt - MathF.Sign(tilt) * step;

    void Advance()
    {
        var boost = currentboosttime > 0 ? BoostFactor : 1;
        currentboosttime = Math.Max(0, currentboosttime - Time.Delta);
        rigid.Velocity = new(forwardMovementSpeed * boost + DistanceStep, 0, 0);
        var pace = Math.Max(1, DistanceStep);
        (parallaxforegroundSpeed, parallaxbackgroundSpeed) = (pace * 0.2f, pace * 0.1f);
    }
}
