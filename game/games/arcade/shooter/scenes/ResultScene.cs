/*
 * Lays out both outcomes of a level at once, one group for a loss and one for success, and passes
 * them to a GameOver together with the buttons, the score and the friends. Toys and babies stand
 * in the world under "Ground", while buttons and score belong to a canvas page. An invisible stage
 * on that page ties the two together: OnPage gives the ground its place and size.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The result of a level: the baby stands on a large sweet and cheers among stars, or is sorry that sweets are left, until it is tickled.</summary>
public sealed class ResultScene : Scene
{
    /// <summary>
    /// States, transitions and the call of Enter in Baby() find each other by these names.
    /// </summary>
    const string Glad = "Glad", Calm = "Calm";
    const float Flow = 0.15f; // seconds from sad to glad

    /// <summary>
    /// Its one state bears the name GuestBaby.Idle but plays "cheer", and with no transitions the
    /// baby has no other state to go to.
    /// </summary>
    static readonly StateMachine cheers = new() { States = { new(GuestBaby.Idle, "cheer") } };

    /// <summary>Who tickles it away from its sorrow sees it glad for a moment, and at ease from then on.</summary>
    static readonly StateMachine isSad = new()
    {
        States = { new(GuestBaby.Idle, "sad"), new(Glad, "cheer"), new(Calm, "idle_0") },
        Transitions = { new(Glad, Calm) },
    };

    /// <summary>What floats round the baby, in units from the middle of the stage.</summary>
    static readonly Vector3[] places = [new(-2.9f, 0, 0.9f), new(2.9f, 0, 1.1f), new(-4.3f, 0, 2.3f), new(4.5f, 0, 2.2f)];

    static readonly (string Kind, Vector3 Place)[] friends = [("cat", new(2, 0, 2.2f)), ("frog", new(-5.1f, 0, 0.4f)), ("mouse", new(5.2f, 0, 0.3f))];

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // Both groups use the same four places, so sweets and stars would lie over each other if
        // both were seen together.
        var lost = new SceneObject("Lost") { Children = { Baby(isSad) } };
        // Zip pairs by position and ends with the shortest list: the doughnut gets the first
        // colour, the cheese the second, and the last two of the six colours stay unused here.
        foreach (var (place, toy, look) in places.Zip(["doughnut", "cheese", "planet", "cookie"], Sweets.Looks))
            lost.Children.Add(At(place, Sweets.Toy(toy, look), 0.6f));
        // Three hearts side by side, at X = -0.6, 0 and 0.6.
        for (var i = -1; i <= 1; i++)
            lost.Children.Add(new("Lost heart")
            {
                Position = new(i * 0.6f, 0, 2.7f), Turn = new(90, 0, 0), Components = { new Sprite("ui/heart") { Size = new(0.55f), Tint = Display.Gone } },
            });
        var complete = new SceneObject("Complete") { Children = { Baby(cheers), new("Confetti") { Components = { new Confetti() } } } };
        foreach (var place in places) complete.Children.Add(At(place, Ships.Floating("star", 1), 0.9f));
        // Made once into an array, because the same guests become children of the group and go to
        // GameOver as Friends.
        SceneObject[] guests = [.. friends.Select(static friend => At(friend.Place, Ships.Floating(friend.Kind, 1), 0.8f))];
        foreach (var guest in guests) complete.Children.Add(guest);
        var beats = new SpringScale { ScaleUpDelay = 0.6f, PulseAmplitude = 0.08f, PulseSpeed = 6 };
        var record = new SceneObject("Best") { Components = { new Place(Anchor.Left, 150, 150, -95, -6), new Image("ui/star"), beats } };
        var retry = SpaceShooterButton.Make("Retry", new(Anchor.BottomLeft, 250, 250, 40, -60), "ui/replay", scene: "")
            .InWide(new Place(Anchor.Bottom, 290, 290, -560, -70));
        var next = SpaceShooterButton.Make("Next level", new(Anchor.BottomRight, 290, 290, -30, -50), "ui/next", scene: "")
            .InWide(new Place(Anchor.Bottom, 330, 330, 560, -60));
        var score = new Digits("Score now", new(Anchor.Center, 524, 130, 0, -5), new(104));
        // OnPage does nothing for a part without an Element, so the stage carries a clear Box to
        // be measured by.
        var stage = new SceneObject("Stage") { Components = { new Place(Anchor.Bottom, 900, 800, 0, 0), new Box(Color.Clear) } };
        // The 5 means that five units of ground fill the height of the stage. At 800 canvas units
        // one unit is 160 of them, so a change of either number resizes baby, toys and hill
        // together.
        var ground = new SceneObject("Ground") { Components = { new OnPage(stage, 5) }, Children = { Space.Lying("hill"), lost, complete } };
        // The hill is meant, so it must stay first among the children above. It lies one unit
        // lower than the baby and the toys.
        ground.Children[0].Position = new(0, -1, -4.6f);
        return
        [
            Space.MainCamera(out _),
            .. Space.Sky(),
            .. Common.Objects(),
            new("Result")
            {
                Components =
                {
                    new GameOver
                    {
                        Lost = lost, LevelComplete = complete, NextLevel = next, RetryButton = retry,
                        Friends = guests, ScoreText = score, Record = record,
                    },
                },
            },
            ground,
            new("Page")
            {
                Components = { new Canvas() },
                Children =
                {
                    stage,
                    new SceneObject("Score")
                    {
                        Components = { new Place(Anchor.Top, 700, 150, 30, 240), new Box(Palette.Cream) { Radius = 75, Rim = 10 }, new SpringScale() },
                        Children = { record, score },
                    }.InWide(new Place(Anchor.Top, 700, 150, 0, 40)),
                    retry, next,
                    SpaceShooterButton.Make("Menu", new(Anchor.TopRight, 170, 170, -32, 32), "ui/levels", scene: MainMenu.SceneName),
                    new HomeButton(),
                    PointingHand.OnMenu(() => next.Active ? next : retry),
                },
            },
        ];
    }

    /// <summary>
    /// Changes the toy that it is given and returns the same one, which lets callers place it
    /// within an expression.
    /// </summary>
    static SceneObject At(Vector3 place, SceneObject toy, float size)
    {
        (toy.Position, toy.Scale) = (place, new(size));
        return toy;
    }

    static SceneObject Baby(StateMachine moves)
    {
        var baby = GuestBaby.Make(moves);
        var animator = baby.Get<Animator>();
        baby.Components.Add(new Ticklish(() =>
        {
            // Both babies get this handler, but only the sad one reacts. It goes to Glad within
            // 0.15 seconds, and the machine's own transition then leads to Calm; another tickle
            // can start that again.
            if (moves == isSad) animator.Enter(Glad, Flow);
        }));
        (baby.Turn, baby.Position, baby.Scale) = (new(90, 0, 0), new(0, 0, -1.7f), new(1.35f));
        return baby;
    }
}
