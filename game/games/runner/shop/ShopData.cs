using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// What the player owns, in the run, the shops and the road-crossing game alike. The counters are preferences: a change is stored at once.
/// </summary>
public sealed class ShopData : OnePerScene<ShopData>
{
    const int FirstLives = 9;

    /// <summary>Seconds on the wall within which <see cref="UpdateItems"/> acts once: the shops sell while game time stands still, too.</summary>
    const float Pause = 0.01f;

    static readonly PerRun<FinishUpgradeDelegate?> onFinishUpgrade = new(static () => null);

    /// <summary>Panels that show counters listen while they are open.</summary>
    public static FinishUpgradeDelegate? OnFinishUpgrade
    {
        get => onFinishUpgrade.Value;
        set => onFinishUpgrade.Value = value;
    }

    public static int CoinsInHand { get => Get("CoinsInHand"); set => Set("CoinsInHand", value); }

    /// <summary>Lives.</summary>
    public static int KeyInHand { get => Get("KeyInHand"); set => Set("KeyInHand", value); }

    public static int RobotsInHand { get => Get("RobotsInHand"); set => Set("RobotsInHand", value); }
    public static int PotionInHand { get => Get("PotionInHand"); set => Set("PotionInHand", value); }

    // How far power-ups are upgraded, 1 to 4.
    public static int MagnetLevel { get => Get("MagnetLevel", 1); set => Set("MagnetLevel", value); }
    public static int ShieldLevel { get => Get("ShieldLevel", 1); set => Set("ShieldLevel", value); }
    public static int FlyLevel { get => Get("FlyLevel", 1); set => Set("FlyLevel", value); }
    public static int ShoueLevel { get => Get("ShoueLevel", 1); set => Set("ShoueLevel", value); }

    // Power-ups in stock.
    public static int KartInHand { get => Get("KartInHand"); set => Set("KartInHand", value); }
    public static int JetInHand { get => Get("JetInHand"); set => Set("JetInHand", value); }
    public static int JumpShoueInHand { get => Get("JumpShoueInHand"); set => Set("JumpShoueInHand", value); }
    public static int MagnetInHjand { get => Get("MagnetInHjand"); set => Set("MagnetInHjand", value); }
    public static int SupperPowerInHand { get => Get("SupperPowerInHand"); set => Set("SupperPowerInHand", value); }

    /// <summary>The price table of the upgrade shop.</summary>
    public List<clsUpgrade> UpGradeDetails =
    [
        clsUpgrade.Of(enumItemType.Shield, 100, 300, 700, 1500),
        clsUpgrade.Of(enumItemType.Magnet, 100, 250, 600, 1200),
        clsUpgrade.Of(enumItemType.Fly, 100, 350, 800, 1800),
        clsUpgrade.Of(enumItemType.JumpBall, 100, 250, 600, 1200),
    ];

    public float flotNextUpgrade;

    protected override void Wake()
    {
        if (!Run.Prefs.Has("KeyInHand")) KeyInHand = FirstLives;
        base.Wake();
        Object.Keep();
    }

    /// <summary>Adds to what the player has of an item; of several calls in one update only the first counts.</summary>
    /// <returns>Whether this call counted.</returns>
    public bool UpdateItems(enumItemType ItemType, int Value)
    {
        if (flotNextUpgrade > Time.RealNow) return false;
        flotNextUpgrade = Time.RealNow + Pause;
        switch (ItemType)
        {
            case enumItemType.Coin: CoinsInHand += Value; break;
            case enumItemType.Shield: ShieldLevel += Value; break;
            case enumItemType.Magnet: MagnetLevel += Value; break;
            case enumItemType.Fly: FlyLevel += Value; break;
            case enumItemType.Life: KeyInHand += Value; break;
            case enumItemType.JumpBall: ShoueLevel += Value; break;
            case enumItemType.Robots: RobotsInHand += Value; break;
            case enumItemType.Potion: PotionInHand += Value; break;
        }
        OnFinishUpgrade?.Invoke(ItemType);
        return true;
    }

    public void UseCoin(int val)
    {
        CoinsInHand -= val;
        OnFinishUpgrade?.Invoke(enumItemType.Coin);
    }

    public void UseRobots(int val)
    {
        RobotsInHand -= val;
        OnFinishUpgrade?.Invoke(enumItemType.Robots);
    }

    public void UsePotion(int val)
    {
        PotionInHand -= val;
        OnFinishUpgrade?.Invoke(enumItemType.Potion);
    }

    public void UseKey(int val)
    {
        KeyInHand -= val;
        OnFinishUpgrade?.Invoke(enumItemType.Life);
    }

    /// <summary>A stored number below zero counts as nothing.</summary>
    static int Get(string key, int missing = 0) => Math.Max(0, Run.Prefs.GetInt(key, missing));

    static void Set(string key, int value) => Run.Prefs.SetInt(key, value);
}
