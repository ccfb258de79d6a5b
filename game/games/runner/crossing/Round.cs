namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>What a game of road crossing has counted so far, and what its level asks for.</summary>
public sealed class Round
{
    const int MostItems = 10, MostBombs = 5;

    /// <summary>Points and coins for an item that is picked up, and once more when it has been delivered.</summary>
    const int ScorePerPick = 500, CoinsPerPick = 10;

    public int Level { get; private set; }
    public int Score { get; private set; }

    /// <summary>Coins earned.</summary>
    public int TotalItemsPicked { get; private set; }

    /// <summary>Items that the level asks for.</summary>
    public int ItemsToPick { get; private set; }

    public int ItemsPicked { get; private set; }

    /// <summary>Bombs in a wave.</summary>
    public int MaxBombsToInstance { get; private set; } = 1;

    public bool HasAll => ItemsPicked == ItemsToPick;

    /// <summary>Takes what was brought back and opens the next level.</summary>
    public void NextPick()
    {
        Level++;
        Score += ScorePerPick * ItemsPicked;
        TotalItemsPicked += CoinsPerPick * ItemsPicked;
        ItemsPicked = 0;
        if (ItemsToPick < MostItems) ItemsToPick++;
        else if (MaxBombsToInstance < MostBombs) MaxBombsToInstance++;
    }

    public void PickItem()
    {
        Score += ScorePerPick;
        TotalItemsPicked += CoinsPerPick;
        ItemsPicked++;
    }
}
