using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Marks where a gift may stand on a block.</summary>
public sealed class PowerupSpawnPoint : Component;

/// <summary>A patch of the blanket, with all that stands on it. Only near the ship do its toys take part in physics.</summary>
public sealed class Block : Component
{
    const float Near = LevelXManager.kBlockSize * 0.5f + 24;

    PowerupSpawnPoint[] points = [];
    bool isHard = true;

    public IReadOnlyList<PowerupSpawnPoint> SpawnPoints => points;

    /// <summary>What the ship can hit.</summary>
    public IReadOnlyList<Collider> Toys { get; private set; } = [];

    public void Move(Vector3 way)
    {
        Object.Position += way;
        Harden(MathF.Abs(Object.Position.X) < Near && MathF.Abs(Object.Position.Z) < Near);
    }

    /// <summary>Back to its pool, and its gifts to theirs.</summary>
    public void Despawn()
    {
        foreach (var point in points)
            while (point.Object.Children.Count > 0) point.Object.Children[0].Get<PowerupCollectable>().DespawnThis();
        Pool.Return(Object);
    }

    protected override void Wake()
    {
        points = [.. Object.AllBelow<PowerupSpawnPoint>()];
        Toys = [.. Object.AllBelow<Collider>()];
        Harden(false);
    }

    void Harden(bool hard)
    {
        if (isHard == hard) return;
        isHard = hard;
        foreach (var toy in Toys) toy.Enabled = hard;
    }
}
