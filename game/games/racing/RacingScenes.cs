/*
 * Lists each racing scene with its name, its build index, its path and a factory, so that a scene
 * is built only when its factory runs. The entries don't follow the order of their indices: 810
 * stands last.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing;

/// <summary>The races: build indices 800 to 899.</summary>
public static class RacingScenes
{
    public static SceneList All { get; } = new()
    {
        { "Boat Race", 800, "Games/Racing/Boat Race", static () => new Karts.BoatRaceScene() },
        { "Car Race", 801, "Games/Racing/Car Race", static () => new Karts.CarRaceScene() },
        { "Propeller Bix", 820, "Games/Racing/Propeller Bix", () => new Endless.FlightScene() },
        { "Radided Azir", 821, "Games/Racing/Radided Azir", () => new Endless.TrafficScene() },
        { "Bix Bounce", 830, "Games/Racing/Bix Bounce", () => new Bounce.BounceScene() },
        { "Zuved Aravu", 810, "Games/Racing/Zuved Aravu", () => new SpaceRacer.SpaceRacerScene() },
    };
}
