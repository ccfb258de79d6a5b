using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// A shop that is leafed through. One thing is on show, in one of three states: chosen, owned, or for sale. Tiles below lead to all others.
/// </summary>
public abstract class ShopPage : Component
{
    /// <summary>Buys what is on show; chooses it; tells that it is chosen.</summary>
    public SceneObject BuyButton = null!, SelectButton = null!, Selected = null!;

    public Label Price = new(), Name = new();

    /// <summary>What the price is paid in, on the button and beside the owned amount.</summary>
    public Image PriceIcon = new((Engine.Graphics.Texture?)null), OwnedIcon = new((Engine.Graphics.Texture?)null);

    public Label InHand = new("0");
    public Notice NoCoins = null!;

    /// <summary>The scene's own figures, hidden while the shop is open.</summary>
    public SceneObject? cat;

    /// <summary>Something was bought or chosen.</summary>
    public event Action? Changed;

    public abstract Ownership Owned { get; }

    /// <summary>Brings the tile of what is on show into view.</summary>
    public Action<int> Reveal = null!;

    /// <summary>The number of what is on show.</summary>
    public int Shown { get; protected set; }

    public abstract void Show(int number);

    public abstract void Buy();

    public abstract void Select();

    /// <summary>The next one, or the one before.</summary>
    public void Leaf(int by)
    {
        if (Shown + by < 0 || Shown + by >= Owned.Count) return;
        Show(Shown + by);
        Reveal(Shown);
    }

    /// <summary>It moves when it is touched.</summary>
    public abstract void Greet();

    protected override void SwitchedOn()
    {
        if (cat != null) cat.Active = false;
        Show(Owned.Chosen);
        Reveal(Shown);
    }

    protected override void SwitchedOff()
    {
        if (cat != null) cat.Active = true;
    }

    protected void ShowState(enumItemType currency, int price)
    {
        var (isChosen, isOwned) = (Owned.Chosen == Shown, Owned.Has(Shown));
        Selected.Active = isChosen;
        SelectButton.Active = isOwned && !isChosen;
        BuyButton.Active = !isOwned && !isChosen;
        Price.Set(price);
        BuyButton.Get<Group>().Opacity = Currency.Opacity(currency, price);
        InHand.Set(Currency.InHand(currency));
        PriceIcon.Picture = OwnedIcon.Picture = Run.Content.Get<Engine.Graphics.Texture>(Currency.Picture(currency));
        Changed?.Invoke();
    }

    protected void Refuse(enumItemType missing) => NoCoins.Say(Currency.Missing(missing), missing);
}
