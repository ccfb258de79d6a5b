using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A sweet that rises out of the depth, drifts over the field, and breaks into pieces when it has been hit often enough.</summary>
public sealed class Asteroid : Component
{
    /// <summary>The tag of every asteroid.</summary>
    public const string Name = "Asteroid";

    const int CrumbsWithPieces = 10, Crumbs = 25;
    const float Depth = -0.5f; // from here on it belongs to the field

    Body body = null!;
    MeshVisual dough = null!;
    Waves? counted;

    /// <summary>How much it takes at difficulty 1.</summary>
    public float Strength { get; init; } = 3;

    public int Points { get; init; } = 100;

    /// <summary>What it breaks into, if anything.</summary>
    public Fragments? BreakInto { get; init; }

    public bool IsFragment { get; init; }

    /// <summary>More crumbs, or fewer.</summary>
    public float DebrisMultiplier { get; init; } = 1;

    /// <summary>That it leaves a pickup, before the level's own factor.</summary>
    public float DropChance { get; init; }

    public const float MaxAsteroidSize = 1.25f;
    public const float MinAsteroidSize = 0.75f;

    public required Burst Debris { get; init; }
    public Clip? Sound { get; init; }

    /// <summary>It breaks when this falls below 0.</summary>
    public float HitPoints { get; set; }

    /// <summary>The colour of its dough or icing; its face stays as it is.</summary>
    public Color Material { get => dough.Tint; set => dough.Tint = value; }

    static GameControllerSCN Game => GameControllerSCN.Instance;

    public void Hit(float power)
    {
        HitPoints -= power;
        Object.FindBelow<Wobble>()?.Knock();
    }

    protected override void Wake()
    {
        body = Get<Body>();
        dough = Object.GetBelow<MeshVisual>();
    }

    protected override void SwitchedOn()
    {
        HitPoints = Strength;
        counted = Game.Plan.CountFragments || !IsFragment ? Game.Waves : null;
        if (counted != null) counted.AsteroidCounter++;
    }

    protected override void SwitchedOff()
    {
        if (counted != null) counted.AsteroidCounter--;
    }

    protected override void PhysicsUpdate()
    {
        var (speed, least, most) = (body.Velocity.Length(), Game.Plan.AsteroidMinVelocity, Game.Plan.AsteroidMaxVelocity);
        if (speed > most) body.Velocity *= most / speed;
        else if (speed > 0 && speed < least) body.Velocity *= least / speed;
        body.Asleep = false; // though it is slow
        Depths.Rise(Object, Time.Delta * LevelPlan.AsteroidAlignToPlaneSpeed);
        if (Object.WorldPosition.Y > Depth) Game.CheckBounds(Object);
    }

    protected override void Update()
    {
        if (HitPoints < 0) Break();
    }

    void Break()
    {
        var place = Object.WorldPosition;
        if (BreakInto != null) Game.SpawnAsteroid(BreakInto, this);
        Debris.At(place, (int)(DebrisMultiplier * (BreakInto != null ? CrumbsWithPieces : Crumbs)), Material);
        if (DropChance * Game.Plan.DropMultiplier > Random.Between(0, 1)) Game.Drop(place);
        Game.AddPoints(Points);
        Game.InvokeAsteroids();
        if (Sound != null) SoundSpaceShooterController.Instance.Play(Sound, 1.2f, Random.Between(0.85f, 1.2f) / Object.Scale.X);
        Pool.Return(Object);
    }
}

/// <summary>The pieces of a broken asteroid.</summary>
/// <param name="Places">Where each of them begins, from the middle of the whole.</param>
public sealed record Fragments(Pool Pieces, params Vector3[] Places);
