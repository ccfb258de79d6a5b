using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>A hand shows the flick to the ring whenever a ball has waited for some seconds.</summary>
public sealed class ThrowLesson(Shooter shooter) : Component
{
    const float Patience = 2.5f, Again = 7; // seconds

    float waited;

    protected override void Update()
    {
        if (!shooter.IsOn || shooter.state != ShotState.Ready || Run.Input.Holding)
        {
            waited = Math.Min(waited, 0);
            return;
        }
        waited += Time.Delta;
        if (waited < Patience) return;
        waited = Patience - Again;
        PointingHand.Stroke(shooter.shotPoint.WorldPosition, GoalArea.Ring);
    }
}
