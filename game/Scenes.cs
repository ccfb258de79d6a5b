using Playhouse.Engine.Scenes;

namespace Playhouse.Game;

/// <summary>The one list of all scenes: name, build index, folder path, class.</summary>
public static class Scenes
{
    public static SceneList All { get; } = new()
    {
    };
}
