using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>Tells when its object became visible to a camera, or invisible to all. What begins out of view says nothing until it was seen.</summary>
public sealed class ViewWatcher : Component
{
    public Action? Appeared { get; set; }
    public Action? Vanished { get; set; }

    /// <summary>Some visual on the object or below it was in view at the end of the last update.</summary>
    public bool IsSeen { get; private set; }

    protected internal override void SwitchedOn() => IsSeen = false;

    protected internal override void LateUpdate()
    {
        if (IsSeen == AnySeen(Object)) return;
        IsSeen = !IsSeen;
        (IsSeen ? Appeared : Vanished)?.Invoke();
    }

    static bool AnySeen(SceneObject item)
    {
        foreach (var component in item.Components)
            if (component is Visual { IsSeen: true }) return true;
        foreach (var child in item.Children)
            if (AnySeen(child)) return true;
        return false;
    }
}
