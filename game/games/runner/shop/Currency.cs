namespace Playhouse.Game.Games.Runner;

/// <summary>What the shops take.</summary>
static class Currency
{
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

    /// <summary>The notice of a shop where there is too little of it.</summary>
    public static string Missing(enumItemType currency) => "You Do Not Have\nEnough " + currency switch
    {
        enumItemType.Robots => "Teddy Bear!",
        enumItemType.Potion => "Potions!",
        _ => "Coins!",
    };
}
