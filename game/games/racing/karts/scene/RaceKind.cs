using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What differs between boats and cars in their looks and sounds.</summary>
public sealed record RaceKind
{
    /// <summary>Of content/levels/karts: which obstacles each stage has.</summary>
    public required string Stages { get; init; }

    /// <summary>Files beside it and their music, in the order in which the stages lead there. All of them have their start at the same place.</summary>
    public required (string Name, string Song)[] Courses { get; init; }

    /// <summary>The sound of a motor.</summary>
    public required string Engine { get; init; }

    /// <summary>What is heard there besides.</summary>
    public required string Ambience { get; init; }

    /// <summary>The picture of its brake.</summary>
    public required string Brake { get; init; }

    /// <summary>The animals that steer the rivals.</summary>
    public required string[] Drivers { get; init; }

    /// <summary>Looks of racer 0 to 5, and its wheels: front left, front right, back left, back right.</summary>
    public required Func<int, (SceneObject Body, SceneObject[] Wheels)> Vehicle { get; init; }

    public required (float Front, float Back) Radii { get; init; }

    /// <summary>Where the baby sits.</summary>
    public Vector3 Seat { get; init; }

    /// <summary>The course lies on water, whose waves rock the racers.</summary>
    public bool Swims { get; init; }

    /// <summary>What a racer throws up behind it.</summary>
    public Func<SceneObject>? Spray { get; init; }
}
