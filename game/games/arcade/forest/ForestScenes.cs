/*
 * Lists the forest's start page and play scene, each with a function that makes it.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>The forest: build indices 920 and 921.</summary>
public static class ForestScenes
{
    public static FramedGame Game { get; } = new("Rovuzo Zazarere") { Song = "music/forest", AsksAtOnce = true, Curtain = (0x3FA85F, 0x5CC66A) };

    /// <summary>
    /// Must stay below Game: static initializers run in textual order, and this one reads Game's
    /// names.
    /// </summary>
    public static SceneList All { get; } = new()
    {
        { Game.Start, 920, "Games/Arcade/" + Game.Start, () => new ForestStartScene() },
        { Game.Play, 921, "Games/Arcade/" + Game.Play, () => new ForestScene() },
    };
}
