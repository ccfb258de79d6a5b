using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Keeps a toy of the world where a part of a page is, as large as that: buttons made of real toys.</summary>
/// <param name="part">Has something that is seen or touched on it.</param>
/// <param name="height">Of the toy at its own size, in units.</param>
public sealed class OnPage(SceneObject part, float height) : Component
{
    protected override void LateUpdate()
    {
        if (part.Find<Element>() is not { } element || GameCamera is not { } camera) return;
        Run.Interface.ArrangeAll();
        var (size, toPicture) = (element.Pane.Size, element.Pane.ToPicture);
        Object.WorldPosition = At(size / 2);
        Object.Scale = new(Vector3.Distance(At(new(size.X / 2, 0)), At(new(size.X / 2, size.Y))) / height);

        Vector3 At(Vector2 point)
        {
            var at = Vector2.Transform(point, toPicture);
            return Playfield.OnPlane(camera, new(at.X, Run.Screen.Height - at.Y));
        }
    }

    static Engine.Graphics.Camera? GameCamera => Engine.Graphics.Camera.Main;
}
