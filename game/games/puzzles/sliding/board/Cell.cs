namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>Row i counts from 1 at the top, column j from 1 at the left.</summary>
public readonly record struct Cell(int i, int j)
{
    public bool IsNextTo(Cell other) => Math.Abs(i - other.i) + Math.Abs(j - other.j) == 1;
}
