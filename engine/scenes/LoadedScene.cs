namespace Playhouse.Engine.Scenes;

/// <summary>A scene that is open now, with its root objects.</summary>
public sealed class LoadedScene
{
    internal readonly List<SceneObject> Objects = [];

    public required string Name { get; init; }
    public required int Index { get; init; }
    public required string Path { get; init; }
    public required Orientation Orientation { get; init; }
}
