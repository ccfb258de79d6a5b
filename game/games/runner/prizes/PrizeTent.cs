using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The striped tent in which everything is won. Its round stage is the middle.</summary>
static class PrizeTent
{
    public const string Model = "runner/prizes";

    /// <summary>Height of the round stage.</summary>
    public const float Stage = 0.42f;

    const float LooksOn = -20; // degrees towards the stage

    /// <summary>In the scene of the run: behind its start, where nobody comes.</summary>
    public static readonly Vector3 BehindTheRun = new(0, 0, -400);

    static readonly StateMachine moves = new()
    {
        States = { new(GuestBaby.Idle, "idle_0"), new("Dance", "dance_2"), new("Cheer", "cheer") { Loops = false }, new("Sad", "sad") { Loops = false } },
        Transitions =
        {
            new(StateMachine.Any, "Cheer", If.Triggered("Won")),
            new(StateMachine.Any, "Sad", If.Triggered("Lost")),
            new(GuestBaby.Idle, "Dance", If.On("Waiting")),
            new("Dance", GuestBaby.Idle, If.Off("Waiting")),
            new("Cheer", GuestBaby.Idle),
            new("Sad", GuestBaby.Idle),
        },
    };

    public static SceneObject Make()
    {
        var cloth = Models.Take(Model, "tent");
        // Light comes through it.
        foreach (var part in cloth.AllBelow<MeshVisual>(alsoInactive: true)) part.CastsShadow = false;
        return new("Tent") { Children = { cloth, Models.Take(Model, "ring") } };
    }

    /// <summary>Looks on from beside the stage.</summary>
    public static SceneObject Baby(Vector3 at)
    {
        var baby = GuestBaby.Make(moves);
        Characters.Dress(baby);
        (baby.Position, baby.Turn) = (at, new(0, LooksOn, 0));
        baby.Children.Add(RoundShadow.Make(at.Y));
        return baby;
    }

    /// <summary>For a page on which something is opened: the baby beside the stage's middle, and the prize that appears there.</summary>
    public static (SceneObject Baby, SceneObject Prize) BabyWithPrize(IEnumerable<PrizeCounter> counters)
    {
        var baby = Baby(new(-3.4f, Stage, -0.6f));
        var prize = PrizeStand.Make(baby.Get<Animator>(), counters);
        (prize.Position, prize.Scale) = (new(0, 3.15f, -1.6f), new(1.2f));
        return (baby, prize);
    }

    /// <summary>Rains once it is switched on.</summary>
    public static SceneObject Party() => new("Party") { Active = false, Components = { new Confetti() } };

    /// <summary>Sees the whole stage.</summary>
    /// <param name="down">Degrees.</param>
    public static SceneObject Camera(float down) => Camera(new(0, 3.5f, -11.5f), 36, down);

    /// <summary>Sees the stage from a point before it. Nothing else is drawn meanwhile.</summary>
    public static SceneObject Camera(Vector3 at, float view, float down = 0) => new("Tent Camera")
    {
        Position = at,
        Turn = new(down, 0, 0),
        Components = { new Camera { Depth = 8, Near = 1, Far = 60, Background = 0xFFE9EF }, new Lens(view) },
    };

    /// <summary>A hand that taps at the middle of the stage, for a page over the tent.</summary>
    public static SceneObject TapHint()
    {
        var there = new SceneObject("There") { Components = { Place.At(0.54f, 0.66f, 10, 10), new Group() } };
        return new("Tap Hint") { Active = false, Children = { there, new("Hand") { Components = { new PointingHand(() => there) } } } };
    }

    /// <summary>Leads on from a prize, once it is switched on.</summary>
    public static SceneObject WayOn(string name, Action goOn)
    {
        var button = new PictureButton(name, "ui/next", new Place(Anchor.BottomRight, 280, 280, -50, -40), goOn) { Delay = 0.4f };
        return new("Way On")
        {
            Active = false,
            Children = { RunScreens.Anywhere(goOn), button, new("Hand") { Components = { new PointingHand(() => button) } } },
        };
    }

    /// <summary>For scenes that take place in the tent.</summary>
    public static SceneObject Light() => new("Light") { Components = { new SceneLight { ShadowReach = 30, ShadowsFrom = Quality.Medium } } };
}
