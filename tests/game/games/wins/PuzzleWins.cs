namespace Playhouse.Tests.Games.Wins;

/// <summary>Puzzles, and the vehicles that stand in each other's way.</summary>
static class PuzzleWins
{
    public static readonly Win[] All = [];
}
