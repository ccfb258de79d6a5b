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
        Title = "kit/title_candy", Background = "backgrounds/candy",
        Toys = ["kit/candy_a", "kit/candy_b"],
        MenuMusic = "music/menu_0", PlayMusic = "music/play_1",
    };

    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Pieces = static skin => Piece.All(skin, "tapgame/candy", "yellow", "pink", "blue", "green", "orange", "violet"),
        Neutral = static () => Piece.Neutral("tapgame/candy", "cookie"),
        Backgrounds = new((200, "backgrounds/candy")),
    };
}
