namespace Playhouse.Game.Kit;

/// <summary>Goes straight on with the level that comes next, or with the board that the game has saved.</summary>
public sealed class ButtonResume(KitGame game) : KitButton
{
    /// <summary>Preference: 1 asks the game that starts next for its saved board. The game sets it back.</summary>
    public const string ResumeKey = "RESUME_ENABLED";

    public bool IsOffered => game.SavedGameKey is { } key ? Run.Prefs.GetInt(key) == 1 : game.LevelManager.GetLastUnlockedLevelInGroup(1) > 1;

    public override void ButtonAction()
    {
        var (group, level) = game.LevelManager.Current;
        if (NextStep.GoTo(game.SceneOf(group, level)) && game.SavedGameKey != null) Run.Prefs.SetInt(ResumeKey, 1);
    }
}
