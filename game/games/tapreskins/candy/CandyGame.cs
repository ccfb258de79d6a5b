/*
 * Describes the sweets game as a kit, with its menu, toys and music, and a skin for its play
 * scene.
 */
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Candy;

/// <summary>Six sweets with faces tumble into a glass.</summary>
public static class CandyGame
{
    /// <summary>
    /// Static fields are filled from top to bottom, so Skin is still null here; the lambda reads it
    /// only when called.
    /// </summary>
    public static readonly KitGame Kit = new("PokeSweet")
    {
        Groups = Group.Seasons,
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/candy_title", Banner = "Candy Land", Theme = new("candy"),
        Toys = ["tapgame/candy_pink", "tapgame/candy_blue"],
        MenuMusic = "music/menu_0", PlayMusic = "music/play_1", LastShow = new("Container", MostSeconds: 6),
    };

    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Art = new("candy", Bits: "tapgame/crumb", Lamps: 0xFFD3E4),
    };
}
