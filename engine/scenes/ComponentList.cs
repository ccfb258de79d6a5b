/*
 * Keeps list and back link in step: Add sets component.Object before storing, and tells the
 * running scenes only when the owner is in a loaded scene.
 */
using System.Collections;

namespace Playhouse.Engine.Scenes;

/// <summary>The components of one object, in the order in which they were written.</summary>
public sealed class ComponentList(SceneObject owner) : IReadOnlyList<Component>
{
    readonly List<Component> items = [];

    public int Count => items.Count;
    public Component this[int index] => items[index];

    public void Add(Component component)
    {
        if (component.Object is not null) throw new InvalidOperationException($"{component.GetType().Name} already sits on \"{component.Object.Path}\".");
        component.Object = owner;
        items.Add(component);
        if (owner.Scene != null) Run.Current.Scenes.Added(component);
    }

    /// <summary>
    /// Only the list changes here: component.Object still names the owner, and Add refuses a
    /// component while that link is set.
    /// </summary>
    internal void Take(Component component) => items.Remove(component);

    public List<Component>.Enumerator GetEnumerator() => items.GetEnumerator();
    IEnumerator<Component> IEnumerable<Component>.GetEnumerator() => items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();
}
