/*
 * Sells one pack of lives for coins and shows whether it can be paid. BuyLIfe makes the purchase;
 * the message about it comes from Confirm, which listens to ShopData.OnFinishUpgrade, and the
 * message box then calls CallAfterMessage by name to close Parent.
 */
using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Lives for coins.</summary>
public sealed class BuyLife : Component
{
    const int LogGroup = 5;

    public int Coins, Lifes;

    /// <summary>Closed once the message about the purchase was read, or none.</summary>
    public SceneObject? Parent;

    public clsAudio BuySound = new();

    /// <summary>The pack on its shelf; pale while the coins are too few.</summary>
    public Group Look = new();

    public void BuyLIfe()
    {
        if (ShopData.CoinsInHand < Coins)
        {
            UILife.Instance.NoCoins.Say(Currency.Missing(enumItemType.Coin), enumItemType.Coin);
            return;
        }
        // The lives are credited before the coins are taken. When UpdateItems answers false,
        // nothing is paid, logged or played.
        if (!ShopData.Instance.UpdateItems(enumItemType.Life, Lifes)) return;
        LevelLog.Send(Lifes, LogGroup, "l");
        ShopData.Instance.UseCoin(Coins);
        AudioManager.PlaySoundFx(BuySound);
    }

    /// <summary>Sent by the message box.</summary>
    public void CallAfterMessage()
    {
        if (Parent != null) Parent.Active = false;
    }

    protected override void SwitchedOn()
    {
        // The event is static and outlives this screen, so SwitchedOff must take the handler away,
        // or a hidden pack would go on answering.
        ShopData.OnFinishUpgrade += Confirm;
        ShowWhetherPayable();
    }

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= Confirm;

    void Confirm(enumItemType item)
    {
        // Comes before the item is checked, since an upgrade of another kind may also change what
        // can be paid.
        ShowWhetherPayable();
        if (item != enumItemType.Life) return;
        var heart = Run.Content.Get<Engine.Graphics.Texture>("ui/heart");
        PurchaseConformation.Instance.ShowMessage(Object, nameof(CallAfterMessage), "Yay! You purchased additional lives", heart);
    }

    void ShowWhetherPayable() => Look.Opacity = Currency.Opacity(enumItemType.Coin, Coins);
}
