using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>Makes the ring solid: twelve little balls in a circle, closer to each other than a ball is wide.</summary>
public sealed class GoalHoop : Component
{
    public const float Radius = 1.046f, Thickness = 0.042f;

    /// <summary>The ring's middle in the hoop's own space.</summary>
    public static readonly Vector3 Middle = new(0.088f, 2.874f, 1.109f);

    const int Balls = 12;

    protected override void Start()
    {
        for (var i = 0; i < Balls; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Balls);
            Object.Add(new BallCollider { Radius = Thickness, Offset = Middle + new Vector3(sin, 0, cos) * Radius, Bounce = 0.3f, Friction = 0.2f });
        }
    }
}
