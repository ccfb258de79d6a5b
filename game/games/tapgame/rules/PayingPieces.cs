using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Beside the player's hand: it knows at every moment which pieces a tap would pay for, and wakes them. The others sleep.</summary>
public sealed class PayingPieces(Skin skin) : Component
{
    /// <summary>Updates between two looks. A piece wakes or falls asleep when two of them say so.</summary>
    const int Every = 2;

    /// <summary>What falls faster is neither awake nor asleep yet.</summary>
    const float Settled = 3;

    readonly List<chack_csharp> lying = [], falling = [], reached = [];
    int updates;

    /// <summary>All pieces count as one kind for now.</summary>
    public bool AllPay;

    /// <summary>The one that lies nearest to a point, if it is within reach.</summary>
    public SceneObject? Nearest(Vector3 at, float reach)
    {
        Look();
        chack_csharp? nearest = null;
        foreach (var piece in lying)
        {
            if (!piece.Pays) continue;
            var away = Vector3.Distance(piece.Object.WorldPosition, at);
            if (away < reach) (nearest, reach) = (piece, away);
        }
        return nearest?.Object;
    }

    /// <summary>The one that lies highest, where everybody sees it.</summary>
    public SceneObject? Highest()
    {
        chack_csharp? highest = null;
        foreach (var piece in lying)
            if (piece.Pays && (highest == null || piece.Object.WorldPosition.Y > highest.Object.WorldPosition.Y)) highest = piece;
        return highest?.Object;
    }

    protected override void Update()
    {
        if (updates++ % Every != 0) return;
        Look();
        foreach (var piece in falling) piece.Life?.Be(Spirit.Free);
        foreach (var piece in lying) piece.Life?.Be(piece.Pays ? Spirit.Awake : Spirit.Asleep);
    }

    void Look()
    {
        lying.Clear();
        falling.Clear();
        if (Scenes.Find("Container") is not { } container) return;
        foreach (var child in container.Children)
        {
            if (!child.ActiveInTree || child.Find<chack_csharp>() is not { Enabled: false } piece) continue;
            piece.Beside.Clear();
            piece.Pays = false;
            var lies = child.WorldPosition.Y < Vessel.Rim && child.Get<Body>().Velocity.LengthSquared() < Settled * Settled;
            (lies ? lying : falling).Add(piece);
        }
        for (var i = 0; i < lying.Count; i++)
            for (var j = 0; j < i; j++)
            {
                if (!lying[i].Touches(lying[j].Object)) continue;
                lying[i].Beside.Add(lying[j]);
                lying[j].Beside.Add(lying[i]);
            }
        foreach (var piece in lying) piece.Pays = AllPay || WouldPay(piece);
    }

    /// <summary>As a burst is counted: the tapped piece together with those around it, then ring by ring.</summary>
    bool WouldPay(chack_csharp tapped)
    {
        reached.Clear();
        reached.Add(tapped);
        var (next, before) = (0, 0);
        while (next < reached.Count)
        {
            for (var end = reached.Count; next < end; next++)
                foreach (var neighbour in reached[next].Beside)
                    if (!reached.Contains(neighbour)) reached.Add(neighbour);
            if (skin.AwardFor(reached.Count - before).Points > 0) return true;
            before = reached.Count;
        }
        return false;
    }
}
