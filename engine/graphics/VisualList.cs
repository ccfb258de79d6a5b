/*
 * Each visual stores its own index in the list, so removal needs no search and just leaves null
 * behind. CloseHoles packs the list in order and renumbers it. It has to run before Collect, which
 * expects no nulls.
 */
namespace Playhouse.Engine.Graphics;

/// <summary>All visuals that are switched on, in that order. One that goes leaves a hole until the next picture.</summary>
sealed class VisualList(Log log)
{
    const int FewHoles = 64;

    readonly List<Visual?> visuals = [];
    int holes;

    public void Add(Visual visual)
    {
        // Of 200 entries, 101 must be holes before this packs, so few removals cost no walk.
        if (holes > FewHoles && holes > visuals.Count / 2) CloseHoles();
        visual.ListIndex = visuals.Count;
        visuals.Add(visual);
    }

    public void Remove(Visual visual)
    {
        // At -1 it is not listed; a second removal must not count another hole.
        if (visual.ListIndex < 0) return;
        visuals[visual.ListIndex] = null;
        visual.ListIndex = -1;
        holes++;
    }

    public void CloseHoles()
    {
        if (holes == 0) return;
        var kept = 0;
        // kept never passes i, so no visual is overwritten before it is read.
        for (var i = 0; i < visuals.Count; i++)
        {
            if (visuals[i] is not { } visual) continue;
            visual.ListIndex = kept;
            visuals[kept++] = visual;
        }
        visuals.RemoveRange(kept, visuals.Count - kept);
        holes = 0;
    }

    /// <summary>Has all that the view's camera sees tell what to draw.</summary>
    public void Collect(View view)
    {
        for (var i = 0; i < visuals.Count; i++)
        {
            var visual = visuals[i]!;
            if (!view.Camera.Shows(visual.Object.Layer)) continue;
            var bounds = visual.Bounds;
            var seen = view.Sees(bounds);
            var casts = visual.ThrowsShadow && view.SeesShadowOf(bounds);
            if (!seen && !casts) continue;
            (view.OnlyShadows, view.WithShadows) = (!seen, casts);
            // One that fails is logged, and the rest are still collected.
            try
            {
                visual.Collect(view);
            }
            catch (Exception error)
            {
                log.Error(visual, error);
            }
        }
    }
}
