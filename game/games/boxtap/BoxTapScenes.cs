using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The box game's scenes: build indices 300 to 319.</summary>
public static class BoxTapScenes
{
    public static SceneList All { get; } = new()
    {
        BoxGame.Kit.Scenes(firstIndex: 300),
    };
}
