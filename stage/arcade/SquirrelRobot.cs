using Playhouse.Game.Games.Arcade.SquirrelTwist;
using Hopper = Playhouse.Game.Games.Arcade.SquirrelTwist.Player;

namespace Playhouse.Stage.Arcade;

/// <summary>Plays the squirrel with taps on the left and the right half of the picture.</summary>
/// <param name="late">Units past the middle of a slat at which it taps; the last moment is at about 1.8.</param>
public sealed class SquirrelRobot(Play.Player player, float late = 0.4f)
{
    /// <summary>For moves files: plays on beside them.</summary>
    public static void Begin(Play.Player player) => new SquirrelRobot(player).GoOn();

    /// <summary>Starts the run and plays until it has so many points, or has fallen.</summary>
    public void Reach(int points, double atMost)
    {
        player.Updates(3);
        player.Until(() => player.The<CanvasManager>().Page.Menu.Opacity >= 1, what: "the start");
        player.Tap(0.5f, 0.4f);
        for (var left = atMost * 60; left > 0 && player.The<CanvasManager>().point < points && !player.The<Hopper>().isGameOver; left--)
        {
            Act();
            player.Update();
        }
    }

    void GoOn()
    {
        Act();
        player.After(1 / 60.0, GoOn);
    }

    void Act()
    {
        var runner = player.The<Hopper>();
        if (!runner.isStarted || runner.isJumping || runner.isGameOver || player.Run.Input.Holding) return;
        var place = runner.Object.WorldPosition.Z - late;
        var next = player.Run.Scenes.All<AnimationCube>().Select(static cube => cube.Object)
            .Where(cube => cube.WorldPosition.Z > place).MinBy(static cube => cube.WorldPosition.Z);
        if (next == null || next.WorldPosition.Z - place < GameManager.Spacing - 0.1f) return;
        var turn = MathF.IEEERemainder(next.Turn.Z - runner.transformParent.Turn.Z, 360);
        if (MathF.Abs(turn) < 1 || next.Turn.X != 0) return;
        player.Press(turn < 0 ? 0.3f : 0.7f, 0.5f);
        player.After(0.05, player.Release);
    }
}
