using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A soft spot on the ground below its parent where the machine is too slow for real shadows: without one the baby would float.</summary>
/// <param name="ground">Height of the ground.</param>
public sealed class RoundShadow(float ground) : Component
{
    const float Width = 2.2f, AboveGround = 0.03f, Vanishes = 5; // units

    static readonly Paint spot = new("""
        void paint(inout Surface s)
        {
            s.color = vec3(0.10, 0.08, 0.06);
            s.opacity *= 1 - smoothstep(0.15, 1.0, length(s.local.xz));
            s.glow = 1;
        }
        """);

    public static SceneObject Make(float ground = 0) => new("Round shadow")
    {
        Components =
        {
            new MeshVisual(Toy.Floor(Width, Width), new Material { Paint = spot, Color = Color.White.Fade(0.5f) }) { CastsShadow = false },
            new RoundShadow(ground),
        },
    };

    protected override void SwitchedOn() => Get<MeshVisual>().Enabled = Run.Graphics.Quality == Quality.Low;

    protected override void LateUpdate()
    {
        var place = Object.Parent!.WorldPosition;
        Object.WorldPosition = place with { Y = ground + AboveGround };
        Object.Scale = new(MathF.Max(0.01f, 1 - (place.Y - ground) / Vanishes));
    }
}
