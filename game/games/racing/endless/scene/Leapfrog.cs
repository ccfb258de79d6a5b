using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Equal pieces of land without an end: the ones behind the camera go to the front.</summary>
/// <param name="width">Of a piece.</param>
sealed class Leapfrog(SceneObject camera, float width, params SceneObject[] pieces) : Component
{
    protected override void SwitchedOn() => LateUpdate();

    protected override void LateUpdate()
    {
        var first = MathF.Round(camera.Position.X / width - pieces.Length / 2f + 0.5f);
        for (var i = 0; i < pieces.Length; i++)
        {
            // Each piece takes the places of its own turn.
            var place = first + ((i - first) % pieces.Length + pieces.Length) % pieces.Length;
            pieces[i].Position = pieces[i].Position with { X = place * width };
        }
    }
}
