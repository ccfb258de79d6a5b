/*
 * Runs one pooled saucer from its appearance to its return. SwitchedOn resets it and counts it in
 * the current waves, PhysicsUpdate moves it, and Update runs the shield, the changes of direction
 * and the shots. Hits and collisions both lead to Touched, which raises the shield or ends the
 * saucer. The end has two steps: DestroyEnemy hides, scores and uncounts it at once, and Update
 * returns it to the pool a second later.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A visitor in a saucer: wanders about, blows raspberry bubbles at the ship, and loses a pickup at nearly every hit.</summary>
public sealed class Enemy : Component
{
    /// <summary>The tag of every enemy.</summary>
    public const string Name = "Enemy";

    const float NewDirection = 2, ShieldTime = 1, Leaves = 1; // seconds
    const int Force = 1000;
    const float ShootChance = 0.5f;
    const float DropChance = 0.7f; // of a pickup, with each bubble that hits it

    Body body = null!;
    /// <summary>
    /// Kept from SwitchedOn, so that the count goes down on the same object on which it went up.
    /// </summary>
    Waves waves = null!;
    Ticker direction = new(), shots = new();
    Vector3 force;
    float hitPoints, shieldCounter, deadFor;
    bool isDead;

    /// <summary>It goes when less than 1 is left.</summary>
    public float Strength { get; init; } = 3;

    public float MaxSpeed { get; init; } = 2;
    public required SceneObject Shield { get; init; }
    public required SceneObject Model { get; init; }
    public required Particles Trail { get; init; }
    public required Burst Explosion { get; init; }
    public required Weapon Bullet { get; init; }
    public float ShootEverySecond { get; init; } = 2;
    public int Points { get; init; } = 1000;

    /// <summary>How strongly it turns back to its first heading.</summary>
    public float RotateBackForce { get; init; } = 300;

    public Clip? Sound { get; init; }

    static GameControllerSCN Game => GameControllerSCN.Instance;

    /// <summary>By a bullet of the ship.</summary>
    public void Hit(float power)
    {
        if (isDead) return;
        hitPoints -= power;
        // Touched has to come first: the hit that ends the saucer returns false and drops nothing.
        if (Touched() && DropChance > Random.Between(0, 1)) Game.Drop(Object.WorldPosition);
    }

    /// <summary>
    /// Setting the counter to 0 gives the shield its full time again with each new hit.
    /// </summary>
    public void ActivateShield() => (shieldCounter, Shield.Active) = (0, true);

    public void DeActivateShield() => Shield.Active = false;

    protected override void Wake() => body = Get<Body>();

    protected override void SwitchedOn()
    {
        (hitPoints, isDead, deadFor) = (Strength, false, 0);
        waves = Game.Waves;
        waves.EnemyCounter++;
        Model.Active = Get<Collider>().Enabled = true;
        DeActivateShield();
        direction.Begin(0, NewDirection);
        // By default the first chance to shoot comes after 4 seconds, the next ones every 2.
        shots.Begin(2 * ShootEverySecond, ShootEverySecond);
    }

    protected override void SwitchedOff()
    {
        // A destroyed saucer was already uncounted in DestroyEnemy; without this check it would
        // count twice.
        if (!isDead) waves.EnemyCounter--;
    }

    protected override void PhysicsUpdate()
    {
        if (isDead) return;
        body.AddForce(force);
        if (Object.WorldRotation.Y != 0) body.AddTorque(new(0, -RotateBackForce * Time.Delta * Object.WorldRotation.Y, 0));
        var speed = body.Velocity.Length();
        // Scales the whole vector, so the heading stays: at speed 4 with a limit of 2 it is
        // halved.
        if (speed > MaxSpeed) body.Velocity *= MaxSpeed / speed;
        Depths.Rise(Object, Time.Delta * LevelPlan.AsteroidAlignToPlaneSpeed);
        // The exact comparison works because Depths.Rise sets the height to 0 once it is within
        // 0.01 of the field.
        if (Object.WorldPosition.Y == 0) Game.CheckBounds(Object, Trail);
    }

    protected override void Update()
    {
        if (isDead)
        {
            deadFor += Time.Delta;
            if (deadFor >= Leaves) Pool.Return(Object);
            return;
        }
        if (shieldCounter > ShieldTime) DeActivateShield();
        else shieldCounter += Time.Delta;
        direction.Pass(Time.Delta);
        if (direction.Ticks()) force = new(Random.Next(-Force, Force), 0, Random.Next(-Force, Force));
        shots.Pass(Time.Delta);
        if (shots.Ticks()) Shoot();
    }

    /// <summary>Bullets tell by <see cref="Hit"/> how hard they were.</summary>
    protected override void ContactBegan(Contact contact)
    {
        if (!isDead && contact.Object.Tag != SpaceShooterBullet.Own) Touched();
    }

    /// <summary>False when that was its end.</summary>
    bool Touched()
    {
        // With a strength of 3 and hits of 1, the third hit leaves 0 and ends it.
        if (hitPoints < 1)
        {
            DestroyEnemy();
            return false;
        }
        ActivateShield();
        return true;
    }

    void Shoot()
    {
        if (Random.Between(0, 1) >= ShootChance) return;
        var place = Object.WorldPosition;
        var way = Player.Instance.Object.WorldPosition - place;
        // A direction of almost no length cannot be normalized, so nothing is fired then.
        if (way.LengthSquared() > 1e-4f) Bullet.Fire(place, Vector3.Normalize(way));
    }

    void DestroyEnemy()
    {
        isDead = true;
        waves.EnemyCounter--;
        Explosion.At(Object.WorldPosition);
        if (Sound != null) SoundSpaceShooterController.Instance.Play(Sound, 1.6f, Random.Between(0.9f, 1.1f));
        // Only model and collider go off; the object stays active, or Update could not count down
        // to its return.
        Model.Active = Get<Collider>().Enabled = false;
        Trail.Stop();
        DeActivateShield();
        body.Velocity *= 0.1f;
        Game.AddPoints(Points);
        Game.InvokeEnemies();
    }
}
