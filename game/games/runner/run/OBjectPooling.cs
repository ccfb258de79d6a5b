using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Hidden things that are used again: road blocks, and everything that points of the road place.</summary>
public sealed class OBjectPooling : OnePerScene<OBjectPooling>
{
    const int CopiesOfBlock = 3;

    /// <summary>Road blocks.</summary>
    public List<SceneObject> Pool = [];

    public required BlockList BlockList;

    /// <summary>Its children are the first things in <see cref="CarsPools"/>.</summary>
    public SceneObject? CarsRoot;

    /// <summary>Obstacles, cars and pick-ups.</summary>
    public List<SceneObject> CarsPools = [];

    /// <summary>Hides a thing and keeps it for the next point that wants one of its name.</summary>
    public static void GiveBack(SceneObject item)
    {
        item.Active = false;
        // It may have been hit.
        foreach (var collider in item.AllBelow<Collider>(alsoInactive: true)) collider.Enabled = true;
        if (Scenes.FindAny<OBjectPooling>() is { } pools && !pools.CarsPools.Contains(item)) pools.CarsPools.Add(item);
        item.SetParent(null);
    }

    /// <summary>Takes the first one of the template's name out of a pool; null when there is none.</summary>
    public static SceneObject? Take(List<SceneObject> pool, SceneObject template)
    {
        pool.RemoveAll(static item => item == null);
        var place = pool.FindIndex(item => item.Name == template.Name);
        if (place < 0) return null;
        var found = pool[place];
        pool.RemoveAt(place);
        return found;
    }

    /// <summary>A copy that bears its template's name and has not woken yet.</summary>
    public static SceneObject CopyHidden(SceneObject template)
    {
        var shown = template.Active;
        template.Active = false;
        var copy = template.Copy();
        template.Active = shown;
        copy.Name = template.Name;
        return copy;
    }

    protected override void Wake()
    {
        base.Wake();
        if (Run.Prefs.GetInt(StartFlags.IsInfinity) == 1)
            foreach (var entry in BlockList.Blocks)
                for (var i = 0; i < CopiesOfBlock; i++) Pool.Add(CopyHidden(entry.Block));
        if (CarsRoot != null) CarsPools.AddRange(CarsRoot.Children);
    }
}
