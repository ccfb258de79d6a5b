using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Where the player is in one game, and what was reached: groups, levels, stars. Groups and levels count from 1.</summary>
public sealed partial class LevelManager(KitGame game)
{
    public const string RETURNED_FROM_GAME_TAG = "LevelManager_ReturnedFromGame", STARS_TAG = "LevelManager_Stars";
    public const string LAST_UNLOCKED_LEVEL_TAG = "LevelManager_LastUnlockedLevel";
    public const string CURRENT_GROUP_LEVEL_TAG = "LevelManager_CurrentGroup", CURRENT_LEVEL_TAG = "LevelManager_CurrentLevel";
    public const int MostStars = 3;

    const string RecordTag = "LevelCompleted-new-record", ResultKey = "LastLevelPlayed";

    /// <summary>How the keys begin that the kit stores for a game.</summary>
    internal static readonly string[] KeyStems =
    [
        RETURNED_FROM_GAME_TAG, STARS_TAG, LAST_UNLOCKED_LEVEL_TAG, CURRENT_GROUP_LEVEL_TAG, CURRENT_LEVEL_TAG, RecordTag, ResultKey,
        Of(Group.LEVELS_COUNT_TAG), Of(Group.IS_UNLOCKED_TAG), Of(Group.SEASON_TAG), Of(Group.IS_COMING_SOON_TAG),
        QuitButtonController.FromEntryKey, ButtonCheckBox.MusicKey, ButtonCheckBox.SoundKey,
    ];

    readonly KitPreferences prefs = game.KitPreferences;

    public int GroupsCount => game.Groups.Length;

    /// <summary>How the last level ended.</summary>
    public LevelResult LastLevelPlayed
    {
        get => (LevelResult)prefs.GetInt(ResultKey);
        set => prefs.SetInt(ResultKey, (int)value);
    }

    /// <summary>The level to play now.</summary>
    public (int Group, int Level) Current => (GetCurrentGroup(), GetCurrentLevelInCurrentGroup());

    /// <summary>Stores the table of groups beside the player's progress, for whoever reads that without knowing the game.</summary>
    public void StoreGroups()
    {
        for (var group = 1; group <= GroupsCount; group++)
        {
            var (levels, season, isComingSoon) = game.Groups[group - 1];
            prefs.SetInt(Of(Group.LEVELS_COUNT_TAG) + group, levels);
            prefs.SetBool(Of(Group.IS_COMING_SOON_TAG) + group, isComingSoon);
            if (season != null) SetSeasonGroup(group, season.Value);
        }
    }

    public int GetCurrentGroup() => Math.Clamp(prefs.GetInt(CURRENT_GROUP_LEVEL_TAG, 1), 1, GroupsCount);

    public void SetCurrentGroup(int group) => prefs.SetInt(CURRENT_GROUP_LEVEL_TAG, Math.Max(1, group));

    public int GetCurrentLevelInCurrentGroup() => Math.Clamp(prefs.GetInt(CURRENT_LEVEL_TAG, 1), 1, Math.Max(1, GetLevelsCountInGroup(GetCurrentGroup())));

    public void SetCurrentLevelInCurrentGroup(int level) => prefs.SetInt(CURRENT_LEVEL_TAG, Math.Max(1, level));

    /// <summary>From the game's own table, so that it is right before any page was opened.</summary>
    public int GetLevelsCountInGroup(int group) => Find(group)?.LevelsCount ?? 0;

    public Season GetSeasonGroup(int group)
    {
        var isStored = Enum.TryParse<Season>(prefs.GetString(Of(Group.SEASON_TAG) + group), ignoreCase: true, out var season) && Enum.IsDefined(season);
        return isStored ? season : Find(group)?.Season ?? Season.Summer;
    }

    public void SetSeasonGroup(int group, Season season) => prefs.SetString(Of(Group.SEASON_TAG) + group, season.ToString().ToUpperInvariant());

    /// <summary>Also true after the last group: there may be more one day.</summary>
    public bool IsGroupCoomingSoon(int group) => Find(group)?.IsComingSoon ?? true;

    public bool IsUnlockedGroup(int group) => group < 2 || prefs.GetBool(Of(Group.IS_UNLOCKED_TAG) + group);

    public void UnlockGroup(int group) => prefs.SetBool(Of(Group.IS_UNLOCKED_TAG) + group, true);

    /// <summary>The level to play next; one past the last level of a finished group.</summary>
    public int GetLastUnlockedLevelInGroup(int group) => Math.Max(1, prefs.GetInt(Of(LAST_UNLOCKED_LEVEL_TAG) + group, 1));

    /// <summary>Opens the levels up to this one, and locks those above it.</summary>
    public void UnlockNextLevelInGroup(int group, int level) => prefs.SetInt(Of(LAST_UNLOCKED_LEVEL_TAG) + group, level);

    /// <summary>Opens the levels up to this one. What was open stays open.</summary>
    public void UnlockUpTo(int group, int level) => UnlockNextLevelInGroup(group, Math.Max(level, GetLastUnlockedLevelInGroup(group)));

    public bool IsFinished(int group) => GetLastUnlockedLevelInGroup(group) > GetLevelsCountInGroup(group);

    public int GetStars(int group, int level) => Math.Clamp(prefs.GetInt(StarsKey(group, level)), 0, MostStars);

    /// <param name="count">So many levels of the first group are lessons.</param>
    public Lessons Lessons(int count) => new(count, level => GetStars(1, level) > 0);

    /// <summary>Keeps the better of two results.</summary>
    public void setScoredStarsNumbers(int group, int level, int stars) => prefs.KeepBest(StarsKey(group, level), Math.Min(stars, MostStars), MostStars);

    /// <summary>Keeps the best score; true for a new one.</summary>
    public bool KeepRecord(int group, int level, int score) => prefs.KeepBest($"{RecordTag}-{group}-{level}", score);

    /// <summary>The level's number counted through all groups.</summary>
    public int GetGlobalLevelNumber(int group, int level)
    {
        for (var before = 1; before < group; before++) level += GetLevelsCountInGroup(before);
        return level;
    }

    /// <summary>The level pages open where the player was, not on the groups.</summary>
    public bool IsReturnedFromGame() => prefs.GetBool(RETURNED_FROM_GAME_TAG);

    public void SetReturnedFromGame(bool returned) => prefs.SetBool(RETURNED_FROM_GAME_TAG, returned);

    /// <summary>Makes a level the one to play.</summary>
    public void Choose(int group, int level)
    {
        SetCurrentGroup(group);
        SetCurrentLevelInCurrentGroup(level);
    }

    /// <summary>After a win: opens what comes next and makes it the level to play.</summary>
    public LevelResult CheckAndUnlockNextLevelInGroup(int group, int level)
    {
        var result = OpenNext(group, level);
        if (result == LevelResult.NextLevel) Choose(group, level + 1);
        if (result == LevelResult.NextGroup) Choose(group + 1, 1);
        return result;
    }

    /// <summary>Keeps the stars and opens what comes next, while the level still goes on.</summary>
    public LevelResult KeepWin(int group, int level, int stars)
    {
        setScoredStarsNumbers(group, level, stars);
        return OpenNext(group, level);
    }

    LevelResult OpenNext(int group, int level)
    {
        UnlockUpTo(group, level + 1);
        if (level < GetLevelsCountInGroup(group)) return LevelResult.NextLevel;
        if (IsGroupCoomingSoon(group + 1)) return LevelResult.AllDone;
        if (!IsUnlockedGroup(group + 1))
        {
            UnlockGroup(group + 1);
            UnlockNextLevelInGroup(group + 1, 1);
        }
        return LevelResult.NextGroup;
    }

    Group? Find(int group) => group >= 1 && group <= GroupsCount ? game.Groups[group - 1] : null;

    static string StarsKey(int group, int level) => $"{Of(STARS_TAG)}{group}_Level_{level}";

    /// <summary>The key of a group, but for its number.</summary>
    static string Of(string tag) => tag + "_Group_";
}
