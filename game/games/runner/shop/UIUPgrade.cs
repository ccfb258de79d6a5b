using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panel in which power-ups get stronger.</summary>
public sealed class UIUPgrade : Component
{
    static readonly PerRun<UIUPgrade?> instance = new(static () => null);

    public static UIUPgrade? Instance => instance.Value == null ? null : instance.Value;

    public Label CoinsLeft = new("0");
    public Notice NoCoins = null!;

    protected override void SwitchedOn()
    {
        instance.Value = this;
        ShopData.OnFinishUpgrade += LoadData;
        LoadData(default);
    }

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= LoadData;

    protected override void WhenRemoved() => instance.Forget(this);

    void LoadData(enumItemType item) => CoinsLeft.Set(ShopData.CoinsInHand);
}
