using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.TapGame;

/// <summary>The level that is played now: its place in the kit's groups, and its number through all of them.</summary>
public readonly record struct Level(int Group, int InGroup, int Number)
{
    public static Level Of(KitGame game)
    {
        var levels = game.LevelManager;
        var (group, level) = (levels.GetCurrentGroup(), levels.GetCurrentLevelInCurrentGroup());
        return new(group, level, levels.GetGlobalLevelNumber(group, level));
    }
}
