using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>Swells and shrinks like something that wants to be touched.</summary>
public sealed class Breathes : Component
{
    const float Pace = 5, Reach = 0.08f;

    protected override void Update() => Object.Scale = new(1 + Reach * MathF.Sin(Time.RealNow * Pace));
}
