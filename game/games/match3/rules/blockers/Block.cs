/*
 * Counts its layers down hit by hit, keeping the field's grid of blockers and its BlockCount in
 * step.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>Fills a cell and loses a layer with each hit.</summary>
public sealed class Block(Session session, Slot slot, int layers) : BlockInterface(session, slot)
{
    /// <summary>Layers left.</summary>
    public int level = layers;

    public override int Code => level;

    public override void Initialize()
    {
        base.Initialize();
        Session.field.BlockCount++;
    }

    public override bool CanBeCrushedByNearSlot() => true;

    protected override void TakeHit()
    {
        Session.field.blocks[slot.x, slot.y] = --level;
        IsBroken = level == 0;
        // The count drops at once, though the broken block stands in its cell until ClearAway.
        if (IsBroken) Session.field.BlockCount--;
    }
}
