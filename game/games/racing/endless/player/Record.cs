using System.Numerics;
using Playhouse.Engine;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>The best distance of a game and where that run ended, in the preferences.</summary>
public sealed class Record
{
    static readonly Record flight = new("flyrecord"), race = new("racerecord");

    readonly string key, x, y, z;

    Record(string key) => (this.key, x, y, z) = (key, key + "X", key + "Y", key + "Z");

    /// <summary>Where the best run ended; nowhere before the first.</summary>
    public Vector3? Place => Prefs.Has(key) ? new(Prefs.GetFloat(x), Prefs.GetFloat(y), Prefs.GetFloat(z)) : null;

    static Engine.Storage.Preferences Prefs => Run.Current.Prefs;

    public static Record Of(bool topDownRacer) => topDownRacer ? race : flight;

    /// <summary>Keeps the end of a run if none came as far.</summary>
    public void Offer(int metres, Vector3 place)
    {
        if (!Prefs.KeepBest(key, metres) && Prefs.Has(key)) return;
        Prefs.SetInt(key, metres); // the first one may be none
        Prefs.SetFloat(x, place.X);
        Prefs.SetFloat(y, place.Y);
        Prefs.SetFloat(z, place.Z);
    }
}
