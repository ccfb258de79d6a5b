/*
 * Lists the match-three scenes by name, build index and path, with a function that makes a new
 * Match3Scene when called.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The match-three scenes: build indices 200 to 219.</summary>
public static class Match3Scenes
{
    public static SceneList All { get; } = new()
    {
        { "Vuved Arere", 200, "Games/Match3/Vuved Arere", () => new Match3Scene(Skin.Fruit) },
        { "Zeru Zozer", 201, "Games/Match3/Zeru Zozer", () => new Match3Scene(Skin.Gems) },
    };
}
