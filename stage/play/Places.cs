using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

static class Places
{
    /// <summary>A pointing hand that was put into the world draws on a canvas of its own, but stands where it points.</summary>
    public static bool IsOnCanvas(SceneObject target) => target.FindAbove<Canvas>() != null && target.Find<PointingHand>() == null;

    /// <summary>Where an object is seen, on its canvas or by the main camera, as fractions of the picture from its top left.</summary>
    public static Vector2 OnScreen(Run run, SceneObject target)
    {
        if (IsOnCanvas(target))
        {
            var place = run.Interface.PlaceOf(target);
            return new(place.X / run.Screen.Width, 1 - place.Y / run.Screen.Height);
        }
        var camera = run.Graphics.CameraFor(target) ?? throw new InvalidOperationException($"Scene \"{run.Scenes.Active.Name}\" has no camera.");
        var at = camera.WorldToScreen(target.WorldPosition);
        return new(at.X / run.Screen.Width, 1 - at.Y / run.Screen.Height);
    }
}
