using System.Collections;

namespace Playhouse.Engine.Scenes;

/// <summary>The objects that hang below one object.</summary>
public sealed class ChildList(SceneObject owner) : IReadOnlyList<SceneObject>
{
    readonly List<SceneObject> items = [];

    public int Count => items.Count;
    public SceneObject this[int index] => items[index];

    /// <summary>Hangs an object here; its place is then relative to this parent.</summary>
    public void Add(SceneObject child)
    {
        if (owner.Scene != null || child.Scene != null)
        {
            Run.Current.Scenes.Place(child, owner);
            return;
        }
        RefuseRing(child);
        if (child.Parent is { } old) old.Children.Take(child);
        Attach(child);
    }

    /// <summary>Hangs several objects here, as made by a loop or a table.</summary>
    public void Add<T>(T children) where T : IEnumerable<SceneObject>
    {
        foreach (var child in children) Add(child);
    }

    /// <summary>Throws when the list's own object is this one or hangs below it.</summary>
    internal void RefuseRing(SceneObject child)
    {
        for (SceneObject? above = owner; above is not null; above = above.Parent)
            if (ReferenceEquals(above, child)) throw new InvalidOperationException($"\"{child.Path}\" cannot hang below itself.");
    }

    internal void Attach(SceneObject child)
    {
        child.Parent = owner;
        items.Add(child);
        child.MarkMoved();
    }

    internal void Take(SceneObject child)
    {
        items.Remove(child);
        child.Parent = null;
    }

    public List<SceneObject>.Enumerator GetEnumerator() => items.GetEnumerator();
    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();
}
