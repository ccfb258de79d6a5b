using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The road: a chain of blocks, each with its back "BP" at the front "FP" of the one before.</summary>
public sealed partial class LevelManager
{
    bool shiftIsDue;

    bool IsFarOut => NextRestValue < MathF.Abs(Mc.Object.WorldPosition.Z);

    public void LoadStartUpBlocks()
    {
        var start = CityID == 0 ? CurrentLevel!.StartBlock : CurrentLevel!.BlockLevelWithCity.Find(city => city.CityID == CityID)!.StartBlock;
        BlocksInScene.Add(start!.Copy(Vector3.Zero, Quaternion.Identity));
        for (var i = 0; i < NumberOfBlockInScene; i++)
        {
            var block = FetchBlock();
            Attach(block, FrontOf(BlocksInScene[^1]));
            BlocksInScene.Add(block);
            block.Active = i <= NumberOfActive;
            NumberOfBlocksSpawned++;
            SpawnBlockCount++;
        }
    }

    public void ChangeBlock(int isSpawnEndBlock)
    {
        Begin(AddToPool(BlocksInScene[0]));
        BlocksInScene.RemoveAt(0);
        var front = FrontOf(BlocksInScene[^1]);
        var block = FetchBlock();
        Attach(block, front);
        BlocksInScene.Add(block);
        Mc.Contacts.MendPassed();
        BlocksInScene[NumberOfActive].Active = true;
        NumberOfBlocksSpawned++;
    }

    public IEnumerator<Wait> LoadStartUpBlocksLevel()
    {
        isLoadFinish = true;
        var level = CurrentLevel!;
        var city = level.BlockLevelWithCity.Find(entry => entry.CityID == CityID);
        foreach (var template in city?.blocks ?? level.LevelBlocks)
        {
            PreLoadLevels.Add(Made(template));
            SpawnBlockCount++;
        }
        PreLoadLevels.Add(Made((city?.EndBlock ?? level.EndBlock)!));
        BlocksInScene.Add((city?.StartBlock ?? level.StartBlock)!.Copy(Vector3.Zero, Quaternion.Identity));
        for (var i = 0; i < level.NumberOfBlocksToSpawn && LevelBlockIndex < PreLoadLevels.Count - 1; i++)
        {
            LayNextOfStage();
            yield return Wait.Frame;
        }
        isLoadFinish = false;
    }

    public void ChangeBlockForLevel(int isSpawnEndBlock)
    {
        BlocksInScene[0].Remove();
        BlocksInScene.RemoveAt(0);
        LayNextOfStage();
        if (NumberOfActive < BlocksInScene.Count) BlocksInScene[NumberOfActive].Active = true;
    }

    /// <summary>Moves the world back to the origin, where numbers are exact. Nobody sees it.</summary>
    public void ResetPos()
    {
        var back = new Vector3(0, 0, -BlocksInScene[0].WorldPosition.Z);
        foreach (var block in BlocksInScene) block.Position += back;
        foreach (var follower in new[] { Mc.Object, Mc.Chase.SubObject, MainCamera, SmoothFollow2.Instance?.Object }.Distinct())
            if (follower != null) follower.WorldPosition += back;
        foreach (var particles in Scenes.All<Particles>()) particles.Shift(back);
        Mc.Running.WasMoved();
    }

    protected override void PhysicsUpdate()
    {
        if (!shiftIsDue) return;
        shiftIsDue = false;
        ResetPos();
    }

    IEnumerator<Wait> FillAgain()
    {
        foreach (var block in _InfinityMode ? BlocksInScene.Skip(1).ToArray() : [.. PreLoadLevels])
        {
            foreach (var point in block.AllBelow<GroupPoint>(alsoInactive: true)) point.RemoveAllSubObject();
            var shown = block.Active;
            block.Active = false;
            block.Active = true;
            block.Active = shown;
            yield return Wait.Frame;
        }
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
        var template = BlocksInScene[^1].Find<DependenceScript>() is { Dependence.Count: > 0 } wish ? Random.Pick(wish.Dependence) : DrawBlock();
        var block = OBjectPooling.Take(_ObjectPooling.Pool, template) ?? OBjectPooling.CopyHidden(template);
        if (isMultiCity && block.Find<SwitchGroup>() != null) CityID = (CityID + Random.Next(1, Cities)) % Cities;
        return block;
    }

    SceneObject DrawBlock()
    {
        var candidates = _BlockList.Blocks.FindAll(entry => entry.CityID == CityID);
        var index = 0;
        while (index == PrevRandomNo && candidates.Count > 1) index = Random.Next(candidates.Count);
        PrevRandomNo = index;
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
        var block = PreLoadLevels[LevelBlockIndex++];
        Attach(block, FrontOf(BlocksInScene[^1]));
        block.Active = true;
        BlocksInScene.Add(block);
        NumberOfBlocksSpawned++;
    }

    static Vector3 FrontOf(SceneObject block) => Marker(block, "FP").WorldPosition;

    static void Attach(SceneObject block, Vector3 at) => block.WorldPosition += at - Marker(block, "BP").WorldPosition;

    static SceneObject Marker(SceneObject block, string name) =>
        block.FindChild(name) ?? throw new InvalidOperationException($"Road block \"{block.Name}\" has no marker \"{name}\".");
}
