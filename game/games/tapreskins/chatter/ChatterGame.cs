using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapReskins.Chatter;

/// <summary>Things that never stop talking crowd onto a stage.</summary>
public static class ChatterGame
{
    public static readonly KitGame Kit = new("PokeChatter")
    {
        Groups = Group.Seasons(count: 8, levels: 25),
        Play = static () => new TapScene(Skin!),
        Title = "tapgame/chatter_title", Background = "backgrounds/candy",
        Toys = ["tapgame/chatter_pink", "tapgame/chatter_blue"],
        MenuMusic = "music/menu_3", PlayMusic = "music/play_1",
    };

    public static readonly Skin Skin = new()
    {
        Kit = static () => Kit,
        Pieces = static skin => Piece.All(skin, "tapgame/candy", "yellow", "pink", "blue", "green", "orange", "violet"),
        Backgrounds = new((1, "backgrounds/candy")),
    };
}
