using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>
/// Shows that chips want to be drawn. Which of them is told in the first levels, until each has been won; later that is the matter of the
/// level's own hint.
/// </summary>
static class Swaps
{
    static Session? Calm => SessionAssistant.main.Session is { isPlaying: true } session && session.CanIWait() ? session : null;

    /// <summary>In this level; the first level counts as one, once it is won.</summary>
    public static int MadeIn(Skin skin) => (SessionAssistant.main.Session?.swapEvent ?? 0) + (skin.IsComplete(1) ? 1 : 0);

    /// <summary>In a lesson the best swap, else the one whose chips flash: the chip that makes the match, and the one that gives way.</summary>
    public static (SceneObject, Vector3)[] Example(Skin skin)
    {
        if (Calm is not { } session) return [];
        if ((IsLesson(session, skin) ? Best(session, session.FindMoves()) : session.Hint) is not { } best) return [];
        var (from, to) = (new int2(best.fromX, best.fromY), new int2(best.toX, best.toY));
        if (best.solution is { } match && (match.x, match.y) == (from.x, from.y)) (from, to) = (to, from);
        return Things(session, from, to);
    }

    /// <summary>In a lesson a chip that was only tapped leans towards where it would match. False when it doesn't.</summary>
    public static bool Lean(Chip chip, Skin skin)
    {
        if (Calm is not { } session || chip.Cell is not { } cell || !IsLesson(session, skin)) return false;
        var moves = session.FindMoves().Where(move => (move.fromX, move.fromY) == (cell.x, cell.y) || (move.toX, move.toY) == (cell.x, cell.y));
        if (Best(session, moves) is not { } best) return false;
        var other = new int2(best.fromX + best.toX - cell.x, best.fromY + best.toY - cell.y);
        var (thing, way) = Things(session, new(cell.x, cell.y), other)[0];
        Frame.Lean.Towards(thing, way);
        return true;
    }

    static bool IsLesson(Session session, Skin skin) => skin.Lessons.Has(session.Profile.level);

    /// <summary>The heaviest match of a colour that is still wanted, or else the heaviest.</summary>
    static Move? Best(Session session, IEnumerable<Move> moves)
    {
        return moves.Select(static move => (Move?)move).MaxBy(move => (IsWanted(move!.Value.solution), move.Value.potencial));

        bool IsWanted(Solution? match) => match is { } found && session.countOfEachTargetCount[found.id] > 0;
    }

    static (SceneObject, Vector3)[] Things(Session session, int2 from, int2 to)
    {
        var way = new Vector3(session.field.PositionOf(to.x, to.y) - session.field.PositionOf(from.x, from.y), 0);
        return [(View(from), way), (View(to), -way)];

        SceneObject View(int2 cell) => FieldAssistant.main.ViewOf(session.field.GetSlot(cell.x, cell.y)!.GetChip()!)!.Object;
    }
}
