namespace Playhouse.Engine.Scenes;

/// <summary>Finding, placing, switching and removing objects.</summary>
public sealed partial class World
{
    readonly List<(object What, double At)> removals = [];
    readonly LoadedScene kept;

    /// <summary>Lists to work with, so that switching objects allocates nothing. One switch may lead to another, hence several.</summary>
    readonly Stack<List<Component>> componentLists = new();

    readonly Stack<List<SceneObject>> objectLists = new();
    bool removedSome;

    /// <summary>The first active object of a name, which must be there.</summary>
    public SceneObject Get(string name) => Find(name) ?? throw new InvalidOperationException($"scene \"{Active.Name}\" has no active object \"{name}\".");

    /// <summary>The first component of a kind on an active object, which must be there.</summary>
    public T Get<T>() where T : class => Find<T>() ?? throw new InvalidOperationException($"scene \"{Active.Name}\" has no active {typeof(T).Name}.");

    /// <summary>The first object of a name, switched on or off, which must be there.</summary>
    public SceneObject GetAny(string name) => FindAny(name) ?? throw new InvalidOperationException($"scene \"{Active.Name}\" has no object \"{name}\".");

    /// <summary>The first component of a kind on any loaded object, which must be there.</summary>
    public T GetAny<T>() where T : class => FindAny<T>() ?? throw new InvalidOperationException($"scene \"{Active.Name}\" has no {typeof(T).Name}.");

    /// <summary>The first active object of a name, or null.</summary>
    public SceneObject? Find(string name) => Index.Named(name, activeOnly: true);

    /// <summary>The first object of a name, switched on or off.</summary>
    public SceneObject? FindAny(string name) => Index.Named(name, activeOnly: false);

    public SceneObject? FindTagged(string tag) => Index.Tagged(tag).FirstOrDefault();

    public IEnumerable<SceneObject> AllTagged(string tag) => Index.Tagged(tag);

    /// <summary>The first component of a kind on an active object, or null.</summary>
    public T? Find<T>() where T : class => Index.OfType<T>(activeOnly: true);

    /// <summary>The first component of a kind on any loaded object, or null.</summary>
    public T? FindAny<T>() where T : class => Index.OfType<T>(activeOnly: false);

    /// <summary>Every component of a kind on active objects.</summary>
    public List<T> All<T>() where T : class => Index.AllOfType<T>(activeOnly: true);

    public List<T> AllAny<T>() where T : class => Index.AllOfType<T>(activeOnly: false);

    /// <summary>Every loaded object, switched on or off.</summary>
    public IEnumerable<SceneObject> Objects => scenes.Append(kept).SelectMany(static s => s.Objects).SelectMany(static o => o.Tree());

    /// <summary>Puts a tree into the world below a parent, or at the root of the active scene. It wakes at once.</summary>
    public void Place(SceneObject item, SceneObject? parent = null)
    {
        if (item.Scene != null)
        {
            Hang(item, parent);
            return;
        }
        if (parent is { Leaving: true }) parent = null;
        Attach(item, parent, parent?.Scene ?? Active);
        if (ActiveAbove(item)) Activate([item]);
    }

    internal void Hang(SceneObject item, SceneObject? parent)
    {
        if (item.Scene == null)
        {
            Place(item, parent);
            return;
        }
        if (item.Leaving) return;
        if (parent is { Leaving: true }) parent = null;
        parent?.Children.RefuseRing(item);
        Detach(item);
        var scene = parent?.Scene ?? item.Scene!;
        if (parent is null) scene.Objects.Add(item);
        else parent.Children.Attach(item);
        if (!ReferenceEquals(scene, item.Scene)) MoveToScene(item, scene);
        item.MarkMoved();
        if (ActiveAbove(item) != item.ActiveInTree) ActiveChanged(item);
    }

    internal void Keep(SceneObject item) => MoveRoot(item, kept);

    internal void GiveBack(SceneObject item) => MoveRoot(item, Active);

    /// <summary>A component joined a living object.</summary>
    internal void Added(Component component)
    {
        Index.Add(component);
        if (component.Object.ActiveInTree) WakeAll([component]);
    }

    internal void ActiveChanged(SceneObject item)
    {
        var active = ActiveAbove(item);
        if (active == item.ActiveInTree) return;
        if (active) Activate([item]);
        else Deactivate(item);
    }

    internal void RemoveLater(SceneObject item, float after) => removals.Add((item, after <= 0 ? 0 : run.Time.ExactNow + after));

    internal void RemoveLater(Component component) => removals.Add((component, 0));

    internal void RemoveNow(SceneObject item)
    {
        if (item.Leaving) return;
        var parts = item.Tree().ToArray();
        foreach (var part in parts) part.Leaving = true;
        if (item.ActiveInTree) Deactivate(item);
        foreach (var part in parts)
        {
            foreach (var component in part.Components.ToArray()) Finish(component);
            Index.Remove(part);
            part.Removed = true;
        }
        Detach(item);
        removedSome = true;
    }

    void RemoveNow(Component component)
    {
        if (component.Removed) return;
        component.Enabled = false;
        Finish(component);
        component.Object.Components.Take(component);
        removedSome = true;
    }

    void Finish(Component component)
    {
        if (component.Removed) return;
        component.RefreshState(); // a parent that is being switched off may remove it before its turn
        Index.Remove(component);
        run.Routines.StopAll(component);
        var hasLived = component.Lives;
        component.Phase = Phase.Removed;
        component.RefreshState(); // its own farewell may have switched it on again
        if (hasLived) component.Try(static c => c.WhenRemoved());
    }

    void RemoveDue()
    {
        for (var i = 0; i < removals.Count; i++)
        {
            var (what, at) = removals[i];
            if (at > run.Time.ExactNow) continue;
            removals.RemoveAt(i--);
            if (what is SceneObject item) RemoveNow(item);
            else if (what is Component component) RemoveNow(component);
        }
        if (!removedSome) return;
        removedSome = false;
        ForgetRemoved();
    }

    void Attach(SceneObject item, SceneObject? parent, LoadedScene scene)
    {
        if (item.Removed) throw new InvalidOperationException($"\"{item.Name}\" was removed and cannot come back: copy a template.");
        parent?.Children.RefuseRing(item);
        if (item.Parent is { } old) old.Children.Take(item);
        if (parent is null) scene.Objects.Add(item);
        else parent.Children.Attach(item);
        foreach (var part in item.Tree())
        {
            part.Scene = scene;
            Index.Add(part);
        }
        item.MarkMoved();
    }

    void Detach(SceneObject item)
    {
        if (item.Parent is { } parent) parent.Children.Take(item);
        else item.Scene?.Objects.Remove(item);
    }

    void MoveRoot(SceneObject item, LoadedScene scene)
    {
        if (item.Leaving) return;
        if (item.Parent is not null) item.SetParent(null);
        if (item.Parent is not null || item.Leaving) return; // its components wanted otherwise
        item.Scene?.Objects.Remove(item);
        scene.Objects.Add(item);
        MoveToScene(item, scene);
    }

    static void MoveToScene(SceneObject item, LoadedScene scene)
    {
        foreach (var part in item.Tree()) part.Scene = scene;
    }

    static bool ActiveAbove(SceneObject item) => item.Active && (item.Parent is not { } parent || parent.ActiveInTree);

    /// <summary>Switches trees on: first all are marked active, then components wake by their order.</summary>
    void Activate(ReadOnlySpan<SceneObject> roots)
    {
        var components = componentLists.TryPop(out var spare) ? spare : [];
        foreach (var root in roots)
            if (ActiveAbove(root)) MarkActive(root, components);
        WakeAll(components);
        components.Clear();
        componentLists.Push(components);
    }

    static void MarkActive(SceneObject item, List<Component> components)
    {
        item.ActiveInTree = true;
        item.Activations++;
        foreach (var component in item.Components) components.Add(component);
        foreach (var child in item.Children)
            if (child.Active) MarkActive(child, components);
    }

    void WakeAll(List<Component> components)
    {
        if (components.Exists(static c => c.Order != 0)) components = [.. components.OrderBy(static c => c.Order)];
        foreach (var component in components)
        {
            if (component.Removed || !component.Object.ActiveInTree) continue;
            if (component.Phase == Phase.New)
            {
                component.Phase = Phase.Awake;
                component.Try(static c => c.Wake());
            }
            component.RefreshState();
        }
    }

    void Deactivate(SceneObject item)
    {
        var parts = objectLists.TryPop(out var spare) ? spare : [];
        MarkInactive(item, parts);
        foreach (var part in parts)
        {
            run.Routines.StopAll(part);
            for (var i = 0; i < part.Components.Count; i++) part.Components[i].RefreshState();
        }
        parts.Clear();
        objectLists.Push(parts);
    }

    static void MarkInactive(SceneObject item, List<SceneObject> parts)
    {
        if (!item.ActiveInTree) return;
        item.ActiveInTree = false;
        parts.Add(item);
        foreach (var child in item.Children) MarkInactive(child, parts);
    }
}
