using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Lets the picture behind the board grow with the camera's view, in windows wider than it, too.</summary>
public sealed class BackgroundScaler(Camera targetCamera) : Component
{
    const float multiplier = 0.2f;

    public float minSize = 5;

    protected override void LateUpdate()
    {
        var wider = Math.Max(1, Run.Screen.Shape / Screen.WideShape);
        Object.Scale = new(Math.Max(minSize, targetCamera.Size) * multiplier * wider);
    }
}
