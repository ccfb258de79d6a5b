/*
 * Stocks the factory's free list ahead of need, by one name or by the whole name list, and removes
 * what both lists hold.
 */
namespace Playhouse.Stage.Runner;

/// <summary>What any scene may use; none does at present.</summary>
public partial class AbstractElementFactory
{
    /// <summary>
    /// Leaves the object in use, whereas the two methods that load by name put theirs on the free
    /// list.
    /// </summary>
    public void AddExtraObjectInPull() => GetNewObject();

    public void AddExtraObjectInPullWithName(string n)
    {
        ParseOnce();
        if (terrain1.Contains(n) && Make(n) is { } made) terrainsListToDel.Add(made);
    }

    public virtual void DestroyPullObjects()
    {
        foreach (var tag in terrainsListToDel.Concat(terrainsList)) tag.Object.Remove();
        terrainsListToDel.Clear();
        terrainsList.Clear();
    }

    public virtual void PreloadPullObjects()
    {
        ParseOnce();
        foreach (var name in terrain1)
        {
            if (Make(name) is not { } made) continue;
            Park(made);
            terrainsListToDel.Add(made);
        }
    }
}
