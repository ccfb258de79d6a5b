namespace Playhouse.Game.Games.Runner;

/// <summary>What a level costs.</summary>
public sealed class clsUpgradeDetails
{
    public int LevelNo, Coins;
}
