/*
 * Hands out the network from which advertisements are loaded; until another is set, Current is a
 * None, which is never available.
 */
using Playhouse.Engine;

namespace Playhouse.Game.Ads;

/// <summary>The run's advertising network. A desktop has none: then nothing ever loads.</summary>
public static class AdNetwork
{
    static readonly PerRun<IAdNetwork> current = new(static () => new None());

    public static IAdNetwork Current
    {
        get => current.Value;
        set => current.Value = value;
    }

    /// <summary>
    /// One object without state is both the network and its advertisements, so callers get an
    /// object for any unit id and need no null check.
    /// </summary>
    sealed class None : IAdNetwork, INetworkAd
    {
        public event Action<AdEvent, string> Reported { add { } remove { } }

        public bool IsAvailable => false;
        public bool IsLoaded => false;
        public INetworkAd Rewarded => this;

        public INetworkAd Interstitial(string unitId) => this;
        public INetworkAd Banner(string unitId, bool atTop) => this;
        public void Load(AdRequest request) { }
        public void Show() { }
        public void Hide() { }
        public void Destroy() { }
    }
}
