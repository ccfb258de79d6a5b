namespace Playhouse.Engine;

/// <summary>What a static field is elsewhere: one value for the whole run, fresh in the next run.</summary>
public sealed class PerRun<T>(Func<T> initial)
{
    readonly int slot = Statics.NextSlot();

    public T Value
    {
        get => Run.Current.Statics.Get(slot, initial);
        set => Run.Current.Statics.Set(slot, value);
    }
}

/// <summary>The values of a run, each in its slot. Scenes that are built beside the main thread ask for them too.</summary>
sealed class Statics
{
    static int slots;

    readonly List<object?> boxes = [];

    public static int NextSlot() => Interlocked.Increment(ref slots) - 1;

    public T Get<T>(int slot, Func<T> initial)
    {
        lock (boxes) return BoxOf(slot, initial).Value;
    }

    public void Set<T>(int slot, T value)
    {
        lock (boxes) BoxOf<T>(slot, static () => default!).Value = value;
    }

    Box<T> BoxOf<T>(int slot, Func<T> initial)
    {
        while (boxes.Count <= slot) boxes.Add(null);
        if (boxes[slot] is Box<T> known) return known;
        var box = new Box<T> { Value = initial() };
        boxes[slot] = box;
        return box;
    }

    sealed class Box<T>
    {
        public required T Value;
    }
}
