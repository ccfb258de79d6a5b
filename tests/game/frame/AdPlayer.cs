using Playhouse.Engine.Scenes;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

/// <summary>An advertisement player as tests need it: answers in the request, when told, or never.</summary>
sealed class AdPlayer : Component
{
    public bool AnswersAtOnce;
    public List<string> Requests = [];
    SceneObject? asker;

    public static SceneObject Make(AdPlayer player) => new("ZelvoraVideoAds") { Components = { player } };

    /// <summary>Takes the place of the one that the scene has.</summary>
    public static AdPlayer In(Player player)
    {
        var made = new AdPlayer();
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        player.Run.Scenes.Place(Make(made));
        return made;
    }

    public void ZelvoraShowVideoAd(SceneObject from) => Take("ordinary", from);

    public void ZelvoraShowVideoAdInstant(SceneObject from) => Take("instant", from);

    public void Answer(bool seen = true) => asker!.Send("ZelvoraVideoAdFinished", seen);

    protected internal override void Wake() => Object.Keep();

    void Take(string kind, SceneObject from)
    {
        Requests.Add(kind);
        asker = from;
        if (AnswersAtOnce) Answer(false);
    }
}
