using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>
/// Brings the pointing hand back when a child hasn't steered for a while: the hero runs on the floor, or the car keeps straight on. Who only
/// taps makes the hero hop, and sees at once how long to press.
/// </summary>
/// <param name="patience">Seconds.</param>
sealed class Reminder(SceneObject hand, float patience) : Component
{
    /// <summary>Seconds in the air; less is a hop.</summary>
    const float Flight = 0.4f;

    float waited, inAir;
    bool pressed;

    protected override void Update()
    {
        var player = Get<TwoDEndlessPlayerControl>();
        if (player.GameStarted && !player.dead)
        {
            var tapped = pressed && !player.jetpackActive;
            pressed = player.jetpackActive;
            inAir = player.grounded ? 0 : inAir + Time.Delta;
            var steers = player.TopDownRacer ? player.Steering != 0 : inAir > Flight;
            waited = steers ? 0 : tapped ? patience : waited + Time.Delta;
            hand.Active = waited > patience;
        }
        else
        {
            waited = 0;
            hand.Active &= !player.dead;
        }
    }
}
