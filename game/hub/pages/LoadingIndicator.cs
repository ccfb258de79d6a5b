using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Shows an object while a scene is loaded behind the doors.</summary>
public sealed class LoadingIndicator : Component
{
    public SceneObject? Indicator;

    protected override void Update()
    {
        if (Indicator != null) Indicator.Active = ScreenLOader.isFinishLoading;
    }
}
