/*
 * Keeps the locks and stars of one world and turns them into JSON and back. DataManager calls Read
 * on the stored text and takes New when the answer is null; later it changes single levels in
 * place and saves what Write returns.
 */
using System.Text.Json;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>The levels of a world, as they are stored.</summary>
public sealed class WorldData
{
    const int MostStars = 3;

    public int ID { get; set; }
    public List<LevelData> levelsData { get; set; } = [];

    public LevelData? FindLevelDataById(int ID) => levelsData.Find(level => level.ID == ID);

    /// <summary>Nothing won yet: only the first level is open.</summary>
    public static WorldData New(World world)
    {
        var data = new WorldData { ID = world.ID, levelsData = [.. world.shapes.Select(static (_, i) => new LevelData { ID = i + 1 })] };
        data.Reset();
        return data;
    }

    public void Reset()
    {
        // Level 1 opens and the others lock: three levels become open, locked, locked, each with 0
        // stars.
        foreach (var level in levelsData) (level.isLocked, level.starsNumber) = (level.ID != 1, 0);
    }

    /// <summary>None when the text is no record of this world.</summary>
    public static WorldData? Read(string text, World world)
    {
        try
        {
            // Empty text never reaches the parser, and the JSON text "null" fails the pattern;
            // both give null, as malformed JSON does below.
            return text.Length > 0 && JsonSerializer.Deserialize<WorldData>(text) is { } data && data.Fits(world) ? data : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public string Write() => JsonSerializer.Serialize(this);

    /// <summary>
    /// The order counts: the ID sequence (1, 2, 3 for three shapes) turns away null entries before
    /// the star test reads them.
    /// </summary>
    bool Fits(World world) => ID == world.ID && levelsData is { } levels && levels.Count == world.shapes.Length
        && levels.Select(static level => level?.ID).SequenceEqual(Enumerable.Range(1, levels.Count).Cast<int?>())
        && levels.TrueForAll(static level => level.starsNumber is >= 0 and <= MostStars)
        && !levels[0].isLocked;
}
