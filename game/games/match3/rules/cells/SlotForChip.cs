namespace Playhouse.Game.Games.Match3;

/// <summary>Holds a cell's chip, keeps the field's grids true, and knows the match that runs through it.</summary>
public sealed class SlotForChip(Field field, Slot slot)
{
    public readonly Slot slot = slot;

    Chip? chip;

    public Chip? GetChip() => chip;

    /// <summary>The chip that was here forgets the cell, and the new one leaves its own.</summary>
    public void SetChip(Chip next)
    {
        chip?.ParentRemove();
        next.ParentRemove();
        next.parentSlot = this;
        Hold(next);
    }

    /// <summary>The match through this cell's chip, if there is one. Walls do not part a line.</summary>
    public Solution? MatchAnaliz()
    {
        if (chip == null || !chip.IsMatcheble()) return null;
        var (weightH, weightV) = (0, 0);
        var (posH, negH) = (Run(1, 0, ref weightH), Run(-1, 0, ref weightH));
        var (posV, negV) = (Run(0, 1, ref weightV), Run(0, -1, ref weightV));
        var (h, v) = (posH + negH > 1, posV + negV > 1);
        if (!h && !v) return null;
        return new()
        {
            x = slot.x, y = slot.y, id = chip.id, h = h, v = v,
            posH = posH, negH = negH, posV = posV, negV = negV,
            count = 1 + (h ? posH + negH : 0) + (v ? posV + negV : 0),
            potencial = chip.GetPotencial() + (h ? weightH : 0) + (v ? weightV : 0),
        };
    }

    internal void Hold(Chip? next)
    {
        chip = next;
        field.chips[slot.x, slot.y] = next?.id ?? Field.NoChip;
        field.powerUps[slot.x, slot.y] = next?.powerId ?? 0;
    }

    int Run(int stepX, int stepY, ref int weight)
    {
        for (var length = 0; ; length++)
        {
            var (x, y) = (slot.x + stepX * (length + 1), slot.y + stepY * (length + 1));
            if (!field.Contains(x, y) || field.chips[x, y] != chip!.id || !field.ChipAt(x, y)!.IsMatcheble()) return length;
            weight += Chip.GetPotencial(field.powerUps[x, y]);
        }
    }
}
