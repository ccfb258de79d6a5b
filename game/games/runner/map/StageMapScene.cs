/*
 * Builds the map on which the baby walks from stage to stage and from which a stage is started.
 * One LevelSelectionController is handed to the signs and the page, and it holds the walker's
 * PathAgent and the baby's Animator. MapCamera follows that same agent. The signs have to exist
 * before the list of objects is put together, since the poles are taken from the controller's
 * Buttons.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The stages of the chosen city along a path.</summary>
public sealed class StageMapScene : Scene
{
    const float BabySize = 0.95f;

    /// <summary>From the camera: nothing is seen any further.</summary>
    const float Haze = 95;

    static readonly TextStyle title = new(84);

    /// <summary>The faster the baby goes, the faster it steps.</summary>
    static readonly StateMachine moves = new()
    {
        States = { new(GuestBaby.Idle, "idle_0"), new("Walk", "walk"), new("Run", "sprint") },
        Transitions =
        {
            new(GuestBaby.Idle, "Walk", If.Above("speed", 0.3f)),
            new("Walk", GuestBaby.Idle, If.Below("speed", 0.3f)),
            new("Walk", "Run", If.Above("speed", 6f)),
            new("Run", "Walk", If.Below("speed", 6f)),
        },
    };

    public override Orientation Orientation => Orientation.Landscape;

    /// <summary>
    /// The controller needs the walker and the baby, and the signs, the page and the camera need
    /// the controller, so things are made in that order.
    /// </summary>
    public override IEnumerable<SceneObject> Objects()
    {
        var baby = GuestBaby.Make(moves, "baby/walks", "baby/runner");
        Characters.Dress(baby);
        baby.Scale = new(BabySize);
        var walker = new SceneObject("Walker") { Components = { new PathAgent() }, Children = { baby, RoundShadow.Make(0.06f) } };
        var map = new LevelSelectionController { cat = walker.Get<PathAgent>(), catAnim = baby.Get<Animator>(), levelNumber = new("", title) };
        var signs = new SceneObject("Signs") { Components = { new Canvas { Depth = 20 } } };
        // Runs from stage 59 down to 0. The path leads away from the camera, so the nearest signs
        // come last among the canvas's children.
        for (var stage = StagePath.Stages - 1; stage >= 0; stage--) signs.Children.Add(LevelSelection.Make(stage, map));
        // Brings the signs' list back into rising stage order, in place, before the poles are
        // taken from it below.
        map.Buttons.Reverse();
        var back = new BackToMenu();
        // The far plane and the end of the fog are both set to Haze, so what the camera cuts off
        // at 95 units is already lost in the fog.
        var eye = RunCameras.Eye(0);
        (eye.Far, eye.Sky) = (Haze, 0xA9DFF2);
        return
        [
            RunnerSound.Make("music/runner_map"),
            new("Main Camera") { Components = { eye, new Lens(44), new MapCamera { Agent = map.cat } } },
            new("Light") { Components = { new SceneLight { ShadowReach = 50, ShadowsFrom = Quality.Medium, FogStart = 40, FogEnd = Haze } } },
            .. Landscape.Make(Run.Current.Prefs.GetInt(StartFlags.CityID)),
            .. map.Buttons.Select(Pole), walker, signs,
            Page(map, back),
            new("Controller") { Components = { map, new ZelvoraController(), new FillsWindow(), back } },
            new("Zelvora_Orientation") { Components = { new Zelvora_Orientation { orientationType = ZGP_OrientationType.Landscape } } },
        ];
    }

    /// <summary>
    /// The sign owns the pole's component. It gets an object of its own here, 1.3 units above the
    /// sign's foot, so that it stands in the world and not on the canvas.
    /// </summary>
    static SceneObject Pole(LevelSelection sign) =>
        new("Pole") { Position = LevelSelection.Foot(sign.LevelNo) + new Vector3(0, 1.3f, 0), Components = { sign.Pole } };

    static SceneObject Page(LevelSelectionController map, BackToMenu back)
    {
        var resume = new Button(map.ResumeGame) { Sound = "effects/ui_on" };
        // Kept in a variable because the pointing hand at the end of the page needs the same
        // object.
        var play = new PictureButton("Play", "ui/play", new Place(Anchor.Bottom, 270, 270, 0, -30), resume) { Delay = 0.15f };
        return new("Page")
        {
            Components = { RunScreens.Sheet() },
            Children =
            {
                new PictureButton("Back", "ui/back", Anchor.TopLeft, back.Leave),
                new("Level")
                {
                    Components =
                    {
                        new Place(Anchor.TopRight, 420, 130, -36, 48), new Box(Palette.Cream) { Radius = 65, Rim = 12 }, new PopIn { Delay = 0.1f },
                    },
                    Children = { new("Number") { Components = { new Place(Anchor.Center, 360, 110, 0, -6), map.levelNumber } } },
                },
                new PictureButton("Previous", "ui/previous", new Place(Anchor.Bottom, 190, 190, -300, -40), Leaf(map.PreviousStage)) { Delay = 0.2f },
                play,
                new PictureButton("Next", "ui/next", new Place(Anchor.Bottom, 190, 190, 300, -40), Leaf(map.NextStage)) { Delay = 0.2f },
                PointingHand.OnMenu(() => play),
            },
        };
    }

    static Button Leaf(Action turn) => new(turn) { IgnoresTremor = true };
}
