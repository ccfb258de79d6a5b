/*
 * Registers the puzzle scenes, each with a name, a number, a path and a function that makes it.
 * Both 2048 entries build the same GameScene and differ only in the Look they pass, while each
 * Connect Dots page is a scene of its own.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles;

/// <summary>The puzzles' scenes: build indices 100 to 199.</summary>
public static class PuzzleScenes
{
    /// <summary>
    /// The list is built once, but its lambdas make a new scene at each call, so no scene exists
    /// merely because it is listed. Each path is "Games/Puzzles/" followed by the entry's name;
    /// keep the two in step when renaming.
    /// </summary>
    public static SceneList All { get; } = new()
    {
        { "2048", 100, "Games/Puzzles/2048", () => new Board2048.GameScene(Board2048.Look.Creatures) },
        { "2048 Colour", 101, "Games/Puzzles/2048 Colour", () => new Board2048.GameScene(Board2048.Look.Shapes) },
        { "Pairs", 102, "Games/Puzzles/Pairs", () => new ZelvoraInAppMemory.PairsScene() },
        { "Sliding Puzzle", 103, "Games/Puzzles/Sliding Puzzle", () => new Zelvora15Puzzle.SlidingScene() },
        { "FindFace", 110, "Games/Puzzles/FindFace", () => new FindFace.FindFaceScene() },
        { "ReactionGame", 120, "Games/Puzzles/ReactionGame", () => new ReactionGame.ReactionScene() },
        { "Rotator", 130, "Games/Puzzles/Rotator", () => new Rotator.RotatorScene() },
        { "CD_Main", 140, "Games/Puzzles/CD_Main", () => new ConnectDots.MainPage() },
        { "CD_HowToPlay", 141, "Games/Puzzles/CD_HowToPlay", () => new ConnectDots.HowToPlayPage() },
        { "CD_Settings", 142, "Games/Puzzles/CD_Settings", () => new ConnectDots.SettingsPage() },
        { "CD_Worlds", 143, "Games/Puzzles/CD_Worlds", () => new ConnectDots.WorldsPage() },
        { "CD_Levels", 144, "Games/Puzzles/CD_Levels", () => new ConnectDots.LevelsPage() },
        { "CD_Game", 145, "Games/Puzzles/CD_Game", () => new ConnectDots.GamePage() },
    };
}
