using System.Numerics;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Dots, and lines that join them. One path can run all of them.</summary>
/// <param name="Name">Of its picture in colour.</param>
/// <param name="Dots">Within 4.2 units to each side of the middle.</param>
/// <param name="Path">One way to draw it, from dot to dot.</param>
/// <param name="ThreeStars">Seconds in which it earns three stars.</param>
/// <param name="TwoStars">Seconds in which it still earns two.</param>
public sealed record Figure(string Name, Vector2[] Dots, FigureLine[] Lines, int[] Path, int ThreeStars = 10, int TwoStars = 20)
{
    const float SmallPeg = 0.98f, LargePeg = 1.4f, Room = 0.5f; // of the way between the two nearest dots

    /// <summary>Across: few dots make large pegs.</summary>
    public float PegSize { get; } =
        Math.Clamp(Room * Dots.Min(dot => Dots.Min(other => other == dot ? float.MaxValue : Vector2.Distance(dot, other))), SmallPeg, LargePeg);

    public int StarsFor(int seconds) => seconds <= ThreeStars ? 3 : seconds <= TwoStars ? 2 : 1;
}

/// <param name="First">Number of a dot.</param>
/// <param name="Times">How often the path must run along it.</param>
public readonly record struct FigureLine(int First, int Second, int Times = 1)
{
    public bool Joins(int dot, int other) => (First, Second) == (dot, other) || (First, Second) == (other, dot);
}
