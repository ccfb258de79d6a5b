using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Games.Arcade.BasketBallName;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Arcade;

/// <summary>Flicks basketballs with a finger, straight from the ball to a place near the ring.</summary>
public sealed class BasketRobot(Player player)
{
    readonly Shooter shooter = player.Run.Scenes.GetAny<Shooter>();

    /// <summary>Waits for a ball and throws it.</summary>
    /// <param name="seconds">From the first movement to the release.</param>
    /// <param name="beside">How far the finger ends beside the ring's middle, in units at the ring.</param>
    public void Flick(double seconds, Vector2 beside = default)
    {
        player.Until(() => shooter.IsOn && shooter.state == ShotState.Ready, what: "a ball on the spot");
        var (from, to) = (On(shooter.shotPoint.WorldPosition), On(GoalArea.Ring + new Vector3(beside, 0)));
        player.Drag(from.X, from.Y, to.X, to.Y, seconds);
    }

    Vector2 On(Vector3 place)
    {
        var at = player.Object("Main Camera").Get<Camera>().WorldToScreen(place);
        return new(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
    }
}
