using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>Shows the one of three layouts that suits the screen's shape.</summary>
public sealed class resolutionCheck(SceneObject portrait, SceneObject landscape, SceneObject cube) : Component
{
    const float Tall = 1.5f, Wide = 0.67f; // height by width

    public readonly SceneObject Portrait = portrait, Landscape = landscape, Cube = cube;

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        var ratio = Run.Screen.Height / (float)Run.Screen.Width;
        Portrait.Active = ratio >= Tall;
        Landscape.Active = ratio <= Wide;
        Cube.Active = ratio is > Wide and < Tall;
    }
}
