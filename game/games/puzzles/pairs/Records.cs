using Playhouse.Engine;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>The fewest tries and the shortest time of one board size. What no game can have stored counts as no record.</summary>
public sealed class Records(int rows, int cols)
{
    readonly string triesKey = $"InApp_Memory_tries_{rows}x{cols}", timeKey = $"InApp_Memory_time_{rows}x{cols}";

    public int? Tries => Run.Current.Prefs.GetInt(triesKey) is > 0 and var tries ? tries : null;

    /// <summary>Seconds.</summary>
    public float? Time => Run.Current.Prefs.GetFloat(timeKey) is > 0 and var time ? time : null;

    /// <summary>Each record is beaten on its own.</summary>
    public void Offer(int tries, float time)
    {
        var prefs = Run.Current.Prefs;
        if (tries < (Tries ?? int.MaxValue)) prefs.SetInt(triesKey, tries);
        if (time < (Time ?? float.MaxValue)) prefs.SetFloat(timeKey, time);
        prefs.Save();
    }
}
