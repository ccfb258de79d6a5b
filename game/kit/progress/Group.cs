using System.Collections.Immutable;

namespace Playhouse.Game.Kit;

/// <summary>A little world of levels.</summary>
/// <param name="Season">None in a game without seasons.</param>
/// <param name="IsComingSoon">Shown, but it cannot be played yet.</param>
public sealed record Group(int LevelsCount = 23, Season? Season = Kit.Season.Summer, bool IsComingSoon = false)
{
    public const string LEVELS_COUNT_TAG = "LevelsCount", IS_UNLOCKED_TAG = "IsUnlocked", SEASON_TAG = "SeasonName", IS_COMING_SOON_TAG = "IsComingSoon";

    /// <summary>The 200 levels of a tap game: eight groups that go through the seasons, from spring on.</summary>
    public static readonly ImmutableArray<Group> Seasons =
        [.. Enumerable.Range(3, 8).Select(static number => new Group(LevelsCount: 25, (Season)(number % 4)))];
}
