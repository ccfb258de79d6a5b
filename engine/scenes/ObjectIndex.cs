/*
 * Answers searches from lists that are kept up to date instead of walking the scenes. Objects are
 * filed under their name and tag, components under each type that their Kind lists. An entry is
 * found again only by the key it was filed under, so a change of name or tag has to pass through
 * Rename or Retag. Searches for one result return the first match in filing order.
 */
namespace Playhouse.Engine.Scenes;

/// <summary>Loaded objects by name and tag, components by type: searches run every frame in some games.</summary>
sealed class ObjectIndex
{
    readonly Dictionary<string, List<SceneObject>> names = [], tags = [];
    readonly Dictionary<Type, List<Component>> types = [];

    public void Add(SceneObject item)
    {
        ListOf(names, item.Name).Add(item);
        if (item.Tag != "") ListOf(tags, item.Tag).Add(item);
        foreach (var component in item.Components) Add(component);
    }

    public void Remove(SceneObject item)
    {
        // Components stay filed, unlike in Add, which files them with the object: each needs its
        // own Remove.
        ListOf(names, item.Name).Remove(item);
        if (item.Tag != "") ListOf(tags, item.Tag).Remove(item);
    }

    public void Add(Component component)
    {
        // Searches look up exactly typeof(T), so a base class or interface is found only if it is
        // among these types.
        foreach (var type in component.Kind.Types)
        {
            if (!types.TryGetValue(type, out var components)) types[type] = components = [];
            components.Add(component);
        }
    }

    public void Remove(Component component)
    {
        foreach (var type in component.Kind.Types)
            if (types.TryGetValue(type, out var components)) components.Remove(component);
    }

    public void Rename(SceneObject item, string from, string to)
    {
        ListOf(names, from).Remove(item);
        ListOf(names, to).Add(item);
    }

    public void Retag(SceneObject item, string from, string to)
    {
        if (from != "") ListOf(tags, from).Remove(item);
        if (to != "") ListOf(tags, to).Add(item);
    }

    public SceneObject? Named(string name, bool activeOnly)
    {
        if (!names.TryGetValue(name, out var items)) return null;
        foreach (var item in items)
            if (item.ActiveInTree || !activeOnly) return item;
        return null;
    }

    /// <summary>
    /// The array is a snapshot, so a caller may retag or remove objects while going through it.
    /// </summary>
    public IEnumerable<SceneObject> Tagged(string tag) =>
        tags.TryGetValue(tag, out var items) ? items.Where(static o => o.ActiveInTree).ToArray() : [];

    public T? OfType<T>(bool activeOnly) where T : class
    {
        if (!types.TryGetValue(typeof(T), out var components)) return null;
        foreach (var component in components)
            if (component.Object.ActiveInTree || !activeOnly) return component as T;
        return null;
    }

    public List<T> AllOfType<T>(bool activeOnly) where T : class
    {
        var found = new List<T>();
        if (!types.TryGetValue(typeof(T), out var components)) return found;
        foreach (var component in components)
            if ((component.Object.ActiveInTree || !activeOnly) && component is T one) found.Add(one);
        return found;
    }

    /// <summary>A scene with thousands of things leaves long lists behind.</summary>
    public void Tidy()
    {
        foreach (var components in types.Values) components.TrimExcess();
        // Dictionary permits Remove during its own enumeration on current .NET; adding a key here
        // would throw.
        foreach (var (name, items) in names)
            if (items.Count == 0) names.Remove(name);
    }

    static List<SceneObject> ListOf(Dictionary<string, List<SceneObject>> index, string key)
    {
        // A missing key gets an empty list even when the caller only wants to remove something;
        // Tidy drops such lists from the names.
        if (!index.TryGetValue(key, out var items)) index[key] = items = [];
        return items;
    }
}
