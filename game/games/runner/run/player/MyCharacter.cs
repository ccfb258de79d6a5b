using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// The player of a run: how far it is, and what becomes of it. How it runs and rides, and all else that it can, are components beside this one.
/// </summary>
public sealed class MyCharacter : PlayerPart
{
    const float DieOffSetFront = 2; // units that a crash throws the player back
    const float RevivalShield = 3; // seconds
    const float GiftAfter = 25; // seconds of running

    static readonly PerRun<float> metersRun = new(static () => 0);
    static readonly PerRun<int> coins = new(static () => 0);
    static readonly PerRun<Listeners> listeners = new(static () => new());

    readonly clsAudio DieSound = new("voice/aww") { Volume = 0.5f };

    /// <summary>What ended the run.</summary>
    Collider? temCol;

    bool hasOldGift;

    /// <param name="screen">Of the run.</param>
    public MyCharacter(GUIScript screen)
    {
        GS = screen;
        (Running, Steering, Contacts, Chase) = (new(this), new(this), new(this), new(this));
        (Riding, Karting, Powers, Collecting) = (new(this), new(this), new(this), new(this));
    }

    public static event Action? onFlyStarted { add => listeners.Value.FlyStarted += value; remove => listeners.Value.FlyStarted -= value; }
    public static event Action? onFlyStop { add => listeners.Value.FlyStop += value; remove => listeners.Value.FlyStop -= value; }
    public static event Action? onKartFinish { add => listeners.Value.KartFinish += value; remove => listeners.Value.KartFinish -= value; }

    /// <summary>The player was revived: what is near has to go.</summary>
    public static event Action? onDeleteCloseObjects
    {
        add => listeners.Value.DeleteCloseObjects += value;
        remove => listeners.Value.DeleteCloseObjects -= value;
    }

    /// <summary>The player was revived.</summary>
    public static event Action? OnReview { add => listeners.Value.Review += value; remove => listeners.Value.Review -= value; }

    /// <summary>The player of the open run, or null.</summary>
    public static MyCharacter? Instance => Scenes.FindAny<MyCharacter>();

    /// <summary>How far this run has come.</summary>
    public static float MetersRun { get => metersRun.Value; internal set => metersRun.Value = value; }

    /// <summary>Coins of this run.</summary>
    public static int Coins { get => coins.Value; internal set => coins.Value = value; }

    public Running Running { get; }
    public Steering Steering { get; }
    public Contacts Contacts { get; }
    public Chase Chase { get; }
    public Riding Riding { get; }
    public Karting Karting { get; }
    public Powers Powers { get; }
    public Collecting Collecting { get; }

    /// <summary>The figure.</summary>
    public required Animator Am { get; init; }

    /// <summary>The screen of the run.</summary>
    public GUIScript GS { get; }

    /// <summary>What follows the run.</summary>
    public RunEnd End { get; internal set; } = null!;

    public RunState State { get; set; }

    /// <summary>The scene before the run is over.</summary>
    public bool StartMovingFromIntro => State != RunState.Waiting;

    public bool isTemPass => State == RunState.Held;

    /// <summary>The run has stopped.</summary>
    public bool isGameOver => State is RunState.Crashed or RunState.Arrived or RunState.Won;

    public bool isLevelWin => State == RunState.Won;

    /// <summary>No run came further.</summary>
    public bool IsBestRun { get; private set; }

    /// <summary>Game time at which the running began; -1 before.</summary>
    public float gameStartTime { get; set; } = -1;

    /// <summary>Found on the way.</summary>
    public int GiftCount { get; set; }

    /// <summary>From this run, or one that an earlier run has left unopened.</summary>
    public bool HasGift => GiftCount > 0 || hasOldGift;

    /// <summary>The run was long enough for a gift, or there is one to open.</summary>
    public bool HasEarnedGift => HasGift || Time.Now - gameStartTime > GiftAfter;

    internal Listeners Told => listeners.Value;

    internal PlayerSounds Sounds { get; } = new();

    /// <returns>Units along the street between the player and a thing.</returns>
    public float DistanceTo(SceneObject thing) => MathF.Abs(Object.WorldPosition.Z - thing.WorldPosition.Z);

    /// <summary>Begins the run, once.</summary>
    public void SetOff()
    {
        if (State == RunState.Waiting) (State, gameStartTime) = (RunState.Running, Time.Now);
    }

    /// <param name="isDieManHole">It fell down a manhole.</param>
    public IEnumerator<Wait> CallGameOver(Collider? c, bool isDieManHole)
    {
        temCol = c;
        State = RunState.Crashed;
        KeepBest();
        if (isDieManHole)
        {
            yield return Wait.Seconds(0.1f);
        }
        else
        {
            Am.Trigger("isDie");
            Chase.Approach();
            Object.Position -= new Vector3(0, 0, DieOffSetFront);
            yield return Wait.Seconds(0.5f);
            AudioManager.PlaySoundFx(DieSound);
            AudioManager.PlaySoundFx(Sounds.SideHitSound);
            yield return Wait.Seconds(0.5f);
        }
        End.GoOn();
    }

    /// <summary>The run ends here.</summary>
    /// <param name="at">What the player ran into, if anything.</param>
    public void Crash(Collider? at) => Begin(CallGameOver(at, false));

    /// <summary>Up again, with a shield, and with nothing in the way.</summary>
    public void Review()
    {
        if (temCol != null) Contacts.SwitchOff(temCol);
        Riding.EndFlight();
        State = RunState.Running;
        End.Show(EndScreen.None);
        Am.Object.Active = true;
        Am.Trigger("Review");
        Told.DeleteCloseObjects?.Invoke();
        Told.Review?.Invoke();
        Powers.ShieldAction(RevivalShield);
    }

    /// <summary>The door of the house has closed behind the player.</summary>
    public void FinishTheLevelBased()
    {
        State = RunState.Won;
        End.GoOn();
    }

    /// <summary>Into the house.</summary>
    internal void Arrive(WinTrigger finish)
    {
        State = RunState.Arrived;
        LevelManager.Instance!.OpenNextStage();
        Begin(MoveRo(finish.GoToPoint.WorldPosition));
        finish.Anm.Trigger("Open");
        AudioManager.Instance?.StopLoopAudio();
        if (Riding.Ride == Ride.Kart) Karting.StopKart(null);
        Riding.EndFlight();
    }

    /// <summary>Whoever leaves before the result is shown has run so far all the same. An endless run counts metre by metre.</summary>
    internal void KeepBest() => IsBestRun |= Run.Prefs.KeepBest(UIGameOver.Best, (int)MetersRun);

    protected override void Start()
    {
        (MetersRun, Coins) = (0, 0);
        hasOldGift = GS.GiftScore.Active = GiftManager.Waits;
        Am.Trigger("IdelToRunning");
        Chase.Approach();
    }

    IEnumerator<Wait> MoveRo(Vector3 pos)
    {
        while (true)
        {
            Object.Position = Smooth.Towards(Object.Position, pos, Running.CurrentSpeed * 0.5f * Time.Delta);
            yield return Wait.Frame;
        }
    }

    internal sealed class Listeners
    {
        public Action? FlyStarted, FlyStop, KartFinish, DeleteCloseObjects, Review;
    }
}
