using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Puts a scene of its own in the place of the open page; the scene returns by itself.</summary>
public sealed class SpecialSequence : Component
{
    public string secuenceScene = "";

    public void OpenSpecialSequence()
    {
        var page = Scenes.Active.Name;
        if (Scenes.LoadInBackground(secuenceScene, adds: true) != null) Scenes.Unload(page);
    }
}
