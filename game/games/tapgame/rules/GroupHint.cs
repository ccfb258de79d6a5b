using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// What the first levels teach until they are won: one group that pays has bright rims, and a hand taps it when nothing was scored for
/// a while or points were lost.
/// </summary>
public sealed class GroupHint : Component
{
    /// <summary>Updates between two looks.</summary>
    const int Every = 10;

    readonly List<SceneObject> group = [];
    Patience patience = new(5) { Waited = 3 }; // at first the hand comes sooner
    int updates, score;

    /// <summary>The one to tap, in the middle of its group.</summary>
    SceneObject? Middle => group.Count > 0 && Pays(group[0]) ? group[0] : null;

    public static bool IsDue(Skin skin) => skin.Kit().LevelManager.Lessons(3).Has(Level.Of(skin.Kit()).Number);

    public static SceneObject Make()
    {
        var hint = new GroupHint();
        return new("Hint") { Components = { hint, new PointingHand(() => hint.patience.IsOver ? hint.Middle : null) } };
    }

    protected override void Start() => clickdetecting_csharp.Here.Scored += _ => patience.Waited = 0;

    protected override void Update()
    {
        if (Scenes.Find<winlost_csharp>() is not { detecting: true } judge)
        {
            Forget();
            return;
        }
        if (judge.counterScore < score) patience.End();
        else patience.Pass();
        score = judge.counterScore;
        if (updates++ % Every == 0 && Middle == null) Choose();
    }

    /// <summary>The one with the most friends around it; of several, the one that lies highest.</summary>
    void Choose()
    {
        Forget();
        if (Scenes.Find("Container") is not { } container) return;
        if (container.Children.Where(Pays).MaxBy(Worth) is not { } middle) return;
        group.Add(middle);
        for (var i = 0; i < group.Count; i++)
            group.AddRange(container.Children.Where(piece => !group.Contains(piece) && group[i].Get<chack_csharp>().Touches(piece)));
        foreach (var piece in group) piece.FindBelow<PieceLife>()?.Shine(true);

        static float Worth(SceneObject piece) => piece.Get<chack_csharp>().CountNeighbours() + piece.WorldPosition.Y / Vessel.Rim;
    }

    void Forget()
    {
        foreach (var piece in group)
            if (piece != null) piece.FindBelow<PieceLife>()?.Shine(false);
        group.Clear();
    }

    static bool Pays(SceneObject piece) =>
        piece != null && piece.ActiveInTree && piece.WorldPosition.Y < Vessel.Rim
        && piece.Find<chack_csharp>() is { Enabled: false } check && check.CountNeighbours() >= 2;
}
