namespace Playhouse.Game.Games.Runner;

/// <summary>What the shops take.</summary>
static class Currency
{
    const float TooDear = 0.4f; // opacity

    public static string Picture(enumItemType currency) => currency switch
    {
        enumItemType.Robots => "runner/robot",
        enumItemType.Potion => "runner/potion",
        enumItemType.Life => "ui/heart",
        _ => "runner/coin",
    };

    public static int InHand(enumItemType currency) => currency switch
    {
        enumItemType.Robots => ShopData.RobotsInHand,
        enumItemType.Potion => ShopData.PotionInHand,
        enumItemType.Life => ShopData.KeyInHand,
        _ => ShopData.CoinsInHand,
    };

    /// <summary>How clearly a ware is shown: pale while there is too little for it.</summary>
    public static float Opacity(enumItemType currency, int price) => InHand(currency) < price ? TooDear : 1;

    /// <summary>The notice of a shop where there is too little of it.</summary>
    public static string Missing(enumItemType currency) => "You Do Not Have\nEnough " + currency switch
    {
        enumItemType.Robots => "Teddy Bear!",
        enumItemType.Potion => "Potions!",
        _ => "Coins!",
    };
}
