/*
 * Ties the two scenes of the dart wheel to their build indices, paths and makers.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The dart wheel: build indices 930 and 931.</summary>
public static class DartScenes
{
    public static FramedGame Game { get; } = new("Rore Zazid") { Song = "music/darts", LoudAgain = 0.5f, Curtain = (0xE8505B, 0xFFF0D9) };

    /// <summary>
    /// Stands below Game, for static initializers run from top to bottom and this one reads
    /// Game.Start.
    /// </summary>
    public static SceneList All { get; } = new()
    {
        { Game.Start, 930, "Games/Arcade/" + Game.Start, () => new DartStartScene() },
        { Game.Play, 931, "Games/Arcade/" + Game.Play, () => new DartScene() },
    };
}
