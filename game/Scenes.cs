using Playhouse.Engine.Scenes;

namespace Playhouse.Game;

/// <summary>
/// Joins the lists of the rooms and game groups. Each has its own range of build indices: the start scene 0, the hub 1 and 10 to 19,
/// advertising 60 to 69, consent 70 to 79, each group of games a hundred from 100 on; the workbench begins at 998.
/// </summary>
public static class Scenes
{
    public static SceneList All { get; } = new SceneList
    {
        Ads.AdScenes.All,
        Hub.HubScenes.All,
        Games.Puzzles.PuzzleScenes.All,
        Games.Match3.Match3Scenes.All,
        Games.BoxTap.BoxTapScenes.All,
        Games.TapReskins.TapReskinScenes.All,
        Games.Runner.RunnerScenes.All,
        Games.Runner.Crossing.CrossingScenes.All,
        {
            "Dar Evezir Urar Ivor Evidi Doda", 713, "Games/Runner/Dar Evezir Urar Ivor Evidi Doda",
            static () => new Games.Runner.WaterRaceScene(new Games.Racing.Karts.BoatRaceScene())
        },
        Games.Racing.RacingScenes.All,
        Games.Arcade.ArcadeScenes.All,
        Games.SlidingVehicle.VehicleGame.Kit.Scenes(firstIndex: 500),
        Games.ColourBlocks.ColourBlocksGame.Kit.Scenes(firstIndex: 600),
    }.With(Fittings.For);
}
