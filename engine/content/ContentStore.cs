using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Playhouse.Engine.Device;

namespace Playhouse.Engine.Content;

/// <summary>
/// Everything loaded from the content folder, each file once. A scene's description gets its content while it is built,
/// beside the main thread; what nothing uses any more goes when <see cref="FreeUnused"/> is called.
/// </summary>
public sealed class ContentStore(string folder, Log log)
{
    readonly ConcurrentDictionary<(Type, string), object> loaded = new();
    readonly ConcurrentQueue<ISettles> unsettled = new();

    public string Folder => folder;

    internal bool IsSettled => unsettled.IsEmpty;

    /// <summary>The content of a name ("ui/home" or "ui/home.png"). Missing or broken files give a stand-in and an error.</summary>
    public T Get<T>(string name) where T : class, IContent<T> =>
        (T)loaded.GetOrAdd((typeof(T), name), static (key, store) => store.Read<T>(key.Item2), this);

    /// <summary>Everything of a kind that is loaded now.</summary>
    internal IEnumerable<T> All<T>() where T : class => loaded.Values.OfType<T>();

    /// <summary>From now on an item gets its turns on the main thread, until it is done.</summary>
    internal void Settles(ISettles item) => unsettled.Enqueue(item);

    public bool Has<T>(string name) where T : class, IContent<T> => FindFile<T>(name) != null;

    /// <summary>The text of a data file, as "levels/candy.json", or null with an error.</summary>
    public string? Text(string name)
    {
        try
        {
            return File.ReadAllText(Path.Combine(folder, name)).Replace("\r\n", "\n"); // as Git may write them on Windows
        }
        catch (IOException error)
        {
            log.Error($"content \"{name}\": {error.Message}");
            return null;
        }
    }

    /// <summary>Gives new content its turn on the main thread, for about so long; true when nothing waits any more.</summary>
    internal bool Settle(double milliseconds)
    {
        var start = Stopwatch.GetTimestamp();
        for (var waiting = 0; waiting < unsettled.Count && unsettled.TryDequeue(out var item);)
        {
            var progress = Settle(item);
            if (progress != Settling.Done) unsettled.Enqueue(item);
            waiting = progress == Settling.Waits ? waiting + 1 : 0;
            if (Stopwatch.GetElapsedTime(start).TotalMilliseconds > milliseconds) break;
        }
        return unsettled.IsEmpty;
    }

    /// <summary>Drops content that nothing refers to any more.</summary>
    internal void FreeUnused()
    {
        var weak = LetGo();
        if (Run.Current.Time.IsByHand) GC.Collect();
        else Machine.ReturnMemory();
        foreach (var (key, reference) in weak)
            if (reference.Target is { } alive) loaded.TryAdd(key, alive);
    }

    /// <summary>A method of its own: what it leaves on the stack would keep all content alive.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    ((Type, string) Key, WeakReference Reference)[] LetGo()
    {
        var weak = loaded.ToArray().Select(static p => (p.Key, new WeakReference(p.Value))).ToArray();
        loaded.Clear();
        return weak;
    }

    T Read<T>(string name) where T : class, IContent<T>
    {
        T? item = null;
        try
        {
            if (FindFile<T>(name) is { } path) item = T.Read(path, File.ReadAllBytes(path));
            else log.Error($"content \"{T.Folder}/{name}\" is missing{Asker}");
        }
        catch (Exception error)
        {
            log.Error($"content \"{T.Folder}/{name}\" cannot be read{Asker}: {error.Message}");
        }
        return item ?? T.StandIn(name);
    }

    /// <summary>Looks in the folder of its kind, then from the content folder itself, as "music/hub" for a sound.</summary>
    string? FindFile<T>(string name) where T : class, IContent<T> =>
        FindFile(Path.Combine(folder, T.Folder, name), T.Endings) ?? FindFile(Path.Combine(folder, name), T.Endings);

    static string? FindFile(string path, string[] endings)
    {
        if (Path.HasExtension(path) && File.Exists(path)) return path;
        foreach (var ending in endings)
            if (File.Exists(path + ending)) return path + ending;
        return null;
    }

    /// <summary>The scene that wants the content, for errors.</summary>
    internal static string Asker => Run.Exists ? $" (scene \"{Run.Current.Scenes?.AtWork}\")" : "";

    Settling Settle(ISettles item)
    {
        try
        {
            return item.Settle();
        }
        catch (Exception error)
        {
            log.Error($"{item}: {error.Message}");
            return Settling.Done;
        }
    }
}
