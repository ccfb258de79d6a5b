using System.Collections.Immutable;

namespace Playhouse.Game.Kit;

/// <summary>A little world of levels.</summary>
/// <param name="IsComingSoon">Shown, but it cannot be played yet.</param>
public sealed record Group(int LevelsCount, Season Season = Season.Summer, bool IsComingSoon = false)
{
    /// <summary>Equal groups that go through the seasons, from spring on.</summary>
    public static ImmutableArray<Group> Seasons(int count, int levels) =>
        [.. Enumerable.Range(3, count).Select(number => new Group(levels, (Season)(number % 4)))];
}
