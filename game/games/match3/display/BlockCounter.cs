/*
 * Supplies the field's present block count, which Counter reads each frame and shows.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>Blocks left.</summary>
public sealed class BlockCounter : Counter
{
    protected override int Count() => Session.field.BlockCount;
}
