using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Stretches a sprite over what a flat camera sees, but not beyond its limits.</summary>
public sealed class DWGStretchToScreen : Component
{
    public bool StretchVertical { get; init; } = true;
    public bool StretchHorizontal { get; init; } = true;

    /// <summary>The least and the most, times the sprite's own size.</summary>
    public Vector2 VerticalScaleLimits { get; init; } = new(0.8f, 1.2f);
    public Vector2 HorizontalScaleLimits { get; init; } = new(0.8f, 1.2f);

    protected override void Start()
    {
        var (camera, own) = (Camera.GetMain(), Get<Sprite>().DrawnSize);
        var wanted = new Vector2(2 * camera.Size * camera.Aspect, 2 * camera.Size) / own;
        if (StretchVertical && StretchHorizontal) Object.Position = new(0, 0, Object.Position.Z);
        Object.Scale = new(
            Math.Clamp(StretchHorizontal ? wanted.X : 1, HorizontalScaleLimits.X, HorizontalScaleLimits.Y),
            Math.Clamp(StretchVertical ? wanted.Y : 1, VerticalScaleLimits.X, VerticalScaleLimits.Y), 0);
    }
}
