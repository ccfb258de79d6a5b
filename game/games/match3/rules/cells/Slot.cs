using System.Numerics;

namespace Playhouse.Game.Games.Match3;

/// <summary>A cell of the board: its links to the neighbours, and all that lies in it.</summary>
public sealed class Slot
{
    const int Sides = 9;

    public readonly int x, y;
    public readonly Vector2 position;
    public readonly SlotForChip slotForChip;
    public readonly SlotGravity slotGravity;

    /// <summary>Chips may fall into and through it: no blocker holds it.</summary>
    public bool gravity = true;

    public bool generator, teleportTarget, sugarDropSlot;

    readonly Field field;
    readonly Slot?[] nearSlot = new Slot?[Sides];
    readonly bool[] wallMask = new bool[Sides];
    Jelly? jelly;
    BlockInterface? block;

    public Slot(Session session, int x, int y)
    {
        (field, this.x, this.y) = (session.field, x, y);
        position = field.PositionOf(x, y);
        slotForChip = new(field, this);
        slotGravity = new(session, this);
    }

    /// <summary>The neighbour, unless a wall cuts the link.</summary>
    public Slot? this[Side side] => nearSlot[(int)side];

    /// <summary>Links it to its neighbours, once all cells exist.</summary>
    public void Initialize()
    {
        foreach (var side in Utils.allSides) nearSlot[(int)side] = field.GetNearSlot(x, y, side);
    }

    public Chip? GetChip() => slotForChip.GetChip();
    public void SetChip(Chip chip) => slotForChip.SetChip(chip);
    public void CrushChip() => GetChip()?.DestroyChip();
    public Jelly? GetJelly() => jelly;
    public void SetJelly(Jelly? value) => jelly = value;
    public BlockInterface? GetBlock() => block;
    public bool GetShadow() => slotGravity.shadow;

    public void SetBlock(BlockInterface? value)
    {
        (block, gravity) = (value, value == null);
        field.blocks[x, y] = value?.Code ?? 0;
    }

    /// <summary>A chip waits straight above and will fall here.</summary>
    public bool GetChipShadow()
    {
        for (var above = this[Side.Top]; above is { gravity: true }; above = above[Side.Top])
            if (above.GetChip() != null) return true;
        return false;
    }

    /// <summary>A diagonal link survives one wall at its corner, but not two.</summary>
    public void SetWall(Side side)
    {
        wallMask[(int)side] = true;
        Cut(side);
        foreach (var slanted in Utils.slantedSides)
            if (wallMask[(int)Utils.SideHorizontal(slanted)] && wallMask[(int)Utils.SideVertical(slanted)]) Cut(slanted);
    }

    void Cut(Side side)
    {
        if (this[side] is { } neighbour) neighbour.nearSlot[(int)Utils.MirrorSide(side)] = null;
        nearSlot[(int)side] = null;
    }
}
