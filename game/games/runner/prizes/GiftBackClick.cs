using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Leads from the gift to the fortune wheel.</summary>
public sealed class GiftBackClick : Component
{
    public SceneObject GiftRoot = null!, WheelRoot = null!;

    public void BackClick()
    {
        WheelRoot.Active = true;
        GiftRoot.Active = false;
    }
}
