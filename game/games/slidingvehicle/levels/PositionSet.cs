namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Positions in the order in which they were found, each once, with the one that it was reached from.</summary>
sealed class PositionSet
{
    const int FirstSize = 1 << 12;
    const ulong Scatter = 0x9E3779B97F4A7C15;

    /// <summary>Numbers of positions, counted from 1, where their hashes put them.</summary>
    int[] slots = new int[FirstSize];

    ulong[] positions = new ulong[FirstSize / 2];
    int[] parents = new int[FirstSize / 2];

    public int Count { get; private set; }

    public ulong this[int index] => positions[index];

    public int ParentOf(int index) => parents[index];

    public void Clear()
    {
        Array.Clear(slots);
        Count = 0;
    }

    /// <summary>Nothing happens when the position is known.</summary>
    public void Add(ulong position, int parent)
    {
        var slot = SlotOf(position);
        if (slots[slot] != 0) return;
        if (Count == positions.Length)
        {
            Grow();
            slot = SlotOf(position);
        }
        (positions[Count], parents[Count]) = (position, parent);
        slots[slot] = ++Count;
    }

    /// <summary>Where the position is, or else the empty slot for it.</summary>
    int SlotOf(ulong position)
    {
        var last = slots.Length - 1;
        var slot = (int)(position * Scatter >> 32) & last;
        while (slots[slot] != 0 && positions[slots[slot] - 1] != position) slot = slot + 1 & last;
        return slot;
    }

    void Grow()
    {
        Array.Resize(ref positions, positions.Length * 2);
        Array.Resize(ref parents, positions.Length);
        slots = new int[positions.Length * 2];
        for (var i = 0; i < Count; i++) slots[SlotOf(positions[i])] = i + 1;
    }
}
