using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The road: a chain of blocks, each with its back "BP" at the front "FP" of the one before.</summary>
public sealed partial class LevelManager
{
    /// <summary>Metres for which nothing that ends a run stands in the lane in which it begins.</summary>
    const float CalmBeginning = 250;

    /// <summary>What a stage's road is made of, its house last.</summary>
    public List<SceneObject> PreLoadLevels { get; } = [];

    /// <summary>Place in <see cref="PreLoadLevels"/> of the block that is laid next.</summary>
    int nextOfStage;

    /// <summary>Place among the city's blocks of the one that was drawn last.</summary>
    int lastDrawn;

    int blocksMade, nextBackGroundImageChange;

    bool IsFarOut => NextRestValue < MathF.Abs(Mc.Object.WorldPosition.Z);

    void LoadStartUpBlocks()
    {
        var start = CityID == 0 ? CurrentLevel!.StartBlock : CurrentLevel!.BlockLevelWithCity.Find(city => city.CityID == CityID)!.StartBlock;
        road.Add(start!.Copy(Vector3.Zero, Quaternion.Identity));
        for (var i = 0; i < NumberOfBlockInScene; i++)
        {
            var block = FetchBlock();
            Attach(block, FrontOf(road[^1]));
            road.Add(block);
            block.Active = i <= NumberOfActive;
        }
        ClearFirstLane();
    }

    void ClearFirstLane()
    {
        var lane = Street.Lanes[Street.Order.IndexOf(Mc.Running.CurrentPosition)];
        foreach (var point in road.SelectMany(static block => block.AllBelow<GroupPoint>()).ToArray())
        {
            var place = point.Object.WorldPosition;
            if (MathF.Abs(place.X - lane) < 1 && place.Z < Street.Start + CalmBeginning) point.RemoveObstacle();
        }
    }

    void ChangeBlock()
    {
        Begin(AddToPool(road[0]));
        road.RemoveAt(0);
        var front = FrontOf(road[^1]);
        var block = FetchBlock();
        Attach(block, front);
        road.Add(block);
        Mc.Contacts.MendPassed();
        road[NumberOfActive].Active = true;
    }

    IEnumerator<Wait> LoadStartUpBlocksLevel()
    {
        state = RoadState.Building;
        var level = CurrentLevel!;
        var city = level.BlockLevelWithCity.Find(entry => entry.CityID == CityID);
        PreLoadLevels.AddRange((city?.blocks ?? level.LevelBlocks).Select(Made));
        blocksMade = PreLoadLevels.Count;
        PreLoadLevels.Add(Made((city?.EndBlock ?? level.EndBlock)!));
        road.Add((city?.StartBlock ?? level.StartBlock)!.Copy(Vector3.Zero, Quaternion.Identity));
        for (var i = 0; i < level.NumberOfBlocksToSpawn && nextOfStage < PreLoadLevels.Count - 1; i++)
        {
            LayNextOfStage();
            yield return Wait.Frame;
        }
        ClearFirstLane();
        state = RoadState.Open;
    }

    void ChangeBlockForLevel()
    {
        road[0].Remove();
        road.RemoveAt(0);
        LayNextOfStage();
        if (NumberOfActive < road.Count) road[NumberOfActive].Active = true;
    }

    /// <summary>Moves the world back to the origin, where numbers are exact. Nobody sees it.</summary>
    void ResetPos()
    {
        var back = new Vector3(0, 0, -road[0].WorldPosition.Z);
        foreach (var block in road) block.Position += back;
        foreach (var follower in new[] { Mc.Object, Mc.Chase.SubObject, MainCamera, SmoothFollow2.Instance?.Object }.Distinct())
            if (follower != null) follower.WorldPosition += back;
        foreach (var particles in Scenes.All<Particles>()) particles.Shift(back);
        Mc.Running.WasMoved();
    }

    protected override void PhysicsUpdate()
    {
        if (state != RoadState.FarOut) return;
        state = RoadState.Open;
        ResetPos();
    }

    IEnumerator<Wait> FillAgain()
    {
        foreach (var block in _InfinityMode ? road.Skip(1).ToArray() : [.. PreLoadLevels])
        {
            foreach (var point in block.AllBelow<GroupPoint>(alsoInactive: true)) point.RemoveAllSubObject();
            var shown = block.Active;
            block.Active = false;
            block.Active = true;
            block.Active = shown;
            yield return Wait.Frame;
        }
        ClearFirstLane();
    }

    /// <summary>Clears a passed block point by point, one an update, and keeps it for later.</summary>
    IEnumerator<Wait> AddToPool(SceneObject block)
    {
        if (block.Find<DontPoolThis>() != null)
        {
            yield return Wait.Frame;
            block.Remove();
            yield break;
        }
        foreach (var point in block.AllBelow<GroupPoint>().ToArray())
        {
            if (point != null) point.RemoveAllSubObject();
            yield return Wait.Frame;
        }
        foreach (var point in block.AllBelow<GroupItemPoint>().ToArray())
        {
            if (point != null) point.RemoveAllSubObject();
            yield return Wait.Frame;
        }
        if (block == null) yield break;
        block.Active = false;
        _ObjectPooling.Pool.Add(block);
    }

    /// <summary>The city's first block and another one take turns, unless the last block asks for a certain one.</summary>
    SceneObject FetchBlock()
    {
        var template = road[^1].Find<DependenceScript>() is { Dependence.Count: > 0 } wish ? Random.Pick(wish.Dependence) : DrawBlock();
        var block = OBjectPooling.Take(_ObjectPooling.Pool, template) ?? OBjectPooling.CopyHidden(template);
        if (isMultiCity && block.Find<SwitchGroup>() != null) CityID = (CityID + Random.Next(1, Cities)) % Cities;
        return block;
    }

    SceneObject DrawBlock()
    {
        var candidates = _BlockList.Blocks.FindAll(entry => entry.CityID == CityID);
        var index = 0;
        while (index == lastDrawn && candidates.Count > 1) index = Random.Next(candidates.Count);
        lastDrawn = index;
        return candidates[index].Block;
    }

    /// <summary>Awake once, so that its points make their choice; then hidden until its turn.</summary>
    static SceneObject Made(SceneObject template)
    {
        var block = template.Copy();
        block.Name = template.Name;
        block.Active = true;
        block.Active = false;
        return block;
    }

    void LayNextOfStage()
    {
        var block = PreLoadLevels[nextOfStage++];
        Attach(block, FrontOf(road[^1]));
        block.Active = true;
        road.Add(block);
    }

    static Vector3 FrontOf(SceneObject block) => block.Child("FP").WorldPosition;

    static void Attach(SceneObject block, Vector3 at) => block.WorldPosition += at - block.Child("BP").WorldPosition;
}
