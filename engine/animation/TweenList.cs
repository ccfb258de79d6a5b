/*
 * Moves the running tweens on: each step adds the passed time to a tween, seeks it there and
 * finally removes those that are done. Stop only marks tweens, so the list keeps its order until
 * then. A tween that joins a group leaves the list, and its group seeks it from then on.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>All running tweens of a run.</summary>
public sealed class TweenList
{
    readonly Run run;
    readonly List<Tween> tweens = [];

    internal TweenList(Run run) => this.run = run;

    public int Count => tweens.Count;

    /// <summary>Stops every tween of an object.</summary>
    public void Stop(SceneObject target)
    {
        foreach (var tween in tweens) tween.Done |= ReferenceEquals(tween.Target, target);
    }

    internal void Add(Tween tween) => tweens.Add(tween);

    internal void Replace(Tween tween, Tween by)
    {
        var place = tweens.IndexOf(tween);
        // One that has already left the list still gets its group running, at the end.
        if (place >= 0) tweens[place] = by;
        else tweens.Add(by);
    }

    internal void Forget(Tween tween) => tweens.Remove(tween);

    /// <summary>Of two tweens that want the same property, the one that began later has it.</summary>
    internal void GiveWay(Tween to, SceneObject item, Property property)
    {
        // The tween's own group is left out, since its parts may share a property and play again
        // in another round.
        var root = to.Root;
        foreach (var tween in tweens)
            if (!ReferenceEquals(tween, root)) tween.GiveWay(item, property);
    }

    internal void Step()
    {
        // Tweens added during this step lie beyond the count and first move in the next one.
        var count = tweens.Count;
        for (var i = 0; i < count && i < tweens.Count; i++) // one that joins a sequence leaves the list
        {
            var tween = tweens[i];
            if (tween.Done) continue;
            var seconds = tween.RealTimed ? run.Time.RealDelta : run.Time.Delta;
            if (tween.Target is { Removed: true }) tween.Done = true;
            else if (seconds > 0) Step(tween, seconds);
        }
        tweens.RemoveAll(static t => t.Done);
    }

    void Step(Tween tween, float seconds)
    {
        try
        {
            tween.Time += seconds;
            if (!tween.Seek(tween.Time)) return;
            tween.Done = true;
            tween.CallWhenDone();
        }
        catch (Exception error)
        {
            // An exception ends this tween alone; the others still get their step.
            tween.Done = true;
            run.Log.Error($"a tween of \"{tween.Target?.Path}\" in scene \"{tween.Target?.Scene?.Name}\": {error}");
        }
    }
}
