using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Sends cars onto the roads and bombs onto the field. Cars and bombs are made once and used again.</summary>
public sealed class CarManager : Component
{
    const int InstancesPerObject = 6; // copies of each car
    const float LeastInstanceTime = 0.25f, LeastLongInstanceTime = 0.5f; // seconds
    const float BombHeight = 6, BombDepth = 10, BombSpread = 3;
    const float WeakestThrow = 5, StrongestThrow = 15;
    const float LookFrom = 5; // units above a spawn point

    static readonly Spread MinMaxCarVelocity = (1.7f, 3.2f); // units a second
    static readonly Spread MinMaxBombTime = (9, 16); // seconds from one wave to the next

    /// <summary>Where along the road a car may be in the way of a new one.</summary>
    static readonly float[] offsets = [0, 3, 2, 1, -1, -2, -3];

    readonly List<SceneObject> carInstances = [];
    float time, bTime, nextSpawn, nextBombSpawn, lastVelocity;
    int lastInstancePos = -1;

    public required SceneObject[] Bombs { get; init; }
    public required SceneObject[] Cars { get; init; }

    /// <summary>Beside the roads: from even ones cars drive to the right, from odd ones to the left.</summary>
    public required Vector3[] InstancePoints { get; init; }

    public required SceneObject InstanceHolder { get; init; }

    /// <summary>Seconds from one car to the next.</summary>
    public Spread MinMaxInstanceTime { get; set; } = (2.6f, 4.6f);

    /// <summary>The turn of a car that drives to the right, in degrees.</summary>
    public required float TurnToRight { get; init; }

    /// <summary>A car has touched the baby: no more come, and what has crashed stays so.</summary>
    public bool Accident { get; set; }

    protected override void Start()
    {
        foreach (var template in Cars)
            for (var i = 0; i < InstancesPerObject; i++)
            {
                var copy = template.Copy(parent: InstanceHolder);
                copy.Name = template.Name;
                carInstances.Add(copy);
            }
        time = bTime = Time.Now;
        nextSpawn = Draw(MinMaxInstanceTime);
        nextBombSpawn = Draw(MinMaxBombTime);
    }

    protected override void Update()
    {
        if (Bombs.Length > 0 && Time.Now - bTime > nextBombSpawn) ThrowBombs();
        if (Time.Now - time > nextSpawn && !Accident && TrySpawn()) (time, nextSpawn) = (Time.Now, Draw(MinMaxInstanceTime));
    }

    /// <summary>Changes the waits between cars, until one of them is as short as it may get.</summary>
    public void AddSpawnTime(float amount)
    {
        var (least, most) = MinMaxInstanceTime;
        if (least > LeastInstanceTime && most > LeastLongInstanceTime) (least, most) = (least + amount, most + amount);
        MinMaxInstanceTime = (MathF.Max(least, LeastInstanceTime), MathF.Max(most, LeastLongInstanceTime));
    }

    void ThrowBombs()
    {
        foreach (var bomb in Bombs.AsSpan(0, Math.Min(Bombs.Length, Get<Crossing>().Round.MaxBombsToInstance)))
        {
            bomb.WorldPosition = new(Random.Between(-BombSpread, BombSpread), BombHeight, BombDepth);
            bomb.Active = true;
            bomb.Get<Bomb>().Throw(Random.Between(WeakestThrow, StrongestThrow));
        }
        (bTime, nextBombSpawn) = (Time.Now, Draw(MinMaxBombTime));
    }

    bool TrySpawn()
    {
        var name = Random.Pick(Cars).Name;
        var point = Random.Next(InstancePoints.Length);
        if (carInstances.Find(copy => copy.Name == name && !copy.ActiveInTree) is not { } car || !IsFree(InstancePoints[point])) return false;
        var toRight = point % 2 == 0;
        if (point != lastInstancePos) lastVelocity = Draw(MinMaxCarVelocity) * (toRight ? 1 : -1);
        lastInstancePos = point;
        car.WorldPosition = InstancePoints[point];
        car.Turn = new(0, toRight ? TurnToRight : 360 - TurnToRight, 0);
        car.Active = true;
        car.Get<Car>().Speed = lastVelocity;
        return true;
    }

    static bool IsFree(Vector3 place)
    {
        foreach (var x in offsets)
        {
            var from = place + new Vector3(x, LookFrom, 0);
            if (!Run.Physics.Raycast(from, -Vector3.UnitY, out var hit, triggers: false) || hit.Object.Tag == Car.Name) return false;
        }
        return true;
    }

    static float Draw(Spread bounds) => Random.Between(bounds.From, bounds.To);
}
