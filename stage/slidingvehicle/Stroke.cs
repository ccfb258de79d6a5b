namespace Playhouse.Stage.SlidingVehicle;

/// <summary>Cells that a finger draws over for a new vehicle: two or three in one line.</summary>
public sealed class Stroke(int cols)
{
    const int Most = 3;

    /// <summary>In the order in which they were drawn.</summary>
    public List<int> Cells { get; } = [];

    public bool IsVehicle => Cells.Count >= 2;
    public bool IsHorizontal => Cells[0] / cols == Cells[1] / cols;

    /// <summary>Takes a cell if it continues the line.</summary>
    public void Offer(int cell)
    {
        if (Cells.Count == Most || Cells.Contains(cell)) return;
        if (Cells.Count > 0 && !IsBeside(Cells[^1], cell)) return;
        if (Cells.Count == 2 && IsHorizontal != (cell / cols == Cells[^1] / cols)) return;
        Cells.Add(cell);
    }

    bool IsBeside(int a, int b)
    {
        var (rows, columns) = (Math.Abs(a / cols - b / cols), Math.Abs(a % cols - b % cols));
        return rows + columns == 1;
    }
}
