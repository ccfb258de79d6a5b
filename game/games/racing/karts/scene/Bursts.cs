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
            Burst("Cloud", new()
            {
                Bursts = [new(0, 22)], Life = (0.4f, 0.9f), Size = (1.4f, 2.8f), Speed = (1, 4), Drag = 2,
                Colors = [Palette.Cream, 0xD6F3FF], SizeOverLife = [0.5f, 1.2f], ColorOverLife = [Color.White.Fade(0.9f), Color.White.Fade(0)],
            }),
            Confetti(),
        },
    };

    /// <summary>Go off over whoever has arrived.</summary>
    public static SceneObject Fireworks() => new("Fireworks") { Components = { new AudioSource("effects/pop_2") { Volume = 0.3f }, new Explosion() }, Children = { Confetti() } };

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

    static SceneObject Confetti() => Burst("Confetti", new("party/confetti")
    {
        Sheet = (2, 2), Bursts = [new(0, 90)], Life = (0.9f, 2), Size = (0.3f, 0.6f),
        Speed = (4, 12), Drag = 2, Gravity = new(0, -6, 0), Spin = (-500, 500), Turn = (0, 360),
        Colors = [Palette.Yellow, Palette.Pink, Palette.Green, Palette.Blue, 0xFFFFFF], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
    });

    static SceneObject Burst(string name, Particles particles)
    {
        (particles.PlaysAtOnce, particles.Loops, particles.InWorld, particles.DrawOrder) = (false, false, true, 10);
        return new(name) { Position = new(0, 1, 0), Components = { particles } };
    }
}
