namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>What is stored of the way through the levels, which count from 0.</summary>
public static class LevelKeys
{
    /// <summary>The level with which the game goes on.</summary>
    public const string Actual = "ReactionLevel_ActualLevel";

    public static string Unlocked(int level) => "ReactioNGame_IsUnlocked_Level_" + level;

    public static string Cleared(int level) => "ReactioNGame_IsCleared_Level_" + level;
}
