/*
 * Lists what the menu's wheel scene holds: shop data, music, light, tent, controller and wheel.
 * Make gets no action here, so the wheel has a back button and no countdown.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The fortune wheel of the runner's menu.</summary>
public sealed class WheelScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Shop") { Components = { new ShopData { Order = -9 } } },
        RunnerSound.Make("music/runner_prizes"),
        PrizeTent.Light(), PrizeTent.Make(),
        new("Controller") { Components = { new ZelvoraController(), new FillsWindow() } },
        WheelPlace.Make(),
    ];
}
