/*
 * Finds its target once, from the level's cell number, and marks it. Each Update then starts at
 * most one teleport per delay, and only while the target is empty and neither cell has a block;
 * the session's animation does the actual move.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>Sends the chip that rests in its cell to another cell. Without such a cell it does nothing.</summary>
public sealed class SlotTeleport
{
    const float delay = 0.15f;

    public readonly Slot slot;
    public readonly Slot? target;

    readonly Session session;
    double lastTime = -10;

    public SlotTeleport(Session session, Slot slot, int targetID)
    {
        (this.session, this.slot) = (session, slot);
        var (x, y) = ConvertIDtoPosition(targetID, session.field.height);
        target = session.field.GetSlot(x, y);
        target?.teleportTarget = true;
    }

    /// <summary>
    /// Ids count from 1 in rows of 12 from the top: 14 on a board 9 high gives x 1, y 7.
    /// </summary>
    public static int2 ConvertIDtoPosition(int id, int height) => new((id - 1) % LevelProfile.maxSize, height - 1 - (id - 1) / LevelProfile.maxSize);

    public void Update()
    {
        if (target == null || target.GetChip() != null || target.GetBlock() != null || slot.GetBlock() != null) return;
        if (slot.GetChip() is not { IsInPlace: true } chip || !session.CanIGravity() || session.Clock < lastTime + delay) return;
        lastTime = session.Clock;
        session.Animation.TeleportChip(chip, target);
    }
}
