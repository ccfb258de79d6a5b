/*
 * Builds the basketball court as one tree of objects and wires its parts together by handing the
 * same instances around. Objects first makes what others refer to (baby, goal, camera, balls,
 * shooter), then hangs the colliders and the goal on the hoop, and at last returns the list of
 * roots. The goal, the shooter and the moods are shared by the crowd, the light, the hints and the
 * canvas, so each is made once and passed on. Display makes the labels and the game over panel and
 * gives them to BasketballGUI, which sits beside the Canvas.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>The court, the baby beside it, and the round's numbers.</summary>
public sealed class BasketScene : Scene
{
    /// <summary>
    /// With 0, 1 or 2 baskets NeedsThrow does not look at the shot's state; from 3 on it also asks
    /// for ShotState.Ready.
    /// </summary>
    const int BasketsToLearn = 3; // baskets until the hand is only seen by those who wait
    const float BallRadius = 0.4f, ModelRadius = 0.45f, View = 47; // degrees

    static readonly TextStyle numbers = new(84), small = new(64);
    static readonly TextStyle shout = new(230, 0xFFFFFF) { Outline = 22, OutlineColor = Palette.Pink };
    static readonly TextStyle gain = new(66) { Outline = 10 };
    static readonly TextStyle result = new(190), praise = new(70, 0xFFFFFF);

    /// <summary>
    /// Each name serves as a state and as the trigger that starts it, so code that triggers an act
    /// has to use exactly this text; the clip beside it may be called something else, as "slam" is
    /// for "Happy_4".
    /// </summary>
    static readonly (string Name, string Clip)[] acts =
    [
        ("action_5", "action_5"), ("Happy_1", "action_6"), ("Happy_2", "action_22"), ("Happy_3", "action_19"), ("Happy_4", "slam"),
        (GoalArea.Fail, "ball_fail"),
    ];

    /// <summary>
    /// Has to stand below acts: static fields are initialised in the order they are written, and
    /// Moves loops over acts, which would still be null if this came first.
    /// </summary>
    static readonly StateMachine moves = Moves();

    public override Orientation Orientation => Orientation.Landscape;
    public override string? Music => "music/basketball";

    public override IEnumerable<SceneObject> Objects()
    {
        var court = Court.Make();
        var baby = GuestBaby.Make(moves, "baby/basket");
        (baby.Position, baby.Turn, baby.Scale) = (new(3.5f, 0, 2.4f), new(0, 22, 0), new(1.05f));
        var stars = Stars();
        // Goal and baby need each other. The goal takes the baby's animator here, so the baby is
        // made before it, and Ticklish joins the baby only afterwards, when goal.Rejoice exists.
        var goal = new GoalArea { psStar = stars, scoreClip = Sound("basket_score"), BabyAnimator = baby.Get<Animator>() };
        baby.Components.Add(new Ticklish(goal.Rejoice));
        var camera = new Camera { FieldOfView = View, Far = 200, Near = 0.5f };
        var spot = new SceneObject("Shot point");
        SceneObject[] balls = [.. new[] { "ball", "beach_ball", "bauble", "star_ball" }.Select(Ball)];
        // Begins disabled and with the first ball in hand; the whole set of balls goes to Moods.
        var shooter = new Shooter { cameraForShooter = camera, ball = balls[0], shotPoint = spot, Enabled = false };
        var hoop = Court.Hoop(court);
        // The half turn about y flips x and z, so a middle at (a, b, c) comes to lie at (-a, b,
        // -c). Taking that off the ring's place puts the middle of GoalHoop exactly on the ring;
        // change the turn and the signs of the vector have to change with it.
        hoop.Children.Add(new("Hoop")
        {
            Turn = new(0, 180, 0), Position = GoalArea.Ring - GoalHoop.Middle * new Vector3(-1, 1, -1),
            Components = { new GoalHoop(), new AudioSource(), new RattlingRing(hoop.Child("ring"), Sound("basket_ring")) },
        });
        // A flat trigger, 0.8 wide and only 0.1 high, hung GoalArea.Below under the ring. Goal
        // sits on the same object as the collider and the net's sound, and the stars hang below it
        // so that they burst from there.
        hoop.Children.Add(new("Goal area")
        {
            Position = GoalArea.Ring - new Vector3(0, GoalArea.Below, 0),
            Components =
            {
                new BoxCollider { Size = new(0.8f, 0.1f, 0.8f), IsTrigger = true }, new AudioSource("effects/net"),
                goal, new SwingingNet(hoop.Child("net")),
            },
            Children = { new("Stars") { Components = { stars } } },
        });
        var (moods, party) = (new Moods(goal, shooter, balls, court), Crowd.Party());
        // PlayClip picks by position: 0 is the tick, 1 the whistle, 2 the end of the round, 3 the
        // party. A new clip belongs at the end, or the numbers that callers pass will mean other
        // sounds. It also plays through the AudioSource of its own object, which is why "Whistle"
        // carries both.
        var sounds = new BasketBallSound(Sound("count_tick"), Sound("whistle"), Sound("basket_over"), Sound("party"));
        var display = Display.Make(shooter, goal, sounds, party);
        // The two hints below take turns: NeedsThrow refuses while the shooter is aiming, and the
        // hand points at the ring only then. Both are given as functions, so they follow the state
        // of play instead of what held when the scene was built. "Spot" lies one ball radius above
        // zero, so a ball centred there just touches height 0.
        return
        [
            new("Main Camera") { Position = new(0, 3, -5.5f), Turn = new(7.5f, 0, 0), Components = { camera, new Lens(View) } },
            new("Light")
            {
                Components =
                {
                    new SceneLight { ShadowReach = 26, FogStart = 40, FogEnd = 120 }, moods,
                    new DaysGoBy(camera, () => moods.Number, Daylight.Day, Daylight.Evening, Daylight.Winter, Daylight.Night),
                },
            },
            court,
            party,
            Crowd.Make(goal, moods, party),
            .. Court.Misses(),
            hoop,
            baby,
            new("Spot") { Position = new(0, BallRadius, 0), Children = { spot } },
            new("Shooter")
            {
                Components = { shooter, new StrokeLesson(() => NeedsThrow(shooter, goal.score) ? (spot.WorldPosition, GoalArea.Ring) : null) },
            },
            new("Hint") { Components = { new PointingHand(() => shooter.IsAiming ? hoop.Child("ring") : null) } },
            new("Whistle") { Components = { new AudioSource(), sounds } },
            display,
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow() } },
        ];
    }

    /// <summary>Beginners are shown how to throw all the time, others only while a ball waits.</summary>
    static bool NeedsThrow(Shooter shooter, int score) =>
        shooter.IsOn && !shooter.IsAiming && (score < BasketsToLearn || shooter.state == ShotState.Ready);

    /// <summary>
    /// Reads from the content of the current run, so it is called while the scene is being built
    /// and not from a static field.
    /// </summary>
    static Clip Sound(string name) => Run.Current.Content.Get<Clip>("effects/" + name);

    static SceneObject Ball(string name)
    {
        var look = ModelTree.Read("basketball/ball", name);
        // Brings the model to the size of its collider: 0.4 / 0.45 shrinks it to about 0.89. Only
        // the look is scaled, as a child, so the collider's radius stays in plain units.
        look.Scale = new(BallRadius / ModelRadius);
        return new("Ball")
        {
            Layer = ShotBall.Waiting,
            Components =
            {
                new BallCollider { Radius = BallRadius, Bounce = 0.3f, Friction = 0.5f },
                new Body { Fast = true, SpinDrag = 0.3f },
                new AudioSource(),
                new ShotBall { colClips = [Sound("basket_bounce_1"), Sound("basket_bounce_2"), Sound("basket_bounce_3")] },
            },
            Children = { look },
        };
    }

    /// <summary>
    /// One burst of 16 stars each time it is played, since it neither starts by itself nor loops.
    /// The stars outlive the 0.2 seconds of the effect: they last 0.7 to 1.2, swell early and
    /// shrink to nothing.
    /// </summary>
    static Particles Stars() => new("ui/star")
    {
        PlaysAtOnce = false, Loops = false, Length = 0.2f, Bursts = [new(0, 16)],
        Source = Source.Circle, SourceSize = new(0.6f), Speed = (2.5f, 5), Gravity = new(0, -5, 0),
        Life = (0.7f, 1.2f), Size = (0.25f, 0.55f), Turn = (0, 360), Spin = (-200, 200), SizeOverLife = [0.4f, 1, 0.9f, 0], ColorOverLife = [Color.White],
    };

    /// <summary>
    /// Idle is the hub: each act can be entered from any state by its trigger, plays once, and has
    /// a way back to idle that asks for no trigger. Six acts thus give seven states and twelve
    /// transitions.
    /// </summary>
    static StateMachine Moves()
    {
        var machine = new StateMachine { States = { new(GuestBaby.Idle, "idle_0") } };
        foreach (var (name, clip) in acts)
        {
            machine.States.Add(new(name, clip) { Loops = false });
            machine.Transitions.Add(new(StateMachine.Any, name, If.Triggered(name)) { Fade = 0.18f });
            machine.Transitions.Add(new(name, GuestBaby.Idle) { Fade = 0.25f });
        }
        return machine;
    }

    /// <summary>What stands on the canvas.</summary>
    static class Display
    {
        public static SceneObject Make(Shooter shooter, GoalArea goal, BasketBallSound sounds, SceneObject party)
        {
            // These same labels go into the tree below and into the fields of BasketballGUI; a
            // second instance in either place would leave the visible text unchanged.
            var (score, time, best) = (new Label("0", numbers), new Label("60", numbers), new Label("", small));
            var (intro, bonus) = (new Label("", shout), new Label("", gain));
            var (final, finalBest, record) = (new Label("", result), new Label("", numbers), new Label("", praise));
            var confetti = new SceneObject("Confetti") { Components = { new Confetti() } };
            var panel = Panel(final, finalBest, record, confetti);
            // Two fields carry something other than their names say: textShotPower is the label in
            // the "Time" pill, and textDirection the one in the "Best" pill.
            var game = new BasketballGUI
            {
                shooter = shooter, goalArea = goal, gameOverPanel = panel, Sounds = sounds, party = party, confetti = confetti,
                introText = intro, bonusText = bonus, textScore = score, textShotPower = time, textDirection = best,
                finalScore = final, finalHighScore = finalBest, newRecord = record,
            };
            return new("Display")
            {
                Components = { new Canvas(), game },
                Children =
                {
                    new Pill("Time", "sliding/clock", time, new(Anchor.TopLeft, 290, 116, 226, 59)),
                    new Pill("Score", "basketball/ball", score, new(Anchor.TopRight, 270, 116, -24, 24)),
                    new Pill("Best", "kit/record", best, new(Anchor.TopRight, 220, 88, -24, 156)) { Color = 0xFFE9B0 },
                    new("Bonus") { Components = { new Place(Anchor.TopLeft, 520, 90, 36, 180), bonus } },
                    new("Intro") { Components = { Place.At(0.5f, 0.26f, 1040, 300), intro } },
                    panel,
                    new HomeButton { Delay = 0.1f },
                },
            };
        }

        static SceneObject Panel(Label final, Label best, Label record, SceneObject confetti)
        {
            // Finds the game by its type, because the panel is built before the BasketballGUI that
            // it has to call.
            var restart = Calls.On<BasketballGUI>(static game => game.PushedResetButton());
            var again = new PictureButton("Again", "ui/replay", Place.At(0.5f, 0.745f, 300, 300), restart) { Delay = 0.1f };
            // The ribbon with the record text hangs on the confetti, not on the sheet, so it comes
            // and goes with the confetti object that BasketballGUI also holds.
            confetti.Children.Add(new("Ribbon")
            {
                Components = { Place.At(0.5f, 0.545f, 700, 104), new Box(Palette.Pink) { Radius = 52 }, record, new PopIn() },
            });
            // Hidden from the start; BasketballGUI holds it as gameOverPanel. The replay button
            // and the hand that points at it are inside, so they stay hidden along with it.
            return new("Game over")
            {
                Active = false,
                Children =
                {
                    new("Sheet")
                    {
                        Components = { Place.At(0.5f, 0.29f, 660, 430), new Box(Palette.Cream) { Radius = 90, Rim = 20 }, new PopIn() },
                        Children =
                        {
                            new("Ball") { Components = { Place.At(0.29f, 0.37f, 220, 220), new Image("basketball/ball") } },
                            new("Score") { Components = { Place.At(0.67f, 0.37f, 380, 240), final } },
                            new("Crown") { Components = { Place.At(0.38f, 0.78f, 120, 120), new Image("kit/record") } },
                            new("Best") { Components = { Place.At(0.62f, 0.78f, 220, 110), best } },
                        },
                    },
                    confetti,
                    again,
                    PointingHand.OnMenu(() => again),
                },
            };
        }
    }
}
