using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The panel that leads to the system's settings, where a refused permission can be granted.</summary>
public sealed class permissionTools : Component
{
    public SceneObject? PermissionCanvas;

    public void goToSettings()
    {
        ZVPermission.System.OpenSettings();
        if (PermissionCanvas is { } panel) panel.Active = false;
    }
}
