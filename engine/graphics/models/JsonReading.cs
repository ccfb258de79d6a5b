/*
 * Reads properties of a JSON object that may be absent, giving a fallback instead. A value that is
 * present but of the wrong kind still throws.
 */
using System.Text.Json;

namespace Playhouse.Engine.Graphics;

static class JsonReading
{
    public static int Int(this JsonElement item, string name, int missing = 0) => item.TryGetProperty(name, out var value) ? value.GetInt32() : missing;

    public static float Number(this JsonElement item, string name, float missing) => item.TryGetProperty(name, out var value) ? value.GetSingle() : missing;

    /// <summary>
    /// A JSON null gives empty text as well, whereas the number readers throw on it.
    /// </summary>
    public static string Text(this JsonElement item, string name) => item.TryGetProperty(name, out var value) ? value.GetString() ?? "" : "";

    /// <summary>A list of numbers, or the given ones when it is missing.</summary>
    public static float[] Numbers(this JsonElement item, string name, params float[] missing) =>
        item.TryGetProperty(name, out var value) ? [.. value.EnumerateArray().Select(static n => n.GetSingle())] : missing;

    public static IEnumerable<JsonElement> List(this JsonElement item, string name) => item.TryGetProperty(name, out var value) ? value.EnumerateArray() : [];
}
