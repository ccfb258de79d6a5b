namespace Playhouse.Engine.Device;

/// <summary>Opens nothing and remembers what was asked for: for play without a person.</summary>
public sealed class RecordedLinks : ILinks
{
    public List<Uri> Opened { get; } = [];
    public bool IsAway { get; set; }

    public bool Open(Uri page)
    {
        Opened.Add(page);
        return true;
    }
}
