using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Builds the world ahead of the player and clears it away behind: places end to end, and obstacles and pickups in them.</summary>
public sealed class GeneratorScript : Component
{
    const int MostSlowDowns = 3;

    readonly List<SceneObject> objectsToRemove = [];

    /// <summary>Every place has a child "floor", whose scale along x is its width.</summary>
    public required IReadOnlyList<Pool> availableRooms { get; init; }

    /// <summary>The places that stand now.</summary>
    public List<SceneObject> currentRooms { get; } = [];

    /// <summary>Obstacles and pickups. The last one comes only when there is speed to lose, and not often.</summary>
    public IReadOnlyList<Pool> availableObjects { get; init; } = [];

    public float objectsMinDistance { get; init; } = 5;
    public float objectsMaxDistance { get; init; } = 10;
    public float objectsMinY { get; init; } = -1.4f;
    public float objectsMaxY { get; init; } = 1.4f;
    public float objectsMinRotation { get; init; } = -45;
    public float objectsMaxRotation { get; init; } = 45;

    /// <summary>Width of what is seen around the player, in units.</summary>
    public float screenWidthInPoints { get; private set; }

    public int SlowDownSpawned { get; private set; }

    /// <summary>The template that was drawn last.</summary>
    public int randomIndex { get; private set; }

    /// <summary>What stands in the way or waits to be picked up, the oldest first. More comes behind the last.</summary>
    public List<SceneObject> Placed { get; init; } = [];

    /// <summary>Obstacles that stand there when a run begins.</summary>
    public IReadOnlyList<(Pool Thing, Vector2 At)> First { get; init; } = [];

    protected override void Start() => Placed.AddRange(First.Select(static first => first.Thing.Take(new(first.At, 0))));

    protected override void PhysicsUpdate()
    {
        // The window may change its shape at any time.
        var camera = Camera.GetMain();
        var away = MathF.Abs(Vector3.Dot(Object.WorldPosition - camera.Object.WorldPosition, camera.Object.Forward));
        screenWidthInPoints = 2 * away * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) * camera.Aspect;
        var (add, remove) = (Object.Position.X + screenWidthInPoints, Object.Position.X - screenWidthInPoints);
        GenerateRooms(add, remove);
        if (availableObjects.Count > 0) GenerateObjects(add, remove);
    }

    /// <summary>Released at the next physics step.</summary>
    public void RemoveLater(SceneObject item) => objectsToRemove.Add(item);

    public void RemoveObject(SceneObject item)
    {
        Pool.Return(item);
        Placed.Remove(item);
        objectsToRemove.Remove(item);
    }

    static float WidthOf(SceneObject room) => room.Child("floor").Scale.X;

    void GenerateRooms(float add, float remove)
    {
        var (farthestEnd, isEnough) = (0f, false);
        for (var i = currentRooms.Count - 1; i >= 0; i--)
        {
            var room = currentRooms[i];
            var start = room.Position.X - WidthOf(room) / 2;
            var end = start + WidthOf(room);
            isEnough |= start > add;
            farthestEnd = MathF.Max(farthestEnd, end);
            if (end >= remove) continue;
            currentRooms.RemoveAt(i);
            Pool.Return(room);
        }
        if (!isEnough) AddRoom(farthestEnd);
    }

    void AddRoom(float farthestEnd)
    {
        var room = Random.Pick(availableRooms).Take(default);
        room.Position = new(farthestEnd + WidthOf(room) / 2, 0, 0);
        room.Rotation = Quaternion.Identity;
        currentRooms.Add(room);
    }

    void GenerateObjects(float add, float remove)
    {
        var farthest = 0f;
        foreach (var item in Placed)
        {
            if (item == null) continue;
            farthest = MathF.Max(farthest, item.Position.X);
            if (item.Position.X < remove) objectsToRemove.Add(item);
        }
        while (objectsToRemove.Count > 0) RemoveObject(objectsToRemove[^1]);
        if (farthest < add) AddObject(farthest);
    }

    void AddObject(float farthest)
    {
        var count = availableObjects.Count;
        if (Get<TwoDEndlessPlayerControl>().DistanceStep < 1 || SlowDownSpawned >= MostSlowDowns) count--;
        randomIndex = Random.Next(count);
        var place = new Vector3(farthest + Random.Between(objectsMinDistance, objectsMaxDistance), Random.Between(objectsMinY, objectsMaxY), 0);
        var turn = new Vector3(0, 0, Random.Between(objectsMinRotation, objectsMaxRotation));
        var pool = availableObjects[randomIndex];
        var item = pool.Take(pool.Object.PointToWorld(place), pool.Object.WorldRotation * SceneObject.FromTurn(turn));
        if (item.Name.StartsWith("SlowDownEffect", StringComparison.Ordinal)) SlowDownSpawned++;
        if (item.Tag == Tags.Birds) item.Get<LaserScript>().Reactivate();
        Placed.Add(item);
    }
}
