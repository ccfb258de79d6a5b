using System.Collections;

namespace Playhouse.Engine.Scenes;

/// <summary>All scenes of a program by name and build index.</summary>
public sealed class SceneList : IEnumerable<SceneEntry>
{
    readonly List<SceneEntry> entries = [];

    public int Count => entries.Count;

    /// <summary>Adds a scene: its name, its build index, the folder path that some rules look at, and how to make it.</summary>
    public void Add(string name, int index, string path, Func<Scene> make)
    {
        if (Find(name) != null || Find(index) != null) throw new ArgumentException($"Scene \"{name}\" ({index}) is listed twice.");
        entries.Add(new(name, index, path, make));
    }

    /// <summary>Adds what another list holds.</summary>
    public void Add(SceneList others)
    {
        foreach (var entry in others) Add(entry.Name, entry.Index, entry.Path, entry.Make);
    }

    public SceneEntry? Find(string name) => entries.Find(e => e.Name == name);
    public SceneEntry? Find(int index) => entries.Find(e => e.Index == index);

    public IEnumerator<SceneEntry> GetEnumerator() => entries.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => entries.GetEnumerator();
}

/// <param name="Path">Folder path and name, as "Games/Puzzles/2048".</param>
public sealed record SceneEntry(string Name, int Index, string Path, Func<Scene> Make);
