using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Somebody hungry: what comes into its trigger gets its <see cref="Lightning"/> switched on, also while this is switched off.</summary>
/// <param name="ownWord">Things with this in their name are its own kind.</param>
public abstract partial class Eating(string ownWord, Color color, float countDownVolume) : Component
{
    protected const string eaterSoundDestroy = "effects/monster";

    const float eaterCountTransparence = 0.01f, Faint = 0.05f;

    static readonly string[] alwaysPass = ["Clone", "Piramide", "prefabObjectToCheck"];

    float alpha = 1;

    /// <summary>It is fading away.</summary>
    public bool destroyEater;

    /// <summary>Frames since it began to fade.</summary>
    protected int countEaterDestruction { get; private set; }

    public virtual void removeEater() => destroyEater = true;

    /// <summary>The lightning of its own sort on a thing.</summary>
    protected abstract Lightning? LightningOf(SceneObject thing);

    /// <summary>In each frame in which it fades.</summary>
    protected abstract void Groan();

    protected abstract void SpareAll();

    protected override void TriggerEntered(Collider other)
    {
        if (Reached(other) is not { } lightning) return;
        lightning.Enabled = lightning.objIsActivated = true;
    }

    protected override void TriggerLeft(Collider other)
    {
        if (Reached(other) is not { } lightning) return;
        lightning.destroyParticleForThis();
        lightning.Enabled = false;
    }

    /// <summary>It is nearly gone in the first frame, and bursts in the second.</summary>
    protected override void Update()
    {
        if (!destroyEater) return;
        Groan();
        countEaterDestruction++;
        if (alpha - eaterCountTransparence > Faint)
        {
            alpha = eaterCountTransparence;
            foreach (var part in Object.AllBelow<MeshVisual>()) part.Tint = Color.White.Fade(alpha);
            return;
        }
        SpareAll();
        Blast.Puff(Object.WorldPosition, color);
        Piece.Burst(Object);
    }

    Lightning? Reached(Collider other)
    {
        var name = other.Object.Name;
        return name.Contains(ownWord) && !alwaysPass.Any(name.Contains) ? null : LightningOf(other.Object);
    }
}
