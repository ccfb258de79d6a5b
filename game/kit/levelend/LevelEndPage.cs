/*
 * Builds the object tree that covers a game after a level, switched off until LevelCompleted opens
 * it. One LevelCompleted is shared: it stores the result, Celebration reads it to show or hide
 * parts, and LevelChange acts on the buttons. Both outcomes are built together, with separate
 * babies and buttons, and Celebration switches between them. It finds the parts by path, so a name
 * changed here has to be changed there too.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Veil = Playhouse.Engine.Interface.Group;

namespace Playhouse.Game.Kit;

/// <summary>What lies over a game when its level has ended.</summary>
sealed class LevelEndPage(KitGame game)
{
    public const int Depth = 200;

    /// <summary>
    /// The title reuses this style in a smaller size; the number takes it as it is.
    /// </summary>
    static readonly TextStyle scoreStyle = new(104, Color.White) { ShadowColor = Palette.Ink.Fade(0.6f), ShadowOffset = new(0, 6), ShadowBlur = 2 };


    /// <summary>
    /// The baby hops 34 up and is down again at 0.6 seconds, while its sway from -2 to 2 degrees
    /// and back takes 1.2. Both end as they began, so the loop has no jerk.
    /// </summary>
    static readonly MotionClip bounces = new("Bounces")
    {
        Curves = { { Property.Y, (0, 0), (0.3f, -34), (0.6f, 0) }, { Property.Spin, (0, -2), (0.6f, 2), (1.2f, -2) } },
    };

    /// <summary>
    /// A duck, a leap of 80, and a squash on landing, back at rest by 0.75 seconds. The toys in
    /// Cheers play it at speeds of 1 and 6/7, which keeps them from hopping in step.
    /// </summary>
    static readonly MotionClip hops = new("Hops")
    {
        Curves =
        {
            { Property.Y, (0, 0), (0.08f, 0), (0.3f, -80), (0.52f, 0), (0.75f, 0) },
            {
                Property.Scale, (0, Size(1, 1)), (0.08f, Size(1.1f, 0.86f)), (0.2f, Size(0.95f, 1.07f)), (0.5f, Size(1, 1)),
                (0.58f, Size(1.1f, 0.88f)), (0.75f, Size(1, 1))
            },
        },
    };

    /// <summary>
    /// The same instance goes on the object and to the components that need the result; a second
    /// one would leave them reading a result that is not stored there.
    /// </summary>
    readonly LevelCompleted end = new(game);

    /// <summary>Beams of light that turn behind somebody who has won.</summary>
    public static SceneObject Rays(float y) => new Rays(KitPage.InColumn(0, y, 1500, 1500), Color.White.Fade(0.7f));

    public SceneObject Make()
    {
        // Made before the tree, since the buttons take its methods as their actions.
        var change = new LevelChange(game, end);
        // The two large, breathing buttons are made here because both the panel and the pointing
        // hand need them: the hand points to Next after a win and to Again after a loss.
        var next = Button("Next", "ui/next", change.Next, 0.77f, 0.88f, 330, breathes: true);
        var again = Button("Again", "ui/replay", change.Reload, 0.5f, 0.72f, 400, breathes: true);
        // Being inactive at first matters: Celebration and LevelChange do their work when the
        // object is switched on, and LevelCompleted.Open returns at once if it is active already.
        // The children go from the back to the front, from shade and picture to stand and hand.
        return new("Level end")
        {
            Active = false,
            Components = { KitPage.Column(Depth), end, change, new Celebration(game, end), Sounds() },
            Children =
            {
                new("Shade") { Components = { PageVeil.Make(0.25f), new Veil() } },
                new("Picture") { Components = { new Image { Fit = Fit.Cover, StopsTouches = true }, new Veil(), new CoversWindow() }, Children = { Cheers() } },
                new("Confetti") { Components = { new Confetti() } },
                new("Stand")
                {
                    Components = { new StandAside(game.LastShow) },
                    Children = { new("Baby") { Children = { Baby("Glad", "kit/glad"), Baby("Oops", "kit/oops") } }, Panel(change, next, again) },
                },
                PointingHand.OnMenu(() => end.success ? next : again),
            },
        };
    }

    /// <summary>
    /// Each outcome has its main button large and the other way small: after a win Next measures
    /// 330 and Reload 200, after a loss Again 400 and Next 200. Menu serves both. The picture for a
    /// new group is capped at the last group, so in group 5 of 5 it asks for world 5, not 6;
    /// Celebration sets the picture anew when a group does open.
    /// </summary>
    SceneObject Panel(LevelChange change, SceneObject next, SceneObject again) => new("Panel")
    {
        Components = { KitPage.InColumn(0, 210, 960, 860), new Image("ui/panel") { Edge = 60, EdgeScale = 1.8f }, new PopIn() },
        Children =
        {
            Star(1, 0.2f, 0.235f, 250), Star(2, 0.5f, 0.19f, 310), Star(3, 0.8f, 0.235f, 250), Score(),
            new("New group") { Components = { Place.At(0.12f, 0.52f, 280, 280), new Image(NextWorld) } },
            new("Record") { Components = { Place.At(0.86f, 0.5f, 190, 190), new Image("kit/record") } },
            new("Buttons")
            {
                Components = { new Veil(), new NavigationButtons(game, end) },
                Children =
                {
                    Button("Menu", "ui/levels", change.Menu, 0.16f, 0.9f, 200),
                    new("Won") { Children = { Button("Reload", "ui/replay", change.Reload, 0.42f, 0.9f, 200), next } },
                    new("Lost") { Children = { again, Button("Next", "ui/next", change.Next, 0.84f, 0.9f, 200) } },
                },
            },
        },
    };

    /// <summary>Loaded with the scene, so that a win does not wait for it.</summary>
    string NextWorld => game.Theme.World(Math.Min(game.LevelManager.GetCurrentGroup() + 1, game.Groups.Length));

    /// <summary>
    /// Star sounds start at the moments when Celebration lets the stars land, 0.55, 0.97 and 1.39
    /// seconds, so a change of its timing moves both. The record's sparkle follows at 1.81. The
    /// cheer at 2.8 and the sounds of a loss have fixed times and would have to be moved by hand.
    /// </summary>
    static AudioController Sounds() => new()
    {
        audioController =
        {
            new("effects/party", volume: 0.8f), new("voice/well_done", Celebration.LandsAt(4), volume: 0.7f),
            new("effects/star_1", Celebration.LandsAt(1), AudioController.Star(1)),
            new("effects/star_2", Celebration.LandsAt(2), AudioController.Star(2)),
            new("effects/star_3", Celebration.LandsAt(3), AudioController.Star(3)),
            new("voice/yay_0", 2.8f, AudioController.Star(3), 0.7f),
            new("effects/star_sparkle", Celebration.LandsAt(4), AudioController.NewRecord),
            new("effects/fail_soft", 0, AudioController.GameOver),
            new("voice/aww", 0.55f, AudioController.GameOver, 0.7f), new("voice/try_again", 1.85f, AudioController.GameOver, 0.7f),
        },
    };

    /// <summary>Toys of the game hop for joy beside the baby.</summary>
    SceneObject Cheers() => new("Cheers")
    {
        Children =
        {
            Rays(-380),
            game.Toys.Take(2).Select(static (picture, place) => new SceneObject("Toy")
            {
                Components = { KitPage.InColumn(760 * place - 380, -320, 220, 220), new Image(picture), KitPage.Squeaks(), Loop(hops, 1 - place / 7f) },
            }),
        },
    };

    /// <summary>
    /// Both babies have the same place, so one of them has to be hidden; Celebration sees to that.
    /// The 0.12 seconds let the baby pop in just after the panel.
    /// </summary>
    static SceneObject Baby(string name, string picture) => new(name)
    {
        Components = { KitPage.InColumn(0, -430, 620, 576), new Image(picture), new PopIn { Delay = 0.12f }, Loop(bounces) },
    };

    /// <summary>An empty place and the star that lands there.</summary>
    static IEnumerable<SceneObject> Star(int number, float x, float y, float size) =>
    [
        new("Place " + number) { Components = { Place.At(x, y, size * 0.94f, size * 0.94f), new Image("ui/star_empty") } },
        new("star_" + number) { Components = { Place.At(x, y, size, size), new Image("ui/star") } },
    ];

    /// <summary>
    /// The 0 is a start value: Celebration finds the label under the name Number and writes the
    /// counted score into it. The whole box is hidden after a loss.
    /// </summary>
    static SceneObject Score() => new("Score")
    {
        Components = { Place.At(0.5f, 0.54f, 460, 220), new Box(Palette.Orange) { Radius = 70, Rim = 12 } },
        Children =
        {
            new("Title") { Components = { Place.At(0.5f, 0.21f, 400, 66), new Label("Score:", scoreStyle with { Size = 56, ShadowOffset = new(0, 4) }) } },
            new("Number") { Components = { Place.At(0.5f, 0.61f, 400, 120), new Label("0", scoreStyle) } },
        },
    };

    /// <summary>
    /// The breathing is added after the button is made, and serves to mark the one that is meant to
    /// be pressed. The buttons here share a delay of 0.3 seconds.
    /// </summary>
    static SceneObject Button(string name, string picture, Action action, float x, float y, float size, bool breathes = false)
    {
        var button = new ActionButton(action).With(name, picture, Place.At(x, y, size, size), delay: 0.3f);
        if (breathes) button.Components.Add(Loop(KitPage.Breathes));
        return button;
    }

    /// <summary>The game may stand still meanwhile.</summary>
    static ClipPlayer Loop(MotionClip clip, float speed = 1) => new(clip) { Loops = true, RealTime = true, Speed = speed };

    /// <summary>
    /// Depth keeps a scale of 1, as the pictures stretch in width and height alone.
    /// </summary>
    static Vector3 Size(float width, float height) => new(width, height, 1);
}
