/*
 * Turns components that were switched on into ones that get a call each frame. StartNextFrame
 * queues a component, Start gives it its first call and enters it in a list for each kind of turn
 * it takes, and Each walks such a list. Removal elsewhere only marks a component; ForgetRemoved
 * drops it from the lists at the end of a frame, so no list shrinks while it is walked.
 */
namespace Playhouse.Engine.Scenes;

/// <summary>All loaded scenes and objects of a run, and their turns within the frame.</summary>
public sealed partial class World
{
    readonly Run run;
    readonly SceneList list;
    readonly List<Component> updates = [], lateUpdates = [], physicsUpdates = [], animates = [], guis = [];
    List<Component> starting = [], toStart = [];

    internal readonly ObjectIndex Index = new();

    internal World(Run run, SceneList list)
    {
        this.run = run;
        this.list = list;
        // Stands outside the list of open scenes, so Active has a scene to name even when none is
        // open.
        kept = new() { Name = "Kept objects", Index = -1, Path = "", Orientation = Orientation.Any };
        Active = kept;
    }

    internal IReadOnlyList<Component> GuiComponents => guis;

    /// <summary>First calls of what was switched on since the last frame; what is switched on meanwhile starts in the next.</summary>
    internal void Start()
    {
        (starting, toStart) = (toStart, starting);
        if (starting.Count == 0) return;
        // OrderBy is stable: components of equal order start in the order they were queued.
        if (starting.Exists(static c => c.Order != 0)) starting = [.. starting.OrderBy(static c => c.Order)];
        foreach (var component in starting)
        {
            if (!component.IsOn || component.Phase == Phase.Started) continue; // switched off since, or on several times
            // Set before the call, so a second entry of the same component is skipped and it is
            // listed just once.
            component.Phase = Phase.Started;
            component.Try(static c => c.Start());
            List(component);
        }
        starting.Clear();
    }

    internal void PhysicsUpdate() => Each(physicsUpdates, static c => c.PhysicsUpdate());
    internal void Update() => Each(updates, static c => c.Update());
    internal void Animate() => Each(animates, static c => c.Animate());
    internal void LateUpdate() => Each(lateUpdates, static c => c.LateUpdate());

    /// <summary>Tells every component that the player went away or came back.</summary>
    internal void TellPaused(bool away)
    {
        // Copies, since a component may add or remove objects in its answer.
        foreach (var item in Objects.ToArray())
            foreach (var component in item.Components.ToArray())
                if (component.Lives) component.Try(c => c.Paused(away));
    }

    internal void StartNextFrame(Component component) => toStart.Add(component);

    void Each(List<Component> components, Action<Component> call)
    {
        // Taken once: what joins during the walk waits for the next.
        var count = components.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                // One try spans many calls. If index 2 of 5 throws, the error is logged and the
                // outer loop goes on at 3.
                for (; i < count; i++)
                    if (components[i].IsOn) call(components[i]);
            }
            catch (Exception error)
            {
                run.Log.Error(components[i], error);
            }
        }
    }

    void List(Component component)
    {
        var kind = component.Kind;
        if (kind.Updates) updates.Add(component);
        if (kind.LateUpdates) lateUpdates.Add(component);
        if (kind.PhysicsUpdates) physicsUpdates.Add(component);
        if (kind.Animates) animates.Add(component);
        if (kind.DrawsGui) guis.Add(component);
    }

    void ForgetRemoved()
    {
        updates.RemoveAll(static c => c.Removed);
        lateUpdates.RemoveAll(static c => c.Removed);
        physicsUpdates.RemoveAll(static c => c.Removed);
        animates.RemoveAll(static c => c.Removed);
        guis.RemoveAll(static c => c.Removed);
    }
}
