namespace Playhouse.Game.Games.Match3;

/// <summary>Falls and can be swapped, but matches nothing: a match beside it or a blast breaks it.</summary>
public sealed class StoneChip(Session session) : Chip(session, StoneId)
{
    public override string chipType => nameof(SimpleChip);

    protected override IEnumerable<Pause> DestroyChipFunction() => Crumble(0.1f);
}
