using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The road crossing of the games page, in both shapes of window.</summary>
public sealed class PemmoCrossScene : Scene
{
    public override Orientation Orientation => Orientation.Any;

    public override IEnumerable<SceneObject> Objects()
    {
        var display = new Display(Calls.On<PemmoCrossCrossGame>(static game => game.Restart()), ToPage);
        var baby = Hero.Make("voice/whee", (anim, dust) => new PemmoCrossRudIvevaer(display.Joystick, anim, dust));
        var wide = Toys.Make((6, -6.8f), (-4, -3), (4, -4), (-8, 0.1f), (-3, 0.1f), (3, 0.1f), (8, 0.1f), (0, 3.3f), (-6, 3), (6, 3.5f), (-10, 7), (-5, 7), (0, 7), (5, 7), (10, 7), (10, -6.6f));
        var high = Toys.Make((-4, -6.6f), (4, -6.6f), (-2, -3), (3, -4), (-4, 0.1f), (-1.4f, 0.1f), (1.4f, 0.1f), (4, 0.1f), (0, 3.3f), (-4, 3), (4, 3.5f), (-4.4f, 7), (-1.5f, 7), (1.5f, 7), (4.4f, 7));
        var (returnPoint, cars) = (Toys.ReturnPoint(), new SceneObject("Cars"));
        var bombs = Bangs.Bombs(5);
        return
        [
            FieldCamera.Make(baby),
            new("Light") { Components = { new SceneLight { ShadowReach = 70 } } },
            Town.Make(),
            baby,
            .. wide,
            .. high,
            returnPoint,
            new("Game")
            {
                Components =
                {
                    new AudioSource(),
                    new PemmoCrossCrossGame(display)
                    {
                        PickPointsLandscape = wide, PickPointsPortrait = high, ReturnPoint = returnPoint,
                        GameSounds = [.. new[] { "effects/coin", "effects/level_start", "voice/laugh_1" }.Select(Engine.Run.Current.Content.Get<Clip>)],
                    },
                    new CarManager
                    {
                        Bombs = bombs, Cars = ToyCars.Make(["normal_blue", "normal_taxi", "normal_van", "italy_bubble", "italy_lemons"], LockedAxes.TurnY | LockedAxes.Z, facing: 0, static () => new() { EyeHeight = 1, LongestWay = 80, BreaksLoose = true }),
                        InstancePoints = Town.InstancePoints, InstancesPerObject = 6, InstanceHolder = cars,
                        MinMaxCarVelocity = (3.5f, 6), MinMaxInstanceTime = (0.9f, 1.8f), MinMaxBombTime = (9, 16), TurnToRight = 270,
                    },
                },
            },
            cars,
            .. bombs,
            Bangs.Burst("CarHit", 12, 0.5f, null, "effects/squeak_1", "effects/horn", "effects/hit_soft", "effects/crash_soft"),
            Bangs.Burst("Picked", 10, 0.45f, null),
            Bangs.Burst("Delivered", 60, 0.8f, "voice/yay_0"),
            Bangs.Burst("Explosion", 70, 1, "effects/explosion_soft"),
            Bangs.Burst("Pemmo_Explodes", 120, 1.2f, null, "effects/party", "voice/whee", "voice/wow"),
            display.Page(baby, ZelvoraController.Leave),
            display.GameOverPanel,
            new("Controller") { Components = { new ZelvoraController(), new SceneMusic("music/crossing") } },
        ];
    }

    /// <summary>Back to the page that the player came from.</summary>
    static void ToPage()
    {
        ReturnState.RestoreGravity();
        var page = HubPages.Name(Engine.Run.Current.Prefs.GetInt(HubPages.LastPage));
        Calls.On<PemmoCrossCrossGame>(game => game.ToMainMenu(Playhouse.Game.Scenes.All.Find(page)!.Index))();
    }
}
