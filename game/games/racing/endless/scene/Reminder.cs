using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>
/// Brings the pointing hand back when a child doesn't steer: the hero runs on the floor, or the car keeps straight on. Who only taps makes the
/// hero hop, and sees at once how long to press. Who has steered for some seconds knows how, and drives on without a hand.
/// </summary>
sealed class Reminder(SceneObject hand, Patience patience) : Component
{
    /// <summary>Seconds in the air; less is a hop.</summary>
    const float Flight = 0.4f;

    /// <summary>Seconds of steering, all in all, after which nobody needs the hand.</summary>
    const float Practice = 2;

    float inAir, steered;
    bool pressed;

    protected override void Update()
    {
        var player = Get<TwoDEndlessPlayerControl>();
        if (player.GameStarted && !player.dead)
        {
            var tapped = pressed && !player.jetpackActive;
            pressed = player.jetpackActive;
            inAir = player.grounded ? 0 : inAir + Time.Delta;
            var steers = player.TopDownRacer ? player.Steering != 0 || Get<FingerControl>().Leads : inAir > Flight;
            if (steers)
            {
                patience.Waited = 0;
                steered += Time.Delta;
            }
            else if (tapped && !patience.IsOver) patience.End();
            else patience.Pass();
            hand.Active = patience.IsOver && steered < Practice;
        }
        else
        {
            patience.Waited = 0;
            hand.Active &= !player.dead;
        }
    }
}
