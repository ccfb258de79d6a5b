using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// The player: runs by itself along four lanes, changes lane, jumps and slides. Its other parts tell what it touches, how a run ends, and
/// what it can pick up and ride.
/// </summary>
public sealed partial class MyCharacter : Component
{
    static readonly PerRun<MyCharacter?> instance = new(static () => null);
    static readonly PerRun<float> metersRun = new(static () => 0);
    static readonly PerRun<int> coins = new(static () => 0);
    static readonly PerRun<Listeners> listeners = new(static () => new());

    /// <summary>The player of the open run, or null.</summary>
    public static MyCharacter? Instance => instance.Value == null ? null : instance.Value;

    /// <summary>How far this run has come.</summary>
    public static float MetersRun { get => metersRun.Value; set => metersRun.Value = value; }

    /// <summary>Coins of this run.</summary>
    public static int Coins { get => coins.Value; set => coins.Value = value; }

    public static event Action? onFlyStarted { add => listeners.Value.FlyStarted += value; remove => listeners.Value.FlyStarted -= value; }
    public static event Action? onFlyStop { add => listeners.Value.FlyStop += value; remove => listeners.Value.FlyStop -= value; }
    public static event Action? onKartFinish { add => listeners.Value.KartFinish += value; remove => listeners.Value.KartFinish -= value; }

    /// <summary>The player was revived: what is near has to go.</summary>
    public static event Action? onDeleteCloseObjects { add => listeners.Value.DeleteCloseObjects += value; remove => listeners.Value.DeleteCloseObjects -= value; }

    /// <summary>The player was revived.</summary>
    public static event Action? OnReview { add => listeners.Value.Review += value; remove => listeners.Value.Review -= value; }

    public SceneObject ForwardRayPoint = null!, LeftCollider = null!, RightCollider = null!;

    /// <summary>The body, which is ahead of the controller, so that a head-on hit is felt before any other.</summary>
    public CapsuleCollider Capsule = null!;

    public Animator Am = null!;

    /// <summary>A second figure that jumps and lands with the player.</summary>
    public Animator? AmSub;

    /// <summary>The chaser.</summary>
    public SceneObject SubObject = null!;

    public SceneObject MainCamera = null!;

    /// <summary>Shown while the player falls into a manhole.</summary>
    public SceneObject? SuckCamera;

    public SceneObject BabyRoot = null!, Missile = null!, KartSpawnPoint = null!, MagnetObj = null!, Shield = null!;
    public SceneObject Jet_Pack = null!, Motor_Bike = null!, JummperBall = null!;
    public List<SceneObject> kartObject = [];

    /// <summary>The points at the feet, and the springs that are seen there.</summary>
    public SceneObject JumpBallShoue1 = null!, JumpBallShoue2 = null!, JumpBallShoue11 = null!, JumpBallShoue22 = null!;

    /// <summary>Templates of effects.</summary>
    public SceneObject ShouePartical = null!, JumpBallDestroyeEffect = null!, GroundExploation = null!;

    /// <summary>Sparkles that coins light in turn.</summary>
    public SceneObject[] CoinColotStar = [];

    public SceneObject[] WowEffect = [];
    public SceneObject PuffPartical = null!;

    /// <summary>What follows the run.</summary>
    public RunEnd End = null!;

    /// <summary>Light up once such a thing was picked up.</summary>
    public SceneObject GiftScore = null!, PotionScore = null!, RobotScore = null!;

    public GUIScript GS = null!;

    /// <summary>Shows the seconds until the start.</summary>
    public Label? CountDown;

    /// <summary>The controller.</summary>
    [NotCopied] public Walker CH = null!;

    /// <summary>The last velocity; its height is carried from step to step.</summary>
    public Vector3 MoveVector;

    public float RunningSpeed;

    /// <summary>Where <see cref="RunningSpeed"/> goes; the level sets it.</summary>
    public float CurrentSpeed;

    public enumposition CurrentPosition;
    public enumSwip PreviousSwip;

    /// <summary>The place at the last physics step.</summary>
    public Vector3 PreviosPos;

    /// <summary>Set when the scene before the run is over.</summary>
    public bool StartMovingFromIntro;

    /// <summary>Holds everything still.</summary>
    public bool isTemPass;

    public RunState State { get; set; }

    /// <summary>The run has stopped.</summary>
    public bool isGameOver => State != RunState.Running;

    public bool isSlidingDown;

    /// <summary>The next jump is wanted already.</summary>
    public bool isOtherJumpActive;

    /// <summary>The next stumble ends the run.</summary>
    public bool isPoliceIsNear;

    public bool isLevelWin;

    /// <summary>Game time at which the running began; -1 before.</summary>
    public float gameStartTime = -1;

    /// <summary>Real time of the last "wow".</summary>
    public float savedTimeSlideDown;

    public int GiftCount, PotionCount, RobotsCount;

    sealed class Listeners
    {
        public Action? FlyStarted, FlyStop, KartFinish, DeleteCloseObjects, Review;
    }
}
