/*
 * Drives the player from frame to frame. Wake finds the walker and Start resets the run; then
 * Update reads fingers and keys, while PhysicsUpdate handles touch first, the lane next and the
 * step forward last. Both stop short until StartMovingFromIntro is set and isTemPass is clear.
 * Jump and GoDown only write a vertical speed into MoveVector.Y, which MoveForwed carries from
 * step to step and turns into movement.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Running, jumping, sliding.</summary>
public sealed partial class MyCharacter
{
    const float Gravity = 38, JumpPower = 14, Hop = 5, FastDrop = 25; // units a second
    const float Acc = 2; // units a second that the speed gains in a second
    const float SlideDownDuration = 0.9f; // seconds
    const float RunningSpeedMin = 0.8f, RunningSpeedMax = 1.5f; // of the animations
    const float LowestPlace = 1.5f, OnTheStreet = 1.67933f;
    const float RiseRate = 5; // part of the way to the flight height, a second
    const float WowPause = 20, FirstWow = 10; // seconds

    /// <summary>
    /// Jump reads it with KartJumpHight: level 3 gives 8, so the kart leaves the ground with 14 *
    /// 1.08 = 15.12. An index outside the array leaves MoveVector.Y as it was.
    /// </summary>
    static readonly float[] kartJumps = [0, 6, 7, 8, 9, 10]; // percent by the kart's level

    /// <summary>
    /// What AmSub was last told. Null differs from both answers, so the first one goes out
    /// whichever it is; a change while AmSub is off is not stored and goes out once it is on.
    /// </summary>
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
        // MoveForwed adds the distance from here, so without this the first step would also count
        // the way from an old place.
        PreviosPos = Object.Position;
        ReadKart();
        if (GiftManager.Waits) GiftCount = 1;
        GiftScore.Active = GiftManager.Waits;
        // Jump waits for this time plus WowPause, so the first "wow" comes after 10 + 20 = 30
        // seconds at the earliest, later ones after 20.
        savedTimeSlideDown = Time.RealNow + FirstWow;
        Am.Trigger("IdelToRunning");
        isTemPass = false;
    }

    protected override void WhenRemoved() => instance.Forget(this);

    protected override void Update()
    {
        // Comes before the return, so that a finger set down anew is cleared from the spent ones
        // even while the player stands still; CanSteer holds back the effect.
        TakeSwipes();
        if (!StartMovingFromIntro || isTemPass) return;
        // A player who has sunk below the street is put back on it.
        if (Object.Position.Y < LowestPlace) Object.Position = Object.Position with { Y = OnTheStreet };
        if (Am.Object.ActiveInTree) Am.Set("isGrounded", CH.IsGrounded);
        if (groundedSent != CH.IsGrounded && AmSub != null && AmSub.IsOn)
        {
            groundedSent = CH.IsGrounded;
            AmSub.Set("isGrounded", CH.IsGrounded);
        }
        // A stroke made in the air is kept until landing. As the walker is grounded here, the call
        // reaches Jump and does not set the flag again.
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
        // Asked again because the touch handling before it may end the run; the player must not
        // move on in the same step.
        if (isGameOver) return;
        UpdateLane();
        MoveForwed();
        if (LevelManager.Instance is { _InfinityMode: true }) KeepBest();
        UpdateAnimationSpeed();
        GS.ShowVehicle(IsInVehicle);
    }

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
            // The jet pack skips the rest: no jump animation, no "wow" and no jump sound.
            // MoveForwed lifts the player while isJetUp is set.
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
        if (isInJumperBall)
        {
            if (isRideHeard) AudioManager.Instance?.StopLoopAudio();
            isRideHeard = false;
        }
        AudioManager.PlaySoundFx(isJumpBallStart ? SpringSound : isInJumperBall ? JumperSound : JumpSound);
    }

    void GoDown()
    {
        if (isInJetPack) isJetUp = false;
        // In the air a stroke down replaces the vertical speed, which cuts a jump short; the slide
        // begins at once, before the landing.
        if (!CH.IsGrounded) MoveVector.Y = -FastDrop;
        if (isSlidingDown) return;
        Am.Trigger("SlideDown");
        Begin(SlideDown());
        AudioManager.PlaySoundFx(SlideUnderSound);
    }

    /// <summary>
    /// Makes both capsules low for 0.9 seconds so that the player fits under things. The standing
    /// sizes are written out again at the end, so a change of the player's normal size has to be
    /// made here too.
    /// </summary>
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

    public void MoveForwed()
    {
        Accelerate();
        var floats = isFlying || isJetUp;
        if (!floats)
        {
            if (!CH.IsGrounded) MoveVector.Y -= Gravity * Time.Delta;
            // Ends the fall on landing; otherwise the speed gathered in the air would be kept for
            // the next time the ground is left.
            if (MoveVector.Y < -1 && CH.IsGrounded) MoveVector.Y = 0;
        }
        else if (isFlying) MoveVector.Y = 0;
        if (isInJumperBall && MoveVector.Y < 1 && CH.IsGrounded && !isRideHeard)
        {
            AudioManager.PlaySoundFx(SoundJumperBall);
            isRideHeard = true;
        }
        // Only the height part is carried over. The forward part is built anew, or the speed would
        // add up with each step.
        MoveVector = new Vector3(0, MoveVector.Y, 0) + Object.Forward * RunningSpeed;
        CH.Move(MoveVector * Time.Delta);
        // Covers a share of the remaining height, so the rise slows near FlyHeight: a step of 0.02
        // seconds takes a tenth of the gap.
        if (floats) Object.Position += new Vector3(0, (FlyHeight - Object.Position.Y) * Time.Delta * RiseRate, 0);
        // Measured in space, so changes of lane and height count as well as the way forward.
        MetersRun += Vector3.Distance(PreviosPos, Object.Position);
        PreviosPos = Object.Position;
        GS.Score.Set((long)MetersRun);
    }

    public void Accelerate()
    {
        var bonus = isFlying ? FlySpeedPercentage : isInkart ? kartSpeedIncresePercentage : 0;
        var target = CurrentSpeed * (1 + bonus / 100);
        // The speed goes towards the target by 2 a second, up or down, and then swings about it by
        // less than one step. From 1 it takes about five seconds to reach 11.
        RunningSpeed += (RunningSpeed > target ? -Acc : Acc) * Time.Delta;
    }

    void UpdateAnimationSpeed()
    {
        // At CurrentSpeed the factor is 0.8 + 1 * 0.7 = 1.5. It is not capped: a flight or kart
        // that runs 1.2 times as fast gives 1.64.
        var speed = RunningSpeedMin + RunningSpeed / CurrentSpeed * (RunningSpeedMax - RunningSpeedMin);
        Am.Speed = speed;
        if (AmSub != null) AmSub.Speed = speed;
        if (isInkart && KartTem?.Get<Animator>() is { } kart) kart.Speed = speed;
    }
}
