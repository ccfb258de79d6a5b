using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The bits that fly apart, one source of each kind for everybody.</summary>
static class Bursts
{
    /// <summary>Crumbs of broken sweets.</summary>
    public static SceneObject Debris() => Make("Debris PS", new Burst(), new("party/confetti")
    {
        Sheet = (2, 2), Most = 500, Speed = (1.5f, 5.5f), Life = (0.5f, 1.1f), Size = (0.2f, 0.42f),
        Turn = (0, 360), Spin = (-300, 300), Drag = 2.2f, Colors = [Color.White],
        SizeOverLife = [1, 0.9f, 0], ColorOverLife = [Color.White],
    });

    /// <summary>A bubble that has burst.</summary>
    public static SceneObject Pops() => Make("Pops", new Burst { Count = 6 }, new("shooter/bubble")
    {
        Most = 400, Speed = (1, 3), Life = (0.2f, 0.4f), Size = (0.12f, 0.28f), Drag = 3, Colors = [0xBFE3FF, 0xFFFFFF],
        SizeOverLife = [0.7f, 1, 0], ColorOverLife = [Color.White],
    });

    /// <summary>The heart that a bump has cost falls and goes out, like its place in the display.</summary>
    public static SceneObject LostHeart() => Make("Lost heart", new Burst { Count = 1 }, new("ui/heart")
    {
        Most = 2, Speed = 0, Life = 1.5f, Size = 1.6f, Gravity = new(0, 0, -2), Colors = [Color.White],
        SizeOverLife = [0.4f, 1.1f, 1, 0.9f, 0], ColorOverLife = [Color.White, Color.White, 0x7A78B8, 0x7A78B8, 0x7A78B8],
    });

    /// <summary>The rocket's shield of soap, gone to foam: a bump is no firework.</summary>
    public static SceneObject Foam() => Make("Foam", new Burst { Count = 45 }, new("shooter/bubble")
    {
        Most = 100, Speed = (1, 5), Life = (0.5f, 1.1f), Size = (0.3f, 1), Drag = 2.4f, Colors = [0xFFFFFF, 0xD6ECFF, 0xFFD9E4],
        SizeOverLife = [0.6f, 1, 0], ColorOverLife = [Color.White],
    });

    /// <summary>A visitor that has gone up in stars.</summary>
    public static SceneObject Explosion() => Make("Explosion", new Burst { Count = 70 }, new("ui/star")
    {
        Most = 220, Speed = (2, 9), Life = (0.6f, 1.3f), Size = (0.25f, 0.7f), Turn = (0, 360),
        Spin = (-240, 240), Drag = 2.4f, Colors = [0xFFFFFF, 0xFFF0C0, 0xFFD0E0],
        SizeOverLife = [0.6f, 1, 0], ColorOverLife = [Color.White],
    });

    static SceneObject Make(string name, Burst burst, Particles particles)
    {
        (particles.InWorld, particles.PlaysAtOnce, particles.Source, particles.DrawOrder) = (true, false, Source.Point, 50);
        return new(name) { Components = { particles, burst } };
    }
}
