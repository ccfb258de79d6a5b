using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The panel that sells lives.</summary>
public sealed class UILife : Component
{
    static readonly PerRun<UILife?> instance = new(static () => null);

    public static UILife? Instance => instance.Value == null ? null : instance.Value;

    public Label Life = new("0"), Coins = new("0");
    public Notice NoCoins = null!;

    public void ShowData()
    {
        Life.Set(ShopData.KeyInHand);
        Coins.Set(ShopData.CoinsInHand);
    }

    protected override void SwitchedOn()
    {
        instance.Value = this;
        ShopData.OnFinishUpgrade += Refresh;
        ShowData();
    }

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= Refresh;

    protected override void WhenRemoved() => instance.Forget(this);

    void Refresh(enumItemType item) => ShowData();
}
