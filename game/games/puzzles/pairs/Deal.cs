namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>How cards are laid out.</summary>
public static class Deal
{
    /// <summary>Cards come in pairs: of a size with an odd number of them, one side grows or shrinks by one.</summary>
    public static (int Rows, int Cols) Even(int rows, int cols, Random random)
    {
        if (rows * cols % 2 == 0) return (rows, cols);
        var changesRows = random.NextSingle() > 0.5f;
        var change = random.NextSingle() > 0.5f ? -1 : 1;
        return changesRows ? (rows + change, cols) : (rows, cols + change);
    }

    /// <summary>For each card, in layout order, the pair that it belongs to.</summary>
    public static int[] Pairs(int cards, Random random)
    {
        var pairs = new int[cards];
        var free = Enumerable.Range(0, cards).ToList();
        for (var dealt = 0; dealt < cards; dealt++)
        {
            var drawn = random.Next(free.Count);
            pairs[free[drawn]] = dealt / 2;
            free.RemoveAt(drawn);
        }
        return pairs;
    }
}
