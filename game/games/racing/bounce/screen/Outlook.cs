using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>
/// Holds the camera near the fight, and steps back as long as the baby flies higher than the picture. Its lower edge stays. In an upright
/// picture the fight stands lower, and the buttons below it.
/// </summary>
/// <param name="lowerEdge">Holds what stays at the lower edge.</param>
/// <param name="half">Units from the middle of a wide picture to its edge near by.</param>
/// <param name="lens">Tells from which shape on a picture shows more above and below.</param>
public sealed class Outlook(SceneObject hero, SceneObject lowerEdge, float half, Lens lens) : Component
{
    const float Tall = 1.7f; // the baby, and some air above it
    const float Lag = 0.12f, Ahead = 0.17f; // seconds: it steps back for where the baby is about to be
    const float Raised = 0.45f; // of what is seen more above and below

    float back, speed;

    protected override void LateUpdate()
    {
        var more = half * MathF.Max(0, lens.Least(Camera.GetMain().Aspect) / Camera.GetMain().Aspect - 1);
        lowerEdge.Position = new(0, -more, 0);
        var height = hero.Position.Y + Ahead * MathF.Max(0, hero.Get<Body>().Velocity.Y);
        var missing = MathF.Max(0, height + Tall - half - (1 + Raised) * more);
        back = Smooth.Damp(back, missing, ref speed, Lag);
        Object.Position = new(0, back / 2 + Raised * more, -PB_Camera.Distance * back / (2 * half));
    }
}
