using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The ride in the chosen kart. It lasts until the hit after the kart's last shield.</summary>
public sealed class Karting(MyCharacter player) : PlayerPart
{
    const float KartLeaves = 0.5f; // seconds in which the end of a ride still counts as riding

    static readonly float[] jumps = [0, 6, 7, 8, 9, 10]; // percent by the kart's level

    readonly clsAudio SoundKart = new("effects/motor_fast_loop") { isLooping = true, Volume = 0.35f };

    /// <summary>The kart that is ridden.</summary>
    SceneObject? KartTem;

    /// <summary>Hits that this ride can still take.</summary>
    int KartShieldUsed;

    public SceneObject KartSpawnPoint { get; set; } = null!;

    /// <summary>By their numbers.</summary>
    public List<SceneObject> kartObject { get; } = [];

    /// <summary>Template of the dust when it comes and when it is hit.</summary>
    public SceneObject GroundExploation { get; set; } = null!;

    /// <summary>Of the chosen kart: its jump, and how many hits it takes.</summary>
    public int KartJumpHight { get; private set; }

    public int KartShield { get; private set; }

    /// <summary>By how much it jumps higher than the player; null: it cannot jump.</summary>
    public float? Lift => KartJumpHight >= 0 && KartJumpHight < jumps.Length ? 1 + jumps[KartJumpHight] / 100 : null;

    /// <param name="i">The pick-up, unless a button was pressed.</param>
    public bool KartAction(Items? i)
    {
        if (!player.Riding.Board(Ride.Kart)) return false;
        var number = Run.Prefs.GetInt("CurrentCar");
        KartTem = kartObject[number >= 0 && number < kartObject.Count ? number : 0]; // the shop may have none of that number any more
        KartTem.SetParent(KartSpawnPoint, staysInPlace: false);
        (KartTem.Position, KartTem.Rotation, KartTem.Active) = (Vector3.Zero, Quaternion.Identity, true);
        player.Am.Set("inGoKart", true);
        KartShieldUsed = KartShield;
        KartSpawnPoint.Get<Animator>().Enabled = true;
        if (i is { isDestroye: true }) Contacts.Smash(i.Object);
        Puff(KartTem);
        player.Chase.Lose();
        AudioManager.PlaySoundFx(SoundKart);
        GUIScript.Show(player.GS.kartImagel, isBright: true);
        return true;
    }

    /// <summary>A hit, or whatever else ends a ride.</summary>
    public void StopKart(Collider? c)
    {
        AudioManager.PlaySoundFx(player.Sounds.KartEnd);
        if (c != null && c.Object.Find<DestroyeParent>() is { } whole) Contacts.Smash(whole.Parent);
        Puff(player.Object);
        if (KartShieldUsed >= 1)
        {
            if (c != null && !c.Object.Removed) player.Contacts.Hide(c);
            KartShieldUsed--;
            return;
        }
        player.Am.Set("inGoKart", false);
        foreach (var kart in kartObject) kart.Active = false;
        if (c != null) Contacts.Smash(c.Object);
        player.Told.KartFinish?.Invoke();
        AudioManager.Instance?.StopLoopAudio();
        Begin(DisableKartWithDealy());
        KartSpawnPoint.Get<Animator>().Enabled = false;
        GUIScript.Show(player.GS.kartImagel, isBright: ShopData.KartInHand > 0);
    }

    /// <summary>Whatever shield is left.</summary>
    public void GetOut()
    {
        KartShieldUsed = 0;
        StopKart(null);
    }

    /// <summary>The wheels turn as fast as the player runs.</summary>
    public void Roll(float speed)
    {
        if (player.Riding.Ride == Ride.Kart && KartTem?.Find<Animator>() is { } wheels) wheels.Speed = speed;
    }

    protected override void Start()
    {
        if (Run.Prefs.GetInt("CurrentCar") != 0) (KartJumpHight, KartShield) = (Run.Prefs.GetInt("KartJump"), Run.Prefs.GetInt("KartShield"));
    }

    /// <summary>The player may have changed into a rocket or another kart meanwhile.</summary>
    IEnumerator<Wait> DisableKartWithDealy()
    {
        if (KartTem != null) KartTem.Active = false;
        yield return Wait.Seconds(KartLeaves);
        if (player.Riding.Ride == Ride.Kart && KartTem is { Active: false }) player.Riding.GetOff();
    }

    void Puff(SceneObject parent)
    {
        var puff = GroundExploation.Copy(Vector3.Zero, Quaternion.Identity, parent);
        puff.WorldPosition = kartObject[0].WorldPosition;
    }
}
