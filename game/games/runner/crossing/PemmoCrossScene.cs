/*
 * Builds the objects of the crossing that plays in wide and high windows alike. Objects makes the
 * display first, because the baby steers by its joystick and the game is constructed with it, then
 * the toys, the game and the cars, and hands these to Field for the town around them. Both sets of
 * toys enter the scene, and the game picks one by the window's shape whenever it reads Places.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The road crossing of the games page.</summary>
public sealed class PemmoCrossScene : CrossingScene
{
    static readonly string[] cars = ["normal_blue", "normal_taxi", "normal_van", "italy_bubble", "italy_lemons"];

    /// <summary>For a high window, which sees less to the sides.</summary>
    static readonly (float X, float Z)[] highPlaces =
    [
        (-4, -6.6f), (4.4f, -6.6f), (-2, -3), (3, -4), (-4, 0.1f), (-1.4f, 0.1f), (1.4f, 0.1f), (4, 0.1f), (0, 3.3f), (-4, 3), (4, 3.5f),
        (-4.4f, 7), (-1.5f, 7), (1.5f, 7), (4.4f, 7),
    ];

    /// <summary>
    /// The bubble's until of 5 seconds equals LastLook in PemmoCrossCrossGame, so it has shrunk
    /// away when the end page opens; change both together.
    /// </summary>
    public override IEnumerable<SceneObject> Objects()
    {
        var display = new Display(
            Calls.On<PemmoCrossCrossGame>(static game => game.Restart()), Calls.On<PemmoCrossCrossGame>(static game => game.ToMainMenu()));
        var baby = Hero.Make("voice/whee", (anim, dust) => new PemmoCrossRudIvevaer(display.Joystick, anim, dust));
        var (wide, high) = (Toys.Make(WidePlaces), Toys.Make(highPlaces));
        // GameSounds is read by index, in the order of PickSound, LevelSound and OverSound;
        // EndGame plays the third.
        var game = new PemmoCrossCrossGame(display)
        {
            PickPointsLandscape = wide, PickPointsPortrait = high, ReturnPoint = Toys.ReturnPoint(),
            GameSounds = [Sound("effects/coin"), Sound("effects/level_start"), Sound("voice/laugh_1")],
        };
        var traffic = ToyCars.Make(cars, LockedAxes.TurnY | LockedAxes.Z, facing: 0, static () => new() { EyeHeight = 1, LongestWay = 80, BreaksLoose = true });
        return
        [
            .. Field(baby, game, traffic, turnToRight: 270, firstPlace: 0),
            .. wide,
            .. high,
            Bangs.Burst("CarHit", 12, 0.5f, "effects/squeak_1", "effects/horn", "effects/hit_soft", "effects/crash_soft"),
            Bangs.Burst("Pemmo_Explodes", 120, 1.2f, "effects/party", "voice/whee", "voice/wow"),
            Bubble.Make(from: 0.7f, until: 5, high: 0),
            display.Page(baby, ZelvoraController.Leave),
            display.GameOverPanel,
        ];
    }
}
