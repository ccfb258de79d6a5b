/*
 * Builds the squirrel game's scene as a tree of objects that hold references to one another. The
 * rig lies on the running axis and moves forward. Camera and squirrel are its children, so when
 * Player turns the rig both swing round together, while the track, which is not its child, keeps
 * out of the turn. Track hands its pool of slats to GameManager, and Squirrel builds the figure
 * and whatever Player drives.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>The squirrel's run through the rolled-up forest.</summary>
public sealed class SquirrelScene : Scene
{
    public const string Name = "Vivazazu Dariv";

    /// <summary>Units a second; a turn is due every two.</summary>
    public const float Pace = 0.95f;

    const float Start = 1; // along the way: the first bend can be reached soon, and the burrow goes on for ten seconds
    const float Radius = 4; // from the running axis to the middle of a slat
    const float Glow = 0.6f; // of the slats, which are bright all around
    /// <summary>
    /// Size of a slat's collider. Its top lies half the thickness above the middle, at -4 + 0.25 =
    /// -3.75 from the axis, and the heights of figure and shadow in Squirrel go by that.
    /// </summary>
    static readonly Vector3 slat = new(2.5f, 0.5f, 2 * GameManager.Reach);

    /// <summary>All of them warm and clear, so that none turns brown in the shade or on its way to another: yellow, pink, coral, orchid.</summary>
    static readonly Color[] colors = [0xFFCF45, 0xFF86BC, 0xFF9C98, 0xE09CF9];

    public override Orientation Orientation => Orientation.Landscape;
    public override string? Music => "music/squirrel";

    public override IEnumerable<SceneObject> Objects()
    {
        // Player remembers this place as its beginning and returns here when no slat has held it
        // yet. Player.Landing reckons with the same Pace, 0.95 * 0.32 = 0.304 units a hop, so a
        // speed changed only here would make it wrong.
        var rig = new SceneObject("Rig") { Position = new(0, 0, Start), Components = { new MoveForward { sensitivity = Pace } } };
        var page = new Page();
        var (camera, light) = (new Camera { Near = 0.5f, Far = 72 }, Light());
        rig.Children.Add(new("Main Camera")
        {
            Position = new(0, 0.2f, -0.4f),
            Turn = new(18, 0, 0),
            Components = { camera, new Lens(62) { Narrow = 0.95f }, new FillsWindow() },
        });
        rig.Children.Add(Squirrel(rig));
        return
        [
            rig,
            new("Light") { Components = { light, new Sunshine(rig) } },
            .. Forest.Make(rig, camera, light),
            Butterfly.Make(rig, 11, 0), Butterfly.Make(rig, 17, 2.2f), Butterfly.Make(rig, 24, 4.1f),
            Track(),
            new("Controller") { Components = { new ZelvoraController(), new CanvasManager { Page = page } } },
            page.Make(),
        ];
    }

    /// <summary>
    /// The fog is full at 72, where the camera's Far ends, and Surroundings gives fog and
    /// background one colour, so distant things fade out instead of being cut off.
    /// </summary>
    static SceneLight Light() => new() { ShadowsFrom = Quality.High, Floor = -1000, FogStart = 20, FogEnd = 72 };

    static SceneObject Track()
    {
        // The block hangs Radius below a parent whose origin is on the axis, so turning the parent
        // carries it round. Player needs this pair: it climbs from the collider it hit to
        // AnimationCube, and reads the parent's turn when going on after a fall.
        var block = ModelTree.Read("squirrel/forest", "slat");
        (block.Name, block.Position) = ("Block", new(0, -Radius, 0));
        var visual = block.Get<MeshVisual>();
        visual.Materials = [new() { Glow = Glow }];
        (visual.Far, visual.FarFrom) = (ModelTree.Read("squirrel/forest", "slat_far").Get<MeshVisual>().Mesh, 13);
        block.Components.Add(new BoxCollider { Size = slat });
        var pool = new Pool(new("Slat") { Components = { new AnimationCube { Cube = block } }, Children = { block } }) { Stock = 24 };
        return new("Track") { Components = { pool, new GameManager { colors = colors, Cubes = pool } } };
    }

    static SceneObject Squirrel(SceneObject rig)
    {
        var animator = new Animator(Moves.Machine);
        var figure = ModelTree.Read("squirrel/squirrel");
        figure.Components.Add(animator);
        (figure.Position, figure.Scale) = (new(0, -0.51f, 0), new(1.05f));
        var (stars, splash) = (Stars(), Splash());
        SceneObject check = new("GroundCheck"), ear = new("Ear") { Position = new(0.78f, 1.4f, 0) };
        // Player overwrites this body's position and scale as it hops, falls and lands, so the
        // figure keeps its own offset and scale on the child. At rest the figure's origin is at -3
        // - 0.24 - 0.51 = -3.75, the top of a slat.
        var body = new SceneObject("Sphere") { Position = new(0, Player.Rest, 0), Children = { figure } };
        var shadow = new SceneObject("Shadow")
        {
            Position = new(0, -0.72f, 0), Turn = new(90, 0, 0),
            Components = { new Sprite(Engine.Run.Current.Graphics.SoftDot) { Size = new(1.3f, 1.1f), Tint = new Color(0x3A2A5A).Fade(0.4f) } },
        };
        // Check, ear and shadow stand beside the body, not in it, so a hop does not lift them and
        // the ray for the ground starts equally high throughout. Player fetches the AudioSource
        // from this same object.
        return new("Squirrel")
        {
            Components =
            {
                new AudioSource(),
                new Player
                {
                    groundCheck = check, transformParent = rig, Sphere = body, Ear = ear, Shadow = shadow, Stars = stars, Splash = splash, avatar = animator,
                    soundJump = Engine.Run.Current.Content.Get<Clip>("effects/squirrel_hop"),
                    soundFail = Engine.Run.Current.Content.Get<Clip>("effects/squirrel_fall"),
                    soundSplash = Engine.Run.Current.Content.Get<Clip>("effects/splash"),
                },
            },
            Children =
            {
                check, ear, body, shadow,
                new("Stars") { Position = new(0, -0.3f, -0.6f), Components = { stars } },
                new("Splash") { Position = new(0, -2.2f, 0.6f), Components = { splash } },
            },
        };
    }

    static Particles Splash() => new()
    {
        PlaysAtOnce = false, Loops = false, Length = 0.15f, Bursts = [new(0, 50)], Source = Source.Cone, SourceSize = new(0.7f), Opening = 24,
        Speed = (6, 11), Gravity = new(0, -16, 0), Life = (0.7f, 1.1f), Size = (0.3f, 0.8f),
        Colors = [Color.White, 0xBFEAFF, 0x8FD4FF], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0)],
    };

    /// <summary>They fly up where it lands.</summary>
    static Particles Stars() => new("ui/star")
    {
        PlaysAtOnce = false, Loops = false, Length = 0.1f, Bursts = [new(0, 12)], Source = Source.Circle, SourceSize = new(0.6f), Speed = (3, 5),
        Drag = 3, Life = (0.5f, 0.8f), Size = (0.3f, 0.55f), Turn = (0, 360), Spin = (-200, 200),
        SizeOverLife = [0.4f, 1, 0.9f, 0], ColorOverLife = [Color.White],
    };
}
