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

    readonly PackedSheet?[] painted = new PackedSheet[Sheets.Length];

    /// <summary>The paint of the sheet that was taken last.</summary>
    Dab[]? onTable;

    int taken;

    public static Album OfRun => album.Value;

    public int Sheet { get; set; } = 1;
    public int Paint { get; set; } = 3;

    /// <summary>How often the child took another paint.</summary>
    public int Choices { get; set; }

    public Tool Tool { get; set; } = Tool.Bucket;

    /// <summary>Sheets with lines are there to be filled, and the blank one to be drawn on.</summary>
    public Tool UsualTool => Sheet == Blank ? Tool.Medium : Tool.Bucket;

    /// <summary>Null for a sheet that was never taken.</summary>
    /// <param name="room">To unpack it there.</param>
    public Dab[]? Peek(int sheet, Dab[] room)
    {
        if (onTable != null && sheet == taken) return onTable;
        if (painted[sheet] is not { } packed) return null;
        packed.Unpack(room);
        return room;
    }

    /// <summary>Its paint, to be changed at will. The sheet before it is put away.</summary>
    public Dab[] Take(int sheet)
    {
        if (onTable != null) (painted[taken] ??= new()).Pack(onTable);
        onTable ??= new Dab[Paper.Pixels];
        if (painted[sheet] is { } packed) packed.Unpack(onTable);
        else Array.Clear(onTable);
        taken = sheet;
        return onTable;
    }

    /// <summary>Whoever took this leaves the table.</summary>
    public void PutAway(Dab[] sheet)
    {
        if (sheet != onTable) return;
        (painted[taken] ??= new()).Pack(sheet);
        onTable = null;
    }
}
