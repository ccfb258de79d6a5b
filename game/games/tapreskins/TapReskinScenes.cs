using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapReskins;

/// <summary>The scenes of the other tap games: build indices 320 to 399, ten for each.</summary>
public static class TapReskinScenes
{
    public static SceneList All { get; } = new()
    {
        Candy.CandyGame.Kit.Scenes(firstIndex: 320),
        Fluff.FluffGame.Kit.Scenes(firstIndex: 330),
        Fish.FishGame.Kit.Scenes(firstIndex: 340),
        Chatter.ChatterGame.Kit.Scenes(firstIndex: 350),
        Saucer.SaucerGame.Kit.Scenes(firstIndex: 360),
    };
}
