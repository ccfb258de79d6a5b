namespace Playhouse.Game.Games.Match3;

/// <summary>Whatever stands in a cell and falls. Its kind decides what its destruction does.</summary>
public abstract partial class Chip
{
    /// <summary>Ids of chips without a colour; -1 is an empty cell.</summary>
    protected const int StoneId = -2, SugarId = -3, EffectId = -4;

    /// <summary>Colour, 0 to 5: red, green, blue, yellow, purple, orange.</summary>
    public readonly int id;

    public SlotForChip? parentSlot;
    public bool destroyable = true;

    /// <summary>Set at once, though the destruction takes its time: from here on it matches nothing.</summary>
    public bool destroing;

    /// <summary>A larger number is a more recent move.</summary>
    public int movementID;

    protected readonly Session session;

    int flashesIn = -1;

    protected Chip(Session session, int id)
    {
        (this.session, this.id) = (session, id);
        move = true;
    }

    public abstract string chipType { get; }

    /// <summary>0 for a plain chip, 1 to 3 for the bombs.</summary>
    public virtual int powerId => 0;

    public Slot? Cell => parentSlot?.slot;
    public bool HasColor => id >= 0;
    public ChipEnd End { get; private set; }

    /// <summary>It is part of the hint.</summary>
    public bool IsFlashing => flashesIn == session.eventCount;

    /// <summary>While it is set, the chip counts in the session's counter of that name.</summary>
    public bool matching
    {
        get;
        protected set
        {
            if (field != value) session.matching += value ? 1 : -1;
            field = value;
        }
    }

    /// <summary>Of two matches the heavier is resolved first.</summary>
    public static int GetPotencial(int powerId) => powerId switch { 0 => 1, 1 => 7, 2 => 12, 3 => 30, _ => 0 };

    public int GetPotencial() => GetPotencial(powerId);

    public bool IsMatcheble()
    {
        if (!HasColor || destroing) return false;
        if (session.gravity == 0) return true;
        if (move || !IsInPlace || velocity != 0) return false;
        foreach (var side in Utils.straightSides)
            if (Cell![side] is { gravity: true } near && !near.GetShadow() && near.GetChip() == null) return false;
        return true;
    }

    public void Swap(Side side)
    {
        if (Cell?[side] is { } near) session.Animation.SwapTwoItem(this, near.GetChip());
    }

    /// <summary>Flashes until the session's event number is another one.</summary>
    public void Flashing(int eventCount) => flashesIn = eventCount;

    public void ParentRemove()
    {
        parentSlot?.Hold(null);
        parentSlot = null;
    }

    /// <summary>A blocker in its cell takes the blow instead.</summary>
    public void DestroyChip()
    {
        if (!destroyable || destroing) return;
        if (Cell?.GetBlock() is { } blocker)
        {
            blocker.BlockCrush();
            return;
        }
        if (IsSpared) return;
        MarkDestroyed();
        session.Routines.Begin(DestroyChipFunction());
    }

    /// <summary>Goes without points or effects; a colour target still counts it.</summary>
    public void HideChip()
    {
        if (destroing) return;
        MarkDestroyed();
        Remove(ChipEnd.Hidden);
    }

    public void SetScore(float factor)
    {
        if (!HasColor) return;
        var points = (int)MathF.Round(Session.scoreC * factor);
        session.score += points;
        session.News.Scored?.Invoke(this, points);
    }

    /// <summary>Leaves its cell and gives back what it holds of the session's counters.</summary>
    internal void Remove(ChipEnd end)
    {
        ParentRemove();
        (End, destroing, matching, move) = (end, true, false, false);
    }

    protected virtual bool IsSpared => false;

    protected abstract IEnumerable<Pause> DestroyChipFunction();

    /// <summary>The end of chips that only break.</summary>
    protected IEnumerable<Pause> Crumble(float seconds)
    {
        matching = true;
        session.Shot("ChipCrush");
        yield return new(seconds);
        Remove(ChipEnd.Destroyed);
    }

    void MarkDestroyed()
    {
        destroing = true;
        if (HasColor) session.countOfEachTargetCount[id]--;
    }
}
