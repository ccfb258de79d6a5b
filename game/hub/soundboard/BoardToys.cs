using System.Numerics;

namespace Playhouse.Game.Hub;

/// <summary>What the painted instruments around the board sound like.</summary>
static class BoardToys
{
    const float HornsBelow = 0.1f;

    static readonly string[] horns = ["effects/horn", "effects/whistle", "effects/giggle_toy", "effects/squeak_1"];

    /// <param name="place">In fractions of the painting from its top left.</param>
    public static string SoundAt(Vector2 place) => place switch
    {
        { Y: < HornsBelow } => horns[(int)Math.Clamp(place.X * horns.Length, 0, horns.Length - 1)],
        { X: > 0.05f and < 0.22f, Y: > 0.6f and < 0.7f } => "effects/kick",
        { X: > 0.64f, Y: > 0.61f and < 0.7f } => "effects/piano_" + (int)Math.Clamp((place.X - 0.64f) * 22, 0, 6),
        _ => "effects/pop_3",
    };
}
