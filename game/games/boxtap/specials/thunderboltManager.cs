using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// On every box, switched off until it lies beside an eater: red lightning joins the two, and after three seconds in all the box is
/// eaten, unless the eater goes or the box gets away.
/// </summary>
public sealed class thunderboltManager : Component
{
    const float EatenAfter = 3, Flicker = 5 / 60f, Jag = 0.16f;
    const float Fear = 0.35f; // it trembles more and more
    const int Corners = 5;

    [NotCopied] SceneObject? lightning;
    [NotCopied] Line? line, core;
    [NotCopied] fireBallManager? fire;
    float flickerAt;
    int crackles;

    /// <summary>Seconds beside an eater so far.</summary>
    public float reactionTime;

    /// <summary>Who reaches for this box now.</summary>
    [field: NotCopied]
    public SceneObject? Eater { get; private set; }

    Vector3 Head => Object.WorldPosition + new Vector3(0, Piece.Width / 2 * Object.Scale.Y, 0);

    public void ReachFrom(SceneObject eater)
    {
        Eater = eater;
        Enabled = true;
    }

    /// <summary>Out of reach; the seconds stay counted.</summary>
    public void Leave()
    {
        Eater = null;
        Enabled = false;
    }

    /// <summary>The eater is gone: the box is spared.</summary>
    public void EaterDestroyed() => Leave();

    protected override void SwitchedOff()
    {
        if (lightning != null) lightning.Remove();
        lightning = null;
        if (fire != null) fire.Object.Remove();
        fire = null;
    }

    protected override void Update()
    {
        if (Eater is not { ActiveInTree: true })
        {
            EaterDestroyed();
            return;
        }
        reactionTime += Time.Delta;
        if (lightning == null) Strike();
        if (Time.Now >= flickerAt) Jump();
        if (fire != null) fire.Object.Position = TapScene.InFrontOf(Head);
        if ((int)reactionTime == 1 && crackles < 2)
        {
            crackles++;
            Run.Sound.PlayOnce("effects/zap_soft", 0.3f);
        }
        if (reactionTime <= EatenAfter) return;
        if (fire != null) fire.StartFireballMovement(Eater);
        fire = null;
        Eater.Get<monsterTransform>()?.Ate();
        Run.Sound.PlayOnce("effects/munch", 0.8f);
        Eater.GetBelow<PieceLife>()?.Feel(Mood.Blink, 0.25f);
        Eater.GetBelow<PieceLife>()?.Wobble(1.5f);
        Piece.Burst(Object);
    }

    void Strike()
    {
        line = new Line { Width = 0.17f, Color = Eater!.GetBelow<PieceLife>()?.Color ?? 0xEE3D4A, EndColor = 0xFF8C1A, DrawOrder = 3 };
        core = new Line { Width = 0.06f, Color = 0xFFF6E3, DrawOrder = 4 };
        for (var i = 0; i < Corners; i++)
        {
            line.Points.Add(default);
            core.Points.Add(default);
        }
        lightning = new("Lightning") { Components = { line, core } };
        Scenes.Place(lightning);
        if (Eater.Get<monsterTransform>() == null) fire = fireBallManager.Light(Head, Object.Scale.X);
        Run.Sound.PlayOnce("effects/zap_soft", 0.25f, 1.3f);
    }

    void Jump()
    {
        flickerAt = Time.Now + Flicker;
        var life = Object.GetBelow<PieceLife>();
        life?.Feel(Mood.Oh, 2 * Flicker);
        life?.Wobble(reactionTime * Fear * (Random.Next(2) * 2 - 1));
        var (from, to) = (TapScene.InFrontOf(Eater!.WorldPosition), TapScene.InFrontOf(Object.WorldPosition));
        for (var i = 0; i < Corners; i++)
        {
            var bend = i is 0 or Corners - 1 ? 0 : Jag;
            line!.Points[i] = core!.Points[i] = Vector3.Lerp(from, to, i / (Corners - 1f)) + new Vector3(Random.Between(-bend, bend), Random.Between(-bend, bend), 0);
        }
    }
}
