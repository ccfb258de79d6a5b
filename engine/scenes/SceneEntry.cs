namespace Playhouse.Engine.Scenes;

/// <param name="Path">Folder path and name, as "Games/Puzzles/2048".</param>
public sealed record SceneEntry(string Name, int Index, string Path, Func<Scene> Make)
{
    /// <summary>Objects that the program puts into the scene besides its own.</summary>
    internal Func<IEnumerable<SceneObject>> More { get; init; } = static () => [];
}
