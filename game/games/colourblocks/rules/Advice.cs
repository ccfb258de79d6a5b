namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What to do with the falling piece: turn it or not, change its colours so often, and shift it by so many cells (negative: to the left).</summary>
public sealed record Advice(bool Turns, int Colours, int Shift)
{
    /// <summary>The cells of the run that comes of it; none when it only lies well.</summary>
    public int[] Run { get; init; } = [];

    /// <summary>The blocks of the piece that join the run, and where.</summary>
    public (CellItem Block, int Cell)[] Joins { get; init; } = [];

    public int Moves => (Turns ? 1 : 0) + Colours + Math.Abs(Shift);
}
