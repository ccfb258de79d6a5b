/*
 * Shows the coins left, read on opening and at each OnFinishUpgrade, and lends its notice to the
 * upgrade rows through Instance.
 */
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panel in which power-ups get stronger.</summary>
public sealed class UIUPgrade : OnePerScene<UIUPgrade>
{
    public Label CoinsLeft = new("0");
    public required Notice NoCoins;

    protected override void SwitchedOn()
    {
        ShopData.OnFinishUpgrade += LoadData;
        // The item is ignored, so any value will do.
        LoadData(default);
    }

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= LoadData;

    void LoadData(enumItemType item) => CoinsLeft.Set(ShopData.CoinsInHand);
}
