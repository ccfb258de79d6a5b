using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>Keeps fingers from the scene behind a menu: a wall before the camera stops rays, and no canvas takes touches.</summary>
sealed class TouchBlocker(string name)
{
    /// <summary>Units beyond the camera's near plane.</summary>
    const float Distance = 5;

    static readonly Vector3 size = new(1000, 1000, 0.1f);

    readonly CanvasBlock canvases = new();
    SceneObject? wall;
    Camera? camera;

    public void PutUp()
    {
        var scenes = Run.Current.Scenes;
        if (wall != null) return;
        camera = Camera.Main ?? scenes.Find<Camera>();
        var place = camera == null ? Vector3.Zero : camera.Object.WorldPosition + Vector3.UnitZ * (camera.Near + Distance);
        wall = new(name) { Position = place, Scale = size, Components = { new BoxCollider() } };
        scenes.Place(wall);
        canvases.blockCanvas();
    }

    public void FaceCamera()
    {
        if (wall != null && camera != null) wall.LookAt(wall.WorldPosition - camera.Object.Forward, camera.Object.Up);
    }

    public void TakeDown()
    {
        if (wall != null) wall.Remove();
        wall = null;
        canvases.resumeCanvas();
    }
}
