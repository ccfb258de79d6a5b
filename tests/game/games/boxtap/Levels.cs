using Playhouse.Stage.Play;

namespace Playhouse.Tests.Game.BoxTap;

static class Levels
{
    public static Player Play(int group, int level, int seed = 1) => new("PokeCrate_InApp_Game", new()
    {
        Seed = seed,
        Preferences = { ["PokeCrate_LevelManager_CurrentGroup"] = $"{group}", ["PokeCrate_LevelManager_CurrentLevel"] = $"{level}" },
    });
}
