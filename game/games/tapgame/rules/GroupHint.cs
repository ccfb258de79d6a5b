using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// A hand shows a piece that pays: up to the last level that teaches, whenever nothing was scored for a while or points are lost; later
/// only when a star is lost again.
/// </summary>
public sealed class GroupHint(Skin skin, int lastLesson) : Component
{
    const float Patience = 6;

    float quiet;
    int stars, score;
    bool teaches;
    SceneObject? shown;

    public static SceneObject Make(Skin skin, int lastLesson = 3)
    {
        var hint = new GroupHint(skin, lastLesson);
        return new("Hint") { Components = { hint, new PointingHand(() => hint.shown) } };
    }

    protected override void Start()
    {
        teaches = Level.Of(skin.Kit()).Number <= lastLesson;
        clickdetecting_csharp.Here.Scored += _ => quiet = 0;
    }

    protected override void Update()
    {
        if (Scenes.Find<winlost_csharp>() is not { } judge) return;
        if (teaches) quiet += Time.Delta;
        if (judge.EarnedStars < stars || (teaches && judge.counterScore < score)) quiet = Patience;
        (stars, score) = (judge.EarnedStars, judge.counterScore);
        if (quiet < Patience || !judge.detecting) shown = null;
        else if (!Pays(shown)) shown = Scenes.Get<PayingPieces>().Highest();
    }

    static bool Pays(SceneObject? piece) => piece != null && piece.ActiveInTree && piece.Get<chack_csharp>() is { Pays: true, Enabled: false };
}
