using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// A painted room, and the camera that it was painted with: what stands on the ground in the world stands on the painted floor,
/// and throws its shadow there.
/// </summary>
static class PaintedRoom
{
    /// <summary>Units of the painting for a metre of the baby.</summary>
    const float Units = 2.2f;

    const float EyeHeight = 4.2f / Units, AimHeight = 3.2f / Units, Distance = 14 / Units;
    const float FieldOfView = 41.71f; // 6 units are as wide as the picture where the baby stands

    /// <summary>Keeps nothing of the ground but the shadows on it. They fade towards the page's sides, where they would be cut off.</summary>
    static readonly Paint shadows = new("""
        float open(sampler2DShadow map, mat4 to, vec4 blur, vec3 world, vec3 n, vec3 from, int count);

        void paint(inout Surface s)
        {
            float sun = open(shadowMap, toShadow, shadow, s.world, s.normal, keyFrom.xyz, SHADOW_SAMPLES);
            float air = 1;
        #if SKY_SAMPLES > 0
            air = open(skyShadowMap, toSkyShadow, skyShadow, s.world, s.normal, vec3(0, 1, 0), SKY_SAMPLES);
        #endif
            s.color = vec3(0.20, 0.09, 0.05);
            s.glow = 1;
            s.opacity = 1 - (1 - 0.30 * (1 - sun)) * (1 - 0.5 * (1 - air));
            s.opacity *= 1 - smoothstep(0.12, 0.205, abs(s.world.x) / (s.world.z - eye.z));
        }
        """);

    public static SceneObject Camera(params Component[] more)
    {
        SceneObject camera = new("Main Camera")
        {
            Position = new(0, EyeHeight, -Distance),
            Turn = new(MathF.Atan2(EyeHeight - AimHeight, Distance) * 180 / MathF.PI, 0, 0),
            Components = { new Camera { FieldOfView = FieldOfView, Clear = Clear.Depth } },
        };
        foreach (var component in more) camera.Components.Add(component);
        return camera;
    }

    /// <param name="picture">A file of the pictures folder.</param>
    public static SceneObject Backdrop(string picture, out SceneObject painting) => new("Room")
    {
        Components = { new Canvas { Depth = -1 } },
        Children = { (painting = new("Painting") { Components = { new Image(picture) { Fit = Fit.Cover } } }) },
    };

    public static SceneObject Ground() => new("Ground")
    {
        Components = { new MeshVisual(Toy.Floor(12, 8), new Material { Color = Color.White.Fade(0.99f), Paint = shadows }) { CastsShadow = false } },
    };
}
