using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>What flies about in a pillow fight.</summary>
static class Effects
{
    static readonly Color[] fades = [Color.White, Color.White, Color.White.Fade(0)];

    public static Particles Feathers() => Quiet(new("bounce/feather")
    {
        Most = 120, Life = (0.9f, 1.8f), Speed = (1.2f, 3.6f), Size = (0.22f, 0.42f), Turn = (0, 360), Spin = (-160, 160), Drag = 2.2f, Gravity = new(0, -1.1f, 0),
        Source = Source.Ball, SourceSize = new(0.5f), ColorOverLife = fades,
    });

    public static Particles Dust(int bits) => Quiet(new()
    {
        Bursts = [new(0, bits)], Length = 0.2f, Life = (0.25f, 0.5f), Speed = (0.5f, 1.4f), Size = (0.18f, 0.34f), Drag = 2, Colors = [0xFFFFFF, 0xF3E6FF],
        Source = Source.Box, SourceSize = new(0.6f, 0.05f, 0.3f), SizeOverLife = [0.6f, 1.3f], ColorOverLife = [Color.White.Fade(0.8f), Color.White.Fade(0)],
    });

    public static Particles Stars(int bits) => Quiet(new("ui/star")
    {
        Bursts = [new(0, bits)], Length = 0.2f, Life = (0.35f, 0.7f), Speed = (1.6f, 3.4f), Size = (0.2f, 0.36f), Drag = 2.5f, Spin = (-220, 220), SizeOverLife = [0.4f, 1, 0],
        ColorOverLife = [Color.White],
    });

    /// <summary>A helmet that flies off.</summary>
    public static Particles Pot() => Quiet(new("bounce/pot")
    {
        Life = 1.4f, Speed = (4.5f, 5.5f), Size = 0.75f, Spin = (-420, -260), Gravity = new(0, -12, 0), Source = Source.Cone, Opening = 12, ColorOverLife = [Color.White],
    });

    /// <summary>The baby is gone in a cloud.</summary>
    public static Particles Poof() => Quiet(new("bounce/poof") { Life = 0.9f, Speed = 0.25f, Size = 2.2f, SizeOverLife = [0.4f, 1, 1.1f, 1.15f], ColorOverLife = fades });

    static Particles Quiet(Particles effect)
    {
        (effect.PlaysAtOnce, effect.Loops, effect.InWorld, effect.DrawOrder) = (false, false, true, 5);
        return effect;
    }
}
