using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Playhouse.Engine.Storage;

/// <summary>The preferences on the disk: one JSON object that is always whole, because a new one replaces the old.</summary>
sealed class PreferencesFile(string folder, Log log)
{
    static readonly JsonWriterOptions layout = new() { Indented = true };

    /// <summary>What people leave behind who change the file by hand.</summary>
    static readonly JsonDocumentOptions lenient = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    readonly string path = Path.Combine(folder, "preferences.json");
    bool usable = true;
    volatile bool failed;

    /// <summary>What was written last is on the disk.</summary>
    public bool Keeps => usable && !failed;

    public Dictionary<string, Preference> Read()
    {
        var values = new Dictionary<string, Preference>();
        try
        {
            if (!File.Exists(path)) return values;
            using var stream = Patiently(() => File.OpenRead(path)); // only a stream may begin with a byte-order mark
            using var document = JsonDocument.Parse(stream, lenient);
            foreach (var entry in document.RootElement.EnumerateObject())
                if (!Take(entry, values)) log.Warning($"preferences: the value of \"{RawName(entry)}\" is neither a text nor a number and was left out");
            return values;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or FormatException or IOException or UnauthorizedAccessException)
        {
            SetAside(error.Message);
            return [];
        }
    }

    /// <summary>False for a value that no game can have stored; it goes, and all others stay.</summary>
    static bool Take(JsonProperty entry, Dictionary<string, Preference> values)
    {
        try
        {
            Preference value = entry.Value.ValueKind == JsonValueKind.String ? new(0, entry.Value.GetString()) : new(entry.Value.GetDouble());
            if (!float.IsFinite((float)value.Number)) return false;
            values[entry.Name] = value;
            return true;
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException)
        {
            return false;
        }
    }

    static string RawName(JsonProperty entry) => Encoding.UTF8.GetString(JsonMarshal.GetRawUtf8PropertyName(entry));

    /// <summary>False when the disk did not take it.</summary>
    public bool Write(KeyValuePair<string, Preference>[] values)
    {
        if (!usable) return true;
        var fresh = path + ".new";
        try
        {
            Directory.CreateDirectory(folder);
            using (var stream = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None))
            {
                using (var json = new Utf8JsonWriter(stream, layout)) Write(json, values);
                stream.Flush(flushToDisk: true);
            }
            Patiently(() =>
            {
                File.Move(fresh, path, overwrite: true);
                return true;
            });
            failed = false;
            return true;
        }
        catch (Exception error) // whatever it is: on the timer's thread it would end the program
        {
            if (!failed) log.Warning($"preferences are not written to \"{path}\": {error.Message}");
            failed = true;
            return false;
        }
    }

    /// <summary>On Windows a virus scanner or a backup may hold the file for a moment.</summary>
    static T Patiently<T>(Func<T> work)
    {
        for (var tries = OperatingSystem.IsWindows() ? 40 : 0; ; tries--)
        {
            try
            {
                return work();
            }
            catch (Exception error) when (tries > 0 && error is (IOException or UnauthorizedAccessException))
            {
                Thread.Sleep(50);
            }
        }
    }

    static void Write(Utf8JsonWriter json, KeyValuePair<string, Preference>[] values)
    {
        json.WriteStartObject();
        foreach (var (key, value) in values)
            if (value.Text != null) json.WriteString(key, value.Text);
            else json.WriteNumber(key, value.Number);
        json.WriteEndObject();
    }

    /// <summary>A file that cannot be read is kept under another name; if even that fails, it is left alone and nothing is written.</summary>
    void SetAside(string reason)
    {
        try
        {
            var number = 1;
            while (File.Exists(Damaged(number))) number++;
            File.Move(path, Damaged(number));
            log.Warning($"preferences were damaged and set aside as \"{Damaged(number)}\": {reason}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            usable = false;
            log.Warning($"preferences \"{path}\" cannot be read ({reason}) nor set aside ({error.Message}): this run keeps its own in memory");
        }
    }

    string Damaged(int number) => Path.Combine(folder, $"preferences.damaged-{number}.json");
}
