namespace Playhouse.Game.Kit;

/// <summary>The steps back of a game that goes scene by scene; none does at present.</summary>
public sealed partial class QuitButtonController
{
    const string LevelsWord = "Level_Manager";

    bool sceneGameWithEntryManagerInSameScene => game.IsScenesGame && game.HasOneMenuScene;

    /// <summary>A quit menu in such a scene answers the key by itself.</summary>
    void StepByScenes()
    {
        Tell("t1");
        if (Here == game.LevelsScene)
        {
            Tell("Scenes Level_Manager -> Entry_Page");
            ToEntryPage();
        }
        else if (Here == sceneName)
        {
            Tell("Scenes Entry_Page -> Start QuitMenu");
        }
        else if (AdScenes.Append(LevelsWord).Append(EntryWord).Any(Here.Contains))
        {
            Tell("All The Rest -> Start QuitMenu");
        }
        else
        {
            Tell("Scenes Game -> Start Level_Manager");
            ToLevels();
        }
    }
}
