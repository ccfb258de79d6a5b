using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Shield, magnet and spring shoes. Each lasts for a while; the same again begins its time anew.</summary>
public sealed class Powers(MyCharacter player) : PlayerPart
{
    const float ShieldTime = 5, MagnetTime = 5, JumpBallDuration = 10; // seconds
    const float ShieldFades = 0.3f; // seconds for which it still protects after a hit

    float ShieldStopTime, MagnetStopTime, jumpBallStopTime;

    public SceneObject Shield { get; set; } = null!;

    /// <summary>The point to which coins fly.</summary>
    public SceneObject MagnetObj { get; set; } = null!;

    /// <summary>The points at the feet, and the springs that are seen there.</summary>
    public (SceneObject Left, SceneObject Right) JumpBallShoue { get; set; }

    public (SceneObject Left, SceneObject Right) Springs { get; set; }

    /// <summary>Template of a puff at a step in spring shoes.</summary>
    public SceneObject ShouePartical { get; set; } = null!;

    /// <summary>Template of a puff in which shoes and vehicles vanish.</summary>
    public SceneObject JumpBallDestroyeEffect { get; set; } = null!;

    public bool isShiledStarted { get; private set; }
    public bool isMagnetStarted { get; private set; }

    /// <summary>The spring shoes are on.</summary>
    public bool isJumpBallStart { get; private set; }

    public bool ShieldAction(Collider? c)
    {
        if (c != null) OBjectPooling.GiveBack(c.Object);
        PowerClock.Begin(player.GS.SuperPowerTimer, player.GS.SupperPowerImage);
        Begin(ShieldFor(ShieldTime, isSeen: true));
        return true;
    }

    /// <summary>After a revival.</summary>
    public void ShieldAction(float c)
    {
        player.GS.SuperPowerTimer.Filled = 0;
        Begin(ShieldFor(c, isSeen: false));
    }

    /// <summary>The shield, or a vehicle, takes a hit and what was hit.</summary>
    public IEnumerator<Wait> DisbaleShieldWithDelay(Collider? c)
    {
        if (c != null)
        {
            if (c.Object.Find<DestroyeParent>() is { } whole) Contacts.Smash(whole.Parent);
            Contacts.Smash(c.Object);
        }
        Shield.Active = false;
        var stop = ShieldStopTime;
        yield return Wait.Seconds(ShieldFades);
        if (ShieldStopTime == stop) isShiledStarted = false; // else there is a new one
    }

    public bool MagnetAction(Collider? c)
    {
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(Attract());
        return true;
    }

    /// <summary>Spring shoes are for feet: no ride but a rocket goes with them.</summary>
    public bool JumpBallStart(Collider? c)
    {
        if (player.Riding.Ride != Ride.None) return false;
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(WearSprings());
        return true;
    }

    public void TakeOffSprings() => isJumpBallStart = false;

    public void SpawnLShouePartical() => LeavePuff(JumpBallShoue.Left);

    public void SpawnRShouePartical() => LeavePuff(JumpBallShoue.Right);

    IEnumerator<Wait> ShieldFor(float seconds, bool isSeen)
    {
        var (screen, start) = (player.GS, Time.Now);
        ShieldStopTime = start + seconds;
        Shield.Active = true;
        if (isShiledStarted) yield break;
        isShiledStarted = true;
        while (Time.Now < ShieldStopTime && isShiledStarted)
        {
            if (isSeen) PowerClock.Advance(screen.SuperPowerTimer, start, ShieldStopTime);
            yield return Wait.Frame;
        }
        isShiledStarted = Shield.Active = false;
        PowerClock.End(screen.SuperPowerTimer, screen.SupperPowerImage, ShopData.SupperPowerInHand);
    }

    IEnumerator<Wait> Attract()
    {
        var (screen, start) = (player.GS, Time.Now);
        MagnetStopTime = start + PowerClock.Upgraded(MagnetTime, ShopData.MagnetLevel);
        if (isMagnetStarted) yield break;
        MagnetObj.Active = isMagnetStarted = true;
        PowerClock.Begin(screen.MagnetTimer, screen.MagnetImage);
        while (Time.Now < MagnetStopTime)
        {
            PowerClock.Advance(screen.MagnetTimer, start, MagnetStopTime);
            yield return Wait.Frame;
        }
        PowerClock.End(screen.MagnetTimer, screen.MagnetImage, ShopData.MagnetInHjand);
        isMagnetStarted = MagnetObj.Active = false;
    }

    IEnumerator<Wait> WearSprings()
    {
        var (screen, start) = (player.GS, Time.Now);
        jumpBallStopTime = start + PowerClock.Upgraded(JumpBallDuration, ShopData.ShoueLevel);
        if (isJumpBallStart) yield break;
        PowerClock.Begin(screen.SpringShoueTimer, screen.SpringShoueImage);
        isJumpBallStart = Springs.Left.Active = Springs.Right.Active = true;
        while (Time.Now < jumpBallStopTime && isJumpBallStart)
        {
            PowerClock.Advance(screen.SpringShoueTimer, start, jumpBallStopTime);
            yield return Wait.Frame;
        }
        isJumpBallStart = Springs.Left.Active = Springs.Right.Active = false;
        JumpBallDestroyeEffect.Copy(JumpBallShoue.Left.WorldPosition);
        AudioManager.PlaySoundFx(player.Sounds.SpringDestroyeSound);
        PowerClock.End(screen.SpringShoueTimer, screen.SpringShoueImage, ShopData.JumpShoueInHand);
    }

    void LeavePuff(SceneObject shoe)
    {
        if (isJumpBallStart) ShouePartical.Copy(Vector3.Zero, Quaternion.Identity, shoe);
    }
}
