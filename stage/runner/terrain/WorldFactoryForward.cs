/*
 * Keeps a street going ahead of a mover. WorldFactoryForward copies its two factories from
 * templates and lays the first pieces; each piece is joined to the end of the newest one, and its
 * markers are filled with things from uniqueElementFactory. MoveForward advances its own object
 * and calls TryAddTerrrain when it is far enough past the current piece, which lays one more and
 * starts clearing the oldest. The things on a piece are listed in its SingleTerrainTag, where the
 * clearing finds them.
 */
using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Runner;

/// <summary>Lays an endless street piece by piece, in a fixed order, and puts things on the markers of each piece.</summary>
public sealed class WorldFactoryForward : Abstract
{
    const float Speed = 20;
    const string Container = "UniqueObjectPool", Group = "IgnoreContainer", End = "EndOfTerrain";

    /// <summary>Templates that carry the two factories.</summary>
    public required SceneObject UniqueFactory, terrainFactory;

    /// <summary>Names of the pieces in their order.</summary>
    public string RoadTerrains = "";

    /// <summary>Pieces that stand at the beginning, but for one.</summary>
    public int numberOfTerrains = 3;

    public string[] roadTerrainsNames = [];
    /// <summary>
    /// Index of the next name. It may equal the length after the last one, and AddTerrain then sets
    /// it back to 0.
    /// </summary>
    public int currentRoadPos;
    public AbstractElementFactory uniqueElementFactory = null!;
    public TerrainElementFactory terrainElementFactory = null!;

    public void init()
    {
        terrainElementFactory = terrainFactory.Copy().Get<TerrainElementFactory>();
        uniqueElementFactory = UniqueFactory.Copy().Get<AbstractElementFactory>();
        // Has to come before the loop, as AddTerrain would index into an empty array.
        Parse();
        // The bound is inclusive, so 3 lays four pieces. With lengths of 40 they are centred at z
        // 20, 60, 100 and 140.
        for (var i = 0; i <= numberOfTerrains; i++) AddNextTerrain(false);
    }

    public void Parse()
    {
        // Names that were set beforehand take precedence over RoadTerrains.
        if (roadTerrainsNames.Length == 0) ParseRoadTerrainNames();
    }

    public void ParseRoadTerrainNames() => roadTerrainsNames = AbstractElementFactory.SplitNames(RoadTerrains);

    public void AddNextTerrain(bool spread) => Begin(AddObjects(spread));

    /// <param name="spread">Over several frames.</param>
    public IEnumerator<Wait> AddObjects(bool spread)
    {
        // Read before AddTerrain, which makes the new piece the last added one; afterwards this
        // would give the new piece's own end.
        var end = EndOf(terrainElementFactory.GetLastAddedObject());
        if (AddTerrain() is not { } piece) yield break;
        var tag = piece.Get<SingleTerrainTag>();
        // A piece's origin is its middle, so half its length is added: an end at z 40 and a length
        // of 40 put it at z 60. It must stand there before its markers are read, since the things
        // take over their world positions.
        piece.WorldPosition = end + new Vector3(0, 0, tag.sizeOfPlane * 0.5f);
        if (spread) yield return Wait.Frame;
        Begin(addDynamicByMarkers(piece, tag, spread));
        if (spread) yield return Wait.Frame;
    }

    public SceneObject? AddTerrain()
    {
        if (currentRoadPos >= roadTerrainsNames.Length) currentRoadPos = 0;
        return terrainElementFactory.GetNewObjectWithName(roadTerrainsNames[currentRoadPos++]);
    }

    public IEnumerator<Wait> addDynamicByMarkers(SceneObject piece, SingleTerrainTag tag, bool spread)
    {
        var containers = new List<SceneObject>();
        var parts = Shown(piece);
        for (var i = 0; i < parts.Count; i++)
        {
            if (parts[i].Name == Container) containers.Add(parts[i]);
            // True for i = 0 as well, so even a small piece waits a frame here when spread.
            if (spread && i % 50 == 0) yield return Wait.Frame;
        }
        foreach (var container in containers)
        {
            var markers = Shown(container);
            // Starts at 1 because the container itself heads the list.
            for (var j = 1; j < markers.Count; j++)
            {
                // Skips the grouping object alone; markers below it are in the same flat list and
                // get their turn.
                if (markers[j].Name.Contains(Group)) continue;
                addOneUniqueAtMarker(markers[j], tag);
                if (spread && j % 2 == 0) yield return Wait.Frame;
            }
        }
        if (spread) yield return Wait.Frame;
    }

    public void addOneUniqueAtMarker(SceneObject marker, SingleTerrainTag tag)
    {
        if (uniqueElementFactory.GetNewObjectWithName(marker.Name) is not { } thing)
        {
            Log.Info($"Object Not Found - {marker.Name}");
            return;
        }
        (thing.WorldPosition, thing.WorldRotation) = (marker.WorldPosition, marker.WorldRotation);
        // Without this entry the thing would stay in use when its piece is cleared.
        if (tag != null) tag.PushToAllElements(thing.Get<AbstractTag>());
    }

    public void TryAddTerrrain()
    {
        // Comes first because it counts on the passed piece still heading the list. With A, B, C
        // and D laid, B becomes current, E is joined to D, and A is cleared over the following
        // frames.
        terrainElementFactory.SetNextCurrentTerrainNext();
        AddNextTerrain(true);
        DeleteOneFirstTerrain();
    }

    public void DeleteOneFirstTerrain() => terrainElementFactory.DeleteOneFirstTerrain();

    public Vector3 GetCurTerrainEnd() => EndOf(terrainElementFactory.GetCurrentTerrainForZ());

    protected override void Start() => init();

    protected override void Update() => Object.Position += Object.Forward * Speed * Time.Delta;

    /// <summary>Without any piece the street begins at the origin.</summary>
    static Vector3 EndOf(AbstractTag? piece) => piece == null ? default : piece.Object.Child(End).WorldPosition;

    /// <summary>The object itself and what is shown below it.</summary>
    static List<SceneObject> Shown(SceneObject item) => [.. item.Tree().Where(static part => part.ActiveInTree)];
}

/// <summary>Moves on, and asks for the next piece of street in time.</summary>
public sealed class MoveForward : Abstract
{
    const float Speed = 20, Passed = 20;

    public WorldFactoryForward? worldFactoryScript;

    protected override void Start()
    {
        // A factory that was set beforehand is kept. If none is found, the object moves on without
        // asking for pieces.
        if (worldFactoryScript == null) worldFactoryScript = Scenes.Find("WorldFactory")?.Find<WorldFactoryForward>();
    }

    protected override void Update()
    {
        Object.WorldPosition += new Vector3(0, 0, Speed * Time.Delta);
        // The first piece ends at z 40, so the first request comes beyond z 60 and the next beyond
        // z 100. Each request moves the current end on by a piece, which makes the test false
        // again in the next frame.
        if (worldFactoryScript != null && Object.WorldPosition.Z > worldFactoryScript.GetCurTerrainEnd().Z + Passed) worldFactoryScript.TryAddTerrrain();
    }
}
