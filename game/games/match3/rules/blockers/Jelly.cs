namespace Playhouse.Game.Games.Match3;

/// <summary>Lies under a cell's chip and loses a layer with each match or blast on it.</summary>
public sealed class Jelly
{
    /// <summary>Layers left.</summary>
    public int level;

    readonly Field field;
    readonly Slot slot;

    public Jelly(Field field, Slot slot, int level)
    {
        (this.field, this.slot, this.level) = (field, slot, level);
        field.JellyCount++;
    }

    public void JellyCrush()
    {
        if (--level > 0) return;
        slot.SetJelly(null);
        field.JellyCount--;
    }
}
