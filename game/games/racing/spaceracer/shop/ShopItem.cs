using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Something to buy with credits. How many the player has is stored under its id.</summary>
public abstract class ShopItem : Component
{
    const int maxInventoryCount = 1;

    public required string itemID;
    public int cost = 1000;

    /// <summary>Every start of a race uses one up.</summary>
    public bool isConsumable;

    /// <summary>Who has none gets one at the start of a race.</summary>
    public bool ownByDefault;

    public int Count
    {
        get => Math.Clamp(Run.Prefs.GetInt(itemID), 0, maxInventoryCount);
        private set => Run.Prefs.SetInt(itemID, value);
    }

    public bool IsOwned => Count > 0;

    public bool CanAfford() => GameSpaceRacerManager.TotalCredits >= cost;

    public bool IsInventoryFull() => Count >= maxInventoryCount;

    public void RemoveFromInventory() => Count = 0;

    public bool TryPurchase()
    {
        if (!CanAfford() || IsInventoryFull()) return false;
        GameSpaceRacerManager.TotalCredits -= cost;
        Count++;
        OnActivated();
        return true;
    }

    public void OnGameStarted()
    {
        if (ownByDefault && !IsOwned) Count = 1;
        if (!IsOwned) return;
        Apply();
        if (isConsumable) Count--;
    }

    /// <summary>After it was bought, or when an owned one is pressed.</summary>
    public virtual void OnActivated() { }

    /// <summary>At the start of a race.</summary>
    protected virtual void Apply() { }
}

/// <summary>Another ship to fly with.</summary>
public sealed class ShipSkin(SceneObject model) : ShopItem
{
    const string ActiveSkin = "ActiveSkin";

    public SceneObject Model => model;

    public override void OnActivated() => SetAsActiveSkin();

    public void SetAsActiveSkin() => Run.Prefs.SetText(ActiveSkin, itemID);

    public bool IsActiveSkin() => Run.Prefs.GetText(ActiveSkin) == itemID;

    protected override void Apply()
    {
        if (IsActiveSkin()) GameSpaceRacerManager.Player.SetShipModel(model);
    }
}

/// <summary>Makes every credit of a race count more.</summary>
public sealed class CreditMultiplier : ShopItem
{
    public float creditMultiplier = 2;

    protected override void Apply() => GameSpaceRacerManager.SetCreditMultiplier(creditMultiplier);
}
