using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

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
        if (Level.Of(skin.Kit()).Number <= skin.LessonLevels) Point(TapScene.InFrontOf(best.WorldPosition));
    }

    static void Point(Vector3 at)
    {
        var hand = new SceneObject("Pointing hand")
        {
            Position = at + new Vector3(0.7f, -0.8f, 0),
            Components = { new Sprite("ui/hand") { Size = new(1.9f), Pivot = new(0.33f, 0.1f), DrawOrder = 12 } },
        };
        Scenes.Place(hand);
        hand.MoveTo(at, 0.4f, Ease.OutBack);
        hand.ScaleTo(0.82f, 0.12f).After(0.5f).PingPong().Repeat(2);
        hand.FadeTo(0, 0.25f).After(1.15f);
        hand.Remove(1.45f);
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
