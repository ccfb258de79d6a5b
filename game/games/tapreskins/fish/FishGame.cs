using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Fish;

/// <summary>Fish and their friends dive into an aquarium.</summary>
public static class FishGame
{
    public static readonly KitGame Kit = new("PokeGuppy")
    {
        Groups = Group.Seasons(count: 8, levels: 25),
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/fish_title", Background = "backgrounds/candy",
        Toys = ["tapgame/fish_pink", "tapgame/fish_blue"],
        MenuMusic = "music/menu_2", PlayMusic = "music/play_1",
    };

    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Pieces = static skin => Piece.All(skin, "tapgame/candy", "yellow", "pink", "blue", "green", "orange", "violet"),
        Backgrounds = new((1, "backgrounds/candy")),
    };
}
