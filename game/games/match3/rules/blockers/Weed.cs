namespace Playhouse.Game.Games.Match3;

/// <summary>Fills a cell, and spreads after each swap that broke none of it.</summary>
public sealed class Weed(Session session, Slot slot) : BlockInterface(session, slot)
{
    public override int Code => LevelProfile.Weed;

    /// <summary>Takes one more cell; one beside several weeds is more likely to be it. Sugar is never overgrown.</summary>
    public static void Grow(Session session)
    {
        var free = new List<Slot>();
        foreach (var weed in session.field.Blockers.OfType<Weed>())
            foreach (var side in Utils.straightSides)
                if (weed.slot[side] is { } near && near.GetBlock() == null && near.GetChip() is not (SugarChip or BombMixEffect)) free.Add(near);
        if (free.Count == 0) return;

        var cell = free[session.Random.Next(free.Count)];
        cell.GetChip()?.HideChip();
        var grown = new Weed(session, cell);
        grown.Initialize();
        SlotGravity.Reshading(session.field);
        session.News.WeedGrown?.Invoke(grown);
    }

    public override bool CanBeCrushedByNearSlot() => true;

    protected override void TakeHit()
    {
        base.TakeHit();
        Session.lastSwapWithCrush = Session.swapEvent;
    }
}
