namespace Playhouse.Game.Games.TapGame;

/// <summary>A value for runs of levels: each holds up to its last level, the last one for ever.</summary>
public sealed class ByLevel<T>(params (int Last, T Value)[] runs)
{
    public T this[int level]
    {
        get
        {
            foreach (var (last, value) in runs)
                if (level <= last) return value;
            return runs[^1].Value;
        }
    }
}
