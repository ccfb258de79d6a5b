using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Saucer;

/// <summary>Visitors from space land in a glass dome.</summary>
public static class SaucerGame
{
    public static readonly KitGame Kit = new("PokeSaucer")
    {
        Groups = Group.Seasons(count: 8, levels: 25),
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/saucer_title", Background = "backgrounds/candy",
        Toys = ["tapgame/saucer_pink", "tapgame/saucer_blue"],
        MenuMusic = "music/menu_2", PlayMusic = "music/play_1",
    };

    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Pieces = static skin => Piece.All(skin, "tapgame/candy", "yellow", "pink", "blue", "green", "orange", "violet"),
        Backgrounds = new((1, "backgrounds/candy")),
    };
}
