using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>For buttons that change the scene at once.</summary>
public sealed class LoadScene : Component
{
    public void LoadSceneName(string sceneName)
    {
        if (sceneName != "") Way.To(sceneName, doors: false);
    }
}
