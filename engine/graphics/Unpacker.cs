using System.Collections.Concurrent;

namespace Playhouse.Engine.Graphics;

/// <summary>Unpacks pictures beside the main thread, as many as there is room for. The others wait until some have reached the card.</summary>
static class Unpacker
{
    const long MostBytes = 12 << 20;

    static readonly int mostAtOnce = Math.Max(1, Environment.ProcessorCount - 1);
    static readonly ConcurrentQueue<Task> waiting = new();
    static int working;

    public static void Add(Task work)
    {
        waiting.Enqueue(work);
        GoOn();
    }

    /// <summary>Somebody needs it now.</summary>
    public static void Hurry(Task work)
    {
        try
        {
            if (work.Status == TaskStatus.Created) work.RunSynchronously();
        }
        catch (InvalidOperationException) { } // another thread has just begun
    }

    /// <summary>There may be room again.</summary>
    public static void GoOn()
    {
        while (PixelLevels.AllBytes < MostBytes && working < mostAtOnce && waiting.TryDequeue(out var next))
        {
            if (next.Status != TaskStatus.Created) continue;
            Interlocked.Increment(ref working);
            next.ContinueWith(static _ =>
            {
                Interlocked.Decrement(ref working);
                GoOn();
            }, TaskScheduler.Default);
            try
            {
                next.Start(TaskScheduler.Default);
            }
            catch (InvalidOperationException) { } // the main thread was in a hurry
        }
    }
}
