namespace Playhouse.Game.Frame;

/// <summary>The first levels of a game are lessons, in which a hand shows what to do. Each of them is one until it has been won.</summary>
/// <param name="count">How many there are.</param>
/// <param name="isWon">Asked with the number of a level, from 1.</param>
public sealed class Lessons(int count, Func<int, bool> isWon)
{
    public int Count => count;

    /// <param name="level">Counted from 1.</param>
    public bool Has(int level) => level <= count && !isWon(level);
}
