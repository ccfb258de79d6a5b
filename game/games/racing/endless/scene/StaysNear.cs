using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Follows something along the way in long, rare steps.</summary>
/// <param name="step">In units.</param>
sealed class StaysNear(SceneObject target, float step) : Component
{
    protected override void PhysicsUpdate()
    {
        if (MathF.Abs(target.Position.X - Object.Position.X) > step) Object.Position = new(target.Position.X, 0, 0);
    }
}
