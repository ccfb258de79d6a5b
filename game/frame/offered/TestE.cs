using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>For buttons that change the scene from within a routine.</summary>
public sealed class TestE : Component
{
    public void LoadScene(string SceneName) => Begin(Load(SceneName));

    static IEnumerator<Wait> Load(string name)
    {
        if (name != "") Way.To(name, doors: false);
        yield break;
    }
}
