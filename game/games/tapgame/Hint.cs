using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>When nothing has burst for a while, the pieces that would pay most laugh and hop: first those around, then the one to tap.</summary>
public sealed class Hint : Component
{
    const float Patience = 5, Again = 3;

    float nextAt = Patience;
    int score;

    protected override void Update()
    {
        if (Scenes.Find<winlost_csharp>() is not { detecting: true } timer) return;
        if (timer.counterScore != score) (score, nextAt) = (timer.counterScore, timer.reactionTime + Patience);
        if (timer.reactionTime < nextAt) return;
        nextAt = timer.reactionTime + Again;
        if (Best() is not { } best) return;
        foreach (var piece in Object.Children)
            if (Belongs(piece, best)) piece.GetBelow<PieceLife>()?.Hop(0);
        best.GetBelow<PieceLife>()?.Hop(0.35f);
    }

    SceneObject? Best()
    {
        SceneObject? best = null;
        var most = 1;
        foreach (var piece in Object.Children)
        {
            if (piece.Get<chack_csharp>() == null || piece.Get<Body>() is not { Velocity.Y: > -1 }) continue;
            var around = 0;
            foreach (var other in Object.Children)
                if (Belongs(other, piece)) around++;
            if (around > most) (best, most) = (piece, around);
        }
        return best;
    }

    static bool Belongs(SceneObject other, SceneObject piece) =>
        other != piece && other.Name == piece.Name && Vector3.DistanceSquared(other.WorldPosition, piece.WorldPosition) < chack_csharp.TouchingSquared;
}
