using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame;

/// <summary>What flies apart when something bursts or lands, in many games. It goes off at once unless told to wait, and stays behind in the world.</summary>
public static class Sprays
{
    static readonly Color[] colors = [Palette.Yellow, Palette.Pink, Palette.Green, Palette.Blue, Palette.Orange, 0xFFFFFF];

    /// <param name="size">The largest star's, in half metres. Larger ones fly further.</param>
    public static Particles Stars(int count, float size = 1) => Burst(count, 0.3f, new("ui/star")
    {
        Life = (0.35f, 0.8f), Size = (0.25f * size, 0.5f * size), Speed = (1.5f * size, 4 * size), Drag = 3, Spin = (-200, 200),
        SizeOverLife = [0.5f, 1, 0], ColorOverLife = [Color.White],
    });

    /// <summary>A soft cloud.</summary>
    /// <param name="size">The largest puff's, in metres.</param>
    public static Particles Dust(int count, float size = 1) => Burst(count, 0.7f * size, new()
    {
        Life = (0.4f, 0.8f), Size = (0.5f * size, size), Speed = (0.7f * size, 2.4f * size), Drag = 2.2f,
        Colors = [0xFFFFFF, Palette.Cream, 0xE6F6FF], SizeOverLife = [0.5f, 1.2f], ColorOverLife = [Color.White.Fade(0.9f), Color.White.Fade(0)],
    });

    /// <summary>Bits of coloured paper that come down slowly.</summary>
    public static Particles Paper(int count, float size = 1) => Burst(count, 0.4f, new("party/confetti")
    {
        Sheet = (2, 2), Life = (0.8f, 1.7f), Size = (0.22f * size, 0.42f * size), Speed = (3 * size, 8 * size), Drag = 2, Gravity = new(0, -5 * size, 0),
        Spin = (-500, 500), Turn = (0, 360), Colors = colors, ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
    });

    static Particles Burst(int count, float width, Particles spray)
    {
        (spray.Bursts, spray.Loops, spray.InWorld, spray.DrawOrder) = ([new(0, count)], false, true, 10);
        (spray.Source, spray.SourceSize) = (Source.Ball, new Vector3(width));
        return spray;
    }
}
