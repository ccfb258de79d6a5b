/*
 * Keeps the base powerId of 0, and its destruction only crumbles for 0.1 seconds.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>A plain coloured chip.</summary>
public sealed class SimpleChip(Session session, int id) : Chip(session, id)
{
    public override string chipType => nameof(SimpleChip);

    protected override IEnumerable<Pause> DestroyChipFunction() => Crumble(0.1f);
}
