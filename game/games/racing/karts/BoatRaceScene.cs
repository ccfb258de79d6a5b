using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The boat race of the games page, round a bay.</summary>
public sealed class BoatRaceScene : RaceScene
{
    const string Boats = "karts/boats";

    protected override RaceKind Kind { get; } = new()
    {
        Course = "bay", Song = "music/vehicles_summer", Engine = "effects/motor_loop", Drivers = ["bear", "bunny", "panda", "cat", "mouse"], Swims = true,
        Vehicle = static number => (ModelTree.Read(Boats, $"boat{number}"), [Float(-0.8f), Float(0.8f), Paddles(-1.28f), Paddles(1.28f)]),
        Radii = (0.5f, 0.6f),
    };

    protected override CircuitManager Manager(RaceScreens screens, Pieces pieces) => new BoatCircuitManager
    {
        goodiesSpawnPoint = pieces.GoodiePlaces(), Goodies = Pieces.Goodies(), LevelNo = screens.LevelNo,
        NextLevelUI = screens.NextLevelUI, Restart = screens.Restart, txtNExtLevel = screens.NextLevelText,
    };

    /// <summary>Carries the bow, unseen.</summary>
    static SceneObject Float(float x) => new("Float") { Position = new(x, 0.5f, 1) };

    static SceneObject Paddles(float x)
    {
        var wheel = ModelTree.Read(Boats, "paddles");
        wheel.Position = new(x, 0.6f, -0.95f);
        return wheel;
    }
}
