namespace Playhouse.Game.Kit;

/// <summary>The pictures that a game brings for the pages around its levels: a folder below "pictures/kit", made with "art/toybox/theme.py".</summary>
public sealed record Theme(string Name)
{
    const int TileColors = 4;

    /// <summary>The landscape behind the first page.</summary>
    public string Page(bool isUpright) => Picture(isUpright ? "page_upright" : "page");

    /// <summary>The same without its toys, for pages that are full of things themselves.</summary>
    public string Bare => Picture("bare");

    public string Won => Picture("won");
    public string Lost => Picture("lost");
    public string NextTile => Picture("tile_next");
    public string LockedTile => Picture("tile_locked");

    public string WonTile(int group) => Picture($"tile_{(group - 1) % TileColors + 1}");

    public string World(int group) => Picture($"world_{group}");

    public string LockedWorld(int group) => Picture($"world_{group}_locked");

    string Picture(string name) => $"kit/{Name}/{name}";
}
