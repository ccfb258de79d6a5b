using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// A step of a lesson: the hand draws a stroke from cell to cell, and at its end the board makes that very move. Times are multiples of a pause.
/// </summary>
/// <param name="Wait">Before all else.</param>
/// <param name="Move">What the hand has shown.</param>
/// <param name="Next">The pause of the next step, as a part of the usual one; 0: the lesson is over.</param>
sealed record Step(float Wait, int From, int To, Action<Grid> Move, float Next = 0)
{
    /// <summary>A picture that stops the game first: how long, and how long the pause after it is.</summary>
    public (string Name, float Lasts, float Then)? Picture { get; init; }

    /// <summary>The button that does the same; null: the buttons stay as they are.</summary>
    public Func<ControlButtons, SceneObject?>? Button { get; init; }

    /// <summary>The stroke ends so many cells to the upper right of where it should.</summary>
    public float Off { get; init; }

    /// <summary>A line of three that lies there by then: they are counted before the step.</summary>
    public int[] Counts { get; init; } = [];

    /// <summary>Seconds more that it waits, for the words of the step before.</summary>
    public float Breath { get; init; }

    /// <summary>What is heard of the texts: as much as there is time for.</summary>
    public string? Says { get; init; }

    /// <summary>Short texts one after the other, each with the time until the next.</summary>
    public (string Text, float Stays)[] Texts { get; init; } = [];
}
