/*
 * Makes the bombs that the traffic manager is given and the named bursts that the scenes place
 * among their objects. Bombs builds a fixed number of them up front, all switched off. Burst joins
 * three particle sprays with an ExplodeParticle, and its name is what callers pass to
 * ExplodeParticle.Explode, so a renamed burst has to be renamed there too.
 */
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
    public static SceneObject[] Bombs(int count) => [.. Enumerable.Range(0, count).Select(static _ => Fused())];

    static SceneObject Fused()
    {
        // Ring and filling are both sized from Bomb.ExplosionRadius, so the marking on the ground
        // follows when that radius changes. The filling is a child of the ring and moves with it.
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
                            InWorld = true, Rate = 26, Life = (0.2f, 0.45f), Size = (0.14f, 0.3f), Speed = (0.6f, 1.6f), Spin = (-200, 200),
                            SizeOverLife = [1, 0], ColorOverLife = [Color.White],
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
            Spray("Dust", Sprays.Dust(bits / 4, 1.7f * size)),
            Spray("Paper", Sprays.Paper(bits, size)),
            Spray("Stars", Sprays.Stars(bits / 5, 1.4f * size)),
        },
    };

    /// <summary>
    /// The sprays must not play by themselves, as they sit in the scene from the start and wait for
    /// their burst. Burst divides its counts as whole numbers: 10 bits give 2 of dust, 10 of paper
    /// and 2 of stars, and fewer than 4 would give no dust at all.
    /// </summary>
    static SceneObject Spray(string name, Particles particles)
    {
        (particles.PlaysAtOnce, particles.Most) = (false, 400);
        return new(name) { Components = { particles } };
    }
}
