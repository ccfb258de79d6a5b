/*
 * Picks one mood when the component starts and colours both the scene's light and its cameras from
 * that single pick, so that sunlight and sky match.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Each run has its time of day: morning, a golden afternoon, or a pink evening.</summary>
sealed class Daytime : Component
{
    static readonly Mood[] moods =
    [
        new(Horizon: 0xCDEFF8, Zenith: 0x6FC0EA, SunFrom: new(-0.45f, 0.8f, -0.62f), Sun: new(1.05f, 0.99f, 0.90f), Sky: new(0.26f, 0.34f, 0.42f)),
        new(Horizon: 0xFFEBC9, Zenith: 0x74C3EA, SunFrom: new(0.42f, 0.82f, -0.6f), Sun: new(1.18f, 1.04f, 0.84f), Sky: new(0.28f, 0.32f, 0.38f)),
        new(Horizon: 0xFFD2D6, Zenith: 0x8E9BE8, SunFrom: new(-0.40f, 0.82f, -0.62f), Sun: new(1.18f, 0.98f, 0.88f), Sky: new(0.36f, 0.34f, 0.46f)),
    ];

    protected override void Start()
    {
        var mood = Random.Pick(moods);
        // In a scene without a light this step is skipped, and the cameras still get their
        // colours.
        if (Scenes.Find<SceneLight>() is { } light) (light.KeyFrom, light.Key, light.Sky) = (mood.SunFrom, mood.Sun, mood.Sky);
        // A camera without a sky keeps its own background. For the others the horizon becomes the
        // background, so that far things fade into the chosen mood.
        foreach (var camera in Scenes.All<Camera>())
            if (camera.Sky != null) (camera.Background, camera.Sky) = (mood.Horizon, mood.Zenith);
    }

    /// <param name="Horizon">Also what far things fade into.</param>
    readonly record struct Mood(Color Horizon, Color Zenith, Vector3 SunFrom, Vector3 Sun, Vector3 Sky);
}
