/*
 * Watches the level's target and brings the level to its end. TargetRoutine runs the one watcher
 * that fits the target; the watcher sets reachedTheTarget, and targetRoutineIsOver follows when it
 * finishes. BaseSession waits until target or limit has decided and no shuffle runs, turns what is
 * left of the limit into bombs if the target was reached, and calls End. The watchers wait for a
 * calm board between their checks, so that falling chips and chains of matches are finished first.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>The five targets, and the end of the level.</summary>
public sealed partial class Session
{
    /// <summary>The last sugar cube comes when little more than this share of the limit is left.</summary>
    const float LastSugarShare = 0.4f;

    const int BombsInRound = 6;
    const float BombTime = 0.1f, RoundTime = 0.5f, ShortCalm = 0.1f;

    public bool reachedTheTarget, targetRoutineIsOver;

    FieldTarget target;

    public Outcome Outcome { get; private set; }

    /// <summary>Target or limit has decided; the player only watches from here on.</summary>
    public bool IsDecided => limitationRoutineIsOver || targetRoutineIsOver;

    /// <summary>
    /// For Color the counts are all 0 until ColorSession fills them, so before that this is true.
    /// </summary>
    public bool IsTargetMet => target switch
    {
        FieldTarget.Score => score >= Profile.firstStarScore,
        FieldTarget.Jelly => this.field.JellyCount == 0,
        FieldTarget.Block => this.field.BlockCount == 0,
        FieldTarget.Color => Array.TrueForAll(countOfEachTargetCount, static left => left <= 0),
        FieldTarget.SugarDrop => targetSugarDropsCount <= 0,
        _ => false,
    };

    /// <summary>Colour bombs, then cross bombs, then simple ones.</summary>
    public List<Bomb> FindPowerups() => [.. field.Chips.OfType<Bomb>().OrderByDescending(static bomb => bomb.Kind)];

    IEnumerable<Pause> TargetRoutine()
    {
        var watch = target switch
        {
            FieldTarget.Score => ScoreSession(),
            FieldTarget.Jelly => JellySession(),
            FieldTarget.Block => BlockSession(),
            FieldTarget.Color => ColorSession(),
            FieldTarget.SugarDrop => SugarDropSession(),
            _ => null,
        };
        // Without a watcher targetRoutineIsOver stays false, and only the limit can decide the
        // level.
        if (watch == null) yield break;
        foreach (var pause in watch) yield return pause;
        targetRoutineIsOver = true;
    }

    /// <summary>The first star wins, but play goes on up to the third.</summary>
    IEnumerable<Pause> ScoreSession()
    {
        while (!outOfLimit && score < Profile.thirdStarScore)
        {
            yield return Calm();
            // True from the first star on, so a limit that runs out before the third star still
            // leaves the level won.
            reachedTheTarget = IsTargetMet;
        }
    }

    IEnumerable<Pause> JellySession() => ClearingSession();
    IEnumerable<Pause> BlockSession() => ClearingSession();

    /// <summary>Until nothing of the target is left on the board.</summary>
    IEnumerable<Pause> ClearingSession()
    {
        while (!outOfLimit && !IsTargetMet) yield return Calm();
        // Checked once more, since one last move may both use up the limit and clear the board.
        reachedTheTarget = IsTargetMet;
    }

    IEnumerable<Pause> ColorSession()
    {
        // The profile counts by colour index, the board by colour id. Ids that the level does not
        // ask for stay at 0 and count as met.
        for (var i = 0; i < Profile.countOfEachTargetCount.Length; i++) countOfEachTargetCount[colorMask[i]] = Profile.GetTargetCount(i);
        while (!outOfLimit && !reachedTheTarget)
        {
            reachedTheTarget = IsTargetMet;
            yield return Calm();
        }
    }

    /// <summary>The cubes come one by one as the limit runs down.</summary>
    IEnumerable<Pause> SugarDropSession()
    {
        var cubes = targetSugarDropsCount = Profile.targetSugarDropsCount;
        for (var tasks = cubes; tasks > 0;)
        {
            // With 3 cubes the first is owed at once, the second when LimitShare is down to 2 *
            // 0.6 / 3 + 0.4 = 0.8, the third at 0.6.
            if (tasks == cubes || LimitShare <= tasks * (1 - LastSugarShare) / cubes + LastSugarShare)
            {
                tasks--;
                creatingSugarTask++;
            }
            yield return Calm();
        }
        while (!IsTargetMet) yield return Calm();
        // The limit does not end this routine: IsDecided then comes from limitationRoutineIsOver,
        // with reachedTheTarget still false.
        reachedTheTarget = true;
    }

    IEnumerable<Pause> BaseSession()
    {
        // A shuffle under way ends first, with the cells in their places.
        while (!IsDecided || !isPlaying) yield return Pause.Frame;
        if (reachedTheTarget)
        {
            News.Finale?.Invoke();
            foreach (var pause in BurnLastMovesToPowerups()) yield return pause;
            yield return Calm();
        }
        End(reachedTheTarget ? Outcome.Won : Outcome.Lost);
    }

    /// <summary>
    /// Stop drops all routines, the calling one too, so both callers do nothing more after this.
    /// </summary>
    void End(Outcome outcome)
    {
        Stop();
        Outcome = outcome;
    }

    IEnumerable<Pause> BurnLastMovesToPowerups()
    {
        foreach (var pause in CollapseAllPowerups()) yield return pause;
        // Only this number ends the loop below. 7.2 seconds round up to 8 turns: a round of 6,
        // then one of 2.
        var left = Profile.limitation == Limitation.Time ? (int)MathF.Ceiling(timeLeft) : movesCount;
        while (left > 0)
        {
            for (var i = 0; i < BombsInRound && left > 0; i++, left--)
            {
                movesCount--;
                timeLeft--;
                var kind = Random.Next(2) == 0 ? Powerup.SimpleBomb : Powerup.CrossBomb;
                // Where no bomb could be placed the turn is spent all the same, so the loop ends
                // on any board.
                if (field.AddPowerup(kind) is { } bomb) News.Bonus?.Invoke(bomb);
                yield return new(BombTime);
            }
            yield return new(RoundTime);
            foreach (var pause in CollapseAllPowerups()) yield return pause;
        }
    }

    IEnumerable<Pause> CollapseAllPowerups()
    {
        yield return Calm(ShortCalm);
        // Listed anew after each calm, since a blast changes what is on the board.
        while (FindPowerups() is { Count: > 0 } bombs)
        {
            EventCounter();
            bombs[Random.Next(bombs.Count - 1)].DestroyChip();
            yield return Calm(ShortCalm);
        }
        yield return Calm(ShortCalm);
    }
}
