using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Candy;

/// <summary>Six sweets with faces tumble into a glass.</summary>
public static class CandyGame
{
    public static readonly KitGame Kit = new("PokeSweet")
    {
        Groups = Group.Seasons(count: 8, levels: 25),
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/candy_title", Background = "backgrounds/candy",
        Toys = ["tapgame/candy_pink", "tapgame/candy_blue"],
        MenuMusic = "music/menu_0", PlayMusic = "music/play_1",
    };

    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Pieces = static skin => Piece.All(skin, "tapgame/candy", "yellow", "pink", "blue", "green", "orange", "violet"),
        Neutral = static () => Piece.Neutral("tapgame/candy", "cookie"),
        Friend = static () => Piece.Friend("tapgame/candy", "cloud", "effects/wind_loop"),
        Backgrounds = new(
            (25, "backgrounds/candy"), (50, "backgrounds/candy_summer"), (75, "backgrounds/candy_autumn"), (100, "backgrounds/candy_winter"),
            (125, "backgrounds/candy"), (150, "backgrounds/candy_summer"), (175, "backgrounds/candy_autumn"), (200, "backgrounds/candy_winter")),
    };
}
