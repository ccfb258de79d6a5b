/*
 * Sends one bubble object up through the room again and again instead of making new ones. Update
 * waits while the bubble is parked, then starts it at the bottom and moves it each frame until it
 * leaves the top. Touch parks it early, and the same wait follows. Its height alone tells both
 * methods whether it is in flight.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Now and then a soap bubble floats through the room. The baby follows it with its eyes, and a finger can pop it.</summary>
public sealed class SoapBubble : Component
{
    const float Size = 0.44f, Reach = 0.32f; // metres; small fingers miss
    const float Lowest = -0.7f, Highest = 4.5f, Speed = 0.5f, Sway = 0.17f, SwaySpeed = 1.3f;

    static readonly Paint skin = new("""
        void paint(inout Surface s)
        {
            float edge = 1 - clamp(dot(s.normal, normalize(eye.xyz - s.world)), 0, 1);
            vec3 rainbow = 0.5 + 0.5 * cos(6.2832 * (edge * 1.4 + s.normal.y * 0.35 + time * 0.05 + vec3(0, 0.33, 0.67)));
            float glint = pow(clamp(dot(s.normal, normalize(vec3(-0.5, 0.6, -0.7))), 0, 1), 70.0);
            s.color = mix(mix(vec3(0.6, 0.9, 1), rainbow, 0.6), vec3(1), glint);
            s.opacity = clamp(0.13 + 0.9 * edge * edge + glint, 0, 1);
            s.glow = 1;
        }
        """);

    /// <summary>Who watches.</summary>
    public required BabyLife Baby { get; init; }

    /// <summary>Seconds from one bubble to the next.</summary>
    public (float Least, float Most) Pause = (5, 14);

    float next = 6, way, side;

    /// <summary>
    /// Both bounds are exclusive, so a bubble parked at exactly Highest counts as gone.
    /// </summary>
    bool Floats => Object.Position.Y > Lowest && Object.Position.Y < Highest;

    public static SceneObject Make(SoapBubble bubble) => new("Soap bubble")
    {
        Position = new(0, Highest, 0),
        Components = { new MeshVisual(Toy.Ball(Size), new Material { Color = Color.White.Fade(0.99f), Paint = skin }) { CastsShadow = false, DrawOrder = 5 }, bubble },
    };

    protected override void Update()
    {
        if (!Floats)
        {
            next -= Time.Delta;
            if (next > 0) return;
            (way, side) = (Lowest, Random.Next(2) * 2 - 1);
            // Drawn at the start but counted down only once the bubble is gone, so the rise of 5.2
            // metres, about 10 seconds, comes on top.
            next = Random.Between(Pause.Least, Pause.Most);
        }
        way += Speed * Time.Delta;
        var wobble = 0.05f * MathF.Sin(Time.Now * 5);
        // The sway follows the height, not the clock: x stays between 0.49 and 0.83 on the chosen
        // side.
        Object.Position = new(side * (0.66f + Sway * MathF.Sin(way * SwaySpeed * 2)), way, -0.8f);
        Object.Scale = new(1 + wobble, 1 - wobble, 1);
        if (!Run.Input.Holding && Camera.Main is { } camera)
        {
            var seen = camera.WorldToScreen(Object.WorldPosition);
            Baby.LookAt(new(seen.X, seen.Y));
        }
    }

    /// <summary>Pops when the finger is on it.</summary>
    public bool Touch(Ray finger)
    {
        // The cross product's length is the distance from the finger's line only if Direction has
        // length 1.
        if (!Floats || Vector3.Cross(Object.WorldPosition - finger.Start, finger.Direction).Length() > Reach) return false;
        Object.Position = new(0, Highest, 0);
        Run.Sound.PlayOnce("effects/bubble");
        Baby.Wobble(-0.7f); // it jumps with surprise
        return true;
    }
}
