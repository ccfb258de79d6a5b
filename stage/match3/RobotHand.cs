using System.Numerics;
using Playhouse.Game.Games.Match3;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Match3;

/// <summary>The robot at the real scene: it plays by dragging with the mouse.</summary>
public sealed class RobotHand(Player player, bool isCareful = true)
{
    const double Look = 0.1, DragTime = 0.05, ShowTime = 0.5;

    readonly Robot robot = new(isCareful, new(1));
    double calm;

    /// <summary>What the words after "match3" in a moves file ask for.</summary>
    public static Action Order(Player player, string[] words) => words switch
    {
        [] or ["random"] => new RobotHand(player, isCareful: words is []).Begin,
        ["unlock"] => () => LevelButtonLocker.UnlockAllLevels(player.Scene == "Zeru Zozer" ? Skin.Gems : Skin.Fruit),
        ["open"] => () => player.Run.Scenes.AllAny<LevelButtonLocker>().ForEach(static level => level.alwaysUnlocked = true),
        ["free"] => static () => SessionAssistant.main.Session!.Animation.forceSwap = true,
        [_] or [_, _] => () => new RobotHand(player).SetOff([.. words.Select(Enum.Parse<Powerup>)]),
        _ => throw new FormatException("match3 takes random, unlock, open, free, or one or two kinds of bomb"),
    };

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

    /// <summary>Puts bombs into the middle of the board. One goes off; two are swapped together.</summary>
    void SetOff(Powerup[] kinds)
    {
        var session = SessionAssistant.main.Session!;
        var (x, y) = (session.field.width / 2, session.field.height / 2);
        foreach (var (i, kind) in kinds.Index()) session.field.AddPowerup(x - i, y, kind);
        session.EventCounter();
        player.After(ShowTime, kinds.Length == 1 ? session.field.GetSlot(x, y)!.CrushChip : () => Drag(new(x - 1, y, x, y)));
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
