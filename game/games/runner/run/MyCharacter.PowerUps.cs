/*
 * Applies touched pick-ups and runs the timed powers: shield, magnet and spring shoes.
 * HandelOnCollistion passes item contacts to HandelItems, which sends coins, the thief and three
 * rides to their own methods, and the rest, after a shared sound, to a power, a ride or the
 * inventory. Each power is a routine with a flag and a stop time in fields; starting it again only
 * moves the stop time, which the routine already running reads every frame. Light, Advance and Dim
 * show the progress on the GS images, for the rides as well.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Pick-ups, and the powers that last for a while.</summary>
public sealed partial class MyCharacter
{
    const float ShieldTime = 5, MagnetTime = 5, JumpBallDuration = 10; // seconds
    const float PercentPerLevel = 20; // that an upgrade adds
    /// <summary>
    /// Seconds after a coin in which the next one still continues the row, and the pitch that each
    /// such coin adds.
    /// </summary>
    const float CoinPause = 0.5f, CoinStep = 0.125f;

    /// <summary>
    /// Clearing the shield's or the springs' flag from outside ends that power at its next frame: a
    /// hit does so to the shield, boarding a ride other than the rocket to the springs.
    /// </summary>
    public bool isShiledStarted, isMagnetStarted, isJumpBallStart;
    public float ShieldStopTime, MagnetStopTime, jumpBallStopTime;
    public float NextCoinSoundPLayTime, coinPItch = 1;

    /// <summary>The sparkle that the next coin lights.</summary>
    public int CoinActivIndex;

    void HandelItems(Collider c)
    {
        if (c.Object.Get<Items>() is not { } item || !item.Touch()) return;
        // These leave before the shared sound below: coins and the thief play the clip themselves,
        // and a vehicle plays its own sound once boarded.
        switch (item.ItemsType)
        {
            case enumItemType.Coin:
                TakeCoin(item);
                return;
            case enumItemType.Motorcycle:
                StartMotorCyle(c);
                return;
            case enumItemType.jumping_ball:
                Start_jump_Ball(c);
                return;
            case enumItemType.jet_pack:
                Start_Jet_Pack(c);
                return;
            case enumItemType.thife:
                Begin(Thif(c));
                return;
        }
        AudioManager.PlaySoundFx(item.clip);
        switch (item.ItemsType)
        {
            case enumItemType.Shield: ShieldAction(c); break;
            case enumItemType.Magnet: MagnetAction(c); break;
            case enumItemType.Fly: FlyAction(); break;
            case enumItemType.kart: KartAction(item); break;
            case enumItemType.JumpBall: JumpBallStart(c); break;
            case enumItemType.Life: Keep(item, null); break;
            case enumItemType.Gift:
                // Any count above zero makes HasEarnedGift true, and holds back the second gift of
                // an endless run.
                GiftCount++;
                GiftManager.Waits = true;
                Keep(item, GiftScore);
                break;
            case enumItemType.Robots:
                RobotsCount++;
                Keep(item, RobotScore);
                break;
            case enumItemType.Potion:
                PotionCount++;
                Keep(item, PotionScore);
                break;
        }
    }

    void TakeCoin(Items item)
    {
        Coins += item.Coins;
        GS.Coins.Set(Coins);
        ShopData.CoinsInHand += item.Coins;
        item.Object.Active = false;
        if (!Peformance.isLowEndDevice)
        {
            CoinColotStar[CoinActivIndex].Active = true;
            CoinActivIndex = (CoinActivIndex + 1) % CoinColotStar.Length;
        }
        // Coins at 10, 10.3 and 10.6 seconds sound at 1, 1.125 and 1.25; one at 11.2 comes after
        // the pause has run out at 11.1 and starts again at 1.
        coinPItch = Time.Now > NextCoinSoundPLayTime ? 1 : coinPItch + CoinStep;
        NextCoinSoundPLayTime = Time.Now + CoinPause;
        item.clip.pitch = coinPItch;
        AudioManager.PlaySoundFx(item.clip);
    }

    /// <summary>Goes to the inventory, all but a gift, which is opened after the run.</summary>
    static void Keep(Items item, SceneObject? marker)
    {
        if (marker != null) marker.Active = true;
        if (item.ItemsType != enumItemType.Gift) ShopData.Instance?.UpdateItems(item.ItemsType, 1);
        Smash(item.Object);
    }

    /// <summary>
    /// Empties the coins of this run and their display; what TakeCoin has added to
    /// ShopData.CoinsInHand stays.
    /// </summary>
    public IEnumerator<Wait> Thif(Collider c)
    {
        PuffPartical.Active = true;
        GS.Coins.Set(0);
        AudioManager.PlaySoundFx(c.Object.Get<Items>()!.clip);
        if (c.Object.GetBelow<Animator>() is { } thief) thief.Trigger("ThifCatch");
        Coins = 0;
        yield return Wait.Frame;
    }

    public bool ShieldAction(Collider? c)
    {
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Light(GS.SuperPowerTimer, GS.SupperPowerImage);
        Begin(ShieldFor(ShieldTime, GS.SuperPowerTimer));
        return true;
    }

    /// <summary>After a revival.</summary>
    void ShieldAction(float c)
    {
        GS.SuperPowerTimer.Filled = 0;
        Begin(ShieldFor(c, null));
    }

    /// <summary>
    /// A hit hides the shield, and DisbaleShieldWithDelay clears the flag 0.3 seconds later, unless
    /// a new shield has changed ShieldStopTime meanwhile. A null timer, as after a revival, shows
    /// no progress.
    /// </summary>
    IEnumerator<Wait> ShieldFor(float seconds, Image? timer)
    {
        var start = Time.Now;
        ShieldStopTime = start + seconds;
        Shield.Active = true;
        // The bar still counts from the first start: renewed at 3 of 5 seconds, the end moves to 8
        // and the bar drops from 3/5 to 3/8.
        if (isShiledStarted) yield break;
        isShiledStarted = true;
        while (Time.Now < ShieldStopTime && isShiledStarted)
        {
            Advance(timer, start, ShieldStopTime);
            yield return Wait.Frame;
        }
        isShiledStarted = Shield.Active = false;
        Dim(GS.SuperPowerTimer, GS.SupperPowerImage, ShopData.SupperPowerInHand);
    }

    public bool MagnetAction(Collider? c)
    {
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(Attract());
        return true;
    }

    /// <summary>
    /// Only time ends the magnet; the loop does not look at the flag.
    /// </summary>
    IEnumerator<Wait> Attract()
    {
        var start = Time.Now;
        MagnetStopTime = start + Upgraded(MagnetTime, ShopData.MagnetLevel);
        if (isMagnetStarted) yield break;
        MagnetObj.Active = isMagnetStarted = true;
        Light(GS.MagnetTimer, GS.MagnetImage);
        while (Time.Now < MagnetStopTime)
        {
            Advance(GS.MagnetTimer, start, MagnetStopTime);
            yield return Wait.Frame;
        }
        Dim(GS.MagnetTimer, GS.MagnetImage, ShopData.MagnetInHjand);
        isMagnetStarted = MagnetObj.Active = false;
    }

    /// <summary>Spring shoes are for feet: no ride but a rocket goes with them.</summary>
    public bool JumpBallStart(Collider? c)
    {
        // Refused before the pick-up goes back to the pool, so it stays where it is.
        if (Ride is not (Ride.None or Ride.Flight)) return false;
        if (c != null) OBjectPooling.GiveBack(c.Object);
        Begin(WearSprings());
        return true;
    }

    IEnumerator<Wait> WearSprings()
    {
        var start = Time.Now;
        jumpBallStopTime = start + Upgraded(JumpBallDuration, ShopData.ShoueLevel);
        if (isJumpBallStart) yield break;
        Light(GS.SpringShoueTimer, GS.SpringShoueImage);
        isJumpBallStart = JumpBallShoue11.Active = JumpBallShoue22.Active = true;
        // Board clears the flag when another ride begins; the shoes then burst just as when their
        // time is up.
        while (Time.Now < jumpBallStopTime && isJumpBallStart)
        {
            Advance(GS.SpringShoueTimer, start, jumpBallStopTime);
            yield return Wait.Frame;
        }
        isJumpBallStart = JumpBallShoue11.Active = JumpBallShoue22.Active = false;
        JumpBallDestroyeEffect.Copy(JumpBallShoue1.WorldPosition);
        AudioManager.PlaySoundFx(SpringDestroyeSound);
        Dim(GS.SpringShoueTimer, GS.SpringShoueImage, ShopData.JumpShoueInHand);
    }

    public void SpawnLShouePartical() => LeavePuff(JumpBallShoue1);

    public void SpawnRShouePartical() => LeavePuff(JumpBallShoue2);

    void LeavePuff(SceneObject shoe)
    {
        if (isJumpBallStart) ShouePartical.Copy(Vector3.Zero, Quaternion.Identity, shoe);
    }

    /// <summary>
    /// Level 3 turns 10 seconds into 10 + 3 * 20 * 10 / 100 = 16; level 0 adds nothing.
    /// </summary>
    static float Upgraded(float seconds, int level) => seconds + level * PercentPerLevel * seconds / 100;

    static void Light(Image timer, Image button)
    {
        timer.Filled = 0;
        button.Tint = button.Tint.Fade(1);
    }

    static void Advance(Image? timer, float start, float stop)
    {
        // The share of time gone by, so the bar fills from 0 to 1; stop must lie after start.
        if (timer != null) timer.Filled = (Time.Now - start) / (stop - start);
    }

    /// <summary>Pale when nothing is left in stock.</summary>
    static void Dim(Image timer, Image button, int stock)
    {
        timer.Filled = 0;
        button.Tint = button.Tint.Fade(stock < 1 ? GUIScript.Pale : 1);
    }
}
