using System.Collections.Concurrent;

namespace Playhouse.Game.Ads;

/// <summary>Takes the events of a network's objects on any thread, and hands them to the game in the order in which they came.</summary>
sealed class Inbox
{
    readonly ConcurrentQueue<Action> waiting = new();

    public void Listen(INetworkAd ad, Action<AdEvent, string> handle) => ad.Reported += (what, message) => waiting.Enqueue(() => handle(what, message));

    /// <summary>Once a frame.</summary>
    public void Deliver()
    {
        for (var left = waiting.Count; left > 0 && waiting.TryDequeue(out var handle); left--) handle();
    }
}
