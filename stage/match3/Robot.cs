/*
 * Picks one of the moves that the session finds, for Trial on the rules alone and for RobotHand at
 * the real scene. A careless robot draws any move; a careful one rates each by its match, then
 * adds what each matched cell does for the target.
 */
using Playhouse.Game.Games.Match3;

namespace Playhouse.Stage.Match3;

/// <summary>Chooses match-three moves: any that works, as a small child does, or with care for the level's target.</summary>
public sealed class Robot(bool isCareful, Random random)
{
    const float BombWorth = 5, MixWorth = 30, TargetWorth = 6, WeedWorth = 2, DepthWorth = 0.15f;

    /// <summary>Seconds that it looks at a calm board before it moves.</summary>
    public float Thinks => isCareful ? 1.5f : 2.5f;

    public Move? Choose(Session session)
    {
        var moves = session.FindMoves();
        if (moves.Count == 0) return null;
        // The random part is below 1: it breaks ties and can overturn small differences. The same
        // seed and boards give the same choices.
        return isCareful ? moves.MaxBy(move => Worth(session, move) + random.NextSingle()) : moves[random.Next(moves.Count)];
    }

    static float Worth(Session session, Move move)
    {
        // Returns before the solution is read, so two bombs need not form a match.
        if (session.field.ChipAt(move.fromX, move.fromY) is Bomb && session.field.ChipAt(move.toX, move.toY) is Bomb) return MixWorth;
        var match = move.solution!.Value;
        // Three in a match add nothing, five add 10. Each step up in y costs 0.15, so lower
        // matches win among equals.
        var worth = move.potencial + BombWorth * (match.count - 3) - DepthWorth * match.y;
        return worth + match.Cells().Sum(cell => Worth(session, session.field.GetSlot(cell.x, cell.y)!, match.id));
    }

    static float Worth(Session session, Slot cell, int color)
    {
        var around = Utils.straightSides.Select(side => session.field.GetNearSlot(cell.x, cell.y, side)?.GetBlock()).ToArray();
        var blocks = around.Count(static blocker => blocker is Block);
        // A jelly cell beside one Block helps 1.5, worth 9. For SugarDrop, each sugar chip higher
        // in the same column counts 1. A Block beside two matched cells counts for both.
        var helps = session.Profile.target switch
        {
            FieldTarget.Jelly => (cell.GetJelly() != null ? 1 : 0) + blocks / 2f,
            FieldTarget.Block => blocks,
            FieldTarget.Color => session.countOfEachTargetCount[color] > 0 ? 0.5f : 0,
            FieldTarget.SugarDrop => session.field.Chips.Count(chip => chip is SugarChip && chip.Cell?.x == cell.x && chip.Cell.y > cell.y) + blocks / 2f,
            _ => 0,
        };
        return TargetWorth * helps + WeedWorth * around.Count(static blocker => blocker is Weed);
    }
}
