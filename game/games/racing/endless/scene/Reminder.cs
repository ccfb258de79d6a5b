using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Brings the pointing hand back when a child hasn't steered for a while: the hero runs on the floor, or the car keeps straight on.</summary>
/// <param name="patience">Seconds.</param>
sealed class Reminder(SceneObject hand, float patience) : Component
{
    float waited;

    protected override void Update()
    {
        var player = Get<TwoDEndlessPlayerControl>();
        if (player.GameStarted && !player.dead)
        {
            var steers = player.TopDownRacer ? player.Steering != 0 : !player.grounded;
            waited = steers ? 0 : waited + Time.Delta;
            hand.Active = waited > patience;
        }
        else
        {
            waited = 0;
            hand.Active &= !player.dead;
        }
    }
}
