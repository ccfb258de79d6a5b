namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>A vehicle as the level file knows it.</summary>
public sealed class BT
{
    /// <summary>It lies in a row and slides left and right; otherwise up and down in a column.</summary>
    public bool iH = true;

    /// <summary>The lowest cell that it covers: row x columns + column, counted from the top left.</summary>
    public int sI = -1;

    /// <summary>How many cells it covers.</summary>
    public int c = -1;

    public BT() { }

    public BT(bool isHoriz, int index, int count) => (iH, sI, c) = (isHoriz, index, count);
}
