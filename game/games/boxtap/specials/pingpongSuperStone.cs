using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A gem that breathes. A tap bursts every box of its colour, wherever it lies, and all count together.</summary>
public sealed class pingpongSuperStone : Component, ITapped
{
    const float Deep = 0.05f, secondsForOneLength = 0.4f;

    [NotCopied] SceneObject? body, face;
    bool used;

    protected override void Wake() => (body, face) = (Object.Child("Look/Body"), Object.Child("Look/Face"));

    protected override void Update()
    {
        var way = MathF.Abs(Time.Now / secondsForOneLength % 2 - 1);
        var size = new Vector3(1.05f - Deep * 2 * way * way * (3 - 2 * way));
        body!.Scale = face!.Scale = size;
    }

    public void Tapped(clickdetecting_csharp hand)
    {
        if (used) return;
        used = true;
        SuperstoneClicked(hand);
    }

    void SuperstoneClicked(clickdetecting_csharp hand)
    {
        var kind = Object.Name.Replace("Clone", "").Replace("Superstone", "").Replace("()", "").ToLowerInvariant();
        Run.Sound.PlayOnce("effects/magic");
        hand.destroyed++;
        foreach (var child in Object.Parent!.Children.ToArray())
        {
            if (!child.ActiveInTree || !child.Name.Contains(kind)) continue;
            hand.destroyed++;
            if (child == Object) continue;
            Beam(child);
            Piece.Burst(child);
        }
        hand.startScoreCalculations(Object);
    }

    void Beam(SceneObject box) => Blast.Ray(Object.WorldPosition, box.WorldPosition, Object.GetBelow<PieceLife>()!.Color);
}
