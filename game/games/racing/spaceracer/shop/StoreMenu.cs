/*
 * Shows the credit total and leads back out of the store. The total is written when the screen is
 * shown and again by RefreshItemStatus, which a card calls after it was pressed.
 */
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Where credits are spent.</summary>
public sealed class StoreMenu : MenuScreen
{
    Label availableFunds = null!;

    public override void Show(float fade, TransitionDirection direction)
    {
        base.Show(fade, direction);
        availableFunds.Set(GameSpaceRacerManager.TotalCredits);
    }

    /// <summary>Something can be bought.</summary>
    public bool HasOffer() => Object.AllBelow<ShopMenuItem>().Any(static card => card.IsOffer);

    public void ExitStore()
    {
        SoundManager.PlaySfx("ButtonPress");
        GameSpaceRacerManager.MenuSystem.GoBack();
    }

    /// <summary>
    /// Goes through all cards, since a purchase lowers the total for the others and a newly chosen
    /// ship takes ACTIVE from another card.
    /// </summary>
    public void RefreshItemStatus()
    {
        availableFunds.Set(GameSpaceRacerManager.TotalCredits);
        foreach (var item in Object.AllBelow<ShopMenuItem>()) item.UpdateStatus();
    }

    protected override void Wake()
    {
        base.Wake();
        availableFunds = Object.Child("CreditText").Get<Label>();
    }
}
