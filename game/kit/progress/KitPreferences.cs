using Playhouse.Engine;
using Playhouse.Engine.Storage;

namespace Playhouse.Game.Kit;

/// <summary>The preferences of one game: each key carries the game's own prefix.</summary>
/// <param name="stems">How the keys of a game without a prefix begin.</param>
public sealed partial class KitPreferences(string prefix, string[] stems)
{
    static Preferences Store => Run.Current.Prefs;

    public bool HasKey(string key) => Store.Has(prefix + key);

    public int GetInt(string key, int missing = 0) => Store.GetInt(prefix + key, missing);
    public float GetFloat(string key, float missing = 0) => Store.GetFloat(prefix + key, missing);
    /// <summary>Null for a missing key, which is not the same as an empty text.</summary>
    public string? GetString(string key) => HasKey(key) ? Store.GetText(prefix + key) : null;

    /// <summary>Kept as a number: all but 0 is true.</summary>
    public bool GetBool(string key, bool missing = false) => GetInt(key, missing ? 1 : 0) != 0;

    public void SetInt(string key, int value) => Store.SetInt(prefix + key, value);
    public void SetFloat(string key, float value) => Store.SetFloat(prefix + key, value);
    public void SetString(string key, string value) => Store.SetText(prefix + key, value);
    public void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    /// <inheritdoc cref="Preferences.KeepBest"/>
    public bool KeepBest(string key, double value, double most = int.MaxValue) => Store.KeepBest(prefix + key, value, most);

    /// <summary>Forgets all of this game, and nothing of any other.</summary>
    public void DeleteAll()
    {
        foreach (var beginning in prefix == "" ? stems : [prefix]) Store.DeleteAll(beginning);
    }
}
