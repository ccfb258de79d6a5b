using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Play;

static class Places
{
    /// <summary>Where the main camera shows an object, as fractions of the picture from its top left.</summary>
    public static Vector2 OnScreen(Run run, SceneObject target)
    {
        var camera = run.Graphics.MainCamera ?? throw new InvalidOperationException($"Scene \"{run.Scenes.Active.Name}\" has no camera.");
        var at = camera.WorldToScreen(target.WorldPosition);
        return new(at.X / run.Screen.Width, 1 - at.Y / run.Screen.Height);
    }
}
