/*
 * Builds the comic scene before a run and the page on which the player picks how wild it shall be.
 * Make puts three sets under one root, of which ActivateIntro shows the one for the run's city,
 * and gives the root to a LoadMainScene that removes it when the run begins. Within a set the
 * baby, treat, dog and policeman play separate clips, kept in step by the shared constants Yelp,
 * Awake and Off. The baby's clips also call EntryAnimation by method name, which sets the
 * animators' parameters and shows the bursts.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// Why the baby runs: it tiptoes past the sleeping policeman with a treat from the shop, steps on the dog's tail, and off they go.
/// Each city has its own treat.
/// </summary>
static class Intro
{
    const float Seconds = 6;
    /// <summary>
    /// Yelp ends the sneaking and the dog's sleep, Awake lifts the policeman, Off turns him to run.
    /// GameMode.ChaseBegins holds the same 3.7 as Off in a constant of its own, so a change here
    /// needs one there, or a run could begin before the chase.
    /// </summary>
    const float Yelp = 2.3f, Awake = 2.9f, Off = 3.7f; // seconds
    const float TreatHeight = 2.05f, BabySize = 0.85f, DogSize = 1.2f;

    /// <summary>Along the street, from the player's place.</summary>
    const float Ahead = 18;

    /// <summary>
    /// EntryAnimation draws 0 or 1. The events come 0.1 to 0.05 seconds before Sneak ends, because
    /// "Action" must be set by the time the way out of Sneak is chosen: 1 leads to Twirl, 0 leaves
    /// Jump. Both then go over to Run.
    /// </summary>
    static readonly StateMachine sneaking = new()
    {
        States =
        {
            new("Sneak", new MotionClip("carry")
            {
                Length = Yelp,
                Events =
                {
                    { Yelp - 0.1f, nameof(EntryAnimation.ChangeAction) }, { Yelp - 0.08f, nameof(EntryAnimation.DogFuryAnim), "Fury" },
                    { Yelp - 0.05f, nameof(EntryAnimation.ActivateBang) },
                },
            }) { Loops = false },
            new("Jump", Fright("leap_0")) { Loops = false },
            new("Twirl", Fright("leap_1")) { Loops = false },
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

    /// <summary>The baby crosses the street; then it makes off.</summary>
    static readonly MotionClip wayOff = new("Way off")
    {
        Curves =
        {
            { Property.Turn.On("Baby"), Turns.AboutY((0, -90), (Off - 0.5f, -90), (Off - 0.3f, -180), (Seconds, -180)) },
            { Property.Z.On("Baby"), (0, 0), (Off - 0.3f, 0), (Seconds, 34, Ease.InQuad) },
        },
    };

    /// <summary>The treat flies up in the fright, and comes down on the baby's hands again.</summary>
    static readonly MotionClip tossed = new("Tossed") { Curves = { { Property.Y.On("Goods"), (0, 0), (Yelp, 0), (Yelp + 0.4f, 2.35f), (Yelp + 0.8f, 0) } } };

    /// <summary>The policeman nods in his sleep, wakes with a leap and runs.</summary>
    static readonly StateMachine napping = new()
    {
        States =
        {
            new("Stand"),
            new("Nap", new MotionClip("Nap")
            {
                Curves =
                {
                    { Property.Turn.On("chaser/chaser_head"), Turns.AboutX((0, 20), (0.9f, 32), (1.8f, 20), (Awake - 0.1f, 30), (Awake, -20), (Off, 0)) },
                    { Property.Y.On("chaser"), (0, 0), (Awake, 0), (Awake + 0.15f, 1.1f), (Awake + 0.4f, 0) },
                    { Property.Turn.On("chaser"), Turns.AboutY((0, 0), (Off, 0), (Off + 0.2f, 180), (Seconds, 180)) },
                    { Property.Z.On("chaser"), (0, 0), (Off + 0.3f, 0), (Seconds, -26) },
                },
            }) { Loops = false },
        },
        Transitions = { new("Stand", "Nap", If.Is("AnimInt", 17)) { Fade = 0 } },
    };

    /// <summary>
    /// Sleep has its last key at Yelp, when the baby's Sneak ends too, and "Fury" gets the same
    /// draw as "Action". So a baby that twirls meets a dog that spins, and one that jumps a dog
    /// that barks.
    /// </summary>
    static readonly StateMachine dog = new()
    {
        States =
        {
            new("Sleep", new MotionClip("Sleep")
            {
                Curves =
                {
                    { Property.Turn.On("dog/dog_head"), Turns.AboutX((0, 28), (0.6f, 34), (1.2f, 28), (1.8f, 34), (Yelp, 28)) },
                },
            }) { Loops = false },
            new("Bark", Hops(0)), new("Spin", Hops(360)),
        },
        Transitions = { new("Sleep", "Spin", If.Is("Fury", 1)) { ExitTime = 1, Fade = 0 }, new("Sleep", "Bark") { Fade = 0 } },
    };

    static readonly MotionClip bursting = new("Bursting")
    {
        Curves =
        {
            {
                Property.Scale,
                (0, new Vector3(0.1f)), (0.12f, new Vector3(1.25f)), (0.22f, new Vector3(1)), (0.8f, new Vector3(1.05f)), (0.95f, new Vector3(0))
            },
        },
    };

    /// <param name="songs">By the city's number.</param>
    public static (SceneObject Set, SceneObject Choice) Make(MyCharacter player, LevelManager level, SceneObject display, clsAudio[] songs)
    {
        // Made first, as the loader below needs it. It stays outside the root and is returned by
        // itself; the loader switches it off when the run begins.
        var choice = Choice(level);
        var sets = new ActivateIntro
        {
            NormalIntro = Comic("Normal Intro", "lollipop", songs[0]),
            ChinaIntro = Comic("China Intro", "dumplings", songs[1]),
            ItalyIntro = Comic("Italy Intro", "pizza", songs[2]),
        };
        // The sets are both fields of ActivateIntro and children here. Removing the root takes
        // them and the camera away together.
        var root = new SceneObject("Intro")
        {
            Position = new(0, Street.Surface, Street.Start + Ahead),
            Components = { sets },
            Children =
            {
                sets.NormalIntro, sets.ChinaIntro, sets.ItalyIntro,
                new("Intro Camera")
                {
                    Position = new(0.2f, 2.3f, -9.5f),
                    Turn = new(5, 0, 0),
                    Components = { RunCameras.Eye(5), new Lens(40) },
                },
            },
        };
        var intro = new LoadMainScene
        {
            WaitTime = Seconds, MC = player, root = root, playMode = choice, canvas = display, BabySitterSound = new("effects/runner_sitter"),
        };
        // The loader sits above the root, not in it, so it is not removed along with the scene
        // that it ends.
        return (new("Main Scene Loader") { Components = { intro }, Children = { root } }, choice);
    }

    static SceneObject Comic(string name, string treat, clsAudio song)
    {
        var hound = new SceneObject("Dog")
        {
            Position = new(1.1f, 0, 0.6f), Turn = new(0, 250, 0), Scale = new(DogSize),
            Components = { new Animator(dog) },
            Children = { ModelTree.Read(ChaserFigure.Model, "dog") },
        };
        var (bang, pow) = (Burst("Bang", "runner/bang", new(1.7f, 1.5f, -1.8f)), Burst("Pow", "runner/pow", new(3.1f, 3.6f, -0.4f)));
        var (police, lids) = (ModelTree.Read(ChaserFigure.Model, "chaser"), ModelTree.Read(ChaserFigure.Model, "lids"));
        // Under the head, so that the lids follow its nods.
        police.Child("chaser_head").Children.Add(lids);
        var baby = GuestBaby.Make(sneaking, "baby/runner");
        Characters.Dress(baby);
        baby.Scale = new(BabySize);
        // The baby's scale also shrinks its children, so the height is divided by it: 2.05 / 0.85
        // is about 2.41 within the baby, which gives 2.05 in the scene.
        var hands = new SceneObject("Hands") { Position = new(0, TreatHeight / BabySize, 0) };
        baby.Children.Add(hands);
        var goods = ModelTree.Read("runner/treats", treat);
        // The clip that tosses the treat finds it by this name.
        goods.Name = "Goods";
        // Belongs on the baby itself, since ChangeAction takes the Animator from its own object.
        // EyeOpen holds the policeman's lids: a burst gives them a clear material, so they no
        // longer cover the eyes.
        baby.Components.Add(new EntryAnimation
        {
            dogFury = hound.Get<Animator>(), bangFx = bang, powFx = pow,
            BangSound = new("effects/explosion_soft") { Volume = 0.7f }, DogRactionSound = new("effects/dog"),
            EyeOpen = lids.Find<MeshVisual>(), material = new(Color.Clear),
        });
        return new(name)
        {
            Active = false,
            Components = { new BackGroundMusic { Music = song } },
            Children =
            {
                new("Thief of Sweets")
                {
                    // BabyIntro moves this parent along X while the clip turns and moves the child
                    // "Baby" along Z, so neither overwrites the other. At 1.4 a second from -3.4,
                    // the parent has come to about -0.18 at Yelp.
                    Position = new(-3.4f, 0, -0.6f),
                    Components = { new BabyIntro { moveSpeed = new(1.4f, 0, 0), Sound = new("voice/mmm_yummy") { Volume = 0.9f } }, new ClipPlayer(wayOff) },
                    Children = { baby },
                },
                new("Treat") { Components = { new Chaser { target = hands }, new ClipPlayer(tossed) }, Children = { goods } },
                new("Watchman")
                {
                    Position = new(2.9f, 0, 1), Turn = new(0, 180, 0),
                    Components = { new Animator(napping), new SetAnimatoreVAlue() },
                    Children = { police },
                },
                hound, bang, pow,
            },
        };
    }

    static SceneObject Burst(string name, string picture, Vector3 at) => new(name)
    {
        Active = false,
        Position = at,
        Components = { new Sprite(picture) { Size = new(2.2f) }, new ClipPlayer(bursting) },
    };

    /// <summary>The baby's leap wakes the policeman.</summary>
    static MotionClip Fright(string leap) => new(leap) { Events = { { Awake - Yelp, nameof(EntryAnimation.ActivatePow) } } };

    /// <summary>
    /// One hop takes 0.3 seconds, and spin is the degrees turned in it: 0 for barking on the spot,
    /// 360 for a full turn. The height of 0.7 becomes 0.84 in the scene through DogSize.
    /// </summary>
    static MotionClip Hops(float spin) => new("Hops")
    {
        Curves = { { Property.Y.On("dog"), (0, 0), (0.14f, 0.7f), (0.3f, 0) }, { Property.Turn.On("dog"), Turns.Round(0.3f, spin) } },
    };

    /// <summary>Four toys, from the slowest to the fastest. A touch begins the run.</summary>
    static SceneObject Choice(LevelManager level)
    {
        var page = new SceneObject("Play Mode") { Components = { RunScreens.Sheet() }, Children = { new HomeButton() } };
        // Add hangs a toy on the page as it makes its toggle, so the order here is also the order
        // of the children. The numbers index GameMode's table of modes.
        page.Components.Add(new GameMode
        {
            Order = -4, Level = level,
            easy = Add(0, "runner/easy"), medium = Add(1, "runner/medium"), crazy = Add(2, "runner/crazy"), superHero = Add(3, "runner/super_hero"),
        });
        return page;

        Toggle Add(int number, string picture)
        {
            // The GameMode is still being put together while its toggles are made, so it is looked
            // up at the press.
            var toggle = new Toggle { Changed = _ => Calls.On<GameMode>(mode => mode.Choose(number))() };
            page.Children.Add(new SceneObject(picture)
            {
                Components = { new Place(Anchor.Bottom, 230, 230, (number - 1.5f) * 270, -40), toggle, new PopIn { Delay = 0.1f * number } },
                Children =
                {
                    new("Off") { Components = { new Image("ui/round_cream") } },
                    new("On")
                    {
                        Components = { new Image("ui/round_green") },
                        Children = { new("Star") { Components = { new Place(Anchor.TopRight, 96, 96, 14, -14), new Image("ui/star"), new PopIn() } } },
                    },
                    new("Picture") { Components = { Place.Fill(34), new Image(picture) } },
                },
            });
            return toggle;
        }
    }
}
