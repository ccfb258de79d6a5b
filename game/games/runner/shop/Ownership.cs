using Playhouse.Engine;

namespace Playhouse.Game.Games.Runner;

/// <summary>Which of some numbered things the player owns, and which one is chosen. The first belongs to everybody.</summary>
/// <param name="chosen">Preference: the number of the chosen one.</param>
/// <param name="owned">Preference, with a number behind it: 1 for what was bought.</param>
/// <param name="count">Numbers run from 0 without gaps.</param>
public sealed class Ownership(string chosen, string owned, int count)
{
    public int Count => count;

    /// <summary>A stored number that nothing has means the first.</summary>
    public int Chosen
    {
        get => Run.Current.Prefs.GetInt(chosen) is var number && number >= 0 && number < count ? number : 0;
        set => Run.Current.Prefs.SetInt(chosen, value);
    }

    public bool Has(int number) => number == 0 || Run.Current.Prefs.GetInt(owned + number) == 1;

    public void Take(int number) => Run.Current.Prefs.SetInt(owned + number, 1);
}
