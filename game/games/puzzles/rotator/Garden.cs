using System.Collections.Immutable;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>What ten levels look and sound like. Flower, place, colour and tune go round at paces of their own, so that no two gardens are the same.</summary>
public sealed record Garden(int Number, Texture Petals, Texture Place, string Tune, Color Sky, Color Dot)
{
    const int Levels = 10, Flowers = 6, Tunes = 4;

    static readonly Color fail = 0xFFE3EB, success = 0xFFF0B8;

    /// <summary>Of meadow, shore, land of sweets, winter, autumn, night, heights and fair.</summary>
    static readonly ImmutableArray<Color> skies = [0xA6DCEE, 0xA9E0F5, 0xDDD3F8, 0xAFD2F2, 0xFADFB8, 0x7C8AD6, 0xB9DCFA, 0xA8DFDC];

    static readonly ImmutableArray<Color> dots = [Palette.Pink, Palette.Blue, Palette.Orange, Palette.Violet, 0x12A594];

    /// <summary>On the lollipops.</summary>
    public TextStyle Numbers { get; } = new(2.3f, Color.White) { Outline = 0.28f, OutlineColor = Color.Mix(Dot, Palette.Ink, 0.45f) };

    /// <summary>The sky after a miss: only a little paler.</summary>
    public Color FailColor => Color.Mix(Sky, fail, 0.5f);

    public Color SuccessColor => Color.Mix(Sky, success, 0.85f);

    public static int NumberOf(int level) => (level - 1) / Levels;

    /// <summary>It comes with the next level.</summary>
    public void Foresee()
    {
        Petals.Foresee();
        Place.Foresee();
    }

    public static Garden Of(int number)
    {
        var place = number % skies.Length;
        var (petals, scenery) = (Get($"petals_{number % Flowers}"), Get($"place_{place}"));
        return new(number, petals, scenery, $"music/rotator_{number % Tunes}", skies[place], dots[number % dots.Length]);

        static Texture Get(string name) => Run.Current.Content.Get<Texture>("rotator/" + name);
    }
}
