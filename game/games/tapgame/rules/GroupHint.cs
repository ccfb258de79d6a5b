using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>In a level that teaches, a hand shows a piece that pays whenever nothing was scored for a while or points are lost.</summary>
public sealed class GroupHint : Component
{
    const float Patience = 6;

    float quiet;
    int score;
    SceneObject? shown;

    public static SceneObject Make()
    {
        var hint = new GroupHint();
        return new("Hint") { Components = { hint, new PointingHand(() => hint.shown) } };
    }

    protected override void Start() => clickdetecting_csharp.Here.Scored += _ => quiet = 0;

    protected override void Update()
    {
        var pieces = Scenes.Get<PayingPieces>();
        if (!pieces.Teaches || Scenes.Find<winlost_csharp>() is not { } judge) return;
        quiet = judge.counterScore < score ? Patience : quiet + Time.Delta;
        score = judge.counterScore;
        if (quiet < Patience || !judge.detecting) shown = null;
        else if (!Pays(shown)) shown = pieces.Highest();
    }

    static bool Pays(SceneObject? piece) => piece != null && piece.ActiveInTree && piece.Get<chack_csharp>() is { Pays: true, Enabled: false };
}
