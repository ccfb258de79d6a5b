using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>The scene with which the program starts and ends: build index 0.</summary>
public static class AdScenes
{
    public static SceneList All { get; } = new()
    {
        { "PrePostAd", 0, "PrePostAd", () => new PrePostAd() },
    };
}
