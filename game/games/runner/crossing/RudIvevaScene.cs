/*
 * Builds the objects of the crossing that CrossGame leads. The display comes first, since its
 * joystick goes to the baby and to the town's edges, and the game takes the display itself. Field
 * then joins baby, game and cars to the shared town, with one set of toys for every window shape.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The road crossing of the runner's menu.</summary>
public sealed class RudIvevaScene : CrossingScene
{
    static readonly string[] cars = ["italy_lemons", "normal_taxi", "china_rickshaw", "italy_van", "normal_blue"];

    /// <summary>
    /// The bubble's until of 3 seconds equals Flight in RudIvevaer, after which the game ends;
    /// change both together.
    /// </summary>
    public override IEnumerable<SceneObject> Objects()
    {
        var display = new Display(Calls.On<CrossGame>(static game => game.Restart()), Calls.On<CrossGame>(static game => game.ToMainMenu()));
        var baby = Hero.Make("voice/whee", (anim, dust) => new RudIvevaer(display.Joystick, anim, dust));
        var toys = Toys.Make(WidePlaces);
        var game = new CrossGame(display)
        {
            PickPoints = toys, ReturnPoint = Toys.ReturnPoint(),
            GameSounds = [Sound("effects/coin"), Sound("effects/level_start")],
        };
        // The 180 here goes with turnToRight 90 below, as 0 goes with 270 in PemmoCrossScene: both
        // add up to 270 degrees.
        var traffic = ToyCars.Make(cars, LockedAxes.TurnY, facing: 180, static () => new() { EyeHeight = 0.25f, LongestWay = 32, BreaksLoose = false });
        return
        [
            .. Field(baby, game, traffic, turnToRight: 90, firstPlace: 1),
            .. toys,
            Bangs.Burst("CarHit", 12, 0.5f),
            .. Town.Edges(display.Joystick),
            Bubble.Make(from: 0.7f, until: 3, high: 9),
            display.Page(baby, Calls.On<CrossGame>(static game => game.LeaveAtOnce())),
            display.GameOverPanel,
        ];
    }
}
