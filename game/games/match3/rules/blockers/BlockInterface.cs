namespace Playhouse.Game.Games.Match3;

/// <summary>Stands in a cell and stops chips. It takes at most one hit in an event, and none in the event that made it.</summary>
public abstract class BlockInterface(Session session, Slot slot)
{
    public readonly Slot slot = slot;

    int eventCountBorn = session.eventCount;

    /// <summary>Its number in the field's grid of blockers.</summary>
    public abstract int Code { get; }

    public bool IsBroken { get; protected set; }

    protected Session Session => session;

    public virtual void Initialize()
    {
        slot.SetBlock(this);
        session.field.Blockers.Add(this);
    }

    public void BlockCrush()
    {
        if (IsBroken || eventCountBorn == session.eventCount) return;
        eventCountBorn = session.eventCount;
        TakeHit();
    }

    /// <summary>A match beside its cell hits it too.</summary>
    public abstract bool CanBeCrushedByNearSlot();

    protected virtual void TakeHit() => IsBroken = true;
}
