/*
 * Looks through its objects every frame and begins a delay routine for each inactive one, which
 * switches it on again at the end. The waiting set keeps later frames from beginning a second
 * routine for the same object.
 */
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Things that switch themselves off come back a while later.</summary>
public sealed class DelayedEnabler(params SceneObject[] listObjs) : Component
{
    readonly HashSet<SceneObject> waiting = [];

    public float minRandomDelay { get; init; } = 5;
    public float maxRandomDelay { get; init; } = 15;

    protected override void SwitchedOn()
    {
        // An entry left over here would keep Update from starting a delay for that item.
        waiting.Clear();
        foreach (var item in listObjs) item.Active = false;
    }

    protected override void Update()
    {
        foreach (var item in listObjs)
            if (!item.Active && !waiting.Contains(item)) Begin(WaitDelay(item));
    }

    IEnumerator<Wait> WaitDelay(SceneObject item)
    {
        waiting.Add(item);
        yield return Wait.Seconds(Random.Between(minRandomDelay, maxRandomDelay));
        waiting.Remove(item);
        item.Active = true;
    }
}
