/*
 * Fits the shared Eating behaviour to this game by naming the lightning that belongs to a box, the
 * groan and the way to spare all boxes. A tap leads to removeEater, which clears flames and hints
 * before the base class does its own part.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The eater. A tap scares it away, and all boxes that it reached for are saved.</summary>
public sealed class eaterDestruction() : Eating("Eater", 0xC02A4A, countDownVolume: 0.5f), ITapped
{
    public void Tapped(clickdetecting_csharp hand)
    {
        Enabled = true;
        removeEater();
    }

    public override void removeEater()
    {
        // Found by tag, so the flames of all boxes go at once.
        foreach (var fireball in Scenes.AllTagged(thunderboltManager.FireballTag)) fireball.Remove();
        Named.HideLessonHands();
        Named.Hide("CFX3 Pulse");
        base.removeEater();
    }

    protected override Lightning? LightningOf(SceneObject thing) => thing.Find<thunderboltManager>();

    protected override void Groan()
    {
        if (countEaterDestruction == 0) clickdetecting_csharp.Here.Play(eaterSoundDestroy);
    }

    protected override void SpareAll() => Lightning.EndAll<thunderboltManager>();
}
