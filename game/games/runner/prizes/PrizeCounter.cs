using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A counter of the player's that prizes go to, and the toy that stands for it.</summary>
public sealed class PrizeCounter
{
    const string PickUps = "runner/pickups";

    public static readonly PrizeCounter Coins = new("runner/coin", "runner/prizes", "bag", static n => ShopData.CoinsInHand += n);
    public static readonly PrizeCounter Lives = new("ui/heart", PickUps, "life", static n => ShopData.KeyInHand += n);
    public static readonly PrizeCounter ShieldLevels = new("runner/shield", PickUps, "shield", static n => ShopData.ShieldLevel += n);
    public static readonly PrizeCounter SuperPowers = new("runner/shield", PickUps, "shield", static n => ShopData.SupperPowerInHand += n);
    public static readonly PrizeCounter Magnets = new("runner/magnet", PickUps, "magnet", static n => ShopData.MagnetInHjand += n);
    public static readonly PrizeCounter Karts = new("runner/kart", "runner/rides", "kart0", static n => ShopData.KartInHand += n) { Size = 0.5f };
    public static readonly PrizeCounter JetPacks = new("runner/rocket", PickUps, "rocket", static n => ShopData.JetInHand += n);
    public static readonly PrizeCounter JumpShoes = new("runner/springs", PickUps, "springs", static n => ShopData.JumpShoueInHand += n);

    readonly string model, thing;

    PrizeCounter(string icon, string model, string thing, Action<int> add) => (Icon, this.model, this.thing, Add) = (icon, model, thing, add);

    /// <summary>Its picture on buttons.</summary>
    public string Icon { get; }

    /// <summary>Adds to it, or takes away; stored at once.</summary>
    public Action<int> Add { get; }

    /// <summary>Makes the toy about as large as the others.</summary>
    public float Size { get; private init; } = 1;

    /// <summary>The toy, about a metre high.</summary>
    public SceneObject Look()
    {
        var look = ModelTree.Read(model, thing);
        look.Scale = new(Size);
        return look;
    }
}
