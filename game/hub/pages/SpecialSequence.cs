using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Puts a scene of its own in the place of the open page, without doors; the scene returns by itself.</summary>
public sealed class SpecialSequence : Component
{
    public string secuenceScene = "";

    public void OpenSpecialSequence() => Way.To(secuenceScene, doors: false);
}
