/*
 * Keeps objects in two lists, in use and free, and moves them from one to the other instead of
 * making new ones each time. A request takes a free object or copies a template from TerrainShelf;
 * Use then resets it and appends it to terrainsList. Each made object carries an AbstractTag that
 * points back here, so that its DeleteFromUsed arrives at DeleteCurrent and frees it.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Runner;

/// <summary>Makes things by their names, and uses again what is free.</summary>
public partial class AbstractElementFactory : Abstract
{
    static readonly Vector3 parking = new(-9999);
    static readonly char[] separators = [',', '\n', ' '];

    /// <summary>Where the templates come from.</summary>
    public string pathInResources = "", preloadNames = "";

    public string[] terrain1 = [];

    /// <summary>In use, oldest first.</summary>
    public List<AbstractTag> terrainsList = [];

    /// <summary>Free, in the order in which they became so.</summary>
    public List<AbstractTag> terrainsListToDel = [];

    /// <summary>
    /// Neighbouring separators leave empty entries: "a, b" gives "a", "" and "b".
    /// </summary>
    public static string[] SplitNames(string names) => names.Split(separators);

    /// <summary>
    /// The oldest in use, since Use appends at the end; null when nothing is in use.
    /// </summary>
    public AbstractTag? GetLastObject() => terrainsList.FirstOrDefault();

    public AbstractTag? GetLastAddedObject() => terrainsList.LastOrDefault();

    public void parseTerrainNames() => terrain1 = SplitNames(preloadNames);

    public virtual void ReStart()
    {
        foreach (var tag in terrainsListToDel.Concat(terrainsList)) Park(tag);
        // Must come before the clear, or the things in use would be lost to both lists.
        terrainsListToDel.AddRange(terrainsList);
        terrainsList.Clear();
    }

    public virtual void DeleteOneFirstTerrain()
    {
        if (GetLastObject() is { } oldest) Free(oldest);
    }

    /// <summary>
    /// Takes the thing off its parent but does not park it: it stays where it stands until Use or
    /// ReStart moves it.
    /// </summary>
    public void DeleteCurrent(AbstractTag o)
    {
        Free(o);
        o.Object.SetParent(null);
    }

    public virtual void PutToFirstState(AbstractTag o)
    {
        Park(o);
        o.Object.WorldRotation = Quaternion.Identity;
        o.ReStart();
    }

    /// <summary>Any free thing; else a new one of the listed names, or another one like something in use.</summary>
    public virtual SceneObject? GetNewObject()
    {
        if (terrainsListToDel.Count > 0) return Use(TakeAt(Random.Next(terrainsListToDel.Count)));
        ParseOnce();
        string[] names = terrain1.Length > 0 ? terrain1 : [.. terrainsList.Select(static tag => tag.Object.Name)];
        return names.Length > 0 && Make(Random.Pick(names)) is { } made ? Use(made) : null;
    }

    public virtual SceneObject? GetNewObjectWithName(string n)
    {
        // The first match is the one that has been free longest. With a, b, a free, asking for a
        // takes index 0; asking for c gives -1, so one is made.
        var free = terrainsListToDel.FindIndex(tag => tag.Object.Name == n);
        if ((free >= 0 ? TakeAt(free) : Make(n)) is { } found) return Use(found);
        Log.Info($"NUUUUUUUUUUUUUL factory={Object.Name}name= {n}");
        return null;
    }

    /// <summary>
    /// A tag that the template brought, such as SingleTerrainTag on a piece of street, is kept;
    /// only a thing without one gets a plain tag.
    /// </summary>
    public virtual void addTagToObject(SceneObject o) => (o.Find<AbstractTag>() ?? o.Add(new AbstractTag())).addFactory(this);

    protected override void Start() => ParseOnce();

    /// <summary>Once, however many ask for it.</summary>
    protected void Free(AbstractTag o)
    {
        // Remove is false for a thing that is not in use, so a second call cannot put it on the
        // free list twice.
        if (terrainsList.Remove(o)) terrainsListToDel.Add(o);
    }

    protected static void Park(AbstractTag o) => o.Object.WorldPosition = parking;

    void ParseOnce()
    {
        if (terrain1.Length == 0 && preloadNames != "") parseTerrainNames();
    }

    AbstractTag TakeAt(int index)
    {
        var tag = terrainsListToDel[index];
        terrainsListToDel.RemoveAt(index);
        return tag;
    }

    SceneObject Use(AbstractTag tag)
    {
        // Leaves the thing at the parking place, so whoever asked for it has to position it
        // afterwards.
        PutToFirstState(tag);
        terrainsList.Add(tag);
        return tag.Object;
    }

    AbstractTag? Make(string name)
    {
        if (TerrainShelf.Load(pathInResources + "/" + name) is not { } template) return null;
        var made = template.Copy();
        // The search for a free thing goes by this name, so a copy must bear the name it was asked
        // for.
        made.Name = name;
        addTagToObject(made);
        return made.Find<AbstractTag>();
    }
}
