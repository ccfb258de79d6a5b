using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Makes one black pixel when the start scene begins.</summary>
public sealed class CreateObjects : Component
{
    const uint Black = 0xFF000000;

    public Texture? blackTexture { get; private set; }

    protected override void Start() => blackTexture = Texture.FromPixels(1, 1, [Black]);
}
