using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What drifts through the air of each place, the clouds above it, and something that crosses its sky now and then.</summary>
sealed class Weather : Component
{
    const float Wide = 18, High = 19; // of the world
    const float CloudWay = 18, CloudEnd = 0.6f, CloudSpeed = 0.22f; // of the world, to the picture's edge, and a second

    const float FlySpeed = 0.75f, FlyHeight = 0.2f, Sinks = 0.15f; // of the world: a second, and from the middle of its way
    const float Bobs = 0.18f, BobSpeed = 2.1f, Leans = 6; // degrees

    static readonly Color[] fades = [Color.White.Fade(0), Color.White, Color.White, Color.White.Fade(0)];

    /// <summary>By the number of the place: the picture (none is a light), its colours, its size, how fast it rises (or falls), and who flies there.</summary>
    static readonly (string? Picture, Color[] Colors, float Size, float Rises, Color Clouds, int Flyer)[] kinds =
    [
        ("bit", [0xFFFFFF, 0xFFC6DC, 0xFFF0A8], 0.2f, -0.5f, 0xFFFFFF, 0), // meadow
        ("puff", [0xFFFFFF, 0xE2F8FF], 0.24f, 0.45f, 0xFFFFFF, 1), // beach
        ("bit", [0xFF9A4A, 0xFFC94A, 0xF2705A], 0.24f, -0.8f, 0xFFF2DE, 2), // autumn
        ("flake", [0xFFFFFF], 0.3f, -0.9f, 0xFFFFFF, 1), // snow
        (null, [0xFFF2A0, 0xC8F0FF, 0xFFC8EC], 0.3f, 0.3f, 0x9A90E0, 4), // night
        ("bit", [0xFF8AB8, 0x8AD8FF, 0xFFE27A, 0xB49AF2], 0.18f, -0.6f, 0xFFF0F6, 3), // sweets
        ("bit", [0x8FE0A0, 0xD6F59A, 0xFFFFFF], 0.2f, -0.5f, 0xFFFFFF, 0), // wood
        ("puff", [0xFFFFFF, 0xFFE2EE], 0.24f, 0.4f, 0xFFFFFF, 5), // town
        ("flake", [0xFFF6C0, 0xFFD8F2, 0xFFFFFF], 0.24f, -0.4f, 0xFFF6FF, 3), // castle
    ];

    readonly Particles air = new()
    {
        Source = Source.Box, SourceSize = new(Wide, High, 0), Rate = 10, Most = 140, Life = (7, 12), Warm = true, PlaysAtOnce = false,
        Turn = (0, 360), Spin = (-50, 50), ColorOverLife = fades, DrawOrder = Layers.Weather,
    };

    readonly Sprite[] clouds = [.. Enumerable.Range(0, 4).Select(static _ => new Sprite("colourblocks/cloud") { DrawOrder = Layers.Clouds })];
    readonly Sprite flyer = new("colourblocks/flyers") { Sheet = (6, 1), Size = new(1), DrawOrder = Layers.Flyer };
    int place = -1;

    protected override void Wake()
    {
        Object.Add(air);
        Object.Children.Add(new("Flyer") { Position = new(-CloudWay / 2, 0, 0), Components = { flyer } });
        foreach (var (number, cloud) in clouds.Index())
            Object.Children.Add(new("Cloud")
            {
                Position = new(CloudWay * (number / (float)clouds.Length - 0.5f), 3.6f + 1.3f * (number * 3 % 4) / 3, 0),
                Scale = new(0.55f + 0.15f * (number % 3)),
                Components = { cloud },
            });
    }

    protected override void Update()
    {
        if (RandomBackground.Instance.Place != place) Change(place = RandomBackground.Instance.Place);
        var end = Camera.GetMain().Size * Run.Screen.Width / Run.Screen.Height - CloudEnd;
        Fly(end);
        for (var number = 0; number < clouds.Length; number++)
        {
            var cloud = clouds[number];
            var x = cloud.Object.Position.X + CloudSpeed * (1 + 0.3f * (number % 3)) * Time.Delta;
            cloud.Object.Position = cloud.Object.Position with { X = x > CloudWay / 2 ? x - CloudWay : x };
            cloud.Tint = kinds[place].Clouds.Fade(0.85f * Math.Clamp(end - Math.Abs(x), 0, 1)); // gone before the picture ends
        }
    }

    /// <summary>To the right, a little down, and after a while again.</summary>
    void Fly(float end)
    {
        var x = flyer.Object.Position.X + FlySpeed * Time.Delta;
        if (x > CloudWay) x = -CloudWay / 2;
        flyer.Object.Position = new(x, FlyHeight - Sinks * x + Bobs * MathF.Sin(BobSpeed * Time.Now), 0);
        flyer.Object.Turn = new(0, 0, Leans * MathF.Cos(BobSpeed * Time.Now));
        flyer.Tint = Color.White.Fade(Math.Clamp(3 * (end - Math.Abs(x)), 0, 1));
    }

    void Change(int to)
    {
        var (picture, colors, size, rises, _, flies) = kinds[to];
        flyer.Cell = flies;
        air.Stop(clear: true);
        air.Picture = picture == null ? null : Run.Content.Get<Texture>("colourblocks/" + picture);
        (air.Colors, air.Size, air.Speed, air.Glows) = (colors, (0.6f * size, size), (0.5f * rises, rises), picture == null);
        air.Play();
    }
}
