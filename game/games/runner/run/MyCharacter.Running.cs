using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Running, changing lane, jumping, sliding.</summary>
public sealed partial class MyCharacter
{
    const float Gravity = 38, JumpPower = 14, Hop = 5, FastDrop = 25; // units a second
    const float Acc = 2; // units a second that the speed gains in a second
    const float LeftAndRightMovingSeed = 10; // part of the way to the lane that is covered in a second, about
    const float SlideDownDuration = 0.9f; // seconds
    const float RunningSpeedMin = 0.8f, RunningSpeedMax = 1.5f; // of the animations
    const float LowestPlace = 1.5f, OnTheStreet = 1.67933f;
    const float RiseRate = 5; // part of the way to the flight height, a second
    const float MostSlant = 35; // degrees between a stroke and the nearest axis
    const float WowPause = 20, FirstWow = 10; // seconds

    static readonly float[] kartJumps = [0, 6, 7, 8, 9, 10]; // percent by the kart's level

    float LeftDistance = Street.Lanes[0], RightDistance = Street.Lanes[3];
    [NotCopied] bool? groundedSent;

    protected override void Wake()
    {
        CH = Get<Walker>();
        CH.Touched = Touched;
        Run.Physics.Ignore(Layers.Player, Layers.PickUps);
        Run.Physics.Ignore(Layers.Player, Layers.Chaser);
        Run.Physics.Ignore(Layers.Sensors, Layers.Chaser);
    }

    protected override void Start()
    {
        instance.Value = this;
        RunningSpeed = 1;
        Begin(MovePoliceBack());
        CurrentPosition = Random.Next(2) == 0 ? enumposition.Left1 : enumposition.Rigt1;
        (MetersRun, Coins) = (0, 0);
        PreviosPos = Object.Position;
        ReadKart();
        savedTimeSlideDown = Time.RealNow + FirstWow;
        Am.Trigger("IdelToRunning");
        isTemPass = false;
    }

    protected override void WhenRemoved() => instance.Forget(this);

    /// <summary>One stroke does one thing, and a stroke that begins slanted does nothing.</summary>
    public void HandleOn_Swipe(SwipeDirection direction)
    {
        if (isSwipeStarted || isTemPass || isGameOver) return;
        isSwipeStarted = true;
        switch (direction)
        {
            case SwipeDirection.Left: HandleSwipType(enumSwiptType.left); break;
            case SwipeDirection.Right: HandleSwipType(enumSwiptType.Right); break;
            case SwipeDirection.Up: HandleSwipType(enumSwiptType.Up); break;
            case SwipeDirection.Down: HandleSwipType(enumSwiptType.Down); break;
        }
    }

    public void HandleOn_SwipeEnd() => isSwipeStarted = false;

    public void HandleSwipType(enumSwiptType ST)
    {
        switch (ST)
        {
            case enumSwiptType.left: ChangeLane(enumSwip.Left); break;
            case enumSwiptType.Right: ChangeLane(enumSwip.Right); break;
            case enumSwiptType.Up when CH.IsGrounded: Jump(); break;
            case enumSwiptType.Up: isOtherJumpActive = true; break;
            case enumSwiptType.Down: GoDown(); break;
        }
    }

    protected override void Update()
    {
        TakeSwipes();
        if (!StartMovingFromIntro || isTemPass) return;
        if (Object.Position.Y < LowestPlace) Object.Position = Object.Position with { Y = OnTheStreet };
        if (Am.Object.ActiveInTree) Am.Set("isGrounded", CH.IsGrounded);
        if (groundedSent != CH.IsGrounded && AmSub != null && AmSub.IsOn)
        {
            groundedSent = CH.IsGrounded;
            AmSub.Set("isGrounded", CH.IsGrounded);
        }
        if (isOtherJumpActive && CH.IsGrounded)
        {
            HandleSwipType(enumSwiptType.Up);
            isOtherJumpActive = false;
        }
        if (gameStartTime == -1) gameStartTime = Time.Now;
        UpdateControl();
    }

    protected override void PhysicsUpdate()
    {
        if (!StartMovingFromIntro || isTemPass || isGameOver) return;
        UpdateCollistion();
        if (isGameOver) return;
        UpdateLane();
        MoveForwed();
        UpdateAnimationSpeed();
        GS.ShowVehicle(IsInVehicle);
    }

    void TakeSwipes()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Number != 0 || Run.Interface.Has(finger)) continue;
            if (finger.Swipe != SwipeDirection.None) HandleOn_Swipe(finger.Slant > MostSlant ? SwipeDirection.None : finger.Swipe);
            if (!finger.IsDown) HandleOn_SwipeEnd();
        }
    }

    void UpdateControl()
    {
        if (Time.Stands || isGameOver) return;
        if (Run.Input.Down(Key.Up)) HandleSwipType(enumSwiptType.Up);
        if (Run.Input.Down(Key.Down)) HandleSwipType(enumSwiptType.Down);
        if (Run.Input.Down(Key.Left)) HandleSwipType(enumSwiptType.left);
        if (Run.Input.Down(Key.Right)) HandleSwipType(enumSwiptType.Right);
    }

    void ChangeLane(enumSwip to)
    {
        var side = to == enumSwip.Left ? "Left" : "Right";
        if (Neighbour(CurrentPosition, to) is not { } lane)
        {
            HitWall(side);
            return;
        }
        CurrentPosition = lane;
        // The first step comes at once: the next physics step may be two updates away.
        if (StartMovingFromIntro) UpdateLane();
        if (CH.IsGrounded || isInJetPack) Am.Trigger("Is" + side);
        if (CH.IsGrounded && !isInkart) MoveVector.Y = Hop;
        var leaning = isInkart ? KartSpawnPoint : isFlying ? Missile : BabyRoot;
        leaning.Get<Animator>()!.Trigger("Turn" + side);
        AudioManager.PlaySoundFx(LeftRightSound);
        PreviousSwip = to;
    }

    void HitWall(string side)
    {
        if (isPoliceIsNear)
        {
            GameOverAction();
            return;
        }
        Begin(MovePoliceBack());
        AudioManager.PlaySoundFx(SideHitSound);
        Am.Trigger(side + "Hit");
    }

    /// <summary>The lane beside a lane; null where the street ends. The middle has no neighbours and stays.</summary>
    static enumposition? Neighbour(enumposition lane, enumSwip to) => (lane, to) switch
    {
        (enumposition.Middle, _) => enumposition.Middle,
        (enumposition.Left, enumSwip.Right) => enumposition.Left1,
        (enumposition.Left1, enumSwip.Right) => enumposition.Rigt1,
        (enumposition.Rigt1, enumSwip.Right) => enumposition.Right,
        (enumposition.Right, enumSwip.Left) => enumposition.Rigt1,
        (enumposition.Rigt1, enumSwip.Left) => enumposition.Left1,
        (enumposition.Left1, enumSwip.Left) => enumposition.Left,
        _ => null,
    };

    void Jump()
    {
        if (isInkart)
        {
            if (KartJumpHight >= 0 && KartJumpHight < kartJumps.Length) MoveVector.Y = JumpPower * (1 + kartJumps[KartJumpHight] / 100);
        }
        else if (isJumpBallStart || isInJumperBall)
        {
            MoveVector.Y = JumpBallHeight;
            isPoliceIsNear = false;
        }
        else if (isInJetPack)
        {
            (isJetUp, isPoliceIsNear, MoveVector.Y) = (true, false, FlyHeight);
            return;
        }
        else MoveVector.Y = JumpPower;

        if (Time.RealNow > savedTimeSlideDown + WowPause && WowEffect.Length > 0)
        {
            Random.Pick(WowEffect).Active = true;
            savedTimeSlideDown = Time.RealNow;
        }
        Am.Trigger("JumpStart");
        Am.Set("RandomJumpINdex", Random.Next(2));
        Am.Set("IsSupperJump", isJumpBallStart);
        if (AmSub != null) AmSub.Trigger("JumpStart");
        isSlidingDown = false;
        PlayJumpSound();
    }

    void PlayJumpSound()
    {
        if (isInJumperBall && !isJumpBallStart)
        {
            if (isRideHeard) AudioManager.Instance?.StopLoopAudio();
            isRideHeard = false;
        }
        AudioManager.PlaySoundFx(isJumpBallStart ? SpringSound : isInJumperBall ? JumperSound : JumpSound);
    }

    void GoDown()
    {
        if (isInJetPack) isJetUp = false;
        if (!CH.IsGrounded) MoveVector.Y = -FastDrop;
        if (isSlidingDown) return;
        Am.Trigger("SlideDown");
        Begin(SlideDown());
        AudioManager.PlaySoundFx(SlideUnderSound);
    }

    IEnumerator<Wait> SlideDown()
    {
        var controller = Get<CapsuleCollider>();
        isSlidingDown = true;
        (controller.Height, controller.Offset, controller.Radius) = (0.2f, new(0, -0.65f, 0), 0.35f);
        (Capsule.Height, Capsule.Offset) = (0.25f, new(0, -0.74f, 0.56f));
        LeftCollider.Active = RightCollider.Active = false;
        yield return Wait.Seconds(SlideDownDuration);
        LeftCollider.Active = RightCollider.Active = true;
        Am.Trigger("SlideUp");
        (controller.Height, controller.Offset, controller.Radius) = (2, default, 0.5f);
        isSlidingDown = false;
        (Capsule.Height, Capsule.Offset) = (2, new(0, 0, 0.56f));
    }

    void UpdateLane()
    {
        var part = Time.Delta * LeftAndRightMovingSeed;
        Object.Position += new Vector3((LaneX - Object.Position.X) * part, 0, 0);
    }

    float LaneX => CurrentPosition switch
    {
        enumposition.Left => LeftDistance,
        enumposition.Left1 => Street.Lanes[1],
        enumposition.Rigt1 => Street.Lanes[2],
        enumposition.Right => RightDistance,
        _ => 0,
    };

    public void MoveForwed()
    {
        Accelerate();
        var floats = isFlying || isJetUp;
        if (!floats)
        {
            if (!CH.IsGrounded) MoveVector.Y -= Gravity * Time.Delta;
            if (MoveVector.Y < -1 && CH.IsGrounded) MoveVector.Y = 0;
        }
        else if (isFlying) MoveVector.Y = 0;
        if (isInJumperBall && MoveVector.Y < 1 && CH.IsGrounded && !isRideHeard)
        {
            AudioManager.PlaySoundFx(SoundJumperBall);
            isRideHeard = true;
        }
        MoveVector = new Vector3(0, MoveVector.Y, 0) + Object.Forward * RunningSpeed;
        CH.Move(MoveVector * Time.Delta);
        if (floats) Object.Position += new Vector3(0, (FlyHeight - Object.Position.Y) * Time.Delta * RiseRate, 0);
        MetersRun += Vector3.Distance(PreviosPos, Object.Position);
        PreviosPos = Object.Position;
        GS.Score.Set((long)MetersRun);
    }

    public void Accelerate()
    {
        var bonus = isFlying ? FlySpeedPercentage : isInkart ? kartSpeedIncresePercentage : 0;
        var target = CurrentSpeed * (1 + bonus / 100);
        RunningSpeed += (RunningSpeed > target ? -Acc : Acc) * Time.Delta;
    }

    void UpdateAnimationSpeed()
    {
        var speed = RunningSpeedMin + RunningSpeed / CurrentSpeed * (RunningSpeedMax - RunningSpeedMin);
        Am.Speed = speed;
        if (AmSub != null) AmSub.Speed = speed;
        if (isInkart && KartTem?.Get<Animator>() is { } kart) kart.Speed = speed;
    }
}
