namespace Playhouse.Game.Games.Match3;

/// <summary>Stands on the right side of a cell, or when horizontal (<paramref name="h"/>) on its top.</summary>
public readonly record struct Wall(int x, int y, bool h)
{
    /// <summary>Cuts the links across it; false when there are not two cells to part.</summary>
    public bool Initialize(Field field)
    {
        var side = h ? Side.Top : Side.Right;
        if (field.GetSlot(x, y) is not { } own || field.GetNearSlot(x, y, side) is not { } other) return false;
        other.SetWall(Utils.MirrorSide(side));
        own.SetWall(side);
        return true;
    }
}
