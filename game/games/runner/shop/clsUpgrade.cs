namespace Playhouse.Game.Games.Runner;

/// <summary>The upgrades of one item.</summary>
public sealed class clsUpgrade
{
    public enumItemType ItemType;
    public List<clsUpgradeDetails> UpgradeDetails = [];

    /// <param name="coins">Of each level, from the first.</param>
    public static clsUpgrade Of(enumItemType item, params int[] coins) =>
        new() { ItemType = item, UpgradeDetails = [.. coins.Select(static (price, i) => new clsUpgradeDetails { LevelNo = i + 1, Coins = price })] };
}
