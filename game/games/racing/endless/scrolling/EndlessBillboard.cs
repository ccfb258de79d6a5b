using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Pins a piece of a canvas over a thing of the world.</summary>
public sealed class EndlessBillboard(SceneObject target, Canvas canvas, Place thisRect) : Component
{
    /// <summary>Also turns its object to face this camera, with the world's down as its up.</summary>
    public SceneObject? lookatcamera { get; init; }

    /// <summary>From the middle of the canvas, in its units; y counts down.</summary>
    public static Vector2 GetScreenPosition(SceneObject item, Canvas canvas)
    {
        var seen = Camera.GetMain().WorldToScreen(item.WorldPosition);
        var part = new Vector2(seen.X / Run.Screen.Width - 0.5f, 0.5f - seen.Y / Run.Screen.Height);
        return part * canvas.Size;
    }

    protected override void LateUpdate()
    {
        if (lookatcamera != null) Object.LookAt(lookatcamera.WorldPosition, -Vector3.UnitY);
        thisRect.Offset = GetScreenPosition(target, canvas);
    }
}
