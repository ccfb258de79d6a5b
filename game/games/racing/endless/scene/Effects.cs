using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What bursts, sparkles and trails in both games. Each is a pool, so that nothing is made during a run.</summary>
static class Effects
{
    const float BubbleWidth = 1.44f, RescueSize = 1.25f; // units, times

    static readonly Paint film = new("""
        void paint(inout Surface s)
        {
            float edge = 1 - abs(dot(s.normal, normalize(eye.xyz - s.world)));
            s.color = mix(vec3(0.62, 0.86, 1.0), vec3(1.0, 0.78, 0.92), 0.5 + 0.5 * sin(5.0 * s.local.y + 3.0 * s.local.x + time));
            s.opacity *= 0.07 + 0.8 * edge * edge * edge;
            s.glow = 0.6;
        }
        """);

    static readonly StateMachine laughing = new() { States = { new(GuestBaby.Idle, "hover"), new("Laugh", "action_5") } };

    /// <summary>The end of a run: a big soft cloud with stars and paper, and the baby floats in a bubble and laughs.</summary>
    public static Pool End()
    {
        var baby = GuestBaby.Make(laughing, "baby/flight");
        (baby.Position, baby.Scale) = (new(0, -0.62f, 0), new(0.56f));
        baby.Get<Model>().CastsShadow = false;
        var bubble = new SceneObject("Rescue")
        {
            Components = { new Rescue(baby.Get<Animator>(), RescueSize * BubbleWidth) },
            Children = { new("Float") { Children = { baby, Bubble(RescueSize) } } },
        };
        AddSprays(bubble, Sprays.Dust(26, 1.5f), Sprays.Stars(18, 1.2f), Sprays.Paper(36, 0.66f));
        return new(bubble) { Stock = 1 };
    }

    /// <summary>A coin is gone.</summary>
    public static Pool Sparkle() => Stock(4, "Sparkle", Sprays.Stars(5, 0.6f));

    /// <summary>A part of a swarm is gone, or a car.</summary>
    public static Pool Feathers(string name, float size) => Stock(4, name, Sprays.Dust(8, size), Sprays.Stars(6, 0.8f * size));

    /// <summary>Follows the player for a while.</summary>
    /// <param name="colors">Of the stars that stay behind.</param>
    public static Pool Along(string name, float seconds, params Color[] colors) => new(new(name)
    {
        Components =
        {
            new Particles("ui/star")
            {
                InWorld = true, Rate = 46, Most = 90, Source = Source.Circle,
                SourceSize = new(0.8f), Life = (0.4f, 0.9f), Size = (0.16f, 0.42f),
                Speed = (0.2f, 0.8f),
                Spin = (-200, 200), Colors = colors, SizeOverLife = [1, 0], ColorOverLife = [Color.White], DrawOrder = 10,
            },
            new EndlessDestroyAfterTime(seconds),
        },
    })
    { Stock = 1 };

    /// <summary>A soap bubble in which nothing can hurt.</summary>
    public static Pool Shield()
    {
        // The hero leans forward, and a car stands on the ground, where the viewer is above.
        var bubble = Bubble(1.3f);
        bubble.Position = new(0.22f, 0.05f, -0.35f);
        return new(new("Shield") { Children = { bubble, Glitter() } }) { Stock = 1 };
    }

    static SceneObject Glitter() => new("Glitter")
    {
        Components =
        {
            new Particles("ui/star")
            {
                Rate = 8, Most = 20, Source = Source.Circle, SourceSize = new(1.7f),
                Life = (0.5f, 0.9f), Size = (0.14f, 0.3f), Speed = 0.1f,
                SizeOverLife = [0, 1, 0],
                ColorOverLife = [Color.White], DrawOrder = 12,
            },
        },
    };

    /// <summary>Clear in the middle, with a shine on its edge.</summary>
    public static SceneObject Bubble(float size) => new("Bubble")
    {
        Scale = new(size),
        Components =
        {
            new MeshVisual(Toy.Ball(BubbleWidth, sides: 48), new Material(Color.White.Fade(0.9f)) { Paint = film, Gloss = 1 }) { CastsShadow = false },
        },
    };

    static Pool Stock(int count, string name, params Particles[] sprays)
    {
        var effect = new SceneObject(name) { Components = { new autodestroypoof() } };
        AddSprays(effect, sprays);
        return new(effect) { Stock = count };
    }

    static void AddSprays(SceneObject effect, params Particles[] sprays)
    {
        foreach (var spray in sprays) effect.Children.Add(new("Spray") { Components = { spray } });
    }
}
