namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>The first levels of a game are lessons, in which a hand shows what to do. Each of them is one until it has been won.</summary>
/// <param name="won">Preference: how many were won so far.</param>
public sealed class Lessons(string won)
{
    const int Count = 3;

    /// <param name="level">Counted from 0.</param>
    public bool Has(int level) => level < Count && level >= Engine.Run.Current.Prefs.GetInt(won);

    /// <param name="levels">All that were won in this run.</param>
    public void Pass(int levels) => Engine.Run.Current.Prefs.KeepBest(won, Math.Min(levels, Count));
}
