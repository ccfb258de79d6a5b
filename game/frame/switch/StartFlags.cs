using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>What the hub tells the game that starts next. The game that reads a flag sets it back.</summary>
public static class StartFlags
{
    /// <summary>Preference: 1 makes the next game show its menu instead of beginning to play.</summary>
    public const string StartGDirectly = "StartGDirectly";

    /// <summary>Preferences that choose the runner's mode, view and city.</summary>
    public const string IsInfinity = "IsInfinity", IsFirstPersonView = "IsFirstPersonView", CityID = "CityID";

    static readonly PerRun<bool> loadAutoEntryPage = new(static () => false), stopLoadFurtMatch = new(static () => false);

    /// <summary>The kit game that starts next begins to play at once instead of showing its first page.</summary>
    public static bool isLoadAutoEntryPage
    {
        get => loadAutoEntryPage.Value;
        set => loadAutoEntryPage.Value = value;
    }

    /// <summary>The match-three game waits on its map once instead of starting a level.</summary>
    public static bool isStopLoadFurtMatch
    {
        get => stopLoadFurtMatch.Value;
        set => stopLoadFurtMatch.Value = value;
    }
}
