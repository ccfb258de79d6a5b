using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>When nothing has burst for a while, the pieces that would pay most laugh and hop: first those around, then the one to tap.</summary>
public sealed class Hint(Skin skin) : Component
{
    const float First = 3, Patience = 5, Again = 3; // seconds

    float nextAt = First;
    int score;

    protected override void Update()
    {
        if (Scenes.Find<winlost_csharp>() is not { detecting: true } timer) return;
        if (timer.counterScore != score) (score, nextAt) = (timer.counterScore, timer.reactionTime + Patience);
        if (timer.reactionTime < nextAt) return;
        nextAt = timer.reactionTime + Again;
        if (Best() is not { } best) return;
        foreach (var piece in Object.Children)
            if (best.Get<chack_csharp>()!.Touches(piece)) piece.GetBelow<PieceLife>()?.Hop(0);
        best.GetBelow<PieceLife>()?.Hop(0.35f);
        if (Level.Of(skin.Kit()).Number <= skin.LessonLevels) PointingHand.Tap(TapScene.InFrontOf(best.WorldPosition));
    }

    /// <summary>The piece with the most neighbours of its kind, if any has two.</summary>
    public SceneObject? Best()
    {
        SceneObject? best = null;
        var most = 1;
        foreach (var piece in Object.Children)
        {
            if (!piece.ActiveInTree || piece.Get<chack_csharp>() is not { } check || piece.Get<Body>() is not { Velocity.Y: > -1 }) continue;
            var around = check.CountNeighbours();
            if (around > most) (best, most) = (piece, around);
        }
        return best;
    }
}
