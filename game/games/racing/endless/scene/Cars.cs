/*
 * Makes a pool for each kind of toy car. Make builds the plain car as nested objects: the root
 * carries collider, body and driving, Upright lifts the model off the lying road, Look is handed
 * to the control, and the innermost shape is turned and rocks. Police takes a car from Make,
 * reaches into that nesting to add lamps and a siren, and puts PoliceControl on top.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>The toy cars that share the road with the player.</summary>
static class Cars
{
    const string Model = "endless/cars";
    const float Width = 1;
    const float HitWidth = 0.7f, HitLength = 1.65f, LongHit = 2.25f; // less than the car, so that a near miss is one

    static readonly string[] toys = ["taxi", "strawberry", "melon", "cheese", "ice", "bus", "frog", "cow"], police = ["police car", "police van"];

    /// <summary>
    /// Sinks to 0.965 in height while it widens to 1.015, and ends on the scale it began with, so
    /// the loop has no jump.
    /// </summary>
    static readonly MotionClip rocking = new("Rocking")
    {
        Curves = { { Property.Scale, (0, Vector3.One), (0.17f, new Vector3(1.015f, 0.965f, 1.015f)), (0.34f, Vector3.One) } },
    };

    /// <summary>
    /// Finds its objects by the names red and blue, which Police gives to the lights; they change
    /// places at 0.3 seconds and again at 0.6.
    /// </summary>
    static readonly MotionClip blinking = new("Blink")
    {
        Curves = { { Property.Shown.On("red"), (0, 1), (0.3f, 0), (0.6f, 1) }, { Property.Shown.On("blue"), (0, 0), (0.3f, 1), (0.6f, 0) } },
    };

    /// <summary>Light in the air around a lamp.</summary>
    static readonly Paint halo = new("""
        void paint(inout Surface s)
        {
            float middle = abs(dot(s.normal, normalize(eye.xyz - s.world)));
            s.opacity *= middle * middle * middle;
            s.glow = 1;
        }
        """);

    /// <summary>
    /// The list is filled at once, so the models are read during this call, and going through the
    /// result twice gives the same pools.
    /// </summary>
    public static IEnumerable<Pool> All() =>
        [.. toys.Select(static name => new Pool(Make(name)) { Stock = 3 }), .. police.Select(static name => new Pool(Police(name)) { Stock = 2 })];

    /// <summary>Stands on the road, which lies: models look towards -z and have y above them.</summary>
    public static SceneObject Upright(SceneObject thing) => new("Upright") { Turn = new(-90, 0, 0), Children = { thing } };

    static SceneObject Make(string name)
    {
        var shape = ModelTree.Read(Model, name);
        // Turns a nose that looks towards -z to +x, along the road; the turn of Upright is about x
        // and leaves that as it is.
        shape.Turn = new(0, -90, 0);
        shape.Components.Add(new ClipPlayer(rocking) { Loops = true });
        var look = new SceneObject("Look") { Children = { shape } };
        return new(name)
        {
            Tag = Tags.EnemyCar,
            Components =
            {
                new BoxCollider { Size = new(name == "bus" ? LongHit : HitLength, HitWidth, 1), Offset = new(0, 0, -0.5f), IsTrigger = true },
                new Body { Motion = Motion.Kinematic },
                new ParallaxScroll { car = true, minimumCarSpeed = 2, maximumCarSpeed = 3.5f, DistanceToDestroy = TrafficScene.SetsOff + 5 },
                new enemycarcontrol(look)
                {
                    jetpackForce = 0.2f, maximumUpRotation = 10, maximumDownRotation = -10, minimumYPosition = -2, maximumYPosition = -0.4f,
                    MinimumYPositionOpposite = 1, MaximumYPositionOpposite = 3, // near the middle, which would else be safe for ever
                },
            },
            Children = { Upright(look) },
        };
    }

    static SceneObject Police(string name)
    {
        var car = Make(name);
        // Goes down through Upright and Look to the shape by place. Another level in Make, or a
        // child put before these, would hang the lamps on the wrong object.
        var shape = car.Children[0].Children[0].Children[0];
        var siren = new AudioSource("effects/endless_siren_loop") { Loop = true, PlayOnStart = true, Volume = 0.3f };
        var lights = new SceneObject("Siren") { Active = false, Components = { new ClipPlayer(blinking) { Loops = true }, siren } };
        foreach (var (side, x, color) in new[] { ("red", -0.19f, new Color(0xFF3048)), ("blue", 0.19f, new Color(0x2F80FF)) })
        {
            // The lamp itself stays on the car, while its light goes under the Siren object and
            // shows only when that is active.
            shape.Children.Add(ModelTree.Read(Model, $"{name} {side}"));
            var light = ModelTree.Read(Model, $"{name} {side} light");
            light.Name = side;
            light.Children.Add(new("Halo")
            {
                Position = new(x, 1.1f, 0),
                Components = { new MeshVisual(Toy.Ball(1.1f), new Material(color.Fade(0.85f)) { Paint = halo, Glow = 1 }) { CastsShadow = false } },
            });
            lights.Children.Add(light);
        }
        shape.Children.Add(lights);
        var (left, right) = (TrafficScene.Side("Left", Width / 2 + 0.05f), TrafficScene.Side("Right", -Width / 2 - 0.05f));
        car.Children.Add(left);
        car.Children.Add(right);
        car.Components.Add(new PoliceControl
        {
            SireneLights = lights, RayL = left, RayR = right, raydistance = 1.3f, scrollcontol = car.Get<ParallaxScroll>(),
        });
        return car;
    }
}
