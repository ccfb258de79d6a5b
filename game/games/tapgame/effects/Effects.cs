using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Templates of what flashes and flies in every tap game.</summary>
public static class Effects
{
    const float MarkStays = 0.45f;

    /// <summary>A few bits in a colour.</summary>
    public static SceneObject Bits(SkinArt art, Color color) => new("Bits")
    {
        Components = { new AutoDestruct() },
        Children =
        {
            new("Front")
            {
                Position = new(0, 0, -0.7f),
                Components =
                {
                    new Particles(art.Bits)
                    {
                        Loops = false, Bursts = [new(0, 2)], Most = 2, Life = (0.3f, 0.45f), Speed = (2, 4), Size = (0.14f, 0.26f), SizeOverLife = [1, 1, 0],
                        Colors = [color], ColorOverLife = [Color.White], DrawOrder = 2,
                    },
                },
            },
        },
    };

    /// <summary>Light behind a piece that bursts.</summary>
    public static SceneObject Flash(SkinArt art) => new("Explosion")
    {
        Children =
        {
            new("Flash")
            {
                Position = new(0, 0, 0.2f),
                Components =
                {
                    new Sprite("tapgame/light") { Size = new(1.9f), Tint = 0xFFFBE0 },
                    new explode { explosionClip = art.Sound("burst"), explosionClip2 = "effects/pop_2" },
                },
            },
        },
    };

    /// <summary>The child of a piece that crosses it out when it was tapped alone.</summary>
    public static SceneObject WrongTouchMark() => new("Wrong touch")
    {
        Position = new(0, 0, -0.7f),
        Components =
        {
            new activateObject(),
            new Particles("tapgame/cross")
            {
                // Not at its very start: it is switched on for one frame before it hides.
                Loops = false, Bursts = [new(0.02f, 1)], Most = 1, InWorld = true, Life = MarkStays, Speed = 0, SizeOverLife = [0.4f, 0.9f, 0.8f, 0.8f, 0],
                ColorOverLife = [Color.White], DrawOrder = 6,
            },
        },
    };

    /// <summary>The mark is seen to its end, although its piece goes.</summary>
    public static void Linger(SceneObject mark)
    {
        mark.SetParent(null);
        mark.Remove(MarkStays);
    }

    /// <summary>Stars that rain on a won level.</summary>
    public static SceneObject Glory() => new("Win effect")
    {
        Active = false,
        Position = new(Vessel.Middle, Vessel.Rim + 4, -1.5f),
        Components =
        {
            new Particles("ui/star")
            {
                Rate = 22, Most = 70, Source = Source.Box, SourceSize = new(16, 2, 0.1f), Life = (2, 3),
                Speed = 0.3f, Gravity = new(0, -3, 0), Size = (0.25f, 0.55f),
                Spin = (-160, 160), SizeOverLife = [0, 1, 1, 1, 0], ColorOverLife = [Color.White], DrawOrder = 6,
            },
        },
    };

    /// <summary>A fountain out of the vessel.</summary>
    public static SceneObject Fireworks(SkinArt art) => new("Final explosion")
    {
        Active = false,
        Position = new Vector3(Vessel.Middle, Vessel.Rim / 2, -1.5f),
        Components =
        {
            new Particles(art.Bits)
            {
                PlaysAtOnce = false, Length = 0.9f, Bursts = [new(0, 36)], Most = 110, Life = (1, 1.8f), Speed = (3, 8), Drag = 1.2f, Gravity = new(0, -3, 0),
                Size = (0.25f, 0.55f), Spin = (-120, 120), SizeOverLife = [0.5f, 1, 1, 0],
                Colors = [Palette.Pink, Palette.Yellow, Palette.Blue, Palette.Green, Color.White], ColorOverLife = [Color.White], DrawOrder = 6,
            },
        },
    };
}
