/*
 * Shows one item for sale and turns a press into a purchase or an activation. Wake looks up the
 * item and labels once, UpdateStatus draws the card from the item's state and the credit total,
 * and a press ends by asking the StoreMenu above to redraw its cards.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>A card of the store. The item for sale is on the same object.</summary>
public class ShopMenuItem : Component
{
    static readonly Color green = new(0.06f, 0.4f, 0.16f), blue = new(0.25f, 0.25f, 0.37f), red = new(0.75f, 0.11f, 0.11f), grey = new(0.2f, 0.2f, 0.2f);

    Label costText = null!, costNumText = null!;
    SceneObject disabledOverlay = null!;

    protected ShopItem Item { get; private set; } = null!;
    protected Label StatusText { get; private set; } = null!;

    /// <summary>It can be bought, and costs something.</summary>
    public bool IsOffer => Item is { IsOwned: false, cost: > 0 } && Item.CanAfford();

    /// <summary>
    /// Owned comes before affordable: with 400 credits and a cost of 1000, an unowned item gets the
    /// overlay and a red price, while an owned one hides its price and has no overlay.
    /// </summary>
    public virtual void UpdateStatus()
    {
        var (isOwned, canAfford) = (Item.IsOwned, Item.CanAfford());
        costText.Object.Active = costNumText.Object.Active = !isOwned;
        disabledOverlay.Active = !isOwned && !canAfford;
        (StatusText.Text, StatusText.Tint) = isOwned ? ("OWNED", blue) : canAfford ? ("PURCHASE", green) : ("NOT ENOUGH CREDITS", Color.White);
        costText.Tint = costNumText.Tint = canAfford ? grey : red;
    }

    public void OnPressed()
    {
        var isDone = true;
        // An item already held is activated instead, which counts as done; otherwise TryPurchase
        // tells whether the credits sufficed.
        if (Item.IsInventoryFull()) Item.OnActivated();
        else isDone = Item.TryPurchase();
        SoundManager.PlaySfx(isDone ? "ButtonPress" : "ButtonInvalid");
        Object.GetAbove<StoreMenu>().RefreshItemStatus();
    }

    protected override void Wake()
    {
        Item = Get<ShopItem>();
        (StatusText, costText, costNumText) = (Text("StatusText"), Text("CostText"), Text("CostNumber"));
        disabledOverlay = Object.Child("DisabledOverlay");
        costNumText.Set(Item.cost);
    }

    protected override void SwitchedOn() => UpdateStatus();

    Label Text(string name) => Object.Child(name).Get<Label>();
}

public sealed class ShipSkinMenuItem : ShopMenuItem
{
    public override void UpdateStatus()
    {
        // The base goes first, or its text would overwrite ACTIVE.
        base.UpdateStatus();
        if (Item is ShipSkin skin && skin.IsActiveSkin()) StatusText.Text = "ACTIVE";
    }
}
