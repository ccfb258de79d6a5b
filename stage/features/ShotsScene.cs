/*
 * Builds a closed room seen flat, in which balls from a pool fly and bounce until the pool needs
 * them. The Cannon's timer takes a ball from the Pool beside it and sets its velocity. Walls and
 * balls lose no speed by bounce or friction, and gravity is off, so that push is the only one a
 * ball gets. The gate in the middle is a trigger: it lets balls through and tells its Counter,
 * which writes the sum into the text below it.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>Fast bodies from a pool: small balls at 45 units a second bounce between thin walls, and a thinner gate counts every passage.</summary>
sealed class ShotsScene : Scene
{
    /// <summary>
    /// At 60 steps a second a ball covers 45 / 60 = 0.75 units a step, over seven times a wall's
    /// thickness, hence Fast on its Body.
    /// </summary>
    const float Speed = 45, Wall = 0.1f;

    /// <summary>
    /// Centred on the origin, so the walls stand at x = -9 and 9 and y = -4.5 and 4.5.
    /// </summary>
    static readonly Vector2 room = new(18, 9);

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Size = 6, Background = 0x2B2470 } } },
        Bar(new(0, room.Y / 2, 0), new(room.X, Wall, 1)),
        Bar(new(0, -room.Y / 2, 0), new(room.X, Wall, 1)),
        Bar(new(room.X / 2, 0, 0), new(Wall, room.Y, 1)),
        Bar(new(-room.X / 2, 0, 0), new(Wall, room.Y, 1)),
        new("Gate")
        {
            Components =
            {
                new BoxCollider { Size = new(0.02f, room.Y, 1), IsTrigger = true },
                new Line { Points = { new(0, -room.Y / 2, 0), new(0, room.Y / 2, 0) }, Width = 0.04f, Color = Palette.Green },
                new Counter(),
            },
            Children = { new("Count") { Position = new(0, 5.2f, 0), Components = { new TextVisual("0", new TextStyle(0.9f, Color.White)) } } },
        },
        new("Cannon") { Components = { new Pool(Ball()) { Stock = 12, Most = 12 }, new Cannon() } },
    ];

    static SceneObject Bar(Vector3 at, Vector3 size) => new("Wall")
    {
        Position = at,
        Components = { new MeshVisual(Toy.Box(size), new Material(0xFFF3DC)), new BoxCollider { Size = size, Bounce = 1, Friction = 0 } },
    };

    static SceneObject Ball() => new("Ball")
    {
        Components =
        {
            new MeshVisual(Toy.Ball(0.3f), new Material(Palette.Yellow)),
            new Trail { Life = 0.15f, Color = Palette.Pink, Glows = true },
            new BallCollider { Radius = 0.15f, Bounce = 1, Friction = 0 },
            new Body { GravityFactor = 0, Fast = true, Locked = LockedAxes.Flat },
        },
    };

    sealed class Cannon : Component
    {
        protected override void Start() => SetTimer(nameof(Shoot), 0, 0.3f);

        void Shoot()
        {
            // The angle lies between -0.5 and 0.5 radians, about 29 degrees either way, so cos
            // stays above 0.87 and each shot goes right, towards the gate.
            var (sin, cos) = MathF.SinCos(Random.NextSingle() - 0.5f);
            // Starts at x = 1 - 9 = -8, one unit inside the left wall. Sine and cosine make a
            // vector of length one, so the speed is 45 at any angle.
            Get<Pool>().Take(new(1 - room.X / 2, 0, 0)).Get<Body>().Velocity = new Vector3(cos, sin, 0) * Speed;
        }
    }

    sealed class Counter : Component
    {
        int passages;

        protected override void TriggerEntered(Collider other) => Object.GetBelow<TextVisual>().Text = (++passages).ToString();
    }
}
