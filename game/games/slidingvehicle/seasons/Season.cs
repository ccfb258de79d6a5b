using System.Collections.Immutable;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>A season's vehicles, as templates by length and by the way that they look, and its place.</summary>
public sealed record Season
{
    public required ImmutableArray<SceneObject> mainCar { get; init; }
    public required ImmutableArray<SceneObject> car2cellsRight { get; init; }
    public required ImmutableArray<SceneObject> car2cellsLeft { get; init; }
    public required ImmutableArray<SceneObject> car2cellsUp { get; init; }
    public required ImmutableArray<SceneObject> car2cellsDown { get; init; }
    public required ImmutableArray<SceneObject> car3cellsRight { get; init; }
    public required ImmutableArray<SceneObject> car3cellsLeft { get; init; }
    public required ImmutableArray<SceneObject> car3cellsUp { get; init; }
    public required ImmutableArray<SceneObject> car3cellsDown { get; init; }

    /// <summary>The scenery that is seen in this season only.</summary>
    public required SceneObject Place { get; init; }

    /// <summary>The ground below the main vehicle, below those of two cells and below the longer ones.</summary>
    public required (Color Main, Color TwoCells, Color ThreeCells) PlaneColors { get; init; }

    public required Texture LevelCompleted { get; init; }
    public required string[] Music { get; init; }
}
