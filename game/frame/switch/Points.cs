using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>The points of one visit to a mini-game, shared by all its scenes.</summary>
static class Points
{
    /// <summary>Preference: 1 while the points belong to this visit, 0 when the next game begins anew.</summary>
    public const string AreSet = "zvgp_pointsSet";

    const string Key = "zvgp_points";

    public static int Value
    {
        get => Run.Current.Prefs.GetInt(Key);
        set => Run.Current.Prefs.SetInt(Key, value);
    }

    public static void BeginVisit()
    {
        if (Run.Current.Prefs.GetInt(AreSet) != 0) return;
        Value = 0;
        Run.Current.Prefs.SetInt(AreSet, 1);
    }
}
