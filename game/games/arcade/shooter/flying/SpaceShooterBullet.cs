using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A bubble that flies straight, may begin to stray, and bursts at the first thing that it can hit.</summary>
public sealed class SpaceShooterBullet : Component
{
    /// <summary>Tags of the ship's bullets and of those of its visitors.</summary>
    public const string Own = "Bullet", Enemies = "EnemyBullet";

    Body body = null!;
    Vector3 ahead, strayTo;
    float age;
    bool spread;

    /// <summary>Seconds until it begins to stray, and how quickly it turns to its new way.</summary>
    public float SpreadDelay { get; init; } = 0.25f;
    public float SpreadAmount { get; init; } = 0.5f;

    public float BulletLifetime { get; init; } = 3;

    /// <summary>Hit points that it takes.</summary>
    public float BulletPower { get; init; } = 1;

    /// <summary>Comes back on the other side of the field.</summary>
    public bool WrapGameBorders { get; init; }

    /// <summary>Units a second.</summary>
    public float BulletSpeed { get; init; } = 3;

    public Clip? AudioDeath { get; init; }

    /// <summary>What is seen when it bursts.</summary>
    public required Burst Pop { get; init; }

    bool IsEnemys => Object.Tag == Enemies;

    public static Vector3 Turned(Vector3 way, float degrees) =>
        Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees)));

    public void Fly(Vector3 ahead)
    {
        this.ahead = ahead;
        body.Velocity = ahead * BulletSpeed;
    }

    protected override void Wake() => body = Get<Body>();

    protected override void SwitchedOn() => (age, spread) = (0, false);

    protected override void PhysicsUpdate()
    {
        age += Time.Delta;
        if (age > BulletLifetime)
        {
            Pool.Return(Object);
            return;
        }
        if (!spread && age > SpreadDelay) (spread, strayTo) = (true, Turned(Vector3.UnitZ, Random.Between(0, 360)));
        if (spread) ahead = Vector3.Normalize(Vector3.Lerp(ahead, strayTo, Time.Delta * SpreadAmount));
        body.Velocity = ahead * BulletSpeed;
        if (WrapGameBorders) GameControllerSCN.Instance.CheckBounds(Object);
    }

    protected override void ContactBegan(Contact contact)
    {
        var other = contact.Object;
        if (!IsOn || !Hits(other.Tag)) return;
        Pop.At(Object.WorldPosition);
        if (AudioDeath != null) SoundSpaceShooterController.Instance.Play(AudioDeath, Random.Between(0.5f, 1), Random.Between(0.5f, 1.5f));
        if (other.Find<Asteroid>() is { } asteroid) asteroid.Hit(BulletPower);
        else if (other.Find<Enemy>() is { } enemy) enemy.Hit(BulletPower);
        else other.Get<Player>().Hit();
        Pool.Return(Object);
    }

    bool Hits(string tag) => tag == Asteroid.Name || tag == (IsEnemys ? Player.Name : Enemy.Name);
}
