using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// Why the baby runs: it tiptoes past the sleeping policeman with a treat from the shop, steps on the dog's tail, and off they go.
/// Each city has its own treat.
/// </summary>
static class Intro
{
    const float Seconds = 6;
    const float TreatHeight = 2.05f;
    const float Yelp = 2.3f, Awake = 2.9f, Off = 3.7f; // seconds

    /// <summary>Along the street, from the player's place.</summary>
    const float Ahead = 18;

    static readonly StateMachine sneaking = new()
    {
        States =
        {
            new("Sneak", new MotionClip("carry") { Length = Yelp, Events = { { Yelp - 0.1f, "ChangeAction" }, { Yelp - 0.08f, "DogFuryAnim", "Fury" }, { Yelp - 0.05f, "ActivateBang" } } }) { Loops = false },
            new("Jump", "leap_0") { Loops = false },
            new("Twirl", "leap_1") { Loops = false },
            new("Run", "sprint"),
        },
        Transitions =
        {
            new("Sneak", "Twirl", If.Is("Action", 1)) { ExitTime = 1, Fade = 0.05f },
            new("Sneak", "Jump") { Fade = 0.05f },
            new("Jump", "Run"),
            new("Twirl", "Run"),
        },
    };

    /// <summary>The policeman nods in his sleep, wakes with a leap and runs.</summary>
    static readonly StateMachine napping = new()
    {
        States = { new("Stand"), new("Nap", Nap()) { Loops = false } },
        Transitions = { new("Stand", "Nap", If.Is("AnimInt", 17)) { Fade = 0 } },
    };

    static readonly StateMachine dog = new()
    {
        States =
        {
            new("Sleep", new MotionClip("Sleep")
            {
                Curves =
                {
                    { Property.Scale, (0, new Vector3(1.2f)), (0.6f, new Vector3(1.22f, 1.12f, 1.2f)), (1.2f, new Vector3(1.2f)), (1.8f, new Vector3(1.22f, 1.12f, 1.2f)), (Yelp, new Vector3(1.2f)) },
                    { Property.Turn.On("dog/dog_head"), (0, new Vector3(28, 0, 0)), (Yelp, new Vector3(28, 0, 0)) },
                },
            }) { Loops = false },
            new("Bark", Hops(0)), new("Spin", Hops(360)),
        },
        Transitions = { new("Sleep", "Spin", If.Is("Fury", 1)) { ExitTime = 1, Fade = 0 }, new("Sleep", "Bark") { Fade = 0 } },
    };

    public static (SceneObject Set, SceneObject Choice) Make(MyCharacter player, LevelManager level, SceneObject display, clsAudio[] songs)
    {
        var choice = Choice(level);
        var root = new SceneObject("Intro") { Position = new(0, Street.Surface, Street.Start + Ahead) };
        var sets = new ActivateIntro { NormalIntro = Comic("Normal Intro", "lollipop", songs[0]), ChinaIntro = Comic("China Intro", "dumplings", songs[1]), ItalyIntro = Comic("Italy Intro", "pizza", songs[2]) };
        root.Components.Add(sets);
        root.Children.Add(sets.NormalIntro);
        root.Children.Add(sets.ChinaIntro);
        root.Children.Add(sets.ItalyIntro);
        root.Children.Add(new SceneObject("Intro Camera")
        {
            Position = new(0.2f, 2.3f, -9.5f),
            Turn = new(5, 0, 0),
            Components = { new Camera { Depth = 5, FieldOfView = 40, Near = 0.4f, Far = 170, Background = RunCameras.Air, Sky = RunCameras.Sky } },
        });
        var intro = new LoadMainScene { WaitTime = Seconds, MC = player, root = root, playMode = choice, canvas = display, BabySitterSound = new("voice/ooh") { Volume = 0.45f } };
        return (new("Main Scene Loader") { Components = { intro }, Children = { root } }, choice);
    }

    static SceneObject Comic(string name, string treat, clsAudio song)
    {
        var hound = new SceneObject("Dog") { Position = new(1.1f, 0, 0.6f), Turn = new(0, 250, 0), Components = { new Animator(dog) }, Children = { ModelTree.Read(ChaserFigure.Model, "dog") } };
        var (bang, pow) = (Burst("Bang", "runner/bang", new(1.7f, 1.5f, -1.8f)), Burst("Pow", "runner/pow", new(2.9f, 3.9f, -0.4f)));
        var actions = new EntryAnimation { dogFury = hound.Get<Animator>()!, bangFx = bang, powFx = pow, BangSound = new("effects/explosion_soft") { Volume = 0.7f }, DogRactionSound = new("effects/dog") };
        var baby = GuestBaby.Make(sneaking, "baby/runner");
        baby.Scale = new(0.85f);
        baby.Components.Add(actions);
        var goods = new SceneObject("Treat") { Children = { ModelTree.Read("runner/treats", treat) } };
        var police = ModelTree.Read(ChaserFigure.Model, "chaser");
        return new(name)
        {
            Active = false,
            Components = { new BackGroundMusic { Music = song } },
            Children =
            {
                new("Thief of Sweets") { Position = new(-3.4f, 0, -0.6f), Components = { new BabyIntro { moveSpeed = new(1.4f, 0, 0), Sound = new("voice/mmm_yummy") { Volume = 0.5f } }, new ClipPlayer(wayOff) }, Children = { baby, goods } },
                new("Watchman") { Position = new(2.9f, 0, 1), Turn = new(0, 180, 0), Components = { new Animator(napping), new SetAnimatoreVAlue() }, Children = { police } },
                hound, bang, pow,
            },
        };
    }

    static SceneObject Burst(string name, string picture, Vector3 at) => new(name)
    {
        Active = false,
        Position = at,
        Components = { new Sprite(picture) { Size = new(2.2f) }, new ClipPlayer(new MotionClip(name) { Curves = { { Property.Scale, (0, new Vector3(0.1f)), (0.12f, new Vector3(1.25f)), (0.22f, new Vector3(1)), (0.8f, new Vector3(1.05f)), (0.95f, new Vector3(0)) } } }) },
    };

    /// <summary>The baby crosses the street; then it makes off.</summary>
    static readonly MotionClip wayOff = new("Way off")
    {
        Curves =
        {
            { Property.Turn.On("Baby"), (0, new Vector3(0, -90, 0)), (Off - 0.5f, new Vector3(0, -90, 0)), (Off - 0.3f, new Vector3(0, -180, 0)), (Seconds, new Vector3(0, -180, 0)) },
            { Property.Z.On("Baby"), (0, 0), (Off - 0.3f, 0), (Seconds, 34, Ease.InQuad) },
            { Property.Y.On("Treat"), (0, TreatHeight), (0.25f, TreatHeight + 0.08f), (0.5f, TreatHeight), (Yelp, TreatHeight), (Yelp + 0.4f, 4.4f), (Yelp + 0.8f, TreatHeight), (Seconds, TreatHeight) },
            { Property.Z.On("Treat"), (0, 0), (Off - 0.3f, 0), (Seconds, 34, Ease.InQuad) },
        },
    };

    static MotionClip Nap()
    {
        const string figure = "chaser", head = figure + "/chaser_head";
        var clip = new MotionClip("Nap")
        {
            Curves =
            {
                { Property.Turn.On(head), (0, new Vector3(20, 0, 0)), (0.9f, new Vector3(32, 0, 6)), (1.8f, new Vector3(20, 0, 0)), (Awake - 0.1f, new Vector3(30, 0, 0)), (Awake, new Vector3(-20, 0, 0)), (Off, new Vector3(0, 0, 0)) },
                { Property.Y.On(figure), (0, 0), (Awake, 0), (Awake + 0.15f, 1.1f), (Awake + 0.4f, 0) },
                { Property.Turn.On(figure), (0, new Vector3(0, 0, 0)), (Off, new Vector3(0, 0, 0)), (Off + 0.2f, new Vector3(0, 180, 0)), (Seconds, new Vector3(0, 180, 0)) },
                { Property.Z.On(figure), (0, 0), (Off + 0.3f, 0), (Seconds, -26) },
            },
        };
        return clip;
    }

    static MotionClip Hops(float spin) => new("Hops")
    {
        Curves =
        {
            { Property.Scale, (0, new Vector3(1.2f)) },
            { Property.Y.On("dog"), (0, 0), (0.14f, 0.7f), (0.3f, 0) },
            { Property.Turn.On("dog"), (0, new Vector3(0, 0, 0)), (0.3f, new Vector3(0, spin, 0), Ease.Linear) },
        },
    };

    /// <summary>Four pictures, from a snail's pace to a rocket's. A touch begins the run.</summary>
    static SceneObject Choice(LevelManager level)
    {
        var mode = new GameMode { Order = -4, Level = level };
        var page = new SceneObject("Play Mode")
        {
            Components = { new Canvas(), mode },
            Children = { new("Home") { Components = { new Place(Anchor.TopLeft, 170, 170, 36, 36), new Image("ui/home"), new Button(ZelvoraController.Leave), new PopIn() } } },
        };
        mode.easy = Add(0, "runner/easy");
        mode.medium = Add(1, "runner/medium");
        mode.crazy = Add(2, "runner/crazy");
        mode.superHero = Add(3, "runner/super_hero");
        return page;

        Toggle Add(int number, string picture)
        {
            var toggle = new Toggle { Changed = _ => mode.Choose(number) };
            page.Children.Add(new SceneObject(picture)
            {
                Components = { new Place(Anchor.Bottom, 230, 230, (number - 1.5f) * 270, -40), toggle, new PopIn { Delay = 0.1f * number } },
                Children =
                {
                    new("On") { Components = { new Image("ui/round_yellow") } },
                    new("Off") { Components = { new Image("ui/round_cream") } },
                    new("Picture") { Components = { Place.Fill(34), new Image(picture) } },
                },
            });
            return toggle;
        }
    }
}
