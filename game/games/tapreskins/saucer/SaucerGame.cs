/*
 * Describes the glass dome game as a kit and a skin, joined by lambdas that look each other up
 * when called.
 */
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Saucer;

/// <summary>Visitors from space land in a glass dome.</summary>
public static class SaucerGame
{
    public static readonly KitGame Kit = new("PokeSaucer")
    {
        Groups = Group.Seasons,
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/saucer_title", Banner = "Star Saucers", Theme = new("saucer"),
        Toys = ["tapgame/saucer_pink", "tapgame/saucer_blue"],
        MenuMusic = "music/menu_2", PlayMusic = "music/tap_saucer", LastShow = new("Container", MostSeconds: 6),
    };

    /// <summary>
    /// Kit is filled by now, but Kit's own lambda needs this field, so both must be set before play
    /// begins.
    /// </summary>
    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Art = new("saucer", Bits: "tapgame/spark", Lamps: 0x8FF5E8),
        HeapTurn = 8,
        Spares = static (_, _) => false,
        Ending = new() { ClearsAll = true },
    };
}
