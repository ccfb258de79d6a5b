using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>A place on the way: what grows there, and its colours and light.</summary>
/// <param name="Plants">Their model.</param>
/// <param name="Air">What lies far away fades into it.</param>
/// <param name="Key">Light from above.</param>
/// <param name="Soft">Light from all sides.</param>
sealed record Scenery(string Plants, Color Grass, Color Air, Vector3 Key, Vector3 Soft)
{
    /// <summary>Points from one place to the next.</summary>
    const int Stretch = 15;

    static readonly Vector3 day = new(1.05f, 0.99f, 0.9f), bright = new(0.42f, 0.44f, 0.47f);

    public static readonly Scenery[] All =
    [
        new("squirrel/summer", 0x9FDB7E, 0xC4ECFF, day, bright),
        new("squirrel/autumn", 0xE9CF74, 0xFFE3BE, new(1.08f, 0.95f, 0.82f), bright),
        new("squirrel/winter", 0xE4F1FF, 0xBFDDFA, new(1, 0.98f, 0.98f), new(0.4f, 0.44f, 0.52f)),
        new("squirrel/night", 0x5F93AC, 0x3C4A94, new(0.78f, 0.76f, 0.95f), new(0.4f, 0.42f, 0.62f)),
        new("squirrel/sweets", 0xFFC9DC, 0xFFE9F4, day, new(0.46f, 0.42f, 0.46f)),
    ];

    /// <summary>Number of the place that is reached with so many points. After the last one comes the first again.</summary>
    public static int After(int points) => points / Stretch % All.Length;
}
