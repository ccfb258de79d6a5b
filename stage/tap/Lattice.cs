namespace Playhouse.Stage.Tap;

/// <summary>Where toys lie in a full vessel. A heap is a list of kinds, or <see cref="Empty"/>, row by row from below; what lies around it is wall.</summary>
sealed class Lattice
{
    public const sbyte Empty = -1;
    const sbyte Wall = -2;

    /// <summary>Rows above the heap, for what falls.</summary>
    const int Sky = 4;

    /// <summary>Rows of nine and of eight lie in each other's gaps; columns count halves, and a wall is around all.</summary>
    const int Rows = 10, Columns = 17, Stride = Columns + 4;

    static readonly int[] around = [-2, 2, -Stride - 1, -Stride + 1, Stride - 1, Stride + 1], below = [-Stride - 1, -Stride + 1];

    readonly sbyte[] vessel = new sbyte[(Rows + Sky + 2) * Stride];

    /// <summary>Those that a heap fills, from below.</summary>
    readonly int[] filled;

    /// <summary>All places, from below.</summary>
    public int[] Places { get; }

    /// <summary>From which things fall.</summary>
    public int[] Top { get; }

    public Lattice()
    {
        Places = [.. from y in Enumerable.Range(0, Rows + Sky) from x in Enumerable.Range(0, Columns) where x % 2 == y % 2 select (y + 1) * Stride + x + 2];
        filled = [.. Places.Where(static place => place / Stride <= Rows)];
        Top = [.. Places.Where(static place => place / Stride == Rows + Sky)];
        Array.Fill(vessel, Wall);
        foreach (var place in Places) vessel[place] = Empty;
    }

    public int Neighbours(ReadOnlySpan<sbyte> heap, int place)
    {
        var (found, kind) = (0, heap[place]);
        foreach (var way in around)
            if (heap[place + way] == kind) found++;
        return found;
    }

    public bool Pays(ReadOnlySpan<sbyte> heap)
    {
        foreach (var place in Places)
            if (heap[place] >= 0 && Neighbours(heap, place) >= 2) return true;
        return false;
    }

    /// <summary>A toy that touches this one, or itself.</summary>
    public int Beside(ReadOnlySpan<sbyte> heap, int place, Random chance)
    {
        var other = place + around[chance.Next(around.Length)];
        return heap[other] >= 0 ? other : place;
    }

    /// <summary>A toy comes to a place and rolls on down.</summary>
    public void Drop(Span<sbyte> heap, int place, sbyte kind, Random chance)
    {
        while (true)
        {
            var (first, last) = (heap[place + below[0]] == Empty, heap[place + below[^1]] == Empty);
            if (!first && !last) break;
            place += first && (!last || chance.Next(2) == 0) ? below[0] : below[^1];
        }
        heap[place] = kind;
    }

    /// <summary>Takes out a toy with all of its kind that hang together.</summary>
    public void Burst(Span<sbyte> heap, int place, Random chance)
    {
        var (kind, count) = (heap[place], 1);
        Span<int> burst = stackalloc int[Places.Length];
        (burst[0], heap[place]) = (place, Empty);
        for (var i = 0; i < count; i++)
            foreach (var way in around)
            {
                var beside = burst[i] + way;
                if (heap[beside] == kind) (burst[count++], heap[beside]) = (beside, Empty);
            }
        foreach (var at in Places)
        {
            if (heap[at] < 0) continue;
            var falls = heap[at];
            heap[at] = Empty;
            Drop(heap, at, falls, chance);
        }
    }

    /// <summary>An empty vessel.</summary>
    public sbyte[] Begin() => (sbyte[])vessel.Clone();

    /// <summary>Divides a heap into groups that just pay.</summary>
    public List<List<int>> InThrees(Random chance)
    {
        var free = filled.ToHashSet();
        var groups = new List<List<int>>();
        while (free.Count > 0)
        {
            List<int> group = [free.MinBy(place => around.Count(way => free.Contains(place + way)) + chance.NextSingle())];
            free.Remove(group[0]);
            while (group.Count < 3 && group.SelectMany(place => around.Select(way => place + way)).Where(free.Contains).ToArray() is { Length: > 0 } near)
            {
                group.Add(near[chance.Next(near.Length)]);
                free.Remove(group[^1]);
            }
            groups.Add(group);
        }
        return groups;
    }

    /// <summary>Gives a group a kind that none beside it has, if one is left.</summary>
    public void Colour(sbyte[] heap, List<int> group, int kinds, Random chance)
    {
        foreach (var place in group) heap[place] = Empty;
        var beside = group.SelectMany(place => around.Select(way => heap[place + way])).ToArray();
        var kind = (sbyte)Enumerable.Range(0, kinds).MinBy(kind => beside.Count(other => other == kind) + chance.NextSingle());
        foreach (var place in group) heap[place] = kind;
    }

    /// <summary>Gives one to three toys another kind, or each other's places.</summary>
    public void Change(sbyte[] heap, int kinds, Random chance)
    {
        for (var i = chance.Next(3); i >= 0; i--)
        {
            var place = filled[chance.Next(filled.Length)];
            var beside = place + around[chance.Next(around.Length)];
            if (chance.Next(2) == 0) heap[place] = (sbyte)chance.Next(kinds);
            else if (heap[beside] >= 0) (heap[place], heap[beside]) = (heap[beside], heap[place]);
        }
    }

    /// <summary>As <see cref="Game.Games.TapGame.DrawnHeap"/> reads it.</summary>
    public string Text(sbyte[] heap) =>
        string.Join('\n', filled.GroupBy(static place => place / Stride).Reverse().Select(row => string.Concat(row.Select(place => heap[place]))));
}
