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

    readonly TimedPower shield = new(player.GS.SuperPowerTimer, player.GS.SupperPowerImage, static () => ShopData.SupperPowerInHand);
    readonly TimedPower magnet = new(player.GS.MagnetTimer, player.GS.MagnetImage, static () => ShopData.MagnetInHjand);
    readonly TimedPower springs = new(player.GS.SpringShoueTimer, player.GS.SpringShoueImage, static () => ShopData.JumpShoueInHand);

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

    public bool isShiledStarted => shield.IsOn;
    public bool isMagnetStarted => magnet.IsOn;

    /// <summary>The spring shoes are on.</summary>
    public bool isJumpBallStart => springs.IsOn;

    // Game times at which they end.
    public float ShieldStopTime => shield.Ends;
    public float MagnetStopTime => magnet.Ends;
    public float jumpBallStopTime => springs.Ends;

    public bool ShieldAction(Collider? c)
    {
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(shield.Last(ShieldTime, on => Shield.Active = on));
        return true;
    }

    /// <summary>After a revival.</summary>
    public void ShieldAction(float c) => Begin(shield.Last(c, on => Shield.Active = on, isSeen: false));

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
        if (ShieldStopTime == stop) shield.End(); // else there is a new one
    }

    public bool MagnetAction(Collider? c)
    {
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(magnet.Last(TimedPower.Upgraded(MagnetTime, ShopData.MagnetLevel), on => MagnetObj.Active = on));
        return true;
    }

    /// <summary>Spring shoes are for feet: no ride but a rocket goes with them.</summary>
    public bool JumpBallStart(Collider? c)
    {
        if (player.Riding.Ride != Ride.None) return false;
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(springs.Last(TimedPower.Upgraded(JumpBallDuration, ShopData.ShoueLevel), WearSprings));
        return true;
    }

    public void TakeOffSprings() => springs.End();

    public void SpawnLShouePartical() => LeavePuff(JumpBallShoue.Left);

    public void SpawnRShouePartical() => LeavePuff(JumpBallShoue.Right);

    void WearSprings(bool on)
    {
        Springs.Left.Active = Springs.Right.Active = on;
        if (on) return;
        JumpBallDestroyeEffect.Copy(JumpBallShoue.Left.WorldPosition);
        AudioManager.PlaySoundFx(player.Sounds.SpringDestroyeSound);
    }

    void LeavePuff(SceneObject shoe)
    {
        if (isJumpBallStart) ShouePartical.Copy(Vector3.Zero, Quaternion.Identity, shoe);
    }
}
