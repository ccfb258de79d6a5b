/*
 * Describes the stage game as a kit and a skin that refer to each other through lambdas, so
 * neither is read before both exist.
 */
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Chatter;

/// <summary>Things that never stop talking crowd onto a stage.</summary>
public static class ChatterGame
{
    public static readonly KitGame Kit = new("PokeChatter")
    {
        Groups = Group.Seasons,
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/chatter_title", Banner = "Chatter Town", Theme = new("chatter"),
        Toys = ["tapgame/chatter_pink", "tapgame/chatter_blue"],
        MenuMusic = "music/menu_3", PlayMusic = "music/tap_chatter", LastShow = new("Container", MostSeconds: 6),
    };

    /// <summary>
    /// Spares answers false whatever it is given, so no combination of its two arguments is spared,
    /// and the ending is set to clear all.
    /// </summary>
    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Art = new("chatter", Bits: "tapgame/note", Lamps: 0xFFD45E),
        HeapTurn = 6,
        Spares = static (_, _) => false,
        Ending = new() { ClearsAll = true },
    };
}
