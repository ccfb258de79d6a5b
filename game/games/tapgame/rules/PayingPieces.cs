using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// Beside the player's hand: it knows at every moment which pieces a tap would pay for, and shows them while a level teaches. It also tells
/// the pieces whom they see: friends that touch them, or one that falls. When nothing pays for a while, a wave goes through them.
/// </summary>
public sealed class PayingPieces(Skin skin) : Component
{
    /// <summary>Updates between two looks.</summary>
    const int Every = 2;

    /// <summary>What is faster still falls.</summary>
    const float Settled = 3;

    public const int LastLesson = 3;

    /// <summary>Seconds without anything that pays before a wave, and from one to the next; how late it comes to a piece one unit further.</summary>
    const float Patience = 2.2f, Pause = 3.5f, WaveStep = 0.09f;

    readonly List<chack_csharp> lying = [], falling = [], reached = [];
    int updates;
    float waveAt;

    /// <summary>All pieces count as one kind for now.</summary>
    public bool AllPay;

    /// <summary>The first levels show what pays until they are won.</summary>
    public bool Teaches { get; private set; }

    /// <summary>The one that lies highest, where everybody sees it.</summary>
    public SceneObject? Highest()
    {
        chack_csharp? highest = null;
        foreach (var piece in lying)
            if (piece.Pays && (highest == null || piece.Object.WorldPosition.Y > highest.Object.WorldPosition.Y)) highest = piece;
        return highest?.Object;
    }

    protected override void Start()
    {
        var level = Level.Of(skin.Kit());
        Teaches = level.Number <= LastLesson && skin.Kit().LevelManager.GetStars(level.Group, level.InGroup) == 0;
    }

    protected override void Update()
    {
        if (updates++ % Every != 0) return;
        Look();
        foreach (var piece in falling)
        {
            piece.Life?.Shine(false);
            piece.Life?.LookAt(null);
        }
        foreach (var piece in lying)
        {
            piece.Life?.Shine(piece.Pays && (Teaches || AllPay));
            piece.Life?.LookAt(Friend(piece)?.Object.WorldPosition, holding: piece.Beside.Count > 0);
        }
        if (lying.Exists(static piece => piece.Pays)) waveAt = Time.Now + Patience;
        else if (Time.Now >= waveAt) Wave();
    }

    /// <summary>Whom a piece sees: one of its kind that touches it, or else one that falls.</summary>
    chack_csharp? Friend(chack_csharp piece)
    {
        if (piece.Beside.Count > 0) return piece.Beside[0];
        foreach (var other in falling)
            if (skin.KindOf(other.Object.Name) == skin.KindOf(piece.Object.Name)) return other;
        return null;
    }

    void Wave()
    {
        waveAt = Time.Now + Pause;
        if (lying.Count == 0) return;
        var first = lying.Min(static piece => piece.Object.WorldPosition.X);
        foreach (var piece in lying) piece.Life?.Hop((piece.Object.WorldPosition.X - first) * WaveStep);
        Run.Sound.PlayOnce("effects/giggle_toy", 0.35f);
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
