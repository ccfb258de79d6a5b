using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Holds the camera near the fight, and steps back as long as the baby flies higher than the picture. Its lower edge stays.</summary>
/// <param name="half">Units from the middle of the picture to its edge near by.</param>
public sealed class Outlook(SceneObject hero, float half) : Component
{
    const float Tall = 1.7f; // the baby, and some air above it
    const float Lag = 0.12f; // seconds

    float back, speed;

    protected override void LateUpdate()
    {
        var missing = MathF.Max(0, hero.Position.Y + Tall - half);
        back = Smooth.Damp(back, missing, ref speed, Lag);
        Object.Position = new(0, back / 2, -PB_Camera.Distance * back / (2 * half));
    }
}
