using System.Numerics;

namespace Playhouse.Engine.Scenes;

/// <summary>
/// An object pool: copies of a template that are switched off and used again instead of being made and removed. They hang below the pool's
/// object, which should stand unmoved at the origin. A copy wakes and starts once only: it gets ready for each use in <c>SwitchedOn</c>.
/// </summary>
public sealed class Pool(SceneObject template) : Component
{
    readonly List<Pooled> spare = [], used = [];

    /// <summary>Copies that are made when the pool wakes.</summary>
    public int Stock { get; init; }

    /// <summary>With so many in use, the one that was taken first is taken again.</summary>
    public int Most { get; init; } = int.MaxValue;

    /// <summary>Copies in use now.</summary>
    public int InUse => used.Count;

    /// <summary>A copy, switched on at a place in the world, turned and scaled as the template unless told otherwise.</summary>
    /// <param name="seconds">It comes back by itself after so much game time.</param>
    public SceneObject Take(Vector3 at, Quaternion? turned = null, SceneObject? parent = null, float seconds = float.PositiveInfinity)
    {
        Fill();
        if (used.Count >= Most) Return(used[0]);
        if (spare.Count == 0) Make();
        var taken = spare[^1];
        spare.RemoveAt(spare.Count - 1);
        used.Add(taken);
        taken.Until = Time.ExactNow + seconds;
        var item = taken.Object;
        Hang(item, parent == null ? Object : parent);
        (item.WorldPosition, item.WorldRotation, item.Scale) = (at, turned ?? template.Rotation, template.Scale);
        item.Active = true;
        return item;
    }

    /// <summary>Switches a copy off and gives it back to its pool; a second time nothing happens. What came from no pool is removed.</summary>
    public static void Return(SceneObject item)
    {
        if (item.Find<Pooled>() is { } copy && copy.Pool != null) copy.Pool.Return(copy);
        else item.Remove();
    }

    public void ReturnAll()
    {
        for (var left = used.Count; left > 0 && used.Count > 0; left--) Return(used[0]);
    }

    protected internal override void Wake() => Fill();

    protected internal override void Update()
    {
        for (var i = used.Count - 1; i >= 0; i--)
            if (i < used.Count && used[i].Until <= Time.ExactNow) Return(used[i]);
    }

    /// <summary>Makes up for copies that are missing, or were removed.</summary>
    void Fill()
    {
        spare.RemoveAll(static copy => copy.Removed);
        used.RemoveAll(static copy => copy.Removed);
        while (spare.Count + used.Count < Stock) Make();
    }

    void Make()
    {
        var item = Copier.Copy(template);
        (item.Name, item.Active) = (template.Name + "(Clone)", false);
        spare.Add(item.Add(new Pooled { Pool = this }));
        Scenes.Place(item, Object);
    }

    void Return(Pooled copy)
    {
        if (!used.Remove(copy) || copy.Removed) return;
        copy.Object.Active = false;
        Hang(copy.Object, Object);
        spare.Add(copy);
    }

    static void Hang(SceneObject item, SceneObject parent)
    {
        if (!ReferenceEquals(item.Parent, parent)) Scenes.Hang(item, parent);
    }

    /// <summary>Marks a copy as belonging to a pool.</summary>
    sealed class Pooled : Component
    {
        public Pool? Pool;
        public double Until;
    }
}
