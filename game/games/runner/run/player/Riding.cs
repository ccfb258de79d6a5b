using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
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

    readonly TimedPower vehicle = new(player.GS.TimerVehicale, player.GS.vehicale, static () => 0);

    /// <summary>Those of this flight. It ends with the first that burns out.</summary>
    readonly List<TimedPower> rockets = [];

    /// <summary>The sound of the ride goes on and on; a jump of the ball ends it until the ball bounces again.</summary>
    bool isRideHeard;

    public SceneObject Missile { get; set; } = null!;
    public SceneObject Motor_Bike { get; set; } = null!;
    public SceneObject JummperBall { get; set; } = null!;
    public SceneObject Jet_Pack { get; set; } = null!;

    public Ride Ride { get; private set; }

    public bool IsFlying => rockets.Count > 0;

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

    /// <summary>A rocket lifts the player out of a kart, but out of nothing else. A second one fills the sky anew and makes no flight longer.</summary>
    public bool FlyAction()
    {
        if (IsInVehicle) return false;
        if (Ride == Ride.Kart) player.Karting.GetOut();
        var rocket = new TimedPower(player.GS.JetTimer, player.GS.JetIMage, static () => 0);
        rockets.Add(rocket);
        var speed = player.Running.CurrentSpeed;
        Begin(rocket.Last(TimedPower.Upgraded(FlyDuration, ShopData.FlyLevel), on =>
        {
            if (on) TakeOff();
            else TouchDown(speed);
        }));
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

    public void EndFlight()
    {
        foreach (var rocket in rockets) rocket.End();
        rockets.Clear();
    }

    /// <summary>It has taken a hit.</summary>
    public void EndVehicle()
    {
        if (IsInVehicle) vehicle.End();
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

    bool Drive(Ride ride, Collider? pickUp, SceneObject carrier, string move, clsAudio sound, Texture badge, float seconds)
    {
        if (!Board(ride)) return false;
        if (pickUp != null) OBjectPooling.GiveBack(pickUp.Object);
        player.GS.vehicale.Picture = badge;
        AudioManager.PlaySoundFx(sound);
        isRideHeard = true;
        Begin(vehicle.Last(seconds, on =>
        {
            player.GS.VehicleBadge.Active = on;
            carrier.Active = on;
            player.Am.Set(move, on);
            Get<Animator>().Set("BallJump", on && ride == Ride.JumperBall);
            if (!on) Leave(carrier);
        }));
        return true;
    }

    void Leave(SceneObject carrier)
    {
        GetOff();
        player.Powers.JumpBallDestroyeEffect.Copy(carrier.WorldPosition);
        if (isRideHeard) AudioManager.Instance?.StopLoopAudio();
        AudioManager.PlaySoundFx(player.Sounds.SpringDestroyeSound);
    }

    void TakeOff()
    {
        player.Told.FlyStarted?.Invoke();
        player.Chase.SubObject.Active = false;
        player.Chase.Lose();
        AudioManager.PlaySoundFx(SoundFlying);
        player.Am.Set("isFlying", true);
        player.Am.Set("FlyIndex", 1);
        player.Am.Trigger("FlyingStarte");
        Missile.Active = true;
        player.Am.Object.SetParent(Missile, staysInPlace: false);
    }

    /// <param name="speed">To which the player was going when the rocket was lit.</param>
    void TouchDown(float speed)
    {
        EndFlight();
        player.Am.Object.SetParent(player.Running.BabyRoot, staysInPlace: false);
        player.Am.Set("isFlying", false);
        Missile.Active = false;
        // On purpose: what the level has added to the speed during the flight is lost.
        player.Running.CurrentSpeed = speed;
        player.Chase.SubObject.Active = true;
        player.Chase.SubObject.Find<Animator>()?.Trigger("isGrounded");
        AudioManager.Instance?.StopLoopAudio();
        player.Told.FlyStop?.Invoke();
    }
}
