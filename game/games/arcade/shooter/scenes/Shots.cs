using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Bubbles of all kinds, and the weapons that blow them.</summary>
sealed class Shots(Burst burst)
{
    /// <summary>The colour of the ship's first bubbles.</summary>
    public static readonly Color First = 0xFFD93B;

    readonly Clip pop = Clip("effects/pop_small");
    readonly List<SceneObject> pools = [];

    /// <summary>They hang in the scene.</summary>
    public IReadOnlyList<SceneObject> Pools => pools;

    /// <summary>
    /// The ship's weapon levels: more and larger bubbles each time, wider apart. They come back from the other side, so that hardly one is blown in vain.
    /// </summary>
    public Weapon[] Levels() =>
    [
        new(Bubbles("Bubble 1", First, 0.5f, 11, 1.6f, 20, pops: true), 0.25f, Sound(1), new Barrel()),
        new(Bubbles("Bubble 2", 0xA6FFDC, 0.62f, 11.5f, 2.1f, 24, pops: true), 0.23f, Sound(2), new Barrel()),
        new(Bubbles("Bubble 3", 0xFFC98A, 0.56f, 11.5f, 1.6f, 40), 0.22f, Sound(3), new Barrel(-0.26f), new Barrel(0.26f)),
        new(Bubbles("Bubble 4", 0xFFA9CE, 0.6f, 11.5f, 1.6f, 64), 0.21f, Sound(4), new Barrel(), new Barrel(-0.2f, -11), new Barrel(0.2f, 11)),
        new(Bubbles("Bubble 5", 0xFFFFFF, 0.68f, 12, 2.1f, 80), 0.2f, Sound(5), new Barrel(), new Barrel(-0.25f, -13, 3), new Barrel(0.25f, 13, 3)),
        new(Bubbles("Bubble 6", 0xFFD95A, 0.76f, 12, 2.4f, 110), 0.16f, Sound(6),
            new Barrel(), new Barrel(-0.3f, -9, 2), new Barrel(0.3f, 9, 2), new Barrel(-0.4f, -20, 4), new Barrel(0.4f, 20, 4)),
    ];

    /// <summary>At the rocket's muzzle, for taps.</summary>
    public Puff Puff() => new(burst, pop);

    /// <summary>What visitors blow: raspberry bubbles, slow enough to get out of their way.</summary>
    public Weapon Raspberries()
    {
        var pool = Pool("Raspberry", new("Enemy raspberry")
        {
            Tag = SpaceShooterBullet.Enemies,
            Layer = Layers.EnemyBullets,
            Components =
            {
                new BallCollider { Radius = 0.2f }, Flying(),
                new SpaceShooterBullet { Pop = burst, AudioDeath = pop, BulletSpeed = 3.2f, BulletLifetime = 5, SpreadDelay = 9 },
            },
            Children = { Look("raspberry", Color.White, 0.72f) },
        }, 12);
        return new(pool, 1, Clip("effects/shooter_raspberry"), new Barrel(RandomRotationOffset: 12));
    }

    /// <param name="pops">It is heard when it bursts, and flies long. Many at once would take the channels from all other sounds, and fill the sky.</param>
    Pool Bubbles(string name, Color color, float size, float speed, float power, int count, bool pops = false) => Pool(name, new(name)
    {
        Tag = SpaceShooterBullet.Own,
        Layer = Layers.Bullets,
        Components =
        {
            new BallCollider { Radius = size * 0.4f }, Flying(),
            new SpaceShooterBullet
            {
                Pop = burst, AudioDeath = pops ? pop : null, BulletSpeed = speed, BulletPower = power, BulletLifetime = pops ? 2.8f : 1.5f,
                SpreadDelay = 0.5f, SpreadAmount = 0.35f, WrapGameBorders = true,
            },
        },
        Children = { Bubble(color, size) },
    }, count);

    Pool Pool(string name, SceneObject template, int count)
    {
        var pool = new Pool(template) { Stock = count, Most = count };
        pools.Add(new(name + "s") { Components = { pool } });
        return pool;
    }

    static Body Flying() => new() { Mass = 0.3f, GravityFactor = 0, Locked = LockedAxes.Y | LockedAxes.Turns };

    /// <summary>A full one; it flies below sweets and presents and hides none.</summary>
    public static SceneObject Bubble(Color color, float size) => new("Bubble")
    {
        Children = { Look("shot", color, size, -1, 19), Look("bubble", Color.White, size * 1.06f, -1) },
    };

    static SceneObject Look(string picture, Color color, float size, float height = 0, int order = 20) => new("Look")
    {
        Position = new(0, height, 0), Turn = new(90, 0, 0),
        Components = { new Sprite("shooter/" + picture) { Size = new Vector2(size), Tint = color, DrawOrder = order } },
    };

    static Clip Sound(int level) => Clip($"effects/shooter_shot_{level}");

    static Clip Clip(string name) => Engine.Run.Current.Content.Get<Clip>(name);
}
