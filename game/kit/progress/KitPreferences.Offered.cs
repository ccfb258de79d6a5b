namespace Playhouse.Game.Kit;

/// <summary>What any game may use; only tools of developers do at present.</summary>
public sealed partial class KitPreferences
{
    public void DeleteKey(string key) => Store.Delete(prefix + key);

    /// <summary>Writes the store now; by itself it is written within a second of every change.</summary>
    public static void Save() => Store.Save();
}
