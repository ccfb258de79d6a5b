namespace Playhouse.Engine;

/// <summary>What a static field is elsewhere: one value for the whole run, fresh in the next run.</summary>
public sealed class PerRun<T>(Func<T> initial)
{
    readonly int slot = PerRunSlots.Next();

    public T Value
    {
        get => Run.Current.Static(slot, initial);
        set => Run.Current.SetStatic(slot, value);
    }
}

static class PerRunSlots
{
    static int count;

    public static int Next() => Interlocked.Increment(ref count) - 1;
}
