using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Shows its face to the camera, wherever its parent looks.</summary>
public sealed class FDGLookAt : Component
{
    protected override void Wake() => Look();

    protected override void LateUpdate() => Look();

    /// <summary>Pictures are seen from behind their forward direction.</summary>
    void Look()
    {
        if (Camera.Main is { } camera) Object.LookAt(2 * Object.WorldPosition - camera.Object.WorldPosition);
    }
}
