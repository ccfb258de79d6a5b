using System.Collections.Immutable;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>What one 2048 game looks and sounds like.</summary>
/// <param name="Pictures">A folder with "01" to "16", one for each doubling, and "hero_01" to "hero_16", the same without their tiles.</param>
/// <param name="Voices">What each says when it first appears.</param>
public sealed record Look(string Pictures, string Background, string Party, Color Board, Color Cell, string Music, ImmutableArray<string> Voices)
{
    public const int Steps = 16;

    /// <summary>Toys that grow up.</summary>
    public static readonly Look Creatures = new("2048", "2048/place", "backgrounds/stage", Palette.Cream, 0xE9D9B6, "music/2048",
    [
        "effects/squeak_1", "effects/bird", "effects/squeak_3", "effects/squeak_2", "effects/frog", "effects/cat", "voice/nom_nom", "effects/dog",
        "voice/laugh_0", "voice/kiss", "effects/monster", "voice/mmm_yummy", "effects/monster", "effects/magic", "voice/yay_0", "voice/tada",
    ]);

    /// <summary>Shapes that say their colours.</summary>
    public static readonly Look Shapes = new("2048_colour", "2048_colour/place", "backgrounds/stage", 0x7F9FE3, 0x6A89D0, "music/2048_colour",
    [
        "voice/colour_yellow", "voice/colour_blue", "voice/colour_pink", "voice/colour_green",
        "voice/colour_orange", "voice/colour_purple", "voice/colour_red", "voice/ooh",
        "voice/wow", "voice/super", "voice/bravo", "voice/well_done", "voice/yay_1", "voice/whee", "voice/yay_0", "voice/tada",
    ]);

    /// <summary>The pictures whose names begin in a way, one for each doubling.</summary>
    public Texture[] All(string kind = "") =>
        [.. Enumerable.Range(1, Steps).Select(step => Run.Current.Content.Get<Texture>($"{Pictures}/{kind}{step:00}"))];
}
