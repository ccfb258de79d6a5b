using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Lets the picture behind the board grow with the camera's view.</summary>
public sealed class BackgroundScaler(Camera targetCamera) : Component
{
    const float multiplier = 0.2f;

    public float minSize = 5;

    protected override void LateUpdate() => Object.Scale = new(Math.Max(minSize, targetCamera.Size) * multiplier);
}
