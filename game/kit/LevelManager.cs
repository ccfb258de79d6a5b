namespace Playhouse.Game.Kit;

/// <summary>Where the player is in one game, and what was reached: groups, levels, stars. Groups and levels count from 1.</summary>
public sealed class LevelManager(KitGame game)
{
    const string CurrentGroup = "LevelManager_CurrentGroup", CurrentLevel = "LevelManager_CurrentLevel", ReturnedFromGame = "LevelManager_ReturnedFromGame";

    readonly KitPreferences prefs = game.KitPreferences;

    public int GroupsCount => game.Groups.Length;

    /// <summary>How the last level ended.</summary>
    public LevelResult LastLevelPlayed
    {
        get => (LevelResult)prefs.GetInt("LastLevelPlayed");
        set => prefs.SetInt("LastLevelPlayed", (int)value);
    }

    /// <summary>Stores the table of groups beside the player's progress, for whoever reads that without knowing the game.</summary>
    public void StoreGroups()
    {
        for (var group = 1; group <= GroupsCount; group++)
        {
            var (levels, season, isComingSoon) = game.Groups[group - 1];
            prefs.SetInt("LevelsCount_Group_" + group, levels);
            prefs.SetString("SeasonName_Group_" + group, season.ToString().ToUpperInvariant());
            prefs.SetBool("IsComingSoon_Group_" + group, isComingSoon);
        }
    }

    public int GetCurrentGroup() => Math.Clamp(prefs.GetInt(CurrentGroup, 1), 1, GroupsCount);

    public void SetCurrentGroup(int group) => prefs.SetInt(CurrentGroup, Math.Max(1, group));

    public int GetCurrentLevelInCurrentGroup() => Math.Clamp(prefs.GetInt(CurrentLevel, 1), 1, Math.Max(1, GetLevelsCountInGroup(GetCurrentGroup())));

    public void SetCurrentLevelInCurrentGroup(int level) => prefs.SetInt(CurrentLevel, Math.Max(1, level));

    public int GetLevelsCountInGroup(int group) => Find(group)?.LevelsCount ?? 0;

    public Season GetSeasonGroup(int group) => Find(group)?.Season ?? Season.Summer;

    /// <summary>Also true after the last group: there may be more one day.</summary>
    public bool IsGroupCoomingSoon(int group) => Find(group)?.IsComingSoon ?? true;

    public bool IsUnlockedGroup(int group) => group == 1 || prefs.GetBool("IsUnlocked_Group_" + group);

    public void UnlockGroup(int group) => prefs.SetBool("IsUnlocked_Group_" + group, true);

    /// <summary>The level to play next; one past the last level of a finished group.</summary>
    public int GetLastUnlockedLevelInGroup(int group) => prefs.GetInt("LevelManager_LastUnlockedLevel_Group_" + group, 1);

    /// <summary>Opens the levels up to this one. What was open stays open.</summary>
    public void UnlockNextLevelInGroup(int group, int level)
    {
        if (level > GetLastUnlockedLevelInGroup(group)) prefs.SetInt("LevelManager_LastUnlockedLevel_Group_" + group, level);
    }

    public bool IsFinished(int group) => GetLastUnlockedLevelInGroup(group) > GetLevelsCountInGroup(group);

    public int GetStars(int group, int level) => prefs.GetInt($"LevelManager_Stars_Group_{group}_Level_{level}");

    public void SetStars(int group, int level, int stars) => prefs.SetInt($"LevelManager_Stars_Group_{group}_Level_{level}", Math.Clamp(stars, 0, 3));

    /// <summary>The level's number counted through all groups.</summary>
    public int GetGlobalLevelNumber(int group, int level)
    {
        for (var before = 1; before < group; before++) level += GetLevelsCountInGroup(before);
        return level;
    }

    /// <summary>The level pages open where the player was, not on the groups.</summary>
    public bool IsReturnedFromGame() => prefs.GetBool(ReturnedFromGame);

    public void SetReturnedFromGame(bool returned) => prefs.SetBool(ReturnedFromGame, returned);

    /// <summary>Makes a level the one to play.</summary>
    public void Choose(int group, int level)
    {
        SetCurrentGroup(group);
        SetCurrentLevelInCurrentGroup(level);
    }

    /// <summary>After a win: opens what comes next and makes it the level to play.</summary>
    public LevelResult MoveOn(int group, int level)
    {
        UnlockNextLevelInGroup(group, level + 1);
        if (level < GetLevelsCountInGroup(group))
        {
            Choose(group, level + 1);
            return LevelResult.NextLevel;
        }
        if (IsGroupCoomingSoon(group + 1)) return LevelResult.AllDone;
        UnlockGroup(group + 1);
        Choose(group + 1, 1);
        return LevelResult.NextGroup;
    }

    /// <summary>Keeps the better result; true for a new best score.</summary>
    public bool Record(int group, int level, int stars, int score)
    {
        if (stars > GetStars(group, level)) SetStars(group, level, stars);
        var key = $"LevelCompleted-new-record-{group}-{level}";
        if (score <= prefs.GetInt(key)) return false;
        prefs.SetInt(key, score);
        return true;
    }

    Group? Find(int group) => group >= 1 && group <= GroupsCount ? game.Groups[group - 1] : null;
}
