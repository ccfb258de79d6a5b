/*
 * Turns the layers of a level's profile into cells, blocks, walls and the first chips. Build runs
 * the steps, and their order matters: blocks must stand before FirstChipGeneration asks which
 * cells can hold a chip. Until MakeFirstChip replaces them, the grid "chips" holds plain codes
 * from the profile or drawn colours. The profile counts rows from the other end than the field, so
 * each reading of it goes through Row.
 */
using System.Numerics;

namespace Playhouse.Game.Games.Match3;

/// <summary>From a level's layers to the first board.</summary>
public sealed partial class Field
{
    /// <summary>With few colours a cell may find none that differs from all its neighbours.</summary>
    const int MostDraws = 40;

    static readonly Vector2 source = new(0, 2);

    LevelProfile Profile => session.Profile;

    internal void Build()
    {
        MakeCells();
        foreach (var cell in Cells) Furnish(cell, Row(cell.y));
        foreach (var cell in Cells) MakeWalls(cell.x, cell.y);
        SlotGravity.Reshading(this);
        FirstChipGeneration();
        foreach (var cell in Cells) MakeFirstChip(cell.x, cell.y);
    }

    /// <summary>
    /// With a height of 9, y = 0 is row 8 and y = 8 is row 0. The same sum leads back.
    /// </summary>
    int Row(int y) => height - 1 - y;

    void MakeCells()
    {
        for (var x = 0; x < width; x++)
            for (var y = 0; y < height; y++)
            {
                chips[x, y] = NoChip;
                slots[x, y] = Profile.GetSlot(x, Row(y));
                if (slots[x, y]) Cells.Add(cells[x, y] = new(session, x, y));
            }
        // A pass of its own, so that the whole grid exists when the first cell is initialized.
        // Places without a slot are not in Cells, and the later steps pass them over.
        foreach (var cell in Cells) cell.Initialize();
    }

    void Furnish(Slot cell, int row)
    {
        if (Profile.GetGenerator(cell.x, row)) generators.Add(new(session, cell));
        if (Profile.GetTeleport(cell.x, row) is > 0 and var target) Teleports.Add(new(session, cell, target));
        cell.sugarDropSlot = Profile.target == FieldTarget.SugarDrop && Profile.GetSugarDrop(cell.x, row);
        if (Profile.GetJelly(cell.x, row) is > 0 and var layers) cell.SetJelly(new(this, cell, layers));
        // Weed and Branch have codes of their own; any other positive number is the level of a
        // plain Block, and the rest means no block.
        BlockInterface? blocker = Profile.GetBlock(cell.x, row) switch
        {
            LevelProfile.Weed => new Weed(session, cell),
            LevelProfile.Branch => new Branch(session, cell),
            > 0 and var level => new Block(session, cell, level),
            _ => null,
        };
        blocker?.Initialize();
    }

    void MakeWalls(int x, int y)
    {
        wallsV[x, y] = Profile.GetWallV(x, Row(y)) && MakeWall(new(x, y, h: false));
        // A horizontal wall is read from the row of the cell above: with height 9, y = 3 reads row
        // 4. The top row is left out first, as Row(9) would be -1.
        wallsH[x, y] = y < height - 1 && Profile.GetWallH(x, Row(y + 1)) && MakeWall(new(x, y, h: true));
    }

    /// <summary>
    /// A wall that refuses to initialize is left out of both Walls and the arrays, since its false
    /// goes straight into them.
    /// </summary>
    bool MakeWall(Wall wall)
    {
        if (!wall.Initialize(this)) return false;
        Walls.Add(wall);
        return true;
    }

    /// <summary>Fills <see cref="chips"/> with colour ids so that no two neighbours are alike, unless the level says so.</summary>
    void FirstChipGeneration()
    {
        foreach (var cell in Cells)
        {
            var code = Profile.GetChip(cell.x, Row(cell.y));
            // A branch holds a chip, so an empty code under it becomes a draw; under other blocks
            // there is none.
            chips[cell.x, cell.y] = cell.GetBlock() switch
            {
                null => code,
                Branch => code == LevelProfile.NoChip ? LevelProfile.AnyChip : code,
                _ => NoChip,
            };
        }
        // Draws only after all codes are in, so that chips fixed by the level count as neighbours
        // even when their cell comes later.
        foreach (var cell in Cells)
            if (chips[cell.x, cell.y] == LevelProfile.AnyChip) chips[cell.x, cell.y] = DrawColor(cell.x, cell.y);

        // No colour keeps its place, so a level looks different each time.
        var mask = session.colorMask;
        // As j stays below k, each entry leaves its place: [1, 2, 3] with j = 0 both times becomes
        // [3, 2, 1] and then [2, 3, 1]. The session's own mask is changed, not a copy.
        for (var k = mask.Length - 1; k > 0; k--)
        {
            var j = session.Random.Next(k);
            (mask[j], mask[k]) = (mask[k], mask[j]);
        }
        // Equal numbers become equal colours, so groups laid out by the level survive. Stones and
        // codes without a colour are kept from the mask, where they have no entry.
        foreach (var cell in Cells)
            if (chips[cell.x, cell.y] is > 0 and not LevelProfile.Stone and var number) chips[cell.x, cell.y] = mask[number - 1];
    }

    /// <summary>
    /// Draws from 1 to chipCount until none of the four neighbours has the same number. The
    /// fortieth draw is taken as it is, so the loop ends even if neighbours use up all colours.
    /// </summary>
    int DrawColor(int x, int y)
    {
        for (var draws = 1; ; draws++)
        {
            var number = session.Random.Next(chipCount) + 1;
            var isAlone = number != GetChip(x, y + 1) && number != GetChip(x + 1, y) && number != GetChip(x, y - 1) && number != GetChip(x - 1, y);
            if (isAlone || draws == MostDraws) return number;
        }
    }

    void MakeFirstChip(int x, int y)
    {
        var code = chips[x, y];
        // The code is taken out before the chip is made, so a cell that gets none is left empty.
        chips[x, y] = NoChip;
        // A stone is made only where no block stands, so a stone's code under a branch gives no
        // chip.
        if (code is not (NoChip or LevelProfile.Stone)) GetNewSimpleChip(x, y, source, code);
        else if (code == LevelProfile.Stone && GetBlock(x, y) == null) GetNewStone(x, y, source);
        // Comes after the chip, so that a power-up is added to a cell already filled. Other codes
        // add nothing.
        switch (Profile.GetPowerup(x, Row(y)))
        {
            case LevelProfile.CrossBomb: AddPowerup(x, y, Powerup.CrossBomb); break;
            case LevelProfile.SimpleBomb: AddPowerup(x, y, Powerup.SimpleBomb); break;
            case LevelProfile.ColorBomb: AddPowerup(x, y, Powerup.ColorBomb); break;
        }
    }
}
