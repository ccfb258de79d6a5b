using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Server;

/// <summary>Stands for a scene that asks for a break once, and keeps the answers that it gets.</summary>
public sealed class Asker : Component
{
    public List<bool> Answers { get; } = [];

    /// <param name="kind">"", "Instant", "Incentive" or "Timed".</param>
    public static Asker Ask(string kind = "")
    {
        var asker = new Asker();
        Scenes.Place(new("Asker") { Components = { asker } });
        Scenes.Get("ZelvoraVideoAds").Send("ZelvoraShowVideoAd" + kind, asker.Object, needsReceiver: true);
        return asker;
    }

    public void ZelvoraVideoAdFinished(bool seen) => Answers.Add(seen);
}
