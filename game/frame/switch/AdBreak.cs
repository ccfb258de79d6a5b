using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// Asks for an advertisement and goes on when it is over, however long that takes; at once when there is nobody to ask.
/// Every request waits on an object of its own, so that no other answer is taken for it.
/// </summary>
public sealed class AdBreak : Component
{
    const string Player = "ZelvoraVideoAds";

    static readonly PerRun<List<AdBreak>> waiting = new(static () => []);

    Component asker = null!;
    Action<bool> then = null!;

    /// <summary>Somebody waits for an advertisement to end.</summary>
    public static bool IsUnderWay => waiting.Value.Count > 0;

    /// <param name="then">Goes on; told whether an advertisement was seen. Not called when the asker has been removed.</param>
    /// <param name="instant">Also soon after the last one.</param>
    public static void Ask(Component asker, Action<bool> then, bool instant = false)
    {
        if (Scenes.Find(Player) is not { } player)
        {
            then(false);
            return;
        }
        var request = new AdBreak { asker = asker, then = then };
        var own = new SceneObject("Ad break") { Components = { request } };
        Scenes.Place(own);
        own.Keep();
        waiting.Value.Add(request);
        player.Send(instant ? "ZelvoraShowVideoAdInstant" : "ZelvoraShowVideoAd", own);
    }

    /// <summary>The player shows one advertisement at a time and answers who asked last; whoever has waited longer goes on too.</summary>
    public void ZelvoraVideoAdFinished(bool seen)
    {
        foreach (var request in waiting.Value.GetRange(0, waiting.Value.IndexOf(this) + 1)) request.End(seen);
    }

    protected override void Update()
    {
        if (Scenes.FindAny(Player) == null || asker == null) End(false);
    }

    void End(bool seen)
    {
        if (!waiting.Value.Remove(this)) return;
        Object.Remove();
        if (asker != null) then(seen);
    }
}
