using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>
/// On a box, switched off until it lies beside somebody hungry: lightning joins the two, and after three seconds in all the box is
/// eaten, unless it gets away or is spared.
/// </summary>
/// <param name="crackles">How often it crackles.</param>
public abstract class Lightning(Color color, int crackles, float crackleVolume) : Component
{
    const float EatenAfter = 3, Jag = 0.15f;
    const float Mouth = 0.3f; // part of the way that stays free, so that the eater is seen
    const float Fear = 0.35f; // it trembles more and more
    const int Corners = 5, JumpsEvery = 5;
    const string thunderboltSound = "effects/zap_soft", explosionSound = "effects/munch";

    SceneObject? bolt, particle;
    int countActive, countPlayedEaterSound;

    /// <summary>Seconds within reach so far.</summary>
    public float reactionTime;

    /// <summary>The box is within reach.</summary>
    public bool objIsActivated;

    /// <summary>The box is spared for good.</summary>
    public bool noMoreEater;

    /// <summary>Spares every box that is reached for now.</summary>
    public static void EndAll<T>() where T : Lightning
    {
        foreach (var lightning in Scenes.All<T>())
            if (lightning.Enabled) lightning.EaterDestroyed();
    }

    public void EaterDestroyed()
    {
        (objIsActivated, noMoreEater) = (false, true);
        HideBolt();
        destroyParticleForThis();
    }

    public virtual void destroyParticleForThis()
    {
        if (particle != null) particle.Remove();
    }

    /// <summary>Whether something in the container is the one who reaches for boxes.</summary>
    protected abstract bool IsEater(SceneObject thing);

    protected override void Start()
    {
        var outer = new Line { Width = 0.24f, Color = color, DrawOrder = 3 };
        var core = new Line { Width = 0.1f, Color = Palette.Yellow, DrawOrder = 4 };
        bolt = new("Lightning") { Active = false, Components = { outer, core } };
        Scenes.Place(bolt);
        particle = new("CFX3 Pulse")
        {
            Position = TapScene.InFrontOf(Object.WorldPosition),
            Components = { Blast.Sparks(), new AutoDestruct { timeBeforeDestruct = EatenAfter } },
        };
        Scenes.Place(particle);
    }

    protected override void Update()
    {
        reactionTime += Time.Delta;
        if (reactionTime > EatenAfter) objIsActivated = false;
        if ((int)reactionTime % 2 == 1 && countPlayedEaterSound < crackles)
        {
            countPlayedEaterSound++;
            clickdetecting_csharp.Here.Play(thunderboltSound, crackleVolume);
        }
        if (noMoreEater) Enabled = false;
        else if (objIsActivated) Flicker();
        else if (reactionTime > EatenAfter) BeEaten();
    }

    protected override void SwitchedOff() => HideBolt();

    protected override void WhenRemoved()
    {
        destroyParticleForThis();
        if (bolt != null) bolt.Remove();
    }

    void BeEaten()
    {
        clickdetecting_csharp.Here.Play(explosionSound);
        var eater = Eater()?.FindBelow<PieceLife>();
        eater?.Feel(Mood.Blink, 0.25f);
        eater?.Wobble(1.5f);
        Piece.Burst(Object);
    }

    void Flicker()
    {
        if (++countActive % JumpsEvery != 0) return;
        var life = Object.FindBelow<PieceLife>();
        life?.Feel(Mood.Oh, 0.2f);
        life?.Wobble(reactionTime * Fear * (Random.Next(2) * 2 - 1));
        var eater = Eater();
        bolt!.Active = eater != null;
        if (eater == null) return;
        var (outer, core) = ((Line)bolt.Components[0], (Line)bolt.Components[1]);
        var (from, to) = (TapScene.InFrontOf(eater.WorldPosition), TapScene.InFrontOf(Object.WorldPosition));
        from = Vector3.Lerp(from, to, Mouth);
        outer.Points.Clear();
        for (var i = 0; i < Corners; i++)
        {
            var bend = i == 0 ? 0 : Jag;
            outer.Points.Add(Vector3.Lerp(from, to, i / (Corners - 1f)) + new Vector3(Random.Between(-bend, bend), Random.Between(-bend, bend), 0));
        }
        core.Points.Clear();
        core.Points.AddRange(outer.Points);
    }

    SceneObject? Eater()
    {
        foreach (var thing in Object.Parent!.Children)
            if (thing.Active && IsEater(thing)) return thing;
        return null;
    }

    void HideBolt()
    {
        if (bolt != null) bolt.Active = false;
    }
}
