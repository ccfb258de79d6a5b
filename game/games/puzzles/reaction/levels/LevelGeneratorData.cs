using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>The text of all levels, and the pictures that it names by their numbers.</summary>
public sealed class LevelGeneratorData
{
    /// <summary>Entries are separated by ";".</summary>
    public required string StagesData { get; init; }

    public required Texture[] RightObjects { get; init; }
    public required Texture[] WrongObjects { get; init; }
    public required Texture[] Bgs { get; init; }

    /// <summary>An entry that cannot be read is left out.</summary>
    public List<LevelProperties> Read()
    {
        var levels = new List<LevelProperties>();
        foreach (var entry in StagesData.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            try
            {
                levels.Add(LevelProperties.Read(entry, this));
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                Run.Current.Log.Error($"reaction level \"{entry}\": {error.Message}");
            }
        return levels;
    }
}
