namespace Playhouse.Game.Games.Match3;

/// <summary>Moves and seconds run out, and may be given again.</summary>
public sealed partial class Session
{
    public const int ExtraMoves = 5, ExtraTime = 15;

    const int TicksInSecond = 10;
    const float Tick = 1f / TicksInSecond, AnswerTime = 0.5f; // seconds

    public bool outOfLimit, limitationRoutineIsOver;

    /// <summary>The player has been offered more and has not answered.</summary>
    public bool wait;

    public bool HasLimitLeft => Profile.limitation == Limitation.Time ? timeLeft > 0 : movesCount > 0;

    /// <summary>What is left of the limit, 1 at the start.</summary>
    public float LimitShare => Profile.limitation == Limitation.Time ? timeLeft / Profile.duraction : (float)movesCount / Profile.moveCount;

    /// <returns>Whether there was an offer to answer.</returns>
    public bool Answer(int moves = 0, int seconds = 0)
    {
        if (!wait || !isPlaying) return false;
        movesCount += moves;
        timeLeft += seconds;
        wait = false;
        return true;
    }

    IEnumerable<Pause> MovesLimitation()
    {
        while (movesCount > 0)
        {
            yield return new(Tick);
            if (movesCount > 0) continue;
            foreach (var pause in OfferMore()) yield return pause;
        }
        yield return Calm();
        (outOfLimit, limitationRoutineIsOver) = (true, true);
    }

    IEnumerable<Pause> TimeLimitation()
    {
        while (timeLeft > 0 && !targetRoutineIsOver)
        {
            timeLeft = MathF.Round(timeLeft * TicksInSecond - 1) / TicksInSecond;
            yield return new(Tick);
            if (timeLeft > 0) continue;
            foreach (var pause in OfferMore()) yield return pause;
        }
        yield return Calm();
        (outOfLimit, limitationRoutineIsOver) = (timeLeft <= 0, true);
    }

    IEnumerable<Pause> OfferMore()
    {
        yield return Calm();

        // The target routine may not have looked yet at what the last move did.
        reachedTheTarget |= IsTargetMet;
        if (reachedTheTarget) yield break;
        wait = true;
        News.RanOut?.Invoke();
        while (wait) yield return new(AnswerTime);
    }
}
