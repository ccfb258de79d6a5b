using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Gives its picture the colour of the main camera's background, flashes and all.</summary>
public sealed class UpdateColorEqualCamColor : Component
{
    protected override void LateUpdate()
    {
        if (Camera.Main is { } camera) Get<Image>().Tint = camera.Background;
    }
}
