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

    /// <summary>Holds on to a value no longer, if it is still this one: for things that go with their scene.</summary>
    public void Forget(T value)
    {
        if (ReferenceEquals(Value, value)) Value = initial();
    }
}

static class PerRunSlots
{
    static int count;

    public static int Next() => Interlocked.Increment(ref count) - 1;
}
