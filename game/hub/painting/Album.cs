using System.Collections.Immutable;
using Playhouse.Engine;

namespace Playhouse.Game.Hub.Painting;

/// <summary>All sheets with what was painted on them, and what the child had in its hand. It lasts for the run.</summary>
public sealed class Album
{
    public const int Blank = 0;

    /// <summary>Files of content/sheets; the first sheet has no lines.</summary>
    public static readonly ImmutableArray<string> Sheets =
        ["blank", "baby", "teddy", "cat", "duck", "fish", "elephant", "butterfly", "car", "train", "rocket", "house", "cake"];

    static readonly PerRun<Album> album = new(static () => new());

    readonly Dab[]?[] painted = new Dab[Sheets.Length][];

    public static Album OfRun => album.Value;

    public int Sheet { get; set; } = 1;
    public int Paint { get; set; } = 3;

    /// <summary>How often the child took another paint.</summary>
    public int Choices { get; set; }

    public Tool Tool { get; set; } = Tool.Bucket;

    /// <summary>Sheets with lines are there to be filled, and the blank one to be drawn on.</summary>
    public Tool UsualTool => Sheet == Blank ? Tool.Medium : Tool.Bucket;

    /// <summary>Null for a sheet that was never taken.</summary>
    public Dab[]? Peek(int sheet) => painted[sheet];

    public Dab[] Take(int sheet) => painted[sheet] ??= new Dab[Paper.Pixels];
}
