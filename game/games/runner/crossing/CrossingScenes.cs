/*
 * Pairs each crossing's name with its build index, its path and a factory that makes a new scene
 * on each call.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The road crossings: build indices 750 and 751.</summary>
public static class CrossingScenes
{
    public static SceneList All { get; } = new()
    {
        { "Pemmo Cross", 750, "Games/Runner/Pemmo Cross", () => new PemmoCrossScene() },
        { "RudIveva", 751, "Games/Runner/RudIveva", () => new RudIvevaScene() },
    };
}
