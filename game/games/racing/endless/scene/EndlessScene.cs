/*
 * Holds the building blocks from which a derived scene puts together its run. The scene calls
 * MakeEffects, makes a RunDisplay and a Feel, passes them to Player, and then gives the player to
 * Eye as the camera's target. Whether the Feel has a Jet decides between flying and racing. Player
 * only refers to the effect pools, so the scene also has to put the same ones on a Shelf to have
 * them among its objects.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What the flight and the race share: the player with its effects and sounds, and the camera beside it.</summary>
public abstract class EndlessScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    /// <summary>What differs between the two players.</summary>
    protected sealed record Feel
    {
        public required float Steering { get; init; }
        public required float Lowest { get; init; }
        public required float Highest { get; init; }
        /// <summary>
        /// Used for both directions: 18 becomes a maximum of 18 up and -18 down.
        /// </summary>
        public required float Tilt { get; init; }

        /// <summary>Seconds until the hand shows again how to steer.</summary>
        public required float Patience { get; init; }

        /// <summary>Set for the one that flies.</summary>
        public Particles? Jet { get; init; }
        /// <summary>
        /// Player only tells the control about it. The scene that makes the Feel must also hang it
        /// on the player, and likewise the Feet and an object with the Jet.
        /// </summary>
        public SceneObject? Trail { get; init; }
        public SceneObject? Feet { get; init; }
    }

    protected sealed record EffectSet(Pool End, Pool Pickup, Pool Boost, Pool SlowDown, Pool Shield)
    {
        public Pool[] All => [End, Pickup, Boost, SlowDown, Shield];
    }

    /// <summary>
    /// Makes new pools at each call, so one result has to serve both the player and the shelf.
    /// </summary>
    protected static EffectSet MakeEffects() =>
        new(Effects.End(), Effects.Sparkle(), Effects.Along("Faster", 3, Palette.Yellow, Palette.Orange, 0xFFFFFF),
            Effects.Along("Slower", 1.5f, Palette.Sky, 0xB9A4F0, 0xFFFFFF), Effects.Shield());

    protected static Clip Sound(string name) => Run.Current.Content.Get<Clip>(name);

    protected static SceneObject Shelf(string name, params IEnumerable<Pool> pools)
    {
        var shelf = new SceneObject(name);
        foreach (var pool in pools) shelf.Components.Add(pool);
        return shelf;
    }

    /// <param name="target">Goes along with it.</param>
    protected static SceneObject Eye(Vector3 at, float pitch, float view, string startSound, SceneObject target) => new("Main Camera")
    {
        Position = at,
        Turn = new(pitch, 0, 0),
        Components =
        {
            new Camera { FieldOfView = view, Sky = 0x8CCBEE, Background = 0xDDF3FA }, new Lens(view), new FillsWindow(),
            new AudioSource(startSound), new CameraFollow(target),
        },
    };

    /// <summary>The player without its looks and its shape.</summary>
    protected static SceneObject Player(string name, Feel feel, SceneObject look, SceneObject beam, SceneObject record,
        RunDisplay display, EffectSet effects, GeneratorScript world, string motor)
    {
        // This one answer picks the control's mode, the tag that counts as an obstacle, the jet
        // pack and the kind of sounds.
        var flies = feel.Jet != null;
        // Kinematic at first, so gravity does not pull it until its motion is changed; the control
        // gets this same body as rigid. The locks keep it in the plane of the run and stop physics
        // from turning it.
        var body = new Body { Mass = 0.02f, GravityFactor = 19, Locked = LockedAxes.Z | LockedAxes.Turns, Motion = Motion.Kinematic };
        // With no speed of their own and left in the world, the specks hang in the air about 7
        // units ahead and seem to rush by as the player moves. Their colour starts and ends clear,
        // so none pops up or vanishes suddenly.
        var wind = new Particles
        {
            PlaysAtOnce = false, InWorld = true, Rate = 7, Most = 30, Source = Source.Box,
            SourceSize = new(0.2f, 2.2f, 0.4f), Life = (0.5f, 0.9f), Speed = 0, Size = (0.05f, 0.1f),
            ColorOverLife = [Color.White.Fade(0), Color.White.Fade(0.8f), Color.White.Fade(0)],
        };
        // One object for two uses: the control gets it as Sounds, and its Sources hang under the
        // player.
        var sounds = new RunSounds(motor, flies);
        return new(name)
        {
            Tag = Tags.Player,
            Components =
            {
                body,
                new TwoDEndlessPlayerControl
                {
                    TopDownRacer = !flies, obstacletag = flies ? Tags.Obstacle : Tags.EnemyCar, canGround = true,
                    jetpackForce = feel.Steering, maximumYPosition = feel.Highest, minimumYPosition = feel.Lowest,
                    maximumUpRotation = feel.Tilt, maximumDownRotation = -feel.Tilt,
                    groundCheckTransform = feel.Feet, groundCheckLayerMask = PhysicsWorld.LayerBit(Rooms.GroundLayer),
                    UseJetPack = flies, jet = feel.Jet, Trails = feel.Trail is { } trail ? [trail] : [], extusiasts = [wind],
                    playerdeadspawn = effects.End, PickupEffect = effects.Pickup,
                    BoostEffect = effects.Boost, SlowDownEffect = effects.SlowDown,
                    UndestructableEffect = effects.Shield,
                    Sounds = sounds, TapScreenFeedBack = display.Hint, PlayerRenderer = look, rigid = body,
                },
                new RunResult(display, record),
                world,
                new HeroBabyShoot
                {
                    Lasers = [beam], LaserValueFeedback = display.Energy, LaserFrame = display.EnergyFrame, LaserColor = Color.White,
                    LaserMaximumEnergy = 150, RegenerateMultiplicator = 20, MinusMultiplicator = 70,
                },
                new FingerControl(display.ShootButton),
                new Reminder(display.Hint, new(feel.Patience)),
            },
            Children =
            {
                look,
                beam,
                new("Wind") { Position = new(7, 0, 0), Components = { wind } },
                sounds.Sources,
            },
        };
    }
}
