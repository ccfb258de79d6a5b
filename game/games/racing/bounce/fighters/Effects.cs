/*
 * Builds the particle effects of the pillow fight; each public method makes a new effect and
 * passes it through Quiet, so that it waits until someone moves it into place and plays or emits
 * it.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>What flies about in a pillow fight.</summary>
static class Effects
{
    /// <summary>
    /// Stays opaque from the first key to the second and fades out only towards the third.
    /// </summary>
    static readonly Color[] fades = [Color.White, Color.White, Color.White.Fade(0)];

    /// <summary>
    /// PB_Player emits 10 feathers for a hit, so 120 leaves room for twelve bursts at a time.
    /// </summary>
    public static Particles Feathers() => Quiet(new("bounce/feather")
    {
        Most = 120, Life = (0.9f, 1.8f), Speed = (1.2f, 3.6f), Size = (0.22f, 0.42f),
        Turn = (0, 360), Spin = (-160, 160), Drag = 2.2f, Gravity = new(0, -1.1f, 0),
        Source = Source.Ball, SourceSize = new(0.5f), ColorOverLife = fades,
    });

    /// <summary>Beside both feet.</summary>
    public static Particles Dust(int bits)
    {
        var dust = Sprays.Dust(bits, 0.34f);
        (dust.Source, dust.SourceSize) = (Source.Box, new(0.6f, 0.05f, 0.3f));
        return Quiet(dust);
    }

    public static Particles Stars(int bits) => Quiet(Sprays.Stars(bits, 0.75f));

    /// <summary>A helmet that flies off.</summary>
    public static Particles Pot() => Quiet(new("bounce/pot")
    {
        Life = 1.4f, Speed = (4.5f, 5.5f), Size = 0.75f, Spin = (-420, -260), Gravity = new(0, -12, 0),
        Source = Source.Cone, Opening = 12, ColorOverLife = [Color.White],
    });

    /// <summary>The baby is gone in a cloud.</summary>
    public static Particles Poof() => Quiet(new("bounce/poof")
    {
        Life = 0.9f, Speed = 0.25f, Size = 2.2f, SizeOverLife = [0.4f, 1, 1.1f, 1.15f], ColorOverLife = fades,
    });

    /// <summary>
    /// Changes and returns the same effect. InWorld matters because the emitter is moved for a new
    /// burst while older particles may still be flying.
    /// </summary>
    static Particles Quiet(Particles effect)
    {
        (effect.PlaysAtOnce, effect.Loops, effect.InWorld, effect.DrawOrder) = (false, false, true, 5);
        return effect;
    }
}
