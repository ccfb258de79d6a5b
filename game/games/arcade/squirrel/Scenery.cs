using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>A place on the way: what grows there, and its colours and light.</summary>
/// <param name="Plants">Their model.</param>
/// <param name="Air">What lies far away fades into it.</param>
/// <param name="Key">Light from above.</param>
/// <param name="Soft">Light from all sides.</param>
sealed record Scenery(string Plants, Color Water, Color Air, Color Sun, Vector3 Key, Vector3 Soft)
{
    static readonly Vector3 day = new(0.82f, 0.77f, 0.68f), bright = new(0.74f, 0.74f, 0.76f);

    public static readonly Scenery[] All =
    [
        new("squirrel/summer", 0x78D2FF, 0xC4ECFF, 0xFFF6CC, day, bright),
        new("squirrel/autumn", 0x74DCEA, 0xFFE0B8, 0xFFF3D0, new(0.94f, 0.84f, 0.7f), new(0.64f, 0.6f, 0.56f)),
        new("squirrel/winter", 0xB0DAFF, 0xBFDDFA, 0xFFFFFF, new(0.84f, 0.82f, 0.82f), new(0.56f, 0.6f, 0.68f)),
        new("squirrel/night", 0x6F86E8, 0x4656A6, 0xFFF0B0, new(0.74f, 0.72f, 0.86f), new(0.5f, 0.52f, 0.7f)),
        new("squirrel/sweets", 0x98E8F8, 0xFFE3F0, 0xFFFBE0, day, new(0.64f, 0.6f, 0.62f)),
    ];

    /// <summary>Number of the place that is reached with so many points. After the last one comes the first again.</summary>
    public static int After(int points) => Milestones.Passed(points / 4) % All.Length;
}
