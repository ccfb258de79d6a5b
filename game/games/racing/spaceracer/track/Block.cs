using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Marks where a gift may stand on a block.</summary>
public sealed class PowerupSpawnPoint : Component;

/// <summary>A patch of the blanket, with all that stands on it. Only near the ship do its toys take part in physics.</summary>
public sealed class Block : Component
{
    const float Near = LevelXManager.kBlockSize * 0.5f + 24;

    /// <summary>So far ahead a crash sweeps toys away, and so wide beside them (units).</summary>
    const float Reach = 160, Room = 2.5f;

    const float SweepSpeed = 220, LeaveTime = 0.35f; // units a second; seconds

    readonly List<SceneObject> swept = [];
    PowerupSpawnPoint[] points = [];
    bool isHard = true;

    public IReadOnlyList<PowerupSpawnPoint> SpawnPoints => points;

    /// <summary>What the ship can hit.</summary>
    public IReadOnlyList<CapsuleCollider> Toys { get; private set; } = [];

    public void Move(Vector3 way)
    {
        Object.Position += way;
        Harden(MathF.Abs(Object.Position.X) < Near && MathF.Abs(Object.Position.Z) < Near);
    }

    /// <summary>Toys in the ship's way shrink and are gone, the nearest first.</summary>
    public void ClearWay()
    {
        foreach (var toy in Toys)
        {
            var at = toy.Object.WorldPosition + toy.Offset;
            if (MathF.Abs(at.X) > toy.Radius + Room || at.Z < -toy.Radius || at.Z > Reach || swept.Contains(toy.Object)) continue;
            var item = toy.Object;
            item.ScaleTo(0, LeaveTime, Ease.InBack).After(MathF.Max(0, at.Z) / SweepSpeed).WhenDone(() => item.Active = false);
            swept.Add(item);
        }
    }

    /// <summary>Back to its pool, and its gifts to theirs.</summary>
    public void Despawn()
    {
        foreach (var toy in swept)
        {
            toy.StopTweens();
            (toy.Scale, toy.Active) = (Vector3.One, true);
        }
        swept.Clear();
        foreach (var point in points)
            while (point.Object.Children.Count > 0) point.Object.Children[0].Get<PowerupCollectable>().DespawnThis();
        Pool.Return(Object);
    }

    protected override void Wake()
    {
        points = [.. Object.AllBelow<PowerupSpawnPoint>()];
        Toys = [.. Object.AllBelow<CapsuleCollider>()];
        Harden(false);
    }

    void Harden(bool hard)
    {
        if (isHard == hard) return;
        isHard = hard;
        foreach (var toy in Toys) toy.Enabled = hard;
    }
}
