using System.Numerics;
using Playhouse.Game.Games.Arcade.DartWheelGame;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Arcade;

/// <summary>Throws darts where the targets will be when the dart is there.</summary>
public sealed class DartRobot(Player player)
{
    const float Flight = 0.5f, Pause = 1.1f; // seconds

    readonly DWGGameController game = player.The<DWGGameController>();

    /// <summary>For moves files: plays on beside them.</summary>
    public void GoOn()
    {
        if (Goal(Flight) is { } goal)
        {
            player.Press(goal.X, goal.Y);
            player.After(0.05, player.Release);
        }
        player.After(Pause, GoOn);
    }

    /// <summary>Plays until a level is reached.</summary>
    public void Reach(int level, double atMost)
    {
        for (var end = player.Run.Time.RealNow + atMost; player.Run.Time.RealNow < end && game.CurrentLevel < level;)
        {
            if (Goal(Flight) is { } goal) player.Tap(goal.X, goal.Y);
            player.Seconds(Pause);
        }
    }

    /// <summary>Where the highest open target will be after some seconds, as fractions of the picture. Low ones hang behind the clown's shoes.</summary>
    public Vector2? Goal(float ahead)
    {
        var target = player.Run.Scenes.All<DWGTarget>().Where(static target => target.IsOpen).MaxBy(static target => target.Object.WorldPosition.Y);
        if (target == null) return null;
        var turned = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(game.WheelCurrentSpeed * ahead));
        var at = player.Run.Graphics.MainCamera!.WorldToScreen(Vector3.Transform(target.Object.WorldPosition, turned));
        return new(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
    }
}
