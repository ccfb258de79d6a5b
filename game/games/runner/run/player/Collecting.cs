/*
 * Decides what a touched pick-up does. Contacts hands over colliders tagged as items, HandelItems
 * lets Items.Touch say whether the touch counts, and then branches by type. Coins and the thief
 * are dealt with here, powers and rides go to the player's other parts, and things to keep pass
 * through Keep or Take, which removes them from the street. The coin count is the static
 * MyCharacter.Coins, and the display has to be set along with it.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the player does with things that lie on the street.</summary>
public sealed class Collecting(MyCharacter player) : PlayerPart
{
    const float CoinPause = 0.5f, CoinStep = 0.125f; // seconds after which the scale begins again; pitch

    float NextCoinSoundPLayTime;

    /// <summary>The sparkle that the next coin lights.</summary>
    int CoinActivIndex;

    /// <summary>Sparkles that coins light in turn.</summary>
    public SceneObject[] CoinColotStar { get; set; } = [];

    public SceneObject PuffPartical { get; set; } = null!;

    /// <summary>Pitch of the last coin.</summary>
    public float coinPItch { get; private set; } = 1;

    public void HandelItems(Collider c)
    {
        // BodyCollider reports a collider again while it stays inside, and Contacts does not
        // filter items, so Touch alone keeps one item from acting twice.
        if (c.Object.Find<Items>() is not { } item || !item.Touch()) return;
        // Coins and the thief sound in their own way, vehicles when the ride begins.
        if (item.ItemsType is not (enumItemType.Coin or enumItemType.thife or enumItemType.Motorcycle or enumItemType.jumping_ball or enumItemType.jet_pack))
            AudioManager.PlaySoundFx(item.clip);
        switch (item.ItemsType)
        {
            case enumItemType.Coin: TakeCoin(item); break;
            case enumItemType.Shield: player.Powers.ShieldAction(c); break;
            case enumItemType.Magnet: player.Powers.MagnetAction(c); break;
            case enumItemType.JumpBall: player.Powers.JumpBallStart(c); break;
            case enumItemType.Fly: player.Riding.FlyAction(); break;
            case enumItemType.kart: player.Karting.KartAction(item); break;
            case enumItemType.Motorcycle: player.Riding.StartMotorCyle(c); break;
            case enumItemType.jumping_ball: player.Riding.Start_jump_Ball(c); break;
            case enumItemType.jet_pack: player.Riding.Start_Jet_Pack(c); break;
            case enumItemType.thife: Begin(Thif(c)); break;
            case enumItemType.Life: Keep(item, null); break;
            case enumItemType.Robots: Keep(item, player.GS.RobotScore); break;
            case enumItemType.Potion: Keep(item, player.GS.PotionScore); break;
            case enumItemType.Gift:
                // A gift goes past Keep, so it is not entered in the inventory here; GiftCount and
                // GiftManager.Waits record it.
                player.GiftCount++;
                GiftManager.Waits = true;
                Take(item, player.GS.GiftScore);
                break;
        }
    }

    void TakeCoin(Items item)
    {
        MyCharacter.Coins += item.Coins;
        player.GS.Coins.Set(MyCharacter.Coins);
        ShopData.CoinsInHand += item.Coins;
        // The coin is only hidden, not removed from the tree as Take does with its items.
        item.Object.Active = false;
        if (!Peformance.isLowEndDevice)
        {
            // The array must be filled before the first coin, as index 0 of the empty default
            // would throw. Four sparkles light as 0, 1, 2, 3 and then 0 again.
            CoinColotStar[CoinActivIndex].Active = true;
            CoinActivIndex = (CoinActivIndex + 1) % CoinColotStar.Length;
        }
        // A coin at second 10 after a long gap has pitch 1 and holds the scale open until 10.5.
        // One at 10.3 gets 1.125 and extends it to 10.8; one at 10.9 starts again at 1.
        coinPItch = Time.Now > NextCoinSoundPLayTime ? 1 : coinPItch + CoinStep;
        NextCoinSoundPLayTime = Time.Now + CoinPause;
        item.clip.pitch = coinPItch;
        AudioManager.PlaySoundFx(item.clip);
    }

    /// <summary>Into the inventory.</summary>
    static void Keep(Items item, SceneObject? marker)
    {
        ShopData.Instance.UpdateItems(item.ItemsType, 1);
        Take(item, marker);
    }

    /// <param name="marker">Lights up on the screen of the run.</param>
    static void Take(Items item, SceneObject? marker)
    {
        if (marker != null) marker.Active = true;
        Contacts.Smash(item.Object);
    }

    /// <summary>
    /// The work is done before the only yield, so display and count reach zero in the same step. A
    /// thief without an animator is allowed for.
    /// </summary>
    IEnumerator<Wait> Thif(Collider c)
    {
        PuffPartical.Active = true;
        player.GS.Coins.Set(0);
        AudioManager.PlaySoundFx(c.Get<Items>().clip);
        if (c.Object.FindBelow<Animator>() is { } thief) thief.Trigger("ThifCatch");
        MyCharacter.Coins = 0;
        yield return Wait.Frame;
    }
}
