/*
 * Makes a random offer on the result screens, from a list of characters or of karts. ForCharacters
 * and ForKarts fill the list and hand over to Make, which builds the hidden card.
 * CheckIfHaveMOneyToBuyCoins then picks a candidate, keeps it in CurrentCharacter and shows the
 * card. The buy button leads through BuyCat or BuyCar to Accept, which checks again, takes the
 * coins and hides the card.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Offers one character or one kart after a run, that the player has not got yet and can pay.</summary>
public sealed class CharacterSelectionPopup : Component
{
    static readonly TextStyle name = new(64), price = new(76, Color.White) { Outline = 9, OutlineColor = Palette.Ink };

    /// <summary>What it chooses from: only what costs coins.</summary>
    public List<clsPopPu> PoPup = [];

    /// <summary>
    /// Must belong to the same kind of goods as PoPup, as the numbers in the list are looked up in
    /// it. It also tells PictureOf which pictures to use.
    /// </summary>
    public required Ownership Owned;
    public Label CatName = new("", name), Price = new("", price);
    public Image CatPic = new((Texture?)null);
    public SceneObject PopUpRoot = null!;
    public clsAudio BuySound = new();

    /// <summary>
    /// The offer on the card; null until one was made. It stays set after the purchase, so Accept
    /// has to ask Owned as well.
    /// </summary>
    clsPopPu? CurrentCharacter;

    /// <summary>A card that fills its parent, hidden until <see cref="CheckIfHaveMOneyToBuyCoins"/> finds something.</summary>
    public static SceneObject ForCharacters() => new CharacterSelectionPopup
    {
        PoPup =
        [
            .. from one in Characters.All()
               where one is { Currency: enumItemType.Coin, Price: > 0 }
               select new clsPopPu(one.ID, one.CharacterName, one.Price),
        ],
        Owned = Characters.Owned,
    }.Make("Character Offer", static (popup) => popup.BuyCat());

    /// <summary>
    /// Karts are offered without a name, so the name label on the card stays empty.
    /// </summary>
    public static SceneObject ForKarts() => new CharacterSelectionPopup
    {
        PoPup = [.. Karts.All().Where(static one => one.Coins > 0).Select(static one => new clsPopPu(one.CarID, "", one.Coins, one.Amor, one.Jump))],
        Owned = Karts.Owned,
    }.Make("Kart Offer", static (popup) => popup.BuyCar());

    /// <summary>Shows an offer. Answers whether there was any.</summary>
    public bool CheckIfHaveMOneyToBuyCoins()
    {
        var coins = ShopData.CoinsInHand;
        // With 600 coins and only the Baby owned, the characters at 250 and 500 are candidates and
        // the one at 900 is not.
        var candidates = PoPup.FindAll(one => !Owned.Has(one.ID) && one.Coins < coins);
        // The card is left as it is, hidden at first, and ResultScreen.Offer goes on to ask the
        // other panel.
        if (candidates.Count == 0) return false;
        var chosen = CurrentCharacter = Random.Pick(candidates);
        CatName.Text = chosen.Name;
        CatPic.Picture = PictureOf(chosen);
        Price.Set(chosen.Coins);
        PopUpRoot.Active = true;
        return true;
    }

    public void BuyCat()
    {
        if (Accept("You have a new baby!", bought => Owned.Chosen = bought.ID)) AudioManager.PlaySoundFx(BuySound);
    }

    /// <summary>
    /// Karts.Choose takes Jump before Amor, while ForKarts passes Amor before Jump to the list
    /// entry; mind the order when changing either.
    /// </summary>
    public void BuyCar() => Accept("You own a new car!", static bought => Karts.Choose(bought.ID, bought.Jump, bought.Amor));

    /// <summary>Sent by the message box when it closes.</summary>
    public void CallBack() => PopUpRoot.Active = false;

    /// <summary>An offer is taken once, and only while it can still be paid.</summary>
    bool Accept(string message, Action<clsPopPu> choose)
    {
        // Coins may have been spent elsewhere since the offer was made, so the price is checked
        // again. Owned.Has stops a second press from paying twice.
        if (CurrentCharacter is not { } taken || Owned.Has(taken.ID) || ShopData.CoinsInHand < taken.Coins) return false;
        Owned.Take(taken.ID);
        // The choice stands before the coins are taken. ResultScreen.Refresh dresses the runner
        // from Owned.Chosen when an upgrade is announced, and so would find the new character even
        // if the payment announced one.
        choose(taken);
        ShopData.Instance.UseCoin(taken.Coins);
        // The message box gets the method by name: CallBack must stay a public method of a
        // component on this object.
        PurchaseConformation.Instance.ShowMessage(Object, nameof(CallBack), message, PictureOf(taken));
        PopUpRoot.Active = false;
        return true;
    }

    Texture PictureOf(clsPopPu one) => Run.Content.Get<Texture>(Owned == Karts.Owned ? Karts.Picture(one.ID) : Characters.Picture(one.ID));

    SceneObject Make(string title, Action<CharacterSelectionPopup> buy)
    {
        BuySound = new("effects/unlock");
        // The card is a child, and the popup itself sits on the object around it. So hiding the
        // card leaves the popup active, and it can still take the call of the message box.
        PopUpRoot = new("Offer")
        {
            Active = false,
            Children =
            {
                new("Card")
                {
                    Components = { new Image("ui/panel_blue") { Edge = 60, Fit = Fit.Stretch }, new PopIn { Delay = 0.5f } },
                    Children =
                    {
                        new Rays(new(Anchor.Top, 360, 360, 0, 10), Palette.Yellow.Fade(0.45f)),
                        new("Picture") { Components = { new Place(Anchor.Top, 300, 300, 0, 40), CatPic } },
                        new("Name") { Components = { new Place(Anchor.Top, 330, 80, 0, 350), CatName } },
                        ShopPanels.BuyButton(new Place(Anchor.Bottom, 330, 150, 0, -40), new("runner/coin"), Price, () => buy(this)),
                    },
                },
            },
        };
        return new(title) { Components = { this }, Children = { PopUpRoot } };
    }
}
