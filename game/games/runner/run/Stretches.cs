namespace Playhouse.Game.Games.Runner;

/// <summary>Settings of an endless run that take turns as it gets longer. The last ones stay.</summary>
/// <param name="length">Metres for which an entry is in force.</param>
sealed class Stretches<T>(List<T> all, Func<T, int> length)
{
    int end = length(all[0]);

    public int Index { get; private set; }

    public T Now => all[Index];

    /// <summary>Whether the next stretch begins, so many metres from the start.</summary>
    public bool Advance(float metres)
    {
        if (metres <= end) return false;
        Index = Math.Min(Index + 1, all.Count - 1);
        end = (int)metres + length(Now);
        return true;
    }
}
