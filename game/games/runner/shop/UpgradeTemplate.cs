/*
 * Shows and sells the next level of one power-up. LoadSettings turns the stored level into stars,
 * a price and the state of the button; it runs on opening and at each ShopData.OnFinishUpgrade, so
 * a purchase in one row refreshes the others too. UpGradeNow works with the level and price that
 * LoadSettings left behind.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A row of the upgrade panel: how far a power-up is, and the price of its next level.</summary>
public sealed class UpgradeTemplate : Component
{
    const int Highest = 4;

    public enumItemType ItemType;
    public Label Price = new();

    /// <summary>Marks of the levels that are reached, and of those still to buy.</summary>
    public SceneObject[] Level = [], LevelE = [];

    public Button BuyButton = null!;

    /// <summary>Coins for the next level.</summary>
    public int RequiredCoins;

    public int LevelNo;

    public void LoadSettings() => LoadSettings(ItemType);

    public void UpGradeNow()
    {
        if (LevelNo >= Highest) return;
        if (ShopData.CoinsInHand < RequiredCoins)
        {
            UIUPgrade.Instance.NoCoins.Say(Currency.Missing(enumItemType.Coin), enumItemType.Coin);
            return;
        }
        // Kept aside because UpdateItems raises OnFinishUpgrade, and LoadSettings then puts the
        // following level's price into RequiredCoins before the coins are taken.
        var price = RequiredCoins;
        // False when another change counted within the last hundredth of a second; the level has
        // not risen then, so nothing is paid.
        if (!ShopData.Instance.UpdateItems(ItemType, 1)) return;
        ShopData.Instance.UseCoin(price);
        PurchaseConformation.Instance.ShowMessage(null, null, MessageOf(ItemType), Run.Content.Get<Engine.Graphics.Texture>(PictureOf(ItemType)));
    }

    public static string PictureOf(enumItemType item) => item switch
    {
        enumItemType.Shield => "runner/shield",
        enumItemType.Magnet => "runner/magnet",
        enumItemType.Fly => "runner/rocket",
        _ => "runner/springs",
    };

    protected override void SwitchedOn()
    {
        ShopData.OnFinishUpgrade += LoadSettings;
        LoadSettings();
    }

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= LoadSettings;

    /// <summary>
    /// The changed item does not matter: the coins may have changed, and they decide the opacity in
    /// every row.
    /// </summary>
    void LoadSettings(enumItemType changed)
    {
        // The fortune wheel goes beyond what is for sale.
        LevelNo = Math.Clamp(ItemType switch
        {
            enumItemType.Shield => ShopData.ShieldLevel,
            enumItemType.Magnet => ShopData.MagnetLevel,
            enumItemType.Fly => ShopData.FlyLevel,
            enumItemType.JumpBall => ShopData.ShoueLevel,
            _ => LevelNo,
        }, 0, Highest);
        // At level 2 the first two full stars and the last two empty ones show. At level 0 neither
        // kind does.
        for (var i = 0; i < Highest; i++)
        {
            Level[i].Active = i < LevelNo;
            LevelE[i].Active = i >= LevelNo && LevelNo > 0;
        }
        BuyButton.Usable = LevelNo < Highest;
        // Level 2 looks up the price of level 3; level 4 looks up its own.
        var number = Math.Min(LevelNo + 1, Highest); // the last price stays
        var next = ShopData.Instance.UpGradeDetails.Find(row => row.ItemType == ItemType)?.UpgradeDetails.Find(level => level.LevelNo == number);
        // Without an entry in the table the former price and opacity stay.
        if (next == null) return;
        RequiredCoins = next.Coins;
        Price.Set(RequiredCoins);
        BuyButton.Get<Group>().Opacity = Currency.Opacity(enumItemType.Coin, RequiredCoins);
    }

    static string MessageOf(enumItemType item) => item switch
    {
        enumItemType.Shield => "You have successfully upgraded the shield duration",
        enumItemType.Magnet => "You have successfully upgraded the magnet duration",
        enumItemType.Fly => "You have successfully upgraded the missile power",
        enumItemType.JumpBall => "You have successfully upgraded Super Jump Time",
        _ => "",
    };
}
