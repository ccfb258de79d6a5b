using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Sends traffic into the way ahead of the player.</summary>
public sealed class ParallaxObjectsgenerator : Component
{
    /// <summary>Each with a <see cref="ParallaxScroll"/>; those in lanes also with an <see cref="enemycarcontrol"/>.</summary>
    public required IReadOnlyList<Pool> ObjectsToSpawn { get; init; }

    /// <summary>Seconds from one car, or pair of cars, to the next.</summary>
    public required float minimumSpawnInterval { get; init; }
    public required float maximumSpawnInterval { get; init; }

    /// <summary>How far ahead of the player they appear.</summary>
    public required float SpawnPositionX { get; init; }

    /// <summary>Cars keep to lanes; else they come at any height between the next two.</summary>
    public bool FixedSpawnVectors { get; init; }
    public float MinimumYPosition { get; init; }
    public float MaximumYPosition { get; init; }

    /// <summary>Heights of the lanes in which cars come towards the player, and of those in which they go along.</summary>
    public IReadOnlyList<float> spawnvectorsTop { get; init; } = [];
    public IReadOnlyList<float> spawnvectorsBottom { get; init; } = [];
    public bool TopLine { get; init; }
    public bool BottomLine { get; init; }

    /// <summary>Cars that are on their way when a run begins: how far ahead, and in which lane.</summary>
    public IReadOnlyList<Vector2> First { get; init; } = [];

    public float currentspawninterval { get; private set; }

    protected override void Start()
    {
        DrawInterval();
        foreach (var place in First) SendCar(place.Y, oposite: spawnvectorsTop.Contains(place.Y), place.X);
    }

    protected override void Update()
    {
        if (!Get<TwoDEndlessPlayerControl>().GameStarted) return;
        currentspawninterval -= Time.Delta;
        if (currentspawninterval > 0) return;
        if (!FixedSpawnVectors) Send(Random.Between(MinimumYPosition, MaximumYPosition), SpawnPositionX);
        if (FixedSpawnVectors && TopLine) SendCar(Random.Pick(spawnvectorsTop), oposite: true, SpawnPositionX);
        if (FixedSpawnVectors && BottomLine) SendCar(Random.Pick(spawnvectorsBottom), oposite: false, SpawnPositionX);
    }

    void DrawInterval() => currentspawninterval = Random.Between(minimumSpawnInterval, maximumSpawnInterval);

    SceneObject Send(float height, float ahead)
    {
        DrawInterval();
        var pool = Random.Pick(ObjectsToSpawn);
        return pool.Take(pool.Object.PointToWorld(new Vector3(Object.Position.X + ahead, height, 0)), pool.Object.WorldRotation);
    }

    void SendCar(float height, bool oposite, float ahead)
    {
        var car = Send(height, ahead);
        var scroll = car.Get<ParallaxScroll>();
        (scroll.moveoposite, scroll.Foreground) = (oposite, true);
        car.Get<enemycarcontrol>().Choose(oposite);
    }
}
