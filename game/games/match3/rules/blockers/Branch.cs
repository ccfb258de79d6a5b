namespace Playhouse.Game.Games.Match3;

/// <summary>Holds a chip in its place until that chip is matched or blasted.</summary>
public sealed class Branch(Session session, Slot slot) : BlockInterface(session, slot)
{
    public override int Code => LevelProfile.Branch;

    public override bool CanBeCrushedByNearSlot() => false;
}
