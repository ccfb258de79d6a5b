using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The scene with which the program starts and ends: build index 0.</summary>
public static class FrameScenes
{
    public static SceneList All { get; } = new()
    {
        { "PrePostAd", 0, "PrePostAd", () => new PrePostAd() },
    };
}
