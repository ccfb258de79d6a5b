using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Whether it is worth asking a server. The answer is renewed at most every 5 seconds.</summary>
public static class ZVNetwork
{
    const float Recheck = 5, Rest = 30; // seconds on the wall

    sealed class State
    {
        public bool Online = true;
        public float NextCheck, OfflineUntil;
    }

    static readonly PerRun<State> state = new(static () => new());

    public static bool ZVOnline()
    {
        var (now, known) = (Run.Current.Time.RealNow, state.Value);
        if (now > known.NextCheck || known.NextCheck == 0)
            (known.Online, known.NextCheck) = (Run.Current.Device.Network.IsOnline, now + Recheck);
        return known.Online && now >= known.OfflineUntil;
    }

    /// <summary>Requests fail again and again though the machine seems connected: for half a minute nobody tries.</summary>
    public static void ZVOffline() => state.Value.OfflineUntil = Run.Current.Time.RealNow + Rest;
}
