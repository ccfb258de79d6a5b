using System.Collections;

namespace Playhouse.Engine.Scenes;

/// <summary>All scenes of a program by name and build index.</summary>
public sealed class SceneList : IEnumerable<SceneEntry>
{
    readonly List<SceneEntry> entries = [];

    /// <summary>Adds a scene: its name, its build index, the folder path that some rules look at, and how to make it.</summary>
    public void Add(string name, int index, string path, Func<Scene> make) => Add(new SceneEntry(name, index, path, make));

    /// <summary>Adds what another list holds.</summary>
    public void Add(SceneList others)
    {
        foreach (var entry in others) Add(entry);
    }

    /// <summary>The same scenes, each with more objects after its own.</summary>
    public SceneList With(Func<SceneEntry, IEnumerable<SceneObject>> more)
    {
        var list = new SceneList();
        list.entries.AddRange(entries.Select(entry => entry with { More = () => entry.More().Concat(more(entry)) }));
        return list;
    }

    public SceneEntry? Find(string name) => entries.Find(e => e.Name == name);
    public SceneEntry? Find(int index) => entries.Find(e => e.Index == index);

    public IEnumerator<SceneEntry> GetEnumerator() => entries.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => entries.GetEnumerator();

    void Add(SceneEntry entry)
    {
        if (Find(entry.Name) != null || Find(entry.Index) != null) throw new ArgumentException($"Scene \"{entry.Name}\" ({entry.Index}) is listed twice.");
        entries.Add(entry);
    }
}
