namespace Playhouse.Engine.Scenes;

/// <summary>
/// A thing in a scene: a name, a place in the tree, and components.
/// Written as a tree it is a template (a prefab) until a scene holds it. A class derived from it only writes a part of the tree: copies are plain objects.
/// A removed object equals null, but only for <c>== null</c> and <c>!= null</c>: <c>?.</c>, <c>??</c> and <c>is { }</c> still see it.
/// </summary>
public partial class SceneObject
{
    string name;
    string tag = "";
    bool active = true;

    public SceneObject(string name = "Object")
    {
        this.name = name;
        Components = new(this);
        Children = new(this);
    }

    /// <summary>Names carry meaning and may change during play.</summary>
    public string Name
    {
        get => name;
        set
        {
            if (name == value) return;
            if (Scene != null) Run.Current.Scenes.Index.Rename(this, name, value);
            name = value;
        }
    }

    /// <summary>One word that searches can ask for.</summary>
    public string Tag
    {
        get => tag;
        set
        {
            if (tag == value) return;
            if (Scene != null) Run.Current.Scenes.Index.Retag(this, tag, value);
            tag = value;
        }
    }

    /// <summary>0 to 31: cameras and physics queries choose by it.</summary>
    public int Layer { get; set; }

    public ComponentList Components { get; }
    public ChildList Children { get; }
    public SceneObject? Parent { get; internal set; }

    /// <summary>The loaded scene that holds this object; none for a template.</summary>
    public LoadedScene? Scene { get; internal set; }

    /// <summary>The object's own switch. It acts only while all parents are active too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            if (Scene != null && !Leaving) Run.Current.Scenes.ActiveChanged(this);
        }
    }

    public bool ActiveInTree { get; internal set; }

    /// <summary>How often it became active so far.</summary>
    internal int Activations;

    public bool Removed { get; internal set; }

    /// <summary>Its removal has begun: nothing can hold it up, or hang below it any more.</summary>
    internal bool Leaving;

    /// <summary>Names from the root down, for messages to developers.</summary>
    public string Path => Parent is { } parent ? parent.Path + "/" + name : name;

    /// <summary>It will be switched on soon: the pictures on it and below are unpacked before that, as with <see cref="Graphics.Texture.Foresee"/>.</summary>
    public void Foresee()
    {
        foreach (var component in Components)
            if (component.Enabled) component.Foresee();
        foreach (var child in Children)
            if (child.Active) child.Foresee();
    }

    /// <summary>The first component of a kind. Each "Get" throws where nothing is found, each "Find" returns null.</summary>
    public T Get<T>() where T : class => Find<T>() ?? throw Missing<T>("");

    /// <summary>The first component of a kind on this object or below it; on switched-off ones only when asked.</summary>
    public T GetBelow<T>(bool alsoInactive = false) where T : class => FindBelow<T>(alsoInactive) ?? throw Missing<T>(" on it or below");

    /// <summary>The first component of a kind on this object or one above it.</summary>
    public T GetAbove<T>() where T : class => FindAbove<T>() ?? throw Missing<T>(" on it or above");

    /// <summary>A child by name or by a path of names ("Arm/Hand"), also when switched off.</summary>
    public SceneObject Child(string path) => FindChild(path) ?? throw new InvalidOperationException($"\"{Path}\" has no child \"{path}\".");

    public T? Find<T>() where T : class
    {
        foreach (var component in Components)
            if (component is T found && !component.Removed) return found;
        return null;
    }

    public T? FindBelow<T>(bool alsoInactive = false) where T : class
    {
        if (!alsoInactive && Scene != null && !ActiveInTree) return null;
        if (Find<T>() is { } own) return own;
        foreach (var child in Children)
            if (child.FindBelow<T>(alsoInactive) is { } found) return found;
        return null;
    }

    public IEnumerable<T> AllBelow<T>(bool alsoInactive = false) where T : class
    {
        foreach (var item in Tree())
            if (alsoInactive || item.ActiveInTree)
                foreach (var component in item.Components)
                    if (component is T found && !component.Removed) yield return found;
    }

    public T? FindAbove<T>() where T : class => Find<T>() ?? Parent?.FindAbove<T>();

    public SceneObject? FindChild(string path)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var child in Children)
            if (child.name == first) return slash < 0 ? child : child.FindChild(path[(slash + 1)..]);
        return null;
    }

    InvalidOperationException Missing<T>(string where) => new($"\"{Path}\" has no {typeof(T).Name}{where}.");

    /// <summary>Adds a component during play; it wakes at once when the object is active.</summary>
    public T Add<T>(T component) where T : Component
    {
        Components.Add(component);
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>This object and all below it, parents first.</summary>
    public IEnumerable<SceneObject> Tree()
    {
        yield return this;
        for (var i = 0; i < Children.Count; i++)
            foreach (var below in Children[i].Tree())
                yield return below;
    }

    /// <summary>Calls a method by name on every component that has it, at once. Nothing reaches an inactive object.</summary>
    public void Send(string method, object? value = null, bool needsReceiver = false)
    {
        if (!ActiveInTree) return;
        var received = false;
        for (var i = 0; i < Components.Count; i++)
            if (!Components[i].Removed) received |= Components[i].Call(method, value);
        if (needsReceiver && !received) Run.Current.Log.Error($"message \"{method}\" has no receiver on \"{Path}\" in scene \"{Scene?.Name}\"");
    }

    /// <summary>A copy of a template, named "X(Clone)", in the active scene, or below <paramref name="parent"/>. It wakes inside this call.</summary>
    public SceneObject Copy(System.Numerics.Vector3? at = null, System.Numerics.Quaternion? turned = null, SceneObject? parent = null)
    {
        var copy = Copier.Copy(this);
        copy.Name = name + "(Clone)";
        if (at is { } place) copy.Position = place;
        if (turned is { } rotation) copy.Rotation = rotation;
        Run.Current.Scenes.Place(copy, parent);
        return copy;
    }

    /// <summary>Removes the object at the end of the frame, or after some seconds of game time.</summary>
    public void Remove(float after = 0) => Run.Current.Scenes.RemoveLater(this, after);

    /// <summary>Removes the object inside this call.</summary>
    public void RemoveNow() => Run.Current.Scenes.RemoveNow(this);

    /// <summary>Takes the object out of its scene so that it survives scene loads.</summary>
    public void Keep() => Run.Current.Scenes.Keep(this);

    /// <summary>Gives a kept object back to the active scene, with which it will go.</summary>
    public void GiveBack() => Run.Current.Scenes.GiveBack(this);

    public static bool operator ==(SceneObject? a, SceneObject? b) =>
        ReferenceEquals(a, b) || ((a is null || a.Removed) && (b is null || b.Removed));

    public static bool operator !=(SceneObject? a, SceneObject? b) => !(a == b);

    public override bool Equals(object? other) => ReferenceEquals(this, other);
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
    public override string ToString() => Path;
}
