using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Runs along four lanes by itself; changes lane, jumps and slides.</summary>
public sealed class Running(MyCharacter player) : PlayerPart
{
    const float Gravity = 38, JumpPower = 14, Hop = 5, FastDrop = 25; // units a second
    const float Acc = 2; // units a second that the speed gains in a second
    const float LeftAndRightMovingSeed = 10; // part of the way to the lane that is covered in a second, about
    const float SlideDownDuration = 0.9f; // seconds
    const float RunningSpeedMin = 0.8f, RunningSpeedMax = 1.5f; // of the animations
    const float LowestPlace = 1.5f, OnTheStreet = 1.67933f;
    const float RiseRate = 5; // part of the way to the flight height, a second
    const float WowPause = 20, FirstWow = 10; // seconds

    /// <summary>Of the controller and the body, standing; the body is ahead by so much.</summary>
    internal const float Tall = 2, Wide = 0.5f, BodyAhead = 0.56f;

    readonly clsAudio LeftRightSound = new("effects/swish") { Volume = 0.5f };
    readonly clsAudio JumpSound = new("effects/jump") { Volume = 0.7f };
    readonly clsAudio SpringSound = new("effects/spring");
    readonly clsAudio SlideUnderSound = new("effects/slide") { Volume = 0.7f };

    Vector3 PreviosPos;
    bool? groundedSent;

    /// <summary>The next jump is wanted already.</summary>
    bool isOtherJumpActive;

    /// <summary>Real time of the last "wow".</summary>
    float savedTimeSlideDown;

    /// <summary>The controller.</summary>
    public Walker CH { get; private set; } = null!;

    /// <summary>A second figure that jumps and lands with the player.</summary>
    public Animator? AmSub { get; set; }

    /// <summary>The model, which leans into a change of lane.</summary>
    public SceneObject BabyRoot { get; set; } = null!;

    /// <summary>The body, which is ahead of the controller, so that a head-on hit is felt before any other.</summary>
    public CapsuleCollider Capsule { get; set; } = null!;

    public SceneObject LeftCollider { get; set; } = null!;
    public SceneObject RightCollider { get; set; } = null!;
    public SceneObject[] WowEffect { get; set; } = [];

    /// <summary>Where the outer lanes lie.</summary>
    public (float Left, float Right) Outermost { get; set; } = (Street.Lanes[0], Street.Lanes[3]);

    /// <summary>The last velocity; its height is carried from step to step.</summary>
    public Vector3 MoveVector { get; private set; }

    public float RunningSpeed { get; set; } = 1;

    /// <summary>Where <see cref="RunningSpeed"/> goes; the level sets it.</summary>
    public float CurrentSpeed { get; set; }

    public enumposition CurrentPosition { get; set; }
    public enumSwip PreviousSwip { get; private set; }
    public bool isSlidingDown { get; private set; }

    float LaneX => CurrentPosition switch
    {
        enumposition.Left => Outermost.Left,
        enumposition.Left1 => Street.Lanes[1],
        enumposition.Rigt1 => Street.Lanes[2],
        enumposition.Right => Outermost.Right,
        _ => 0,
    };

    /// <param name="side">-1 left, 1 right.</param>
    /// <returns>Units that are still to go to that side.</returns>
    public float WayTo(float side) => (LaneX - Object.Position.X) * side;

    /// <summary>Something has changed the upward speed.</summary>
    public void Push(float upwards) => MoveVector = MoveVector with { Y = upwards };

    public void ChangeLane(enumSwip to)
    {
        var side = to == enumSwip.Left ? "Left" : "Right";
        if (Neighbour(to) is not { } lane)
        {
            HitWall(side);
            return;
        }
        CurrentPosition = lane;
        // The first step comes at once: the next physics step may be two updates away.
        UpdateLane();
        var ride = player.Riding.Ride;
        if (CH.IsGrounded || ride == Ride.JetPack) player.Am.Trigger("Is" + side);
        if (CH.IsGrounded && ride != Ride.Kart) Push(Hop);
        if (ride == Ride.Kart) Lean(player.Karting.KartSpawnPoint);
        if (player.Riding.IsFlying) Lean(player.Riding.Missile);
        else if (ride != Ride.Kart) Lean(BabyRoot);
        AudioManager.PlaySoundFx(LeftRightSound);
        PreviousSwip = to;

        void Lean(SceneObject carrier) => carrier.Get<Animator>().Trigger("Turn" + side);
    }

    /// <summary>Back to the lane from which the player came.</summary>
    public void BounceBack()
    {
        var back = PreviousSwip == enumSwip.Left ? enumSwip.Right : enumSwip.Left;
        CurrentPosition = Neighbour(back) ?? CurrentPosition;
        if (CH.IsGrounded) player.Am.Trigger(back == enumSwip.Right ? "IsRight" : "IsLeft");
    }

    /// <summary>Jumps, now or after landing.</summary>
    public void GoUp()
    {
        isOtherJumpActive = !CH.IsGrounded;
        if (CH.IsGrounded) Jump();
    }

    public void GoDown()
    {
        player.Riding.isJetUp = false;
        if (!CH.IsGrounded) Push(-FastDrop);
        if (isSlidingDown) return;
        player.Am.Trigger("SlideDown");
        Begin(SlideDown());
        AudioManager.PlaySoundFx(SlideUnderSound);
    }

    /// <summary>The world was moved, and the player with it: that is no way that was run.</summary>
    internal void WasMoved() => PreviosPos = Object.Position;

    protected override void Wake()
    {
        CH = Get<Walker>();
        CurrentPosition = Random.Next(2) == 0 ? enumposition.Left1 : enumposition.Rigt1;
    }

    protected override void Start()
    {
        PreviosPos = Object.Position;
        savedTimeSlideDown = Time.RealNow + FirstWow;
    }

    protected override void Update()
    {
        if (player.State is RunState.Waiting or RunState.Held) return;
        if (Object.Position.Y < LowestPlace) Object.Position = Object.Position with { Y = OnTheStreet };
        if (player.Am.Object.ActiveInTree) player.Am.Set("isGrounded", CH.IsGrounded);
        if (groundedSent != CH.IsGrounded && AmSub != null && AmSub.IsOn)
        {
            groundedSent = CH.IsGrounded;
            AmSub.Set("isGrounded", CH.IsGrounded);
        }
        if (isOtherJumpActive && CH.IsGrounded) GoUp();
    }

    protected override void PhysicsUpdate()
    {
        if (player.State != RunState.Running) return;
        player.Contacts.LookAhead();
        if (player.isGameOver) return;
        UpdateLane();
        MoveForwed();
        if (LevelManager.Instance is { _InfinityMode: true }) player.KeepBest();
        UpdateAnimationSpeed();
    }

    /// <summary>The lane beside the player's; null where the street ends. The middle has no neighbours and stays.</summary>
    enumposition? Neighbour(enumSwip to)
    {
        if (CurrentPosition == enumposition.Middle) return CurrentPosition;
        var next = Street.Order.IndexOf(CurrentPosition) + (to == enumSwip.Left ? -1 : 1);
        return next >= 0 && next < Street.Order.Length ? Street.Order[next] : null;
    }

    void HitWall(string side)
    {
        if (player.Chase.isPoliceIsNear)
        {
            player.Crash(null);
            return;
        }
        player.Chase.Approach();
        AudioManager.PlaySoundFx(player.Sounds.SideHitSound);
        player.Am.Trigger(side + "Hit");
    }

    void Jump()
    {
        var (ride, springs) = (player.Riding.Ride, player.Powers.isJumpBallStart);
        if (ride == Ride.JetPack)
        {
            player.Chase.Lose();
            Push(player.Riding.Rise());
            return;
        }
        if (ride == Ride.Kart)
        {
            if (player.Karting.Lift is { } lift) Push(JumpPower * lift);
        }
        else if (springs || ride == Ride.JumperBall)
        {
            Push(Riding.JumpBallHeight);
            player.Chase.Lose();
        }
        else
        {
            Push(JumpPower);
        }
        SayWow();
        player.Am.Trigger("JumpStart");
        player.Am.Set("RandomJumpINdex", Random.Next(2));
        player.Am.Set("IsSupperJump", springs);
        if (AmSub != null) AmSub.Trigger("JumpStart");
        isSlidingDown = false;
        if (ride == Ride.JumperBall) player.Riding.Bounce();
        else AudioManager.PlaySoundFx(springs ? SpringSound : JumpSound);
    }

    void SayWow()
    {
        if (Time.RealNow <= savedTimeSlideDown + WowPause || WowEffect.Length == 0) return;
        Random.Pick(WowEffect).Active = true;
        savedTimeSlideDown = Time.RealNow;
    }

    IEnumerator<Wait> SlideDown()
    {
        var controller = Get<CapsuleCollider>();
        isSlidingDown = true;
        (controller.Height, controller.Offset, controller.Radius) = (0.2f, new(0, -0.65f, 0), 0.35f);
        (Capsule.Height, Capsule.Offset) = (0.25f, new(0, -0.74f, BodyAhead));
        LeftCollider.Active = RightCollider.Active = false;
        yield return Wait.Seconds(SlideDownDuration);
        LeftCollider.Active = RightCollider.Active = true;
        player.Am.Trigger("SlideUp");
        (controller.Height, controller.Offset, controller.Radius) = (Tall, default, Wide);
        (Capsule.Height, Capsule.Offset) = (Tall, new(0, 0, BodyAhead));
        isSlidingDown = false;
    }

    void UpdateLane() => Object.Position += new Vector3((LaneX - Object.Position.X) * Time.Delta * LeftAndRightMovingSeed, 0, 0);

    void MoveForwed()
    {
        Accelerate();
        var upwards = MoveVector.Y;
        var floats = player.Riding.IsInTheAir;
        if (player.Riding.IsFlying) upwards = 0;
        else if (!floats)
        {
            if (!CH.IsGrounded) upwards -= Gravity * Time.Delta;
            if (upwards < -1 && CH.IsGrounded) upwards = 0;
        }
        if (upwards < 1 && CH.IsGrounded) player.Riding.Land();
        MoveVector = new Vector3(0, upwards, 0) + Object.Forward * RunningSpeed;
        CH.Move(MoveVector * Time.Delta);
        if (floats) Object.Position += new Vector3(0, (Riding.FlyHeight - Object.Position.Y) * Time.Delta * RiseRate, 0);
        MyCharacter.MetersRun += Vector3.Distance(PreviosPos, Object.Position);
        PreviosPos = Object.Position;
        player.GS.Score.Set((long)MyCharacter.MetersRun);
    }

    void Accelerate()
    {
        var target = CurrentSpeed * (1 + player.Riding.FasterBy / 100);
        RunningSpeed += (RunningSpeed > target ? -Acc : Acc) * Time.Delta;
    }

    void UpdateAnimationSpeed()
    {
        var speed = RunningSpeedMin + RunningSpeed / CurrentSpeed * (RunningSpeedMax - RunningSpeedMin);
        player.Am.Speed = speed;
        if (AmSub != null) AmSub.Speed = speed;
        player.Karting.Roll(speed);
    }
}
