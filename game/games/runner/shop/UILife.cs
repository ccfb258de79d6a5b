/*
 * Keeps the lives and coins on the panel in step with ShopData, reading both on opening and at
 * each OnFinishUpgrade while it is switched on.
 */
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panel that sells lives.</summary>
public sealed class UILife : OnePerScene<UILife>
{
    public Label Life = new("0"), Coins = new("0");
    public required Notice NoCoins;

    public void ShowData()
    {
        Life.Set(ShopData.KeyInHand);
        Coins.Set(ShopData.CoinsInHand);
    }

    protected override void SwitchedOn()
    {
        ShopData.OnFinishUpgrade += Refresh;
        ShowData();
    }

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= Refresh;

    /// <summary>
    /// Reads both counters, whichever item changed.
    /// </summary>
    void Refresh(enumItemType item) => ShowData();
}
