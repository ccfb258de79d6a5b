using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>A camera that steps back when the scene has a "Main Camera" already.</summary>
public sealed class CameraCheck : Component
{
    protected override void Start()
    {
        Run.Prefs.SetInt(HubPages.LastPage, HubPages.Games);
        if (Scenes.Find("Main Camera") != null) Object.Active = false;
    }
}
