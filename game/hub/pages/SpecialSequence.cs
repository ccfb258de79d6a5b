using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Puts a scene of its own in the place of the open page, without doors; the scene returns by itself.</summary>
public sealed class SpecialSequence : Component
{
    public string secuenceScene = "";

    public void OpenSpecialSequence()
    {
        if (!GameManager.IsLeaving) Scenes.LoadInBackground(secuenceScene);
    }
}
