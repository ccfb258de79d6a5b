using Playhouse.Engine;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Knows which levels are open and what they have earned, and stores it: a list of worlds, and a record for each.</summary>
public sealed class DataManager
{
    const string Keys = "CONNECT_DOTS_KEYS", Record = "CONNECT_DOTS_";

    static readonly PerRun<DataManager> one = new(static () => new());

    readonly List<WorldData> filterdWorldsData = [];

    DataManager() => InitGameData();

    public static DataManager instance => one.Value;

    /// <summary>Whoever asks is the first to need it, so it is loaded by then.</summary>
    public WorldData this[World world] => filterdWorldsData.Find(data => data.ID == world.ID)!;

    /// <summary>A world that has no sound record of as many levels begins anew.</summary>
    public void InitGameData()
    {
        filterdWorldsData.Clear();
        var stored = Run.Current.Prefs.GetText(Keys).Split(',');
        var needsToSaveNewData = false;
        foreach (var world in World.All)
        {
            var data = stored.Contains(world.ID.ToString()) ? WorldData.Read(Run.Current.Prefs.GetText(Record + world.ID), world) : null;
            needsToSaveNewData |= data == null;
            filterdWorldsData.Add(data ?? WorldData.New(world));
        }
        if (needsToSaveNewData) SaveWorlds();
    }

    /// <summary>Keeps what a finished level earned, also when it is less than before, and opens the next one.</summary>
    public void Finish(World world, int level, int stars)
    {
        var data = this[world];
        data.FindLevelDataById(level)!.starsNumber = stars;
        data.FindLevelDataById(level + 1)?.isLocked = false;
        SaveWorlds();
    }

    public void ResetGameData()
    {
        foreach (var world in filterdWorldsData) world.Reset();
        SaveWorlds();
    }

    /// <summary>Where the game goes on: before the first locked level, or at the very last one when all are open.</summary>
    public (World World, int Level) NextToPlay()
    {
        foreach (var world in World.All)
            if (this[world].levelsData.Find(static level => level.isLocked) is { } locked) return (world, locked.ID - 1);
        return (World.All[^1], World.All[^1].shapes.Length);
    }

    void SaveWorlds()
    {
        Run.Current.Prefs.SetText(Keys, string.Join(',', filterdWorldsData.Select(static world => world.ID)));
        foreach (var world in filterdWorldsData) Run.Current.Prefs.SetText(Record + world.ID, world.Write());
        Run.Current.Prefs.Save();
    }
}
