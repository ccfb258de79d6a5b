/*
 * Finds the moves that would make a match, and builds on them three routines that StartSession
 * begins: one flashes a hint after a long calm, one mixes the chips when no move is left, one lets
 * weeds grow. FindMoves tries pairs of neighbours by exchanging them in the grids, reading the
 * matches and exchanging them back. The routines tell by eventCount or swapEvent whether something
 * has happened since they last acted. During a shuffle isPlaying is false, which holds back both
 * hints and the end of the level.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>What keeps a level playable, hint and shuffle, and the weed that works against it.</summary>
public sealed partial class Session
{
    const float HintTime = 5, WeedTime = 1, WeedCalm = 0.3f; // seconds
    const float GatherSpeed = 3;
    const int MostShuffles = 150;

    Move hint;
    /// <summary>
    /// eventCount starts at 0, so -1 means no hint before the first ShowHint; after that, the next
    /// EventCounter call ends the hint shown.
    /// </summary>
    int hintedIn = -1;

    /// <summary>How far the cells have come together in the middle, 0 to 1.</summary>
    public float Gathered { get; private set; }

    /// <summary>The move whose chips flash now.</summary>
    public Move? Hint => hintedIn == eventCount ? hint : null;

    public List<Move> FindMoves()
    {
        var moves = new List<Move>();
        // A pair is tried from its left cell here and from its lower cell below, so none comes up
        // twice.
        foreach (var cell in field.Cells)
            if (!field.wallsV[cell.x, cell.y]) Try(new(cell.x, cell.y, cell.x + 1, cell.y), moves);
        foreach (var cell in field.Cells)
            if (!field.wallsH[cell.x, cell.y]) Try(new(cell.x, cell.y, cell.x, cell.y + 1), moves);
        return moves;
    }

    /// <summary>Exchanges the two chips in the grids only; a second call undoes it.</summary>
    public void AnalizSwap(Move move)
    {
        if (field.ChipAt(move.fromX, move.fromY) is { } a && field.ChipAt(move.toX, move.toY) is { } b) AnimationAssistant.Exchange(a, b);
    }

    /// <summary>The chips of one possible match flash: those that wait in line, and the one to move.</summary>
    public void ShowHint()
    {
        if (!isPlaying || FindMoves() is not { Count: > 0 } moves) return;
        var move = moves[Random.Next(moves.Count)];
        // Two bombs can be a move without a match, and then nothing flashes.
        if (move.solution is not { } solution) return;
        (hint, hintedIn) = (move, eventCount);
        // The centre is left out: the chip there now is the one that makes way.
        foreach (var (x, y) in solution.Cells().Append(new(move.fromX, move.fromY)).Append(new(move.toX, move.toY)))
            if ((x, y) != (solution.x, solution.y)) field.ChipAt(x, y)?.Flashing(eventCount);
    }

    /// <summary>Mixes a board without a move until it has one and no ready match. Where that fails, the level is lost.</summary>
    /// <param name="f">Also a board that has a move.</param>
    public IEnumerable<Pause> Shuffle(bool f)
    {
        if (!isPlaying || (!f && FindMoves().Count > 0)) yield break;
        isPlaying = false;
        News.Shuffles?.Invoke();
        foreach (var pause in Gather(to: 1)) yield return pause;
        // f forces the first mix only. Attempts 0 to 150 mix, so a board is mixed up to 151 times
        // before the level is lost.
        for (var attempts = 0; f || FindSolutions().Count > 0 || FindMoves().Count == 0; attempts++, f = false)
        {
            if (attempts > MostShuffles)
            {
                End(Outcome.Lost);
                yield break;
            }
            EventCounter();
            MixChips();
            yield return Pause.Frame;
            yield return Pause.Frame;
        }
        foreach (var pause in Gather(to: 0)) yield return pause;
        isPlaying = true;
    }

    void Try(Move move, List<Move> moves)
    {
        if (!CanBeSwapped(move.fromX, move.fromY) || !CanBeSwapped(move.toX, move.toY)) return;
        // Exchanging equal chips changes nothing, and a match that is ready already would pass for
        // a move.
        if (field.chips[move.fromX, move.fromY] == field.chips[move.toX, move.toY]) return;
        var (from, to) = (field.GetSlot(move.fromX, move.fromY)!, field.GetSlot(move.toX, move.toY)!);
        AnalizSwap(move);
        // Slots stay while their chips change places: first is the match around the from cell with
        // the other chip in it.
        var (first, second) = (from.slotForChip.MatchAnaliz(), to.slotForChip.MatchAnaliz());
        AnalizSwap(move);
        var (firstWeight, secondWeight) = (first?.potencial ?? 0, second?.potencial ?? 0);
        if (firstWeight + secondWeight > 0 || (from.GetChip() is Bomb && to.GetChip() is Bomb))
            moves.Add(move with { solution = secondWeight > firstWeight ? second : first, potencial = firstWeight + secondWeight });
    }

    bool CanBeSwapped(int x, int y) => field.Contains(x, y) && field.slots[x, y] && field.blocks[x, y] < 1 && field.chips[x, y] != Field.NoChip;

    IEnumerable<Pause> Gather(float to)
    {
        while (Gathered != to)
        {
            // The clamp lands exactly on 0 or 1, which the != above relies on: 0.98 + 0.05 becomes
            // 1.
            Gathered = Math.Clamp(Gathered + Math.Sign(to - Gathered) * GatherSpeed * RealDelta, 0, 1);
            yield return Pause.Frame;
        }
    }

    void MixChips()
    {
        var cells = field.Cells;
        for (var i = 0; i < cells.Count; i++)
        {
            // Random.Next throws on a bound below 0, which i = 0 would give.
            var (a, b) = (cells[i].GetChip(), cells[i < 2 ? 0 : Random.Next(i - 1)].GetChip());
            if (a is not SugarChip && b is not SugarChip) Animation.SwapTwoItemNow(a, b);
        }
    }

    IEnumerable<Pause> ShowingHintRoutine()
    {
        // A hint is not repeated until eventCount has gone up again.
        for (var seen = 0; ; seen = eventCount)
        {
            yield return Calm(HintTime);
            if (eventCount > seen) ShowHint();
        }
    }

    IEnumerable<Pause> ShuffleRoutine()
    {
        var seen = 0;
        while (true)
        {
            yield return Calm();
            if (eventCount == seen || IsDecided) continue;
            // Noted before the shuffle, whose own events then lead to one more look.
            seen = eventCount;
            foreach (var pause in Shuffle(false)) yield return pause;
        }
    }

    IEnumerable<Pause> IllnessRoutine()
    {
        var grownAt = lastSwapWithCrush = swapEvent;
        // The lambda reads grownAt anew at each check, so one wait serves all rounds. After growth
        // at swap 4, swap 5 holds the weed back if it breaks one (5 < 5 fails); if swap 6 breaks
        // none, the weed grows.
        var spared = Utils.WaitFor(() => swapEvent > grownAt && lastSwapWithCrush < swapEvent, WeedTime);
        yield return new(WeedTime);
        while (field.Blockers.Exists(static blocker => blocker is Weed))
        {
            yield return spared;
            yield return Calm(WeedCalm);
            Weed.Grow(this);
            grownAt = swapEvent;
        }
    }
}
