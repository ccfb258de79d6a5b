using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Playhouse.Engine;

/// <summary>A list outside of the memory that is collected. Lists of a landscape's corners would leave several times their size behind as they grow.</summary>
sealed unsafe class Growing<T> where T : unmanaged
{
    const int FirstRoom = 64;

    T* items;
    int room;

    ~Growing() => NativeMemory.Free(items);

    public int Count { get; private set; }

    public void Add(T item) => More(1)[0] = item;

    /// <summary>So many new items at the end, to be filled in. Valid until more are asked for.</summary>
    public Span<T> More(int count)
    {
        if (Count + count > room)
        {
            room = Math.Max(FirstRoom, Math.Max(Count + count, room + room / 2));
            items = (T*)NativeMemory.Realloc(items, (nuint)room * (nuint)Unsafe.SizeOf<T>());
        }
        Count += count;
        return new(items + Count - count, count);
    }

    /// <summary>Moves all items there; the list is empty afterwards.</summary>
    public void MoveTo(Span<T> target)
    {
        new Span<T>(items, Count).CopyTo(target);
        NativeMemory.Free(items);
        items = null;
        (room, Count) = (0, 0);
    }
}
