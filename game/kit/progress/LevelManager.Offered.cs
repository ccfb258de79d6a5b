namespace Playhouse.Game.Kit;

/// <summary>Changes what was reached against the rules of the game; only tools of developers do at present.</summary>
public sealed partial class LevelManager
{
    public void LockGroup(int group) => prefs.SetBool(Of(Group.IS_UNLOCKED_TAG) + group, false);

    public void SetStars(int group, int level, int stars) => prefs.SetInt(StarsKey(group, level), Math.Clamp(stars, 0, MostStars));
}
