using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What bursts, sparkles and trails in both games. Each is a pool, so that nothing is made during a run.</summary>
static class Effects
{
    static readonly Color[] paper = [0xFFC21A, 0xF2548B, 0x3DBB5E, 0x2F80ED, 0xFF8C1A, 0xFFFFFF];

    /// <summary>The end of a run: a big soft cloud with stars and paper.</summary>
    public static Pool End() => Stock(1, "Poof", Dust(26, 1.5f), Stars(18, 1.2f), Paper(36));

    /// <summary>A coin is gone.</summary>
    public static Pool Sparkle() => Stock(4, "Sparkle", Stars(5, 0.6f));

    /// <summary>A part of a swarm is gone, or a car.</summary>
    public static Pool Feathers(string name, float size) => Stock(4, name, Dust(8, size), Stars(6, 0.8f * size));

    /// <summary>Follows the player for a while.</summary>
    /// <param name="colors">Of the stars that stay behind.</param>
    public static Pool Along(string name, float seconds, params Color[] colors) => new(new(name)
    {
        Components =
        {
            new Particles("ui/star")
            {
                InWorld = true, Rate = 46, Most = 90, Source = Source.Circle, SourceSize = new(0.8f), Life = (0.4f, 0.9f), Size = (0.16f, 0.42f), Speed = (0.2f, 0.8f),
                Spin = (-200, 200), Colors = colors, SizeOverLife = [1, 0], ColorOverLife = [Color.White], DrawOrder = 10,
            },
            new EndlessDestroyAfterTime(seconds),
        },
    })
    { Stock = 1 };

    /// <summary>A soap bubble in which nothing can hurt.</summary>
    public static Pool Shield() => new(new("Shield")
    {
        Children =
        {
            Bubble(1.25f),
            new("Glitter")
            {
                Components =
                {
                    new Particles("ui/star")
                    {
                        Rate = 8, Most = 20, Source = Source.Circle, SourceSize = new(1.7f), Life = (0.5f, 0.9f), Size = (0.14f, 0.3f), Speed = 0.1f, SizeOverLife = [0, 1, 0],
                        ColorOverLife = [Color.White], DrawOrder = 12,
                    },
                },
            },
        },
    })
    { Stock = 1 };

    /// <summary>See-through, with a shine.</summary>
    public static SceneObject Bubble(float size)
    {
        var bubble = ModelTree.Read("endless/flight", "bubble");
        bubble.Scale = new(size);
        var look = bubble.Get<MeshVisual>()!;
        (look.CastsShadow, look.Materials) = (false, [new(new Color(0xBFEFFF).Fade(0.28f)) { Gloss = 1, Glow = 0.35f }]);
        return bubble;
    }

    static Pool Stock(int count, string name, params Particles[] sprays)
    {
        var effect = new SceneObject(name) { Components = { new autodestroypoof() } };
        foreach (var spray in sprays)
        {
            (spray.Loops, spray.InWorld, spray.DrawOrder) = (false, true, 10);
            effect.Children.Add(new("Spray") { Components = { spray } });
        }
        return new(effect) { Stock = count };
    }

    static Particles Dust(int count, float size) => new()
    {
        Bursts = [new(0, count)], Most = count, Source = Source.Circle, SourceSize = new(0.5f * size), Life = (0.4f, 0.8f), Size = (0.5f * size, size), Speed = (0.6f * size, 2.2f * size), Drag = 2,
        Colors = [0xFFFFFF, 0xFFF6E3, 0xE6F6FF], SizeOverLife = [0.5f, 1.2f], ColorOverLife = [Color.White.Fade(0.9f), Color.White.Fade(0)],
    };

    static Particles Stars(int count, float size) => new("ui/star")
    {
        Bursts = [new(0, count)], Most = count, Source = Source.Circle, SourceSize = new(0.3f), Life = (0.35f, 0.8f), Size = (0.25f * size, 0.5f * size), Speed = (1.5f * size, 4 * size), Drag = 3, Spin = (-200, 200),
        SizeOverLife = [0.5f, 1, 0], ColorOverLife = [Color.White],
    };

    static Particles Paper(int count) => new("party/confetti")
    {
        Sheet = (2, 2), Bursts = [new(0, count)], Most = count, Source = Source.Circle, SourceSize = new(0.4f), Life = (0.8f, 1.6f), Size = (0.14f, 0.28f), Speed = (2, 5), Drag = 2, Gravity = new(0, -3, 0),
        Spin = (-500, 500), Turn = (0, 360), Colors = paper, ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
    };
}
