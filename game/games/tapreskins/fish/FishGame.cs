/*
 * Describes the aquarium game as a kit for menu and music and a skin for play, each reaching the
 * other through a lambda.
 */
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Fish;

/// <summary>Fish and their friends dive into an aquarium.</summary>
public static class FishGame
{
    public static readonly KitGame Kit = new("PokeGuppy")
    {
        Groups = Group.Seasons,
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/fish_title", Banner = "Bubble Bay", Theme = new("fish"),
        Toys = ["tapgame/fish_pink", "tapgame/fish_blue"],
        MenuMusic = "music/menu_2", PlayMusic = "music/tap_fish", LastShow = new("Container", MostSeconds: 6),
    };

    /// <summary>
    /// Spares is true for one case of four: not enabled and neutral. An enabled neutral one gives
    /// false, as does anything not neutral.
    /// </summary>
    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Art = new("fish", Bits: "tapgame/bubble", Lamps: 0xCFF3FF),
        HeapTurn = 4,
        Spares = static (enabled, isNeutral) => !enabled && isNeutral,
    };
}
