namespace Playhouse.Engine.Content;

/// <summary>A picture, sound, model or the like that is loaded from a file.</summary>
public interface IContent<T> where T : class, IContent<T>
{
    /// <summary>Folder below the content folder, as "pictures".</summary>
    static abstract string Folder { get; }

    /// <summary>Endings that are tried when a name has none, as ".png".</summary>
    static abstract string[] Endings { get; }

    /// <summary>Reads the file; may run beside the main thread, so nothing may be drawn or uploaded here.</summary>
    static abstract T Read(string path, byte[] data);

    /// <summary>What the game shows or plays in place of a missing or broken file.</summary>
    static abstract T StandIn(string path);
}
