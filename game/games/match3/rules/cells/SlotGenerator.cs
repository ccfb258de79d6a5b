/*
 * Refills the board from above. Field.Update calls it after gravity has moved the chips, so a cell
 * emptied in a frame can be filled in the same one. Owed sugar goes first, then the draw for a
 * stone, and otherwise a plain chip comes.
 */
using System.Numerics;

namespace Playhouse.Game.Games.Match3;

/// <summary>Makes a new chip whenever its cell is empty.</summary>
public sealed class SlotGenerator
{
    const float delay = 0.15f;

    static readonly Vector2 above = new(0, 0.2f);

    readonly Session session;
    readonly Slot slot;
    /// <summary>
    /// Far enough back that the first chip need not wait for the delay.
    /// </summary>
    double lastTime = -10;

    public SlotGenerator(Session session, Slot slot)
    {
        (this.session, this.slot) = (session, slot);
        // Shading reads this to find the columns that are fed.
        slot.generator = true;
    }

    public void Update()
    {
        // A chip made at 2.0 on the session's clock bars the next until 2.15.
        if (slot.GetChip() != null || slot.GetBlock() != null || !session.CanIGravity() || session.Clock < lastTime + delay) return;
        lastTime = session.Clock;
        var position = slot.position + above;
        if (session.creatingSugarTask > 0 && !session.firstChipGeneration)
        {
            session.creatingSugarTask--;
            session.field.GetSugarChip(slot.x, slot.y, position);
        }
        else if (session.Random.NextSingle() <= session.Profile.stonePortion)
        {
            session.field.GetNewStone(slot.x, slot.y, position);
        }
        else
        {
            session.field.GetNewSimpleChip(slot.x, slot.y, position);
        }
    }
}
