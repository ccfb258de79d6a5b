using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Ads;

/// <summary>The search for one picture of a <see cref="PictureStore"/>.</summary>
public sealed class PictureSearch
{
    public bool IsDone { get; internal set; }

    /// <summary>None: it is not available.</summary>
    public Texture? Picture { get; internal set; }

    public PictureSource Source { get; internal set; }

    /// <summary>The size of its file.</summary>
    public int Bytes { get; internal set; }
}

public enum PictureSource { None, Cache, BuiltIn, Download }
