/*
 * Puts together the rocket, the saucers and the presents from models, particles and rules. In the
 * things that fly by physics, collider, body and rules sit on the root and what is seen hangs
 * below it. Models, shields and particles are made first, because the same instance goes into the
 * tree and to the Player, Enemy or Pickup that works with it. Weapons and bursts come from the
 * caller, so the three saucers share one bullet weapon and one explosion.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The baby's rocket, the visitors' saucers, and the presents that they lose.</summary>
static class Ships
{
    /// <summary>
    /// Used for the bullets' starting point and for the puff, which sits 0.2 further ahead, so the
    /// two move together when this changes.
    /// </summary>
    const float Muzzle = 1.05f; // units from the rocket's middle

    /// <summary>The rocket in the menu.</summary>
    public static SceneObject Waiting()
    {
        // Hull and window are siblings under one Wobble, so the face sways with the rocket.
        var hull = new SceneObject("Ship") { Children = { Space.Lying("rocket") } };
        return new("Rocket") { Children = { new("Look") { Components = { new Wobble() }, Children = { hull, Window(hull) } } } };
    }

    public static SceneObject Rocket(Shots shots, Burst foam, Burst lostHeart, SceneObject marker)
    {
        var flame = new Particles("shooter/bubble")
        {
            InWorld = true, Rate = 26, Most = 60, Source = Source.Point, Speed = (0.1f, 0.5f), Life = (0.35f, 0.7f), Size = (0.24f, 0.46f),
            Colors = [0xFFE27A, 0xFFB06A, 0xFFFFFF], SizeOverLife = [1, 0.2f], DrawOrder = 5,
        };
        // Flame and puff are children of the hull and turn with it: the flame at Z = -0.95 behind,
        // the puff at 1.05 + 0.2 = 1.25 in front.
        var hull = new SceneObject("Ship")
        {
            Turn = new(0, -70, 0), // at first to the left, where there is most room for a sweet
            Children = { Space.Lying("rocket", 0.92f), new("Flame") { Position = new(0, -0.2f, -0.95f), Components = { flame } } },
        };
        var (shield, puff) = (Shield(1.62f, 0xBFE8FF), shots.Puff());
        // Starts inactive. Its bubble has the colour of the first weapon level.
        hull.Children.Add(new("Puff")
        {
            Active = false, Position = new(0, 1.5f, Muzzle + 0.2f), Components = { puff }, Children = { Shots.Bubble(Shots.First, 0.7f) },
        });
        // The body is held at its height and cannot be turned by a bump. The heading is that of
        // the hull, a child that the Player gets as ShipModel.
        return new(Player.Name)
        {
            Tag = Player.Name,
            Layer = Layers.Ship,
            Components =
            {
                new BallCollider { Radius = 0.35f, Friction = 0 },
                new Body { Mass = 6, GravityFactor = 0, Locked = LockedAxes.Y | LockedAxes.Turns },
                new Player
                {
                    Bullets = shots.Levels(), ClickToPickup = true, ShipModel = hull, Shield = shield,
                    Rocket = flame, Explosion = foam, LostHeart = lostHeart, Puff = puff, MoveTo = marker, BulletPoint = Muzzle,
                    AudioDeath = Clip("effects/shooter_lost"), Speed = 0.8f, RotateSpeed = 24,
                },
            },
            Children = { hull, shield, Window(hull) },
        };
    }

    /// <summary>
    /// Starts inactive. Rocket() hands it to the Player without making it a child, so the level
    /// must list it too; hanging apart, it is not carried along by the ship.
    /// </summary>
    public static SceneObject Marker()
    {
        var marker = Space.Lying("target", 1.1f);
        return new("Move to") { Active = false, Children = { marker } };
    }

    /// <summary>Frogs are slow and tough, cats dart about, mice shoot often.</summary>
    public static SceneObject[] Visitors(Weapon bullet, Burst explosion) =>
    [
        Saucer("frog", bullet, explosion, strength: 4, speed: 1.3f, every: 4.5f, points: 1000),
        Saucer("cat", bullet, explosion, strength: 3, speed: 2.4f, every: 4, points: 1000),
        Saucer("mouse", bullet, explosion, strength: 3, speed: 1.8f, every: 3, points: 1500),
    ];

    public static SceneObject Present()
    {
        // The sounds below stand in the same order, star, bolt, heart; a new kind needs its entry
        // at the same position in both.
        SceneObject[] models = [Floating("star", 0.72f), Floating("bolt", 0.78f), Floating("heart", 0.74f)];
        var present = new SceneObject("Pickup")
        {
            Components =
            {
                new Pickup { Models = models, Sounds = [Clip("effects/shooter_star"), Clip("effects/shooter_bolt"), Clip("effects/shooter_heart")] },
            },
        };
        // A present holds the three models at once, so one pool serves for all kinds. Being in
        // Models alone would not put them into the tree.
        foreach (var model in models) present.Children.Add(model);
        return present;
    }

    /// <summary>
    /// Callers hang it beside the hull, not in it: the face reads the hull's heading but does not
    /// turn with it.
    /// </summary>
    static SceneObject Window(SceneObject hull) => new("Porthole") { Position = new(0, 0.62f, 0), Turn = new(90, 0, 0), Components = { new Porthole(hull) } };

    /// <summary>
    /// The size goes to the inner toy and leaves the outer scale to the caller: the result page
    /// takes a star of size 1 and scales the whole to 0.9.
    /// </summary>
    public static SceneObject Floating(string toy, float size) => new(toy) { Components = { new Wobble() }, Children = { Space.Lying(toy, size) } };

    static SceneObject Saucer(string kind, Weapon bullet, Burst explosion, float strength, float speed, float every, int points)
    {
        var model = new SceneObject("Saucer") { Components = { new Wobble() }, Children = { Space.Lying(kind) } };
        var shield = Shield(1.9f, 0xFFD0E8);
        var trail = new Particles("shooter/bubble")
        {
            InWorld = true, Rate = 9, Most = 30, Source = Source.Ball, SourceSize = new(0.8f), Speed = (0, 0.2f), Life = (0.8f, 1.4f), Size = (0.14f, 0.32f),
            Colors = [0xFFD0E8, 0xFFFFFF, 0xD8C8FF], SizeOverLife = [1, 0.2f], DrawOrder = 5,
        };
        // With a mass of 500 against the rocket's 6, a bump hardly moves a saucer. Unlike the
        // rocket it may turn about Y, and RotateBackForce is set for that.
        return new(kind)
        {
            Tag = Enemy.Name,
            Layer = Layers.Enemies,
            Components =
            {
                new BallCollider { Radius = 0.9f, Friction = 0 },
                new Body { Mass = 500, GravityFactor = 0, Locked = LockedAxes.Y | LockedAxes.TurnX | LockedAxes.TurnZ },
                new Enemy
                {
                    Strength = strength, MaxSpeed = speed, ShootEverySecond = every, Points = points, Model = model, Trail = trail,
                    Shield = shield, Explosion = explosion, Bullet = bullet,
                    RotateBackForce = 40_000, Sound = Clip("effects/shooter_saucer"),
                },
            },
            Children = { model, new("Trail") { Position = new(0, -0.5f, 0), Components = { trail } }, shield },
        };
    }

    /// <summary>A large bubble around a ship.</summary>
    static SceneObject Shield(float size, Color color) => new("Shield")
    {
        Position = new(0, 0.8f, 0), Turn = new(90, 0, 0),
        Components = { new Sprite("shooter/shield") { Size = new Vector2(size * 1.3f), Tint = color.Fade(0.9f), DrawOrder = 30 } },
    };

    /// <summary>
    /// Needs a running engine with its content, so ships cannot be built before that.
    /// </summary>
    static Clip Clip(string name) => Engine.Run.Current.Content.Get<Clip>(name);
}
