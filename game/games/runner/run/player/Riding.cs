using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What carries the player: one thing on the street, and a rocket in the air. Whoever starts a ride is told whether it began.</summary>
public sealed class Riding(MyCharacter player) : PlayerPart
{
    public const float FlyHeight = 9, JumpBallHeight = 24; // units; units a second

    const float FlySpeedPercentage = 50, kartSpeedIncresePercentage = 20; // that the player is faster
    const float FlyDuration = 8, MotorBikeTimer = 5, JumperBallTime = 5, JetPackTimer = 5; // seconds

    readonly clsAudio SoundFlying = new("effects/runner_missile_loop") { isLooping = true, Volume = 0.6f };
    readonly clsAudio SoundMotorBike = new("effects/runner_bike_loop") { isLooping = true, Volume = 0.4f };
    readonly clsAudio SoundJetPack = new("effects/runner_jet_loop") { isLooping = true, Volume = 0.6f };
    readonly clsAudio SoundJumperBall = new("effects/runner_ball_loop") { isLooping = true, Volume = 0.5f };
    readonly clsAudio JumperSound = new("effects/bounce");

    /// <summary>Game time at which a vehicle's ride ends.</summary>
    float rideEnds;

    /// <summary>The sound of the ride goes on and on; a jump of the ball ends it until the ball bounces again.</summary>
    bool isRideHeard;

    public SceneObject Missile { get; set; } = null!;
    public SceneObject Motor_Bike { get; set; } = null!;
    public SceneObject JummperBall { get; set; } = null!;
    public SceneObject Jet_Pack { get; set; } = null!;

    public Ride Ride { get; private set; }

    public bool IsFlying { get; private set; }

    /// <summary>The jet pack rises, or holds its height.</summary>
    public bool isJetUp { get; set; }

    public bool IsInTheAir => IsFlying || isJetUp;

    /// <summary>It lasts for a while, and takes one hit.</summary>
    public bool IsInVehicle => Ride is Ride.Motorcycle or Ride.JumperBall or Ride.JetPack;

    /// <summary>Percent.</summary>
    public float FasterBy => IsFlying ? FlySpeedPercentage : Ride == Ride.Kart ? kartSpeedIncresePercentage : 0;

    public bool StartMotorCyle(Collider? c) => Drive(Ride.Motorcycle, c, Motor_Bike, "isInBike", SoundMotorBike, player.GS.Motor_Bike_Sprite, MotorBikeTimer);

    public bool Start_jump_Ball(Collider? c) => Drive(Ride.JumperBall, c, JummperBall, "isInJumpBall", SoundJumperBall, player.GS.JumperSprite, JumperBallTime);

    public bool Start_Jet_Pack(Collider? c) => Drive(Ride.JetPack, c, Jet_Pack, "isInJetPack", SoundJetPack, player.GS.Jet_Sprite, JetPackTimer);

    /// <summary>A rocket lifts the player out of a kart, but out of nothing else. A second one fills the sky anew; the flight still ends with the first.</summary>
    public bool FlyAction()
    {
        if (IsInVehicle) return false;
        if (Ride == Ride.Kart) player.Karting.GetOut();
        Begin(Fly());
        return true;
    }

    /// <summary>The one way onto a ride: nobody changes from one to another, and a motorcycle needs the ground.</summary>
    public bool Board(Ride ride)
    {
        if (Ride != Ride.None || (IsFlying && ride == Ride.Motorcycle)) return false;
        player.Powers.TakeOffSprings();
        Ride = ride;
        return true;
    }

    /// <summary>On foot again.</summary>
    public void GetOff()
    {
        Ride = Ride.None;
        isJetUp = false;
    }

    public void EndFlight() => IsFlying = false;

    /// <summary>It has taken a hit.</summary>
    public void EndVehicle()
    {
        if (IsInVehicle) rideEnds = 0;
    }

    /// <returns>The speed with which the jet pack takes off.</returns>
    public float Rise()
    {
        isJetUp = true;
        return FlyHeight;
    }

    /// <summary>The ball jumps.</summary>
    public void Bounce()
    {
        if (isRideHeard) AudioManager.Instance?.StopLoopAudio();
        isRideHeard = false;
        AudioManager.PlaySoundFx(JumperSound);
    }

    /// <summary>The ball rolls on.</summary>
    public void Land()
    {
        if (Ride != Ride.JumperBall || isRideHeard) return;
        AudioManager.PlaySoundFx(SoundJumperBall);
        isRideHeard = true;
    }

    bool Drive(Ride ride, Collider? pickUp, SceneObject vehicle, string move, clsAudio sound, Texture badge, float seconds)
    {
        if (!Board(ride)) return false;
        if (pickUp != null) OBjectPooling.GiveBack(pickUp.Object);
        Begin(Drive(vehicle, move, sound, badge, seconds));
        return true;
    }

    IEnumerator<Wait> Drive(SceneObject vehicle, string move, clsAudio sound, Texture badge, float seconds)
    {
        var screen = player.GS;
        PowerClock.Begin(screen.TimerVehicale, screen.vehicale);
        screen.vehicale.Picture = badge;
        screen.ShowVehicle(true);
        vehicle.Active = true;
        player.Am.Set(move, true);
        AudioManager.PlaySoundFx(sound);
        isRideHeard = true;
        Get<Animator>().Set("BallJump", Ride == Ride.JumperBall);
        var start = Time.Now;
        for (rideEnds = start + seconds; Time.Now < rideEnds;)
        {
            PowerClock.Advance(screen.TimerVehicale, start, rideEnds);
            yield return Wait.Frame;
        }
        GetOff();
        Get<Animator>().Set("BallJump", false);
        player.Am.Set(move, false);
        vehicle.Active = false;
        player.Powers.JumpBallDestroyeEffect.Copy(vehicle.WorldPosition);
        if (isRideHeard) AudioManager.Instance?.StopLoopAudio();
        AudioManager.PlaySoundFx(player.Sounds.SpringDestroyeSound);
        PowerClock.End(screen.TimerVehicale, screen.vehicale, 0);
        screen.ShowVehicle(false);
    }

    IEnumerator<Wait> Fly()
    {
        var screen = player.GS;
        IsFlying = true;
        player.Told.FlyStarted?.Invoke();
        player.Chase.SubObject.Active = false;
        player.Chase.Lose();
        AudioManager.PlaySoundFx(SoundFlying);
        player.Am.Set("isFlying", true);
        player.Am.Set("FlyIndex", 1);
        player.Am.Trigger("FlyingStarte");
        Missile.Active = true;
        player.Am.Object.SetParent(Missile, staysInPlace: false);
        var speed = player.Running.CurrentSpeed;
        PowerClock.Begin(screen.JetTimer, screen.JetIMage);
        var start = Time.Now;
        for (var ends = start + PowerClock.Upgraded(FlyDuration, ShopData.FlyLevel); Time.Now < ends && IsFlying;)
        {
            PowerClock.Advance(screen.JetTimer, start, ends);
            yield return Wait.Frame;
        }
        IsFlying = false;
        player.Am.Object.SetParent(player.Running.BabyRoot, staysInPlace: false);
        player.Am.Set("isFlying", false);
        Missile.Active = false;
        player.Running.CurrentSpeed = speed;
        player.Chase.SubObject.Active = true;
        player.Chase.SubObject.Find<Animator>()?.Trigger("isGrounded");
        AudioManager.Instance?.StopLoopAudio();
        PowerClock.End(screen.JetTimer, screen.JetIMage, 0);
        player.Told.FlyStop?.Invoke();
    }
}
