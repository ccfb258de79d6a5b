using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Lamps that flicker: the material of a ride shows some pictures in turn. Their left half holds the lamps' light, the right half is white.</summary>
/// <param name="materials">Shared by all parts of the ride; the first is painted.</param>
sealed class LightAnimator(Material[] materials, params Texture[] textures) : Component
{
    static readonly Paint lamps = new("""
        void paint(inout Surface s)
        {
            if (s.uv.x > 0.5) return;
            float light = max(s.color.r, max(s.color.g, s.color.b));
            float facing = max(dot(s.normal, normalize(eye.xyz - s.world)), 0);
            s.glow = smoothstep(0.7, 0.95, light);
            s.color = mix(s.color, vec3(1), s.glow * 0.75 * facing * facing);
        }
        """);

    readonly Material[] frames = [.. textures.Select(t => materials[0] with { Texture = t, Paint = lamps })];
    float frameTime;

    /// <summary>Pictures a second.</summary>
    public float Speed { get; init; }

    protected override void Update()
    {
        if (frames.Length == 0) return;
        frameTime += Time.Delta * Speed;
        materials[0] = frames[(int)MathF.Abs(frameTime) % frames.Length];
    }
}
