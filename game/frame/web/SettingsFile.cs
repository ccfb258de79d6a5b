using System.Text.Json;
using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>What whoever publishes the game writes into "content/settings".</summary>
public static class SettingsFile
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true, RespectNullableAnnotations = true };

    /// <summary>What the file leaves out keeps its default; a file that cannot be read is an error and leaves out everything.</summary>
    public static T Read<T>(string name) where T : class
    {
        var file = $"settings/{name}.json";
        try
        {
            return Parse<T>(Run.Current.Content.Text(file) ?? "{}");
        }
        catch (JsonException error)
        {
            Run.Current.Log.Error($"content \"{file}\" cannot be read, its defaults hold: {error.Message}");
            return Parse<T>("{}");
        }
    }

    static T Parse<T>(string text) => JsonSerializer.Deserialize<T>(text, options) ?? throw new JsonException("it holds no object");
}
