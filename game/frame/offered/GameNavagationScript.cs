using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>For buttons that lead to another scene of the same game, or home.</summary>
public sealed class GameNavagationScript : Component
{
    /// <summary>The way leads to the hub's main page.</summary>
    public bool isLoadMainScene;

    /// <summary>The shape of the picture over there; "Any" leaves it to the scene.</summary>
    public Orientation sceneOriatation = Orientation.Any;

    string goal = "";

    public void LoadScene(string sceneName)
    {
        if (!Way.IsFreeFor(sceneName)) return;
        if (isLoadMainScene) Run.Prefs.SetInt(HubPages.LastPage, HubPages.Main);
        if (sceneName == "") return;
        Way.To(sceneName, doors: false);
        goal = sceneName;
        Scenes.Loaded += Arrive;
    }

    /// <summary>A scene that could not be opened never arrives, and the next one keeps its own shape.</summary>
    void Arrive(LoadedScene scene)
    {
        Scenes.Loaded -= Arrive;
        if (scene.Name == goal) Run.Screen.Orientation = sceneOriatation;
    }

    /// <summary>The next game returns to the second sound board.</summary>
    public void SetupNev() => Run.Prefs.SetInt(HubPages.LastPage, HubPages.SecondBoard);
}
