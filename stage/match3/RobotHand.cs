using System.Numerics;
using Playhouse.Game.Games.Match3;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Match3;

/// <summary>The robot at the real scene: it plays by dragging with the mouse.</summary>
public sealed class RobotHand(Player player, bool isCareful = true)
{
    const double Look = 0.1, DragTime = 0.05;

    readonly Robot robot = new(isCareful, new(1));
    double calm;

    public static void UnlockAllLevels(Player player) => LevelButtonLocker.UnlockAllLevels(player.Scene == "Zeru Zozer" ? Skin.Gems : Skin.Fruit);

    /// <summary>From now on it makes a move whenever a board has been calm for a while.</summary>
    public void Begin()
    {
        player.After(Look, Begin);
        var session = player.Run.Scenes.Find<SessionAssistant>()?.Session;
        calm = session is { isPlaying: true, IsDecided: false, HasLimitLeft: true } && session.CanIWait() ? calm + Look : 0;
        if (calm < robot.Thinks) return;
        calm = 0;
        if (robot.Choose(session!) is { } move) Drag(move);
    }

    /// <summary>Begins the drag of a move; the player's next updates complete it.</summary>
    void Drag(Move move)
    {
        var (from, to) = (OnScreen(move.fromX, move.fromY), OnScreen(move.toX, move.toY));
        player.Press(from.X, from.Y);
        player.After(DragTime, () => player.Move(to.X, to.Y));
        player.After(2 * DragTime, player.Release);
    }

    Vector2 OnScreen(int x, int y) => Places.OnScreen(player.Run, player.Object($"Slot_{x}x{y}"));
}
