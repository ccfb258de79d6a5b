using Playhouse.Engine;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Which pieces come.</summary>
public sealed partial class Grid
{
    /// <summary>The column in which a piece's first block enters.</summary>
    public const int Entrance = 4;

    /// <summary>Of a hundred previews so many, less one, are mixed.</summary>
    const int PERCENTS_NOT_THE_SAME = 97;

    /// <summary>Of a hundred blocks in the levels that teach a special block, so many are of that kind.</summary>
    const int TaughtPercents = 51;

    readonly List<CELL_TYPE> tmpIntList = [];
    int _stepGenerator = 1;

    /// <summary>Lets the next piece in, or ends the level when there is no room for it.</summary>
    public void SetCurrentAndNextCellItems()
    {
        PieceComes?.Invoke();
        CheckGrid();
        if (state == STATE.GameOver) return;
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
        {
            if (IsFreeCellIndexGrid(Entrance + slot)) continue;
            SetGameOver();
            return;
        }
        ClearPiece(currentCellItems);
        if (!nextCellItems.Contains(null))
            for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
            {
                Enter(slot, nextCellItems[slot]!);
                nextCellItems[slot] = null;
            }
        if (isTutorialGoing) DealByScript();
        else GenerateCurrentAndNextCellItems();
    }

    void DealByScript()
    {
        switch (level, _stepGenerator)
        {
            case (1, 1):
                for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
                    if (currentCellItems[slot] == null) Enter(slot, InstantiateCellItem(Blue + slot));
                Preview(Lblue, Green, Lblue);
                break;
            case (1, 2): Preview(Blue, Lblue, Lblue); break;
            case (1, 3): Preview(Blue, Blue, Blue); break;
            case (1, 4): Preview(Green, Lblue, Green); break;
            case (1, 5): Preview(Blue, Blue, Lblue); return;
            case (2, 1): Preview(Brick, Brick, Blue); break;
            case (2, 2): Preview(Brick, Brick, Brick); return;
            case ( >= 3, 1): Preview(RandomPlain(Orange), RandomPlain(Orange), RandomPlain(Orange)); return;
            default: return;
        }
        _stepGenerator++;
    }

    void GenerateCurrentAndNextCellItems()
    {
        if (level == 1) Generate(() => RandomPlain(Magenta));
        else if (level < Levels.FirstFree) Generate(DrawTaught);
        else _Generate();
    }

    void Generate(Func<CELL_TYPE> draw)
    {
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
        {
            if (currentCellItems[slot] == null) Enter(slot, InstantiateCellItem(draw()));
            Preview(slot, draw());
        }
    }

    /// <summary>The level's own kind of block about every second time; bricks always.</summary>
    CELL_TYPE DrawTaught()
    {
        var special = level switch { 2 => Brick, 3 => Tnt, 4 => TntTimer, 5 => Electric, 6 => Ice, _ => RandomColor };
        return special == Brick || random.Next(100) < TaughtPercents ? special : RandomPlain(Orange);
    }

    /// <summary>From the first free level on, the higher the level, the more special blocks. Bricks come three at a time.</summary>
    void _Generate()
    {
        var isMixed = Draw(100) < PERCENTS_NOT_THE_SAME;
        var all = (CELL_TYPE)Draw((int)Ice);
        var plainPercents = 86 - 72.75f * level / Levels.Count;
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
        {
            if (currentCellItems[slot] == null) Enter(slot, InstantiateCellItem(DrawFor(currentCellItems, slot, all: null)));
            Preview(slot, DrawFor(nextCellItems, slot, isMixed ? null : all));
        }

        CELL_TYPE DrawFor(CellItem?[] piece, int slot, CELL_TYPE? all)
        {
            if (slot > 0 && piece[slot - 1]?.cellType == Brick) return Brick;
            var isPlain = Draw(100) <= plainPercents;
            if (all != null) return all.Value;
            return isPlain ? RandomPlain(Yellow) : slot == 0 ? GetRandomCellType() : GetRandomCellType(except: Brick);
        }
    }

    /// <summary>Mostly a plain colour, now and then any kind but walls.</summary>
    CELL_TYPE GetRandomCellType(params ReadOnlySpan<CELL_TYPE> except)
    {
        var isAny = random.Next(100) > (level / 400f + 0.11f) * -70 + 80;
        tmpIntList.Clear();
        for (var kind = Blue; kind <= (isAny ? Ice : Yellow); kind++)
            if (!except.Contains(kind)) tmpIntList.Add(kind);
        return random.Pick(tmpIntList);
    }

    CELL_TYPE RandomPlain(CELL_TYPE last) => (CELL_TYPE)Draw((int)last);

    /// <summary>From one on; the last is possible, too.</summary>
    int Draw(int last) => random.Next(1, last + 1);

    void Enter(int slot, CellItem item)
    {
        item.gridIndex = Entrance + slot;
        currentCellItems[slot] = item;
    }

    void Preview(CELL_TYPE first, CELL_TYPE second, CELL_TYPE third)
    {
        Preview(0, first);
        Preview(1, second);
        Preview(2, third);
    }

    void Preview(int slot, CELL_TYPE kind) => Preview(slot, InstantiateCellItem(kind));

    void Preview(int slot, CellItem item)
    {
        (item.gridIndex, item.Place) = (-1, nextCellItemPoints[slot]);
        if (nextCellItems[slot] is { } old) Vanish(old);
        nextCellItems[slot] = item;
    }
}
