namespace Playhouse.Game.Games.Match3;

/// <summary>Finding matches and resolving them.</summary>
public sealed partial class Session
{
    const float MatchDelay = 0.1f;

    readonly List<Solution> solutions = [];

    /// <summary>The match through each cell, so a line of three is there three times. The next search uses the list again.</summary>
    public List<Solution> FindSolutions()
    {
        solutions.Clear();
        foreach (var cell in field.Cells)
            if (cell.slotForChip.MatchAnaliz() is { } solution) solutions.Add(solution);
        return solutions;
    }

    /// <summary>Scores and destroys a match; four or more leave a bomb where a chip moved last.</summary>
    /// <returns>Whether a chip was destroyed: those under branches are not.</returns>
    public bool MatchSolution(Solution solution)
    {
        EventCounter();
        if (field.ChipAt(solution.x, solution.y)?.IsMatcheble() != true) return false;
        News.Matched?.Invoke(solution);
        var factor = MathF.Pow(2, solution.count - 3) / solution.count;
        var (latest, at, destroyed) = (-1, new int2(), false);
        foreach (var (x, y) in solution.Cells())
        {
            var chip = field.ChipAt(x, y)!;
            if (chip.movementID > latest) (latest, at) = (chip.movementID, new(x, y));
            field.Crush(x, y, factor, radius: field.GetBlock(x, y) == null);
            destroyed |= chip.destroing;
        }

        var position = field.PositionOf(at.x, at.y);
        if (solution.count == 4) field.GetNewBomb(at.x, at.y, position, solution.id);
        else if (solution.h && solution.v) field.GetNewCrossBomb(at.x, at.y, position, solution.id);
        else if (solution.count > 4) field.GetNewColorBomb(at.x, at.y, position, solution.id);
        return destroyed;
    }

    IEnumerable<Pause> FindingSolutionsRoutine()
    {
        var settled = Utils.WaitFor(CanIMatch, MatchDelay);
        while (true)
        {
            var goesOn = isPlaying;
            while (goesOn && FindSolutions().Count > 0) goesOn = MatchSolution(solutions.MaxBy(static solution => solution.potencial));
            yield return settled;
        }
    }
}
