using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The road crossing of the runner's menu.</summary>
public sealed class RudIvevaScene : Scene
{
    public override Orientation Orientation => Orientation.Any;

    public override IEnumerable<SceneObject> Objects()
    {
        var display = new Display(Calls.On<CrossGame>(static game => game.Restart()), Calls.On<CrossGame>(static game => game.ToMainMenu()));
        var baby = Hero.Make("voice/whee", (anim, dust) => new RudIvevaer(display.Joystick, anim, dust));
        var items = Toys.Make((6, -6.8f), (-4, -3), (4, -4), (-8, 0.1f), (-3, 0.1f), (3, 0.1f), (8, 0.1f), (0, 3.3f), (-6, 3), (6, 3.5f), (-10, 7), (-5, 7), (0, 7), (5, 7), (10, 7), (10, -6.6f));
        var (returnPoint, cars) = (Toys.ReturnPoint(), new SceneObject("Cars"));
        var bombs = Bangs.Bombs(5);
        return
        [
            FieldCamera.Make(baby),
            new("Light") { Components = { new SceneLight { ShadowReach = 70 } } },
            Town.Make(),
            baby,
            .. items,
            returnPoint,
            new("Game")
            {
                Components =
                {
                    new AudioSource(),
                    new CrossGame(display)
                    {
                        Points = items, ReturnPoint = returnPoint, GameSounds = [Engine.Run.Current.Content.Get<Clip>("effects/coin"), Engine.Run.Current.Content.Get<Clip>("effects/level_start")],
                    },
                    new CarManager
                    {
                        Bombs = bombs, Cars = ToyCars.Make(["italy_lemons", "normal_taxi", "china_rickshaw", "italy_van", "normal_blue"], LockedAxes.TurnY, facing: 180, static () => new() { EyeHeight = 0.25f, LongestWay = 32, BreaksLoose = false }),
                        InstancePoints = Town.InstancePoints, InstancesPerObject = 6, InstanceHolder = cars,
                        MinMaxCarVelocity = (3.5f, 6), MinMaxInstanceTime = (0.9f, 1.8f), MinMaxBombTime = (9, 16), TurnToRight = 90,
                    },
                },
            },
            cars,
            .. bombs,
            Bangs.Burst("CarHit", 12, 0.5f, null),
            Bangs.Burst("Picked", 10, 0.45f, null),
            Bangs.Burst("Delivered", 60, 0.8f, "voice/yay_0"),
            Bangs.Burst("Explosion", 70, 1, "effects/explosion_soft"),
            .. Town.Edges(display.Joystick),
            display.Page(baby, Calls.On<CrossGame>(static game => game.LeaveAtOnce())),
            display.GameOverPanel,
            new("Controller") { Components = { new ZelvoraController(), new SceneMusic("music/crossing") } },
        ];
    }
}
