/*
 * Builds the page shown when the game is over: a panel with score and two choices, a laughing baby
 * and confetti. It is made inactive and appears when switched on; HoldsTime belongs to it, so it
 * goes on and off with the page. The baby has a layer of its own, which FieldLayers leaves out for
 * the field's camera.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The page at the end: the baby is back and laughs. Game time stands still meanwhile.</summary>
static class OverPage
{
    /// <summary>
    /// Given to Showcase.Make and cleared in FieldLayers; both must use the same number, or the
    /// field's camera would draw this baby too.
    /// </summary>
    const int Layer = 9;

    /// <summary>
    /// One state without transitions: it bears the idle name but plays the laughing action.
    /// </summary>
    static readonly StateMachine laughing = new() { States = { new(GuestBaby.Idle, "action_5") } };

    /// <summary>What the camera of the field sees: all but this page's baby.</summary>
    public static uint FieldLayers => ~(1u << Layer);

    public static SceneObject Make(Label score, Action restart, Action mainMenu)
    {
        var baby = GuestBaby.Make(laughing);
        // Game time is held while the page is open, so the animator has to run on real time to
        // move at all.
        baby.Get<Animator>().RealTime = true;
        var canvas = new Canvas { Depth = 110 };
        // Kept in a variable because the panel shows it and the pointing hand has to find the same
        // button.
        var again = Choice("Restart", "ui/replay", 200, restart);
        return new("Game over")
        {
            Active = false,
            Components = { new HoldsTime() },
            Children =
            {
                new("Page")
                {
                    Components = { canvas },
                    Children =
                    {
                        new("Panel")
                        {
                            Components = { new Place(Anchor.Center, 900, 920), new Image("ui/panel") { Edge = 60 }, new PopIn() },
                            Children =
                            {
                                new Rays(new(Anchor.Center, 760, 760, 0, -60), Palette.Yellow.Fade(0.45f)),
                                new("Star") { Components = { new Place(Anchor.Top, 130, 130, -150, 22), new Image("ui/star"), new PopIn { Delay = 0.15f } } },
                                new("Score") { Components = { new Place(Anchor.Top, 300, 110, 70, 32), score } },
                                again,
                                Choice("Main menu", "ui/home", -200, mainMenu),
                            },
                        },
                        PointingHand.OnMenu(() => again, patience: 3),
                    },
                },
                Showcase.Make(canvas, baby, at: new(0, 162), metre: 180, Layer),
                new("Confetti") { Components = { new Confetti() } },
            },
        };
    }

    /// <summary>
    /// Both buttons hang at the bottom of the panel, x to either side of its middle: 200 for
    /// restart, -200 for the menu. They wait 0.25 s, a little after the star's 0.15 s.
    /// </summary>
    static PictureButton Choice(string name, string picture, float x, Action press) =>
        new(name, picture, new Place(Anchor.Bottom, 220, 220, x, -36), press) { Delay = 0.25f };
}
