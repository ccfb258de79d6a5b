using System.Numerics;

namespace Playhouse.Game.Hub;

/// <summary>What the painted things of the nursery sound like.</summary>
static class RoomToys
{
    const float FlagsBelow = 0.13f;
    const int Notes = 12;

    /// <summary>Middle and size in fractions of the painting from its top left.</summary>
    static readonly (float X, float Y, float Size, string Sound)[] all =
    [
        (0.235f, 0.27f, 0.16f, "effects/whistle"),    // a bird outside the window
        (0.757f, 0.265f, 0.08f, "effects/squeak_2"),  // bunny
        (0.885f, 0.275f, 0.08f, "effects/gem"),       // rings
        (0.115f, 0.67f, 0.13f, "effects/thud_soft"),  // boxes
        (0.875f, 0.665f, 0.14f, "effects/giggle_toy"), // bear
        (0.13f, 0.84f, 0.1f, "effects/bounce"),       // ball
    ];

    /// <summary>The flags are a xylophone, and the bare wall pops.</summary>
    public static string SoundAt(Vector2 place)
    {
        if (place.Y < FlagsBelow) return "effects/combo_" + (1 + (int)Math.Clamp(place.X * Notes, 0, Notes - 1));
        foreach (var (x, y, size, sound) in all)
            if (Vector2.Distance(place * new Vector2(1, 16 / 9f), new Vector2(x, y * 16 / 9f)) < size) return sound;
        return "effects/pop_3";
    }
}
