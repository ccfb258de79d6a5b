/*
 * Builds the object trees for bursts: a parent with a sound and an Explosion component, over
 * particle emitters that stay quiet until the parent is told to explode. Each call makes a new
 * tree, which can be set off again and again: Finale moves the one from Fireworks about the kart
 * and sends it the message anew each time.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What goes off with a bang. They understand "Explode".</summary>
static class Bursts
{
    /// <summary>Where all bombs burst.</summary>
    public static SceneObject Explosion() => new("Explosion")
    {
        Components = { new AudioSource("effects/explosion_soft"), new Explosion() },
        Children =
        {
            Burst("Cloud", Sprays.Dust(22, 2.6f)),
            Confetti(),
        },
    };

    /// <summary>Go off over whoever has arrived.</summary>
    public static SceneObject Fireworks() => new("Fireworks")
    {
        Components = { new AudioSource("effects/pop_2") { Volume = 0.3f }, new Explosion() },
        Children = { Confetti() },
    };

    /// <summary>Light up the sky of a festival night.</summary>
    public static SceneObject Rockets() => new("Rockets")
    {
        Components = { new AudioSource("effects/pop_3") { Volume = 0.3f }, new Explosion() },
        Children =
        {
            Burst("Sparks", new()
            {
                Bursts = [new(0, 120)], Glows = true, Life = (1.2f, 2.2f), Size = (0.9f, 1.9f), Speed = (8, 15), Drag = 1.4f, Gravity = new(0, -3, 0),
                Colors = [Palette.Yellow, Palette.Pink, 0x9FE8FF, 0xFFFFFF], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
            }),
        },
    };

    static SceneObject Confetti()
    {
        var paper = Sprays.Paper(90, 1.4f);
        paper.SourceSize = new(1.8f); // else it would be a ball at first
        return Burst("Confetti", paper);
    }

    /// <summary>
    /// Overwrites these four settings on the emitter it is given, so a value that a caller sets for
    /// one of them is lost. The emitter sits 1 unit above its parent: fireworks that Finale puts
    /// 2.5 above the kart burst at 3.5.
    /// </summary>
    static SceneObject Burst(string name, Particles particles)
    {
        (particles.PlaysAtOnce, particles.Loops, particles.InWorld, particles.DrawOrder) = (false, false, true, 10);
        return new(name) { Position = new(0, 1, 0), Components = { particles } };
    }
}
