using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>For buttons that lead to another scene of the same game, or home.</summary>
public sealed class GameNavagationScript : Component
{
    /// <summary>The way leads to the hub's main page.</summary>
    public bool isLoadMainScene;

    public void LoadScene(string sceneName)
    {
        Time.Scale = 1;
        if (isLoadMainScene) Run.Prefs.SetInt(HubPages.LastPage, HubPages.Main);
        if (sceneName != "") Scenes.LoadInBackground(sceneName);
    }

    /// <summary>The next game returns to the second sound board.</summary>
    public void SetupNev() => Run.Prefs.SetInt(HubPages.LastPage, HubPages.SecondBoard);
}
