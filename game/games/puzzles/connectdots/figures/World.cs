using System.Text.Json;
using Playhouse.Engine;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>A place with sixteen figures.</summary>
/// <param name="ID">From 1.</param>
public sealed record World(int ID, Figure[] shapes)
{
    const string File = "levels/connectdots.json";

    static readonly JsonSerializerOptions options = new() { IncludeFields = true };
    static readonly PerRun<World[]> all = new(Read);
    static readonly PerRun<(World? World, int Level)> chosen = new(static () => default);

    public string title => "World " + ID;

    /// <summary>Of the pictures that show it.</summary>
    public string Picture => "connectdots/world_" + ID;

    public static World[] All => all.Value;

    /// <summary>What the player has chosen last. It outlives the page where that was done.</summary>
    public static World? selectedWorld
    {
        get => chosen.Value.World;
        set => chosen.Value = (value, 0);
    }

    /// <summary>A level of <see cref="selectedWorld"/>, from 1; 0 while none is chosen.</summary>
    public static int selectedLevel
    {
        get => chosen.Value.Level;
        set => chosen.Value = chosen.Value with { Level = value };
    }

    static World[] Read()
    {
        var text = Run.Current.Content.Text(File);
        try
        {
            return [.. JsonSerializer.Deserialize<Figure[][]>(text ?? "[]", options)!.Select(static (figures, i) => new World(i + 1, figures))];
        }
        catch (JsonException error)
        {
            Run.Current.Log.Error($"\"{File}\": {error.Message}");
            return [];
        }
    }
}
