using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// In the first group a hand points to the best box when the player has earned nothing for a while, so that every lesson can be
/// finished by doing what a hand shows.
/// </summary>
public sealed class Guide : Component
{
    const float LooksEvery = 0.4f;
    const float Patience = 2, LaterPatience = 8;
    const int LastLesson = 12;

    [NotCopied] PointingHand[]? others;
    Level level;
    float lastScore, lastLook;
    int score;

    /// <summary>Where the hand points now, or null.</summary>
    [field: NotCopied]
    public SceneObject? Best { get; private set; }

    public static SceneObject Make()
    {
        var guide = new Guide();
        return new("Guide") { Components = { guide }, Children = { new("Pointer") { Components = { new PointingHand(() => guide.Best) } } } };
    }

    protected override void Start()
    {
        level = Level.Of(BoxGame.Kit);
        lastScore = Time.Now;
        others = [.. Scenes.AllAny<PointingHand>().Where(hand => hand.Object.Parent != Object)];
        Object.Active = level.Group == 1;
    }

    protected override void Update()
    {
        if (Time.Now < lastLook + LooksEvery) return;
        lastLook = Time.Now;
        if (Scenes.Find<winlost_csharp>() is not { detecting: true } timer) Best = null;
        else
        {
            if (timer.counterScore != score || AnotherPoints()) (score, lastScore) = (timer.counterScore, Time.Now);
            Best = Time.Now - lastScore < (level.InGroup <= LastLesson ? Patience : LaterPatience) ? null : FindBest();
        }
    }

    bool AnotherPoints()
    {
        foreach (var hand in others!)
            if (hand.Target != null) return true;
        return Scenes.Find<TapsButton>() != null || Scenes.Find<moveButtonHand>() != null;
    }

    /// <summary>A super stone, or else the box with the most neighbours of its kind.</summary>
    public static SceneObject? FindBest()
    {
        if (Run.Current.Scenes.Find<Hint>() is not { } hint) return null;
        foreach (var thing in hint.Object.Children)
            if (thing.ActiveInTree && thing.Name.Contains("Superstone")) return thing;
        return hint.Best();
    }
}
