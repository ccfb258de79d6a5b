using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A gem that breathes. A tap bursts every box of its colour, wherever it lies, and all count together.</summary>
public sealed class pingpongSuperStone : Component, ITapped
{
    const float Deep = 0.05f, secondsForOneLength = 0.4f;
    const string superstoneSound = "effects/magic";

    SceneObject? body, face;
    bool used;

    protected override void Wake() => (body, face) = (Object.FindChild("Look/Body"), Object.FindChild("Look/Face"));

    protected override void Update()
    {
        // Only what is seen of it breathes, or the heap would never come to rest.
        body!.Scale = face!.Scale = new Vector3(1 - Deep * Swing.At(Time.Now / secondsForOneLength));
    }

    public void Tapped(clickdetecting_csharp hand)
    {
        if (used) return;
        used = true;
        SuperstoneClicked();
    }

    public void SuperstoneClicked()
    {
        var hand = clickdetecting_csharp.Here;
        var kind = Object.Name.Replace("Clone", "").Replace("Superstone", "").Replace("()", "").ToLowerInvariant();
        hand.Play(superstoneSound);
        hand.destroyed++;
        foreach (var child in Object.Parent!.Children.ToArray())
        {
            if (!child.ActiveInTree || !child.Name.Contains(kind)) continue;
            hand.destroyed++;
            if (child == Object) continue;
            Beam(child);
            hand.happySmile?.Copy(TapScene.InFrontOf(child.WorldPosition));
            Piece.Burst(child);
        }
        hand.startScoreCalculations(Object);
    }

    void Beam(SceneObject box) => Blast.Ray(Object.WorldPosition, box.WorldPosition, Object.GetBelow<PieceLife>().Color);
}
