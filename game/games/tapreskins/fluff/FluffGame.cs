/*
 * Describes the basket game as a kit and the skin that its play scene is built from.
 */
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Fluff;

/// <summary>Fluffy little animals tumble into a basket.</summary>
public static class FluffGame
{
    /// <summary>
    /// Play must stay a lambda: Skin is declared below and still null while this field is filled.
    /// </summary>
    public static readonly KitGame Kit = new("PokeFluff")
    {
        Groups = Group.Seasons,
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/fluff_title", Banner = "Fluffy Friends", Theme = new("fluff"),
        Toys = ["tapgame/fluff_pink", "tapgame/fluff_blue"],
        MenuMusic = "music/menu_1", PlayMusic = "music/tap_fluff", LastShow = new("Container", MostSeconds: 6),
    };

    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Art = new("fluff", Bits: "tapgame/tuft", Lamps: 0xFFE9A0),
        HeapTurn = 2,
    };
}
