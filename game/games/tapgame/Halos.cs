using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Lights one halo in each group that is worth a tap: around the piece that touches most of its kind. A few pieces are looked at in each update.</summary>
sealed class Halos : Component
{
    const int AtOnce = 10;

    int next;

    protected override void Update()
    {
        var pieces = Object.Children;
        for (var i = Math.Min(AtOnce, pieces.Count); i > 0; i--)
        {
            next = (next + 1) % pieces.Count;
            if (pieces[next].Get<chack_csharp>() is not { } piece || HaloOf(piece.Object) is not { } halo) continue;
            halo.Neighbours = piece.Get<Body>() is { Velocity.Y: > -1 } ? piece.CountNeighbours() : 0;
            halo.Lit = halo.Neighbours >= 2 && !HasRival(piece, halo);
        }
    }

    bool HasRival(chack_csharp piece, Halo halo)
    {
        var isEarlier = true;
        foreach (var other in Object.Children)
            if (other == piece.Object) isEarlier = false;
            else if (piece.Touches(other) && HaloOf(other) is { } rival && (rival.Neighbours > halo.Neighbours || isEarlier && rival.Neighbours == halo.Neighbours)) return true;
        return false;
    }

    static Halo? HaloOf(SceneObject piece) => piece.GetBelow<Halo>();
}
