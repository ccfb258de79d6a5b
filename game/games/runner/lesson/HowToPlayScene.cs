/*
 * Builds the lesson scene, in which a baby running along z crosses the trigger "Lesson Begins" and
 * so starts the clip "Lesson". The clip's timed events drive the rest: for each stroke,
 * tutorialScene triggers first the hand's animator and then the baby's. Obstacles and coins are
 * placed by the seconds the baby needs to reach them, so Speed, lesson and road must be changed
 * together. The event at Ends, or the Play button, leads to "Game".
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Before the first run: the baby runs down a street, and a hand shows which stroke brings it past what stands in its way.</summary>
public sealed class HowToPlayScene : Scene
{
    const float Speed = 9; // units a second
    /// <summary>
    /// The baby starts at z = 0 and the trigger stands here; the times in lesson and road count
    /// from this point.
    /// </summary>
    const float Begins = 14; // units along the street

    /// <summary>Seconds from the beginning until the hand moves, and what the baby does a moment later.</summary>
    static readonly (float At, string Stroke)[] lesson = [(0.6f, "Right"), (2.9f, "Up"), (5.1f, "Down"), (7.3f, "Left")];

    /// <summary>
    /// The baby follows the hand by 0.36 seconds, while the hand is still on its way: the stroke at
    /// 0.6 moves the baby at 0.96. Ends has to lie after the last obstacle, at 8.9.
    /// </summary>
    const float Understands = 0.36f, Ends = 10.2f;

    /// <summary>When the baby passes a thing, on which lane.</summary>
    static readonly (string Thing, float At, int Lane)[] road =
    [
        ("normal_wall", 2.1f, 1), ("normal_hurdle", 3.68f, 2), ("normal_bar", 5.9f, 2), ("normal_wall", 8.9f, 2),
        ("normal_hurdle_2", 3.68f, 0), ("normal_bar_2", 5.9f, 3), ("normal_hurdle", 8.9f, 3),
    ];

    /// <summary>
    /// Must stay above the field baby: static fields are initialised in the order in which they are
    /// written, and the clips of baby read both values. Further down, they would still be 0 there.
    /// </summary>
    static readonly float left = Street.Lanes[1], right = Street.Lanes[2];

    /// <summary>The baby's part, on the lane that each stroke leads to.</summary>
    static readonly StateMachine baby = new()
    {
        States =
        {
            new("Run", On("sprint", left)),
            new("To the Right", new MotionClip("swerve_right") { Length = 0.34f, Curves = { { Property.X, (0, left), (0.34f, right) } } }) { Loops = false },
            new("Run Right", On("sprint", right)),
            new("Leap", new MotionClip("leap_0")
            {
                Length = 0.8f,
                Curves = { { Property.X, (0, right) }, { Property.Y, (0, 0), (0.38f, 2.1f, Ease.OutQuad), (0.8f, 0, Ease.InQuad) } },
            }) { Loops = false },
            new("Slide", On("slide", right)),
            new("To the Left", new MotionClip("swerve_left") { Length = 0.34f, Curves = { { Property.X, (0, right), (0.34f, left) } } }) { Loops = false },
            new("Run Left", On("sprint", left)),
        },
        Transitions =
        {
            new("Run", "To the Right", If.Triggered("Right")) { Fade = 0 },
            new("To the Right", "Run Right") { Fade = 0.1f },
            new("Run Right", "Leap", If.Triggered("Up")) { Fade = 0.05f },
            new("Leap", "Run Right") { Fade = 0.1f },
            new("Run Right", "Slide", If.Triggered("Down")) { Fade = 0.08f },
            new("Slide", "Run Right") { ExitTime = 1.6f, Fade = 0.12f },
            new("Run Right", "To the Left", If.Triggered("Left")) { Fade = 0 },
            new("To the Left", "Run Left") { Fade = 0.1f },
        },
    };

    /// <summary>
    /// Rests in "Away", which has no clip. A trigger starts the stroke of the same name, and the
    /// transitions without a condition lead back.
    /// </summary>
    static readonly StateMachine hand = new()
    {
        States = { new("Away"), Stroke("Right", 1, 0), Stroke("Up", 0, -1), Stroke("Down", 0, 1), Stroke("Left", -1, 0) },
        Transitions = { To("Right"), To("Up"), To("Down"), To("Left"), new("Right", "Away"), new("Up", "Away"), new("Down", "Away"), new("Left", "Away") },
    };

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // The animator sits on this child, so lane changes and leaps move the baby within its
        // parent. The parent carries the collider and gets a speed along z only.
        var cat = GuestBaby.Make(baby, "baby/runner");
        Characters.Dress(cat);
        (cat.Scale, cat.Turn) = (new(0.85f), new(0, 180, 0));
        var pointer = new SceneObject("Hand")
        {
            Components = { new Place(Anchor.Center, 300, 300, 70, 60), new Image("ui/hand") { Tint = Color.White.Fade(0) }, new Animator(hand) },
        };
        // One second longer than Ends, so that the last event, at 10.2, falls inside the clip.
        var course = new MotionClip("Lesson") { Length = Ends + 1 };
        foreach (var (at, stroke) in lesson)
        {
            // The events name methods of tutorialScene, which sits on the same object as the clip
            // player; nameof makes a renamed method show up when compiling.
            course.Events.Add(at, nameof(tutorialScene.animateHand), stroke);
            course.Events.Add(at + Understands, nameof(tutorialScene.animateCat), stroke);
        }
        course.Events.Add(Ends, nameof(tutorialScene.GoToScene), "Game");
        // Needs the animators of cat and pointer, so both are made before it. It is kept in a
        // variable because the Play button calls it too.
        var scene = new tutorialScene { cat = cat.Get<Animator>(), hand = pointer.Get<Animator>() };
        var back = new BackToMenu();
        return
        [
            RunnerSound.Make("music/runner_normal"),
            new("CharacterControler")
            {
                Position = new(0, Street.Surface, 0),
                Components =
                {
                    new CapsuleCollider { Height = 2, Radius = 0.5f, Offset = new(0, 1, 0) }, new Body { Motion = Motion.Kinematic },
                    new BabyIntro { moveSpeed = new(0, 0, Speed), Sound = new("voice/whee") { Volume = 0.6f } },
                },
                Children =
                {
                    cat,
                    new("Tutorial Camera")
                    {
                        Position = new(0, 5, -10.5f), Turn = new(15, 0, 0),
                        Components = { Behind(), new Lens(42) },
                    },
                },
            },
            new("Main Camera")
            {
                Position = new(1.6f, Street.Surface + 1.7f, Begins + 3), Turn = new(0, 188, 0),
                Components = { RunCameras.Eye(0), new Lens(40) },
            },
            new("Light")
            {
                Components =
                {
                    new SceneLight
                    {
                        KeyFrom = new(-0.8f, 0.7f, 0.15f), ShadowReach = 50, ShadowsFrom = Quality.Medium,
                        FogStart = 60, FogEnd = 120, Floor = Street.Surface,
                    },
                },
            },
            new("cat_hand_tutorial") { Components = { new ClipPlayer { Clip = course }, scene } },
            new("Lesson Begins")
            {
                Position = new(0, Street.Surface + 1, Begins),
                Components = { new BoxCollider { Size = new(12, 4, 1), IsTrigger = true }, new Tutorial() },
            },
            .. Town(),
            .. road.Select(static plan => Stand(plan.Thing, plan.At, plan.Lane)),
            .. Enumerable.Range(0, 10).Select(static i => Coin(8.2f + i * 0.24f)),
            new("Page")
            {
                Components = { RunScreens.Sheet() },
                Children =
                {
                    pointer,
                    new PictureButton("Back", "ui/back", Anchor.TopLeft, back.Leave),
                    new PictureButton("Play", "ui/play", new Place(Anchor.BottomRight, 230, 230, -40, -36), () => scene.GoToScene("Game")) { Delay = 1 },
                },
            },
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow(), back } },
            new("Zelvora_Orientation") { Components = { new Zelvora_Orientation { orientationType = ZGP_OrientationType.Landscape } } },
        ];
    }

    static Camera Behind()
    {
        // Switched off at first: the main camera, 3 units past the trigger, looks back at the baby
        // coming closer until Tutorial enables this one.
        var camera = RunCameras.Eye(5);
        camera.Enabled = false;
        return camera;
    }

    /// <summary>
    /// Yields one ground and five rows of houses on each side. All of it begins one Frontage.Length
    /// behind the baby's start, since the main camera looks that way.
    /// </summary>
    static IEnumerable<SceneObject> Town()
    {
        const int rows = 5;
        var town = ToyTown.Make();
        yield return new("Ground")
        {
            Position = new(0, Street.Surface, -Frontage.Length),
            Components = { new MeshVisual(town.Ground.Build(rows * Frontage.Length), new Material(), new Material()) { CastsShadow = false } },
        };
        string[] sides = ["homes", "park", "shops", "square", "gardens", "row"];
        for (var i = 0; i < rows; i++)
            foreach (var side in new[] { -1, 1 })
            {
                // Side -1 takes entry i and side 1 entry i + 2, so that different rows face each
                // other: at i = 4 "gardens" stands opposite sides[6 % 6], "homes".
                var row = town.Row(sides[(i + (side + 1)) % sides.Length]);
                var near = (i - 1) * Frontage.Length;
                // The two sides are turned in opposite directions and so extend in opposite
                // directions along z. Side 1 therefore starts at the far end to cover the same
                // stretch.
                row.Position = new(side * Ground.Houses, Street.Surface + Ground.Step, side < 0 ? near : near + Frontage.Length);
                row.Turn = new(0, side * 90, 0);
                yield return row;
            }
    }

    static SceneObject Stand(string thing, float at, int lane)
    {
        var made = Models.Take("runner/props", thing);
        // Turns seconds into distance: the wall at 2.1 stands 2.1 × 9 = 18.9 units past the
        // trigger, at z = 32.9.
        made.Position = new(Street.Lanes[lane], Street.Surface, Begins + at * Speed);
        return made;
    }

    static SceneObject Coin(float at)
    {
        var coin = ModelTree.Read("runner/pickups", "coin");
        // Coins lie on the left lane because the last stroke, at 7.3 + 0.36 = 7.66, brings the
        // baby there before the first coin at 8.2. Steps of 0.24 seconds set them 2.16 units
        // apart.
        coin.Position = new(left, Street.Surface, Begins + at * Speed);
        coin.Components.Add(new ClipPlayer(new MotionClip("Turning") { Curves = { { Property.Turn, Turns.Round(2.4f) } } }) { Loops = true });
        coin.Components.Add(new Taken());
        return coin;
    }

    /// <summary>A coin that the baby runs into is gone.</summary>
    sealed class Taken : Component
    {
        SceneObject? runner;

        /// <summary>
        /// The name has to match the one given in Objects; if nothing is found, the coin stays.
        /// </summary>
        protected override void Start() => runner = Scenes.Find("CharacterControler");

        protected override void Update()
        {
            // Compares z alone, not the lane, and takes the coin half a unit before the baby
            // reaches it. Both objects stand at the top of the scene, so their positions can be
            // compared directly.
            if (runner == null || runner.Position.Z < Object.Position.Z - 0.5f) return;
            Run.Sound.PlayOnce("effects/coin", 0.6f);
            Object.Active = false;
        }
    }

    /// <summary>
    /// The single key holds X on the lane for the whole clip: "To the Right" ends at right, and
    /// "Run Right" keeps the baby there.
    /// </summary>
    static MotionClip On(string clip, float lane) => new(clip) { Curves = { { Property.X, (0, lane) } } };

    /// <summary>
    /// Starts from any state, so a stroke need not wait until the hand is back in "Away".
    /// </summary>
    static Transition To(string stroke) => new(StateMachine.Any, stroke, If.Triggered(stroke)) { Fade = 0 };

    /// <summary>The hand comes, makes its way and goes; y is down.</summary>
    static State Stroke(string name, int x, int y)
    {
        // The hand fades in on the spot until 0.15, crosses from -reach to +reach along its
        // direction until 0.62 and fades out by 0.8. "Up" has y = -1, so it goes from 210 to -210,
        // which is upwards here.
        const float reach = 210, comes = 0.15f, goes = 0.62f, gone = 0.8f;
        return new(name, new MotionClip("Stroke " + name)
        {
            Curves =
            {
                { Property.Alpha, (0, 0), (comes, 1), (goes, 1), (gone, 0) },
                { Property.X, (0, -reach * x), (comes, -reach * x), (goes, reach * x), (gone, reach * x) },
                { Property.Y, (0, -reach * y), (comes, -reach * y), (goes, reach * y), (gone, reach * y) },
            },
        })
        { Loops = false };
    }
}
