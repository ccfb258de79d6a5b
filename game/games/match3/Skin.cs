using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>What makes the fruit game and the gem game two.</summary>
/// <param name="Name">Of its folder of pictures, its tunes and its level file.</param>
/// <param name="Stem">Begins its stored keys.</param>
public sealed record Skin(string Name, string Stem)
{
    public static readonly Skin Fruit = new("fruit", "FM_")
    {
        Sky = 0x8FD3F4, HighSky = 0x4FA8F0, Clouds = Color.White,
        Accent = Palette.Green, OnAccent = Palette.Ink, Frame = 0xE8A65A, FrameRim = 0xA8642F, Tiles = (0xFFF8E8, 0xFCEBC8), Grout = 0xF3D9A8,
        Crumbs = 0xD9964F, Twigs = 0xA8642F, Leaves = 0x2A8A50,
        Splash = "drop", Won = "orange", LandsBeginAt = [1, 25, 43],
    };

    public static readonly Skin Gems = new("gems", "GM_")
    {
        Sky = 0x3A2C86, HighSky = 0x1C1860, Clouds = 0xA890E8,
        Accent = Palette.Violet, Frame = 0xFFD25E, FrameRim = 0xC9862A, Tiles = (0x41338E, 0x342878), Grout = 0x271D60,
        Crumbs = 0xB4E6FF, Twigs = 0xE4E9F5, Leaves = 0x2CC4B0,
        Splash = "shard", Won = "blue", LandsBeginAt = [1, 19],
    };

    public Color Sky { get; init; }
    public Color HighSky { get; init; }
    public Color Clouds { get; init; }

    /// <summary>The rim of cards.</summary>
    public Color Accent { get; init; }

    /// <summary>What is written on that.</summary>
    public Color OnAccent { get; init; } = Color.White;

    public Color Frame { get; init; }
    public Color FrameRim { get; init; }
    public (Color Even, Color Odd) Tiles { get; init; }
    public Color Grout { get; init; }

    /// <summary>What flies off blocks, branches and weed.</summary>
    public Color Crumbs { get; init; }
    public Color Twigs { get; init; }
    public Color Leaves { get; init; }

    /// <summary>The picture of what flies off a chip.</summary>
    public required string Splash { get; init; }

    /// <summary>The colour of open levels' buttons.</summary>
    public required string Won { get; init; }

    /// <summary>The first level of each land of the map; the board stands in the same land.</summary>
    public required int[] LandsBeginAt { get; init; }

    public SoundSwitch Music { get; } = new(Stem + "Mute", on: 0);

    static Run Run => Run.Current;

    public Lessons Lessons => field ??= new(3, IsComplete);

    public bool IsComplete(int level) => Run.Prefs.GetInt($"{Stem}Complete_{level}") != 0;
    public void Complete(int level) => Run.Prefs.SetInt($"{Stem}Complete_{level}", 1);
    public int BestScore(int level) => Math.Max(0, Run.Prefs.GetInt($"{Stem}Best_Score_{level}"));

    public void Record(int level, int score)
    {
        Run.Prefs.KeepBest($"{Stem}Best_Score_{level}", score);
        Complete(level);
    }

    /// <summary>The levels in the order of the map. A damaged one becomes a plain board, so the way stays open.</summary>
    public LevelProfile[] ReadLevels() => [.. LevelText.Entries(Run.Content.Text($"levels/match3/{Name}.txt") ?? "").Select(ReadLevel)];

    internal LevelProfile ReadLevel(string entry, int index)
    {
        try
        {
            return LevelText.Read(entry);
        }
        catch (FormatException error)
        {
            Run.Log.Error($"level {index + 1} of \"levels/match3/{Name}.txt\": {error.Message}");
            return new();
        }
    }
}
