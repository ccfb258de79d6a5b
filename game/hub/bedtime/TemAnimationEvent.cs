using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Switches an object on at a moment of a movement.</summary>
public sealed class TemAnimationEvent : Component
{
    public SceneObject? g;

    public void CloseDoor()
    {
        if (g != null) g.Active = true;
    }
}
