namespace Playhouse.Engine.Storage;

/// <summary>
/// Small values by key that outlive the run. They live in memory; changes are on the disk within a second, written beside the game.
/// A number can be read as whole or as fraction, whichever way it was stored.
/// </summary>
public sealed class Preferences : IDisposable
{
    const int WriteDelay = 500, RetryDelay = 5000; // milliseconds

    readonly Dictionary<string, Preference> values;
    readonly PreferencesFile? file;
    readonly Timer? timer;
    readonly Lock gate = new(), writing = new();
    bool changed, writeIsDue;

    /// <param name="folder">Where the file lies; none: nothing outlives the run.</param>
    public Preferences(string? folder, Log log)
    {
        if (folder == null)
        {
            values = [];
            return;
        }
        file = new(folder, log);
        values = file.Read();
        timer = new(static me => ((Preferences)me!).Write(), this, Timeout.Infinite, Timeout.Infinite);
    }

    /// <summary>False when the disk refused the last write: it is full, or nothing may be written there. Later ones are tried all the same.</summary>
    public bool AreKept => file is not { Keeps: false };

    public int GetInt(string key, int missing = 0) =>
        Find(key) is { Text: null } found ? (int)Math.Clamp(found.Number, int.MinValue, int.MaxValue) : missing;

    public float GetFloat(string key, float missing = 0) => Find(key) is { Text: null } found ? (float)found.Number : missing;

    public string GetText(string key, string missing = "") => Find(key)?.Text ?? missing;

    public void SetInt(string key, int value) => Set(key, new(value));

    public void SetFloat(string key, float value) =>
        Set(key, new(float.IsFinite(value) ? value : throw new ArgumentException($"\"{key}\" cannot hold {value}.")));

    public void SetText(string key, string value) => Set(key, new(0, value));

    /// <summary>
    /// Stores a result if it beats the one that is there; none counts as 0, and so does what lies outside 0 to <paramref name="most"/>.
    /// </summary>
    /// <returns>Whether it does.</returns>
    public bool KeepBest(string key, double value, double most = int.MaxValue)
    {
        var best = Find(key) is { Text: null, Number: >= 0 } found && found.Number <= most ? found.Number : 0;
        if (!(value > best && value <= most)) return false;
        Set(key, new(value));
        return true;
    }

    public bool Has(string key) => Find(key) != null;

    public void Delete(string key)
    {
        lock (gate)
            if (values.Remove(key)) MarkChanged();
    }

    /// <summary>Deletes every key that begins with <paramref name="prefix"/>; without one, all.</summary>
    public void DeleteAll(string prefix = "")
    {
        lock (gate)
        {
            foreach (var key in values.Keys)
                if (key.StartsWith(prefix, StringComparison.Ordinal)) values.Remove(key);
            MarkChanged();
        }
    }

    /// <summary>Has changes written now instead of within the second; the caller does not wait.</summary>
    public void Save()
    {
        lock (gate)
            if (changed) timer?.Change(0, Timeout.Infinite);
    }

    /// <summary>Writes what is left to write before it returns.</summary>
    public void Dispose()
    {
        timer?.Dispose();
        Write();
    }

    Preference? Find(string key)
    {
        lock (gate) return values.TryGetValue(key, out var found) ? found : null;
    }

    void Set(string key, Preference value)
    {
        lock (gate)
        {
            if (values.TryGetValue(key, out var old) && old == value) return;
            values[key] = value;
            MarkChanged();
        }
    }

    void MarkChanged()
    {
        changed = true;
        if (writeIsDue) return;
        writeIsDue = true;
        timer?.Change(WriteDelay, Timeout.Infinite);
    }

    void Write()
    {
        if (file == null) return;
        lock (writing)
        {
            KeyValuePair<string, Preference>[] now;
            lock (gate)
            {
                writeIsDue = false;
                if (!changed) return;
                changed = false;
                now = [.. values];
            }
            if (file.Write(now)) return;
            lock (gate) changed = writeIsDue = true;
            try
            {
                timer!.Change(RetryDelay, Timeout.Infinite);
            }
            catch (ObjectDisposedException) { } // the run ends: there is no later try
        }
    }
}
