using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Lets a boat ride on the waves, lift its bow with speed and lean into bends. Only the picture moves.</summary>
/// <param name="waves">Height of the waves; 0 on a road.</param>
public sealed class Rocking(KartController kart, float waves) : Component
{
    const float Lean = 9, BowLift = 5, Sway = 2.2f, Beat = 1.9f; // degrees; radians a second
    const float FullSpeed = 30, Delay = 0.25f; // miles an hour; seconds

    float lean, leanSpeed, lift, liftSpeed;

    protected override void LateUpdate()
    {
        var speed = kart.MPH / FullSpeed;
        lean = Smooth.Damp(lean, -kart.Steering * speed * Lean, ref leanSpeed, Delay);
        lift = Smooth.Damp(lift, kart.Thrust * BowLift, ref liftSpeed, Delay);
        var at = Object.Parent!.WorldPosition;
        var phase = Time.Now * Beat + (at.X + at.Z) * 0.25f;
        Object.Position = new(0, waves * MathF.Sin(phase), 0);
        Object.Turn = new(-lift + Sway * waves * 10 * MathF.Cos(phase), 0, lean + Sway * waves * 10 * MathF.Sin(phase * 0.8f));
    }
}
