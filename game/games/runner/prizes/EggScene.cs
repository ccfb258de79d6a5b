/*
 * Builds the scene in which a painted egg hatches and pays out a prize. When the Tap trigger is
 * set, the state machine goes from Waiting to Hatching, whose event calls Egg.BoxOPen. That
 * switches on the Egg Prize panel, and its EnableDisableObjecs shows the party and the Next
 * button, draws a prize, adds it to the player's counter and has the PrizeStand present it. Next,
 * the Back button and the back key leave through the same BackToMenu.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The egg surprise of the runner's menu: a large prize in a painted egg.</summary>
public sealed class EggScene : Scene
{
    /// <summary>
    /// The shaking ends at 0.46 s; until then the top is held at its height of 1.612, and from
    /// there it flies off until 1.35 s. The event at 0.56 s brings the prize while the top is still
    /// in the air.
    /// </summary>
    static readonly StateMachine hatching = new()
    {
        States =
        {
            new("Waiting", new MotionClip("Waiting")
            {
                Curves =
                {
                    { Property.Spin, (0, 0), (0.7f, 0), (0.8f, 7), (0.95f, -7), (1.1f, 6), (1.25f, -4), (1.4f, 0), (2, 0) },
                    { Property.Scale, (0, new Vector3(1)), (0.35f, new Vector3(1.03f, 0.97f, 1.03f)), (0.7f, new Vector3(1)), (2, new Vector3(1)) },
                },
            }),
            new("Hatching", new MotionClip("Hatching")
            {
                Curves =
                {
                    { Property.Spin, (0, 0), (0.08f, 9), (0.18f, -9), (0.28f, 9), (0.38f, -9), (0.46f, 0) },
                    {
                        Property.Scale,
                        (0, new Vector3(1)), (0.46f, new Vector3(1.08f, 0.88f, 1.08f)), (0.6f, new Vector3(0.95f, 1.06f, 0.95f)),
                        (0.75f, new Vector3(1))
                    },
                    {
                        Property.Position.On("egg_top"), (0, new Vector3(0, 1.612f, 0)), (0.46f, new Vector3(0, 1.612f, 0)),
                        (0.85f, new Vector3(1.6f, 3.6f, 0.5f), Ease.OutQuad), (1.35f, new Vector3(2.55f, 0.35f, 0.9f), Ease.InQuad)
                    },
                    { Property.Spin.On("egg_top"), (0, 0), (0.46f, 0), (1.35f, -200) },
                },
                Events = { { 0.56f, nameof(Egg.BoxOPen) } },
            })
            { Loops = false },
        },
        Transitions = { new("Waiting", "Hatching", If.Triggered("Tap")) { Fade = 0.05f } },
    };

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // The stand gets a toy for each counter that the egg can draw from, because
        // PrizeStand.Show looks the toy up by counter and fails on a missing one.
        var (baby, prize) = PrizeTent.BabyWithPrize(EnableDisableObjecs.EggCounters);
        var back = new BackToMenu();
        var wayOn = PrizeTent.WayOn("Next", back.Leave);
        var party = PrizeTent.Party();
        // isEggGift makes the panel draw one of eleven numbers: 0 to 5 are coin amounts, 6 to 10
        // are pieces, so 7 gives karts.
        var reward = new EnableDisableObjecs { Stand = prize.Get<PrizeStand>(), isEggGift = true, EnableObject = { party, wayOn } };
        // The prize panel starts inactive, as switching it on is what pays out; active from the
        // start, it would give the prize before the egg had hatched.
        var egg = new Egg
        {
            LoadSound = new("effects/spawn"), TapSound = new("effects/candy_tap"), TapToStart = PrizeTent.TapHint(),
            Prize = new("Egg Prize") { Active = false, Components = { reward } },
        };
        var shell = Models.Take(PrizeTent.Model, "egg");
        shell.Name = "Egg";
        shell.Components.Add(new Animator(hatching));
        shell.Components.Add(egg);
        var nest = Models.Take(PrizeTent.Model, "nest");
        (shell.Position, nest.Position) = (new(0, PrizeTent.Stage + 0.12f, 0), new(0, PrizeTent.Stage, 0));
        baby.Position = new(-3.1f, PrizeTent.Stage, -0.8f);
        (prize.Position, prize.Scale) = (new(0, 2.9f, -1.6f), new(0.95f));
        var tent = PrizeTent.Make();
        tent.Child("tent/valance").Position = new(0, -3.1f, 0); // so low that the camera sees it from near by
        return
        [
            new("Shop") { Components = { new ShopData { Order = -9 } } },
            RunnerSound.Make("music/runner_prizes"),
            PrizeTent.Light(), tent, PrizeTent.Camera(new(0, 3.2f, -10), 36, down: 2),
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow(), back } },
            baby, nest, shell, prize, egg.Prize, party,
            new("Egg Screen")
            {
                Components = { RunScreens.Sheet(110) },
                Children = { wayOn, new PictureButton("Back", "ui/back", Anchor.TopLeft, back.Leave), egg.TapToStart },
            },
        ];
    }
}
