using System.Text;
using System.Xml;
using System.Xml.Serialization;
using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Level files: objects as XML text in UTF-8, on one line.</summary>
public static class GameStateXML
{
    const char ByteOrderMark = '\uFEFF';

    static readonly UTF8Encoding utf8 = new(encoderShouldEmitUTF8Identifier: false);

    /// <param name="isMarked">The text begins with a byte-order mark.</param>
    public static string SerializeObject<T>(T data, bool isMarked = false)
    {
        using var stream = new MemoryStream();
        using (var writer = XmlWriter.Create(stream, new() { Encoding = utf8 })) new XmlSerializer(typeof(T)).Serialize(writer, data);
        return (isMarked ? $"{ByteOrderMark}" : "") + utf8.GetString(stream.ToArray());
    }

    /// <exception cref="InvalidOperationException">The text is no such XML.</exception>
    public static T DeserializeObject<T>(string text)
    {
        using var reader = XmlReader.Create(new MemoryStream(utf8.GetBytes(text.TrimStart(ByteOrderMark))));
        return (T)new XmlSerializer(typeof(T)).Deserialize(reader)!;
    }

    /// <summary>What a level file holds. An empty or unreadable one holds nothing.</summary>
    public static T Read<T>(string text, string name) where T : new()
    {
        if (text.Length == 0) return new();
        try
        {
            return DeserializeObject<T>(text);
        }
        catch (InvalidOperationException error)
        {
            Run.Current.Log.Error($"level file \"{name}\" cannot be read: {error.Message}");
            return new();
        }
    }

    /// <summary>The text of a level file that comes with the game.</summary>
    public static string LoadXML(string name) => Run.Current.Content.Text($"levels/{name}.xml") ?? "";

    /// <summary>For level editors: writes a file below the data folder.</summary>
    public static void SaveXML(string file, string text)
    {
        var folder = Run.Current.Settings.DataFolder;
        if (folder == null) throw new InvalidOperationException("This run has no data folder to save levels in: name one with --data.");
        CreateXML(Path.Combine(folder, file), text);
    }

    /// <summary>Writes beside the file and then replaces it, so that a failure leaves the old one.</summary>
    public static void CreateXML(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var beside = path + ".new";
        File.WriteAllText(beside, text, utf8);
        File.Move(beside, path, overwrite: true);
    }
}
