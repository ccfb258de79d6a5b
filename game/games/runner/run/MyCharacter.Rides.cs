using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the player rides: motorcycle, jumper ball, jet pack, and the kart.</summary>
public sealed partial class MyCharacter
{
    const float KartLeaves = 0.5f; // seconds in which the end of a ride still counts as riding

    public bool isInMOterCycle, isInJumperBall, isInJetPack, isInkart;

    /// <summary>The jet pack rises, or holds its height.</summary>
    public bool isJetUp;

    /// <summary>Game times at which the rides end.</summary>
    public float Motor_Cycle_Stop_Time, Jump_Ball_Start_Time, Jetpack_Start_Time;

    /// <summary>The ball's bouncing is heard.</summary>
    public bool SoundJumperBallStarted;

    public SceneObject? KartTem;
    public int CurrentKartNo;

    /// <summary>Of the chosen kart: its jump, and how many hits it takes.</summary>
    public int KartJumpHight, KartShield;

    /// <summary>Hits that this ride can still take.</summary>
    public int KartShieldUsed;

    bool Rides => isInkart || isInMOterCycle || isInJumperBall || isInJetPack;

    public IEnumerator<Wait> StartMotorCyle(Collider? c)
    {
        if (Rides || isFlying) yield break;
        AudioManager.PlaySoundFx(SoundMotorBike);
        var start = Mount(c, Motor_Bike, "isInBike", GS.Motor_Bike_Sprite);
        (isInMOterCycle, Motor_Cycle_Stop_Time) = (true, start + MotorBikeTimer);
        while (Time.Now < Motor_Cycle_Stop_Time && isInMOterCycle)
        {
            Advance(GS.TimerVehicale, start, Motor_Cycle_Stop_Time);
            yield return Wait.Frame;
        }
        isInMOterCycle = false;
        AudioManager.Instance?.StopLoopAudio();
        Dismount(Motor_Bike, "isInBike");
    }

    public IEnumerator<Wait> Start_jump_Ball(Collider? c)
    {
        if (Rides) yield break;
        if (!SoundJumperBallStarted) AudioManager.PlaySoundFx(SoundJumperBall);
        SoundJumperBallStarted = true;
        var start = Mount(c, JummperBall, "isInJumpBall", GS.JumperSprite);
        (isInJumperBall, Jump_Ball_Start_Time) = (true, start + JumperBallTime);
        Get<Animator>().Set("BallJump", true);
        while (Time.Now < Jump_Ball_Start_Time && isInJumperBall)
        {
            Advance(GS.TimerVehicale, start, Jump_Ball_Start_Time);
            yield return Wait.Frame;
        }
        isInJumperBall = false;
        Get<Animator>().Set("BallJump", false);
        if (SoundJumperBallStarted) AudioManager.Instance?.StopLoopAudio();
        SoundJumperBallStarted = false;
        Dismount(JummperBall, "isInJumpBall");
    }

    public IEnumerator<Wait> Start_Jet_Pack(Collider? c)
    {
        if (Rides) yield break;
        AudioManager.PlaySoundFx(SoundJetPack);
        var start = Mount(c, Jet_Pack, "isInJetPack", GS.Jet_Sprite);
        (isInJetPack, Jetpack_Start_Time) = (true, start + JetPackTimer);
        while (Time.Now < Jetpack_Start_Time && isInJetPack)
        {
            Advance(GS.TimerVehicale, start, Jetpack_Start_Time);
            yield return Wait.Frame;
        }
        isInJetPack = isJetUp = false;
        AudioManager.Instance?.StopLoopAudio();
        Dismount(Jet_Pack, "isInJetPack");
    }

    /// <summary>Answers when the ride began.</summary>
    float Mount(Collider? c, SceneObject vehicle, string move, Texture badge)
    {
        (isJumpBallStart, jumpBallStopTime) = (false, 0);
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Light(GS.TimerVehicale, GS.vehicale);
        GS.vehicale.Picture = badge;
        vehicle.Active = true;
        Am.Set(move, true);
        return Time.Now;
    }

    void Dismount(SceneObject vehicle, string move)
    {
        Am.Set(move, false);
        JumpBallDestroyeEffect.Copy(vehicle.WorldPosition);
        vehicle.Active = false;
        AudioManager.PlaySoundFx(SpringDestroyeSound);
        Dim(GS.TimerVehicale, GS.vehicale, 0);
    }

    void ReadKart()
    {
        var own = Run.Prefs.GetInt("CurrentCar") != 0;
        KartJumpHight = own ? Run.Prefs.GetInt("KartJump") : 0;
        KartShield = own ? Run.Prefs.GetInt("KartShield") : 0;
    }

    /// <param name="i">The pick-up, unless it was started by a button.</param>
    public void KartAction(Items? i, Collider? c)
    {
        if (Rides) return;
        isJumpBallStart = false;
        CurrentKartNo = Run.Prefs.GetInt("CurrentCar");
        if (CurrentKartNo < 0 || CurrentKartNo >= kartObject.Count) CurrentKartNo = 0; // the shop has none of that number any more
        isInkart = true;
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

    IEnumerator<Wait> DisableKartWithDealy()
    {
        if (KartTem != null) KartTem.Active = false;
        yield return Wait.Seconds(KartLeaves);
        isInkart = false;
    }

    void Puff(SceneObject parent)
    {
        var puff = GroundExploation.Copy(Vector3.Zero, Quaternion.Identity, parent);
        puff.WorldPosition = kartObject[0].WorldPosition;
    }
}
