using System.Globalization;
using System.Text;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// The board as text, for the level file and the saved game. A block is "type_cell_fuse_whole fuse", a waiting one has no cell,
/// and those of a piece end with their slot. Blocks are joined by ":".
/// </summary>
public sealed partial class Grid
{
    const string NoBlock = "null";

    readonly StringBuilder text = new();

    public string CellsText()
    {
        text.Clear();
        foreach (var item in cellItems) Write(item);
        return text.ToString();
    }

    public string CurrentText() => PieceText(currentCellItems);

    public string NextText() => PieceText(nextCellItems);

    /// <summary>Adds the blocks of a text to the board; it ends at the first that is not whole. What has no place on the board is left out.</summary>
    public void InitGridCellItems(string gridString)
    {
        foreach (var entry in gridString.Split(':'))
        {
            var fields = entry.Split('_');
            if (fields.Length < 4) return;
            var item = Read(fields[0], fields[2], fields[3]);
            item.gridIndex = Whole(fields[1], -1);
            if (!cellItems.Add(item)) Vanish(item);
        }
    }

    public void ReadCurrent(string pieceString) => ReadPiece(pieceString, isWaiting: false);

    public void ReadNext(string pieceString) => ReadPiece(pieceString, isWaiting: true);

    /// <summary>Goes on with a saved game. What no game can have been left with counts as a beginning.</summary>
    public void Restore(STATE savedState, int savedScore, float savedGameTime, float savedDelayTime)
    {
        state = savedState is STATE.Running or STATE.Paused ? savedState : STATE.Init;
        score = showScore = Math.Clamp(savedScore, 0, MostTargets * targetScore);
        (gameTimeDuration, delayTime) = (Math.Max(0, savedGameTime), Math.Max(0, savedDelayTime));
    }

    string PieceText(CellItem?[] piece)
    {
        text.Clear();
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
        {
            if (piece[slot] is { } item) Write(item).Append('_').Append(slot);
            else text.Append(slot > 0 ? ":" : "").Append(NoBlock);
        }
        return text.ToString();
    }

    StringBuilder Write(CellItem item)
    {
        if (text.Length > 0) text.Append(':');
        text.Append((int)item.cellType);
        if (item.gridIndex >= 0) text.Append('_').Append(item.gridIndex);
        return text.Append(CultureInfo.InvariantCulture, $"_{item.timer:G7}_{item.timerInit:G7}");
    }

    /// <param name="isWaiting">Its blocks have no cells and no fuses yet.</param>
    void ReadPiece(string pieceString, bool isWaiting)
    {
        var entries = pieceString.Split(':');
        for (var order = 0; order < Math.Min(entries.Length, CELL_ITEMS_PER_OBJ); order++)
        {
            var fields = entries[order].Split('_');
            if (entries[order] is NoBlock or "") continue;
            var fuse = isWaiting ? 1 : 2;
            var slot = Whole(At(fuse + 2), order);
            if (slot is < 0 or >= CELL_ITEMS_PER_OBJ) continue;
            if (isWaiting)
            {
                Preview(slot, Read(fields[0], "", ""));
                continue;
            }
            var item = Read(fields[0], At(fuse), At(fuse + 1));
            item.gridIndex = Whole(At(1), -1);
            if (IsFreeCellIndexAll(item.gridIndex) && currentCellItems[slot] == null) currentCellItems[slot] = item;
            else Vanish(item);

            string At(int field) => field < fields.Length ? fields[field] : "";
        }
    }

    CellItem Read(string kind, string timer, string timerInit)
    {
        var item = InstantiateCellItem((CELL_TYPE)Whole(kind, (int)CELL_TYPE.Blue));
        (item.timer, item.timerInit) = (Math.Clamp(Fraction(timer), 0, CellItem.LongestFuse), Fraction(timerInit));
        return item;
    }

    static int Whole(string field, int missing) =>
        int.TryParse(field, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : missing;

    static float Fraction(string field) =>
        float.TryParse(field, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : 0;
}
