namespace Playhouse.Game.Games.Match3;

/// <summary>Hands a cell's chip on: straight down, or sideways into a cell that nothing feeds from above.</summary>
public sealed class SlotGravity(Session session, Slot slot)
{
    /// <summary>No generator or teleport feeds the cell through a straight column.</summary>
    public bool shadow;

    public static void Reshading(Field field)
    {
        foreach (var cell in field.Cells) cell.slotGravity.Shading();
    }

    public void GravityReaction()
    {
        if (slot.GetChip() is not { } chip || slot[Side.Bottom] is not { gravity: true } below) return;
        if (!slot.gravity || !chip.IsInPlace || !session.CanIGravity()) return;
        if (below.GetChip() == null)
        {
            below.SetChip(chip);
            return;
        }
        var (left, right) = (SlideLeft(), SlideRight());
        if (left != null && right != null) (session.Random.Next(2) == 0 ? left : right).SetChip(chip);
        else (left ?? right)?.SetChip(chip);
    }

    Slot? SlideLeft() => Slide(Side.BottomLeft, Side.Left);
    Slot? SlideRight() => Slide(Side.BottomRight, Side.Right);

    /// <summary>The cell into which the chip may slide.</summary>
    Slot? Slide(Side slant, Side side)
    {
        if (slot[slant] is not { gravity: true } target || !target.GetShadow() || target.GetChip() != null) return null;
        var isWayOpen = slot[Side.Bottom]?[side] != null || slot[side]?[Side.Bottom] != null;
        return isWayOpen && !target.GetChipShadow() ? target : null;
    }

    void Shading()
    {
        shadow = true;
        for (var cell = slot; cell is { gravity: true }; cell = cell[Side.Top])
            if (cell.generator || cell.teleportTarget) shadow = false;
    }
}
