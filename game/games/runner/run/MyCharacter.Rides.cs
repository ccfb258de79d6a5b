using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What carries the player, one thing at a time. Whoever starts a ride is told whether it began.</summary>
public sealed partial class MyCharacter
{
    const float FlyHeight = 9, JumpBallHeight = 24; // units; units a second
    const float FlySpeedPercentage = 50, kartSpeedIncresePercentage = 20; // that the player is faster
    const float FlyDuration = 8, MotorBikeTimer = 5, JumperBallTime = 5, JetPackTimer = 5; // seconds
    const float KartLeaves = 0.5f; // seconds in which the end of a ride still counts as riding

    /// <summary>The jet pack rises, or holds its height.</summary>
    public bool isJetUp;

    public SceneObject? KartTem;
    public int CurrentKartNo;

    /// <summary>Of the chosen kart: its jump, and how many hits it takes.</summary>
    public int KartJumpHight, KartShield;

    /// <summary>Hits that this ride can still take.</summary>
    public int KartShieldUsed;

    /// <summary>Game time at which the ride ends.</summary>
    float rideEnds;

    /// <summary>The sound of the ride goes on and on; a jump of the ball ends it until the ball bounces again.</summary>
    bool isRideHeard;

    public Ride Ride { get; private set; }
    public bool isInkart => Ride == Ride.Kart;
    public bool isInMOterCycle => Ride == Ride.Motorcycle;
    public bool isInJumperBall => Ride == Ride.JumperBall;
    public bool isInJetPack => Ride == Ride.JetPack;
    public bool isFlying => Ride == Ride.Flight;

    /// <summary>These last for a while, and take one hit.</summary>
    bool IsInVehicle => isInMOterCycle || isInJumperBall || isInJetPack;

    public bool StartMotorCyle(Collider? c) => Drive(Ride.Motorcycle, c);

    public bool Start_jump_Ball(Collider? c) => Drive(Ride.JumperBall, c);

    public bool Start_Jet_Pack(Collider? c) => Drive(Ride.JetPack, c);

    /// <param name="i">The pick-up, unless a button was pressed.</param>
    public bool KartAction(Items? i)
    {
        if (!Board(Ride.Kart)) return false;
        CurrentKartNo = Run.Prefs.GetInt("CurrentCar");
        if (CurrentKartNo < 0 || CurrentKartNo >= kartObject.Count) CurrentKartNo = 0; // the shop has none of that number any more
        KartTem = kartObject[CurrentKartNo];
        KartTem.SetParent(KartSpawnPoint, staysInPlace: false);
        (KartTem.Position, KartTem.Rotation, KartTem.Active) = (Vector3.Zero, Quaternion.Identity, true);
        Am.Set("inGoKart", true);
        KartShieldUsed = KartShield;
        KartSpawnPoint.Get<Animator>()!.Enabled = true;
        if (i is { isDestroye: true }) Smash(i.Object);
        Puff(KartTem);
        isPoliceIsNear = false;
        AudioManager.PlaySoundFx(SoundKart);
        GS.kartImagel.Tint = GS.kartImagel.Tint.Fade(1);
        return true;
    }

    public bool FlyAction()
    {
        if (!Board(Ride.Flight)) return false;
        Begin(Fly());
        return true;
    }

    /// <summary>A hit, or whatever else ends a ride.</summary>
    public void StopKart(Collider? c)
    {
        AudioManager.PlaySoundFx(KartEnd);
        if (c != null && c.Object.Get<DestroyeParent>() is { } whole) Smash(whole.Parent);
        if (KartShieldUsed >= 1)
        {
            if (c != null && !c.Object.Removed)
            {
                switchedOff.Add(c);
                c.Object.Active = false;
            }
            Puff(Object);
            KartShieldUsed--;
            return;
        }
        Am.Set("inGoKart", false);
        foreach (var kart in kartObject) kart.Active = false;
        if (c != null) Smash(c.Object);
        listeners.Value.KartFinish?.Invoke();
        Puff(Object);
        AudioManager.Instance?.StopLoopAudio();
        Begin(DisableKartWithDealy());
        KartSpawnPoint.Get<Animator>()!.Enabled = false;
        GS.kartImagel.Tint = GS.kartImagel.Tint.Fade(ShopData.KartInHand < 1 ? GUIScript.Pale : 1);
    }

    /// <summary>The one way onto a ride: nobody changes from one to another, but a rocket lifts the player out of a kart.</summary>
    bool Board(Ride ride)
    {
        if (isInkart && ride == Ride.Flight)
        {
            KartShieldUsed = 0;
            StopKart(null);
        }
        else if (Ride != Ride.None)
        {
            return false;
        }
        if (ride != Ride.Flight) isJumpBallStart = false;
        Ride = ride;
        return true;
    }

    bool Drive(Ride vehicle, Collider? c)
    {
        if (!Board(vehicle)) return false;
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(vehicle switch
        {
            Ride.Motorcycle => Drive(Motor_Bike, "isInBike", SoundMotorBike, GS.Motor_Bike_Sprite, MotorBikeTimer),
            Ride.JumperBall => Drive(JummperBall, "isInJumpBall", SoundJumperBall, GS.JumperSprite, JumperBallTime),
            _ => Drive(Jet_Pack, "isInJetPack", SoundJetPack, GS.Jet_Sprite, JetPackTimer),
        });
        return true;
    }

    IEnumerator<Wait> Drive(SceneObject vehicle, string move, clsAudio sound, Texture badge, float seconds)
    {
        Light(GS.TimerVehicale, GS.vehicale);
        GS.vehicale.Picture = badge;
        vehicle.Active = true;
        Am.Set(move, true);
        AudioManager.PlaySoundFx(sound);
        isRideHeard = true;
        Get<Animator>().Set("BallJump", isInJumperBall);
        var start = Time.Now;
        for (rideEnds = start + seconds; Time.Now < rideEnds;)
        {
            Advance(GS.TimerVehicale, start, rideEnds);
            yield return Wait.Frame;
        }
        Ride = Ride.None;
        isJetUp = false;
        Get<Animator>().Set("BallJump", false);
        Am.Set(move, false);
        vehicle.Active = false;
        JumpBallDestroyeEffect.Copy(vehicle.WorldPosition);
        if (isRideHeard) AudioManager.Instance?.StopLoopAudio();
        AudioManager.PlaySoundFx(SpringDestroyeSound);
        Dim(GS.TimerVehicale, GS.vehicale, 0);
    }

    IEnumerator<Wait> Fly()
    {
        listeners.Value.FlyStarted?.Invoke();
        SubObject.Active = false;
        AudioManager.PlaySoundFx(SoundFlying);
        Am.Set("isFlying", true);
        Am.Set("FlyIndex", 1);
        Am.Trigger("FlyingStarte");
        Missile.Active = true;
        Am.Object.SetParent(Missile, staysInPlace: false);
        isPoliceIsNear = false;
        var speed = CurrentSpeed;
        Light(GS.JetTimer, GS.JetIMage);
        var start = Time.Now;
        for (rideEnds = start + Upgraded(FlyDuration, ShopData.FlyLevel); Time.Now < rideEnds;)
        {
            Advance(GS.JetTimer, start, rideEnds);
            yield return Wait.Frame;
        }
        Ride = Ride.None;
        Am.Object.SetParent(BabyRoot, staysInPlace: false);
        Am.Set("isFlying", false);
        Missile.Active = false;
        CurrentSpeed = speed;
        SubObject.Active = true;
        SubObject.Get<Animator>()?.Trigger("isGrounded");
        AudioManager.Instance?.StopLoopAudio();
        Dim(GS.JetTimer, GS.JetIMage, 0);
        listeners.Value.FlyStop?.Invoke();
    }

    void ReadKart()
    {
        var own = Run.Prefs.GetInt("CurrentCar") != 0;
        KartJumpHight = own ? Run.Prefs.GetInt("KartJump") : 0;
        KartShield = own ? Run.Prefs.GetInt("KartShield") : 0;
    }

    /// <summary>The player may have changed into a rocket or another kart meanwhile.</summary>
    IEnumerator<Wait> DisableKartWithDealy()
    {
        if (KartTem != null) KartTem.Active = false;
        yield return Wait.Seconds(KartLeaves);
        if (isInkart && KartTem is { Active: false }) Ride = Ride.None;
    }

    void Puff(SceneObject parent)
    {
        var puff = GroundExploation.Copy(Vector3.Zero, Quaternion.Identity, parent);
        puff.WorldPosition = kartObject[0].WorldPosition;
    }
}
