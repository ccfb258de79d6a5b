using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Bombs full of confetti, and all that bursts.</summary>
static class Bangs
{
    static readonly Color[] paper = [Palette.Yellow, Palette.Pink, Palette.Green, Palette.Blue, Palette.Orange, 0xFFFFFF];

    public static SceneObject[] Bombs(int count) => [.. Enumerable.Range(0, count).Select(static _ => Fused())];

    static SceneObject Fused()
    {
        var (faint, clear) = (new Material(Palette.Pink.Fade(0.22f)), new Material(Palette.Pink.Fade(0.5f)));
        var filling = new SceneObject("Filling") { Components = { new MeshVisual(Toy.Disc(2 * Bomb.ExplosionRadius, 0.02f), faint) } };
        var ring = new SceneObject("Ring") { Components = { new MeshVisual(Toy.Ring(2 * Bomb.ExplosionRadius, 0.1f), clear) }, Children = { filling } };
        return new("Bomb")
        {
            Active = false,
            Components =
            {
                new BallCollider { Radius = 0.57f, Bounce = 0.5f },
                new Body { Drag = 0.2f, SpinDrag = 0.4f },
                new AudioSource("effects/fuse") { PlayOnStart = true, Loop = true, Volume = 0.35f },
                new Bomb { Ring = ring, Filling = filling },
            },
            Children =
            {
                Toys.Shape("bomb", 1.15f),
                ring,
                new("Fuse")
                {
                    Position = new(0.14f, 1, 0),
                    Components =
                    {
                        new Particles("ui/star")
                        {
                            InWorld = true, Rate = 26, Life = (0.2f, 0.45f), Size = (0.14f, 0.3f), Speed = (0.6f, 1.6f), Spin = (-200, 200), SizeOverLife = [1, 0],
                            ColorOverLife = [Color.White],
                        },
                    },
                },
            },
        };
    }

    /// <summary>A cloud of dust, bits of paper and stars.</summary>
    public static SceneObject Burst(string name, int bits, float size, params string[] sounds) => new(name)
    {
        Components =
        {
            new AudioSource { Volume = 0.7f },
            new ExplodeParticle { RandomSound = [.. sounds.Select(Run.Current.Content.Get<Clip>)] },
        },
        Children =
        {
            Spray("Dust", new()
            {
                Bursts = [new(0, bits / 4)], Life = (0.35f, 0.7f), Size = (0.9f * size, 1.7f * size), Speed = (0.8f * size, 2.4f * size), Drag = 2,
                Colors = [Palette.Cream, 0xFFE6C4], SizeOverLife = [0.5f, 1.2f], ColorOverLife = [Color.White.Fade(0.85f), Color.White.Fade(0)],
            }),
            Spray("Paper", new("party/confetti")
            {
                Sheet = (2, 2), Bursts = [new(0, bits)], Life = (0.7f, 1.6f), Size = (0.22f * size, 0.42f * size), Speed = (3 * size, 8 * size), Drag = 2.2f,
                Gravity = new(0, -5, 0), Spin = (-500, 500), Turn = (0, 360), Colors = paper, ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
            }),
            Spray("Stars", new("ui/star")
            {
                Bursts = [new(0, bits / 5)], Life = (0.4f, 0.8f), Size = (0.35f * size, 0.7f * size), Speed = (2 * size, 5 * size), Drag = 3, Spin = (-200, 200),
                SizeOverLife = [0.4f, 1, 0], ColorOverLife = [Color.White],
            }),
        },
    };

    static SceneObject Spray(string name, Particles particles)
    {
        (particles.PlaysAtOnce, particles.Loops, particles.InWorld, particles.Most, particles.DrawOrder) = (false, false, true, 400, 10);
        return new(name) { Components = { particles } };
    }
}
