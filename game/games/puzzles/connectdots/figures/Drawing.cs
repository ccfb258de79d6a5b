namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>One attempt to draw a figure: a path from dot to dot that runs along each line exactly as often as it asks for.</summary>
public sealed class Drawing(Figure figure)
{
    readonly int[] currentConnection = new int[figure.Lines.Length];
    readonly int all = figure.Lines.Sum(static line => line.Times);
    int done;

    /// <summary>The dot where the path ends.</summary>
    public int? End { get; private set; }

    public bool IsComplete => done == all;

    /// <summary>The part of the figure that is drawn, 0 to 1.</summary>
    public float Progress => (float)done / all;

    /// <summary>A dot to which the path may go on; one from which the figure can still be finished, if there is any.</summary>
    public int? Onward
    {
        get
        {
            if (End is not { } end) return null;
            int? any = null;
            for (var dot = 0; dot < figure.Dots.Length; dot++)
            {
                if (Between(end, dot) is not (>= 0 and var line) || ReachedLimit(line)) continue;
                any ??= dot;
                currentConnection[line]++;
                var isGood = CanBeFinished(dot);
                currentConnection[line]--;
                if (isGood) return dot;
            }
            return any;
        }
    }

    /// <summary>How often the path has run along a line.</summary>
    public int Runs(int line) => currentConnection[line];

    public bool ReachedLimit(int line) => currentConnection[line] >= figure.Lines[line].Times;

    /// <summary>The first dot may be any.</summary>
    public void Begin(int dot) => End = dot;

    /// <summary>Leads the path on to a dot; false when no line that may still be run goes there.</summary>
    /// <param name="line">The line that was run.</param>
    public bool GoTo(int dot, out int line)
    {
        line = End is { } end ? Between(end, dot) : -1;
        if (line < 0 || ReachedLimit(line)) return false;
        currentConnection[line]++;
        done++;
        End = dot;
        return true;
    }

    /// <summary>Whether one path from a dot can run all that is left. For that it hangs together, and an odd number of runs ends at no dot, or at this one and one other.</summary>
    bool CanBeFinished(int from)
    {
        var (left, reached) = (new int[figure.Dots.Length], new HashSet<int> { from });
        for (var grown = true; grown;)
        {
            grown = false;
            for (var line = 0; line < figure.Lines.Length; line++)
            {
                var (first, second) = (figure.Lines[line].First, figure.Lines[line].Second);
                if (!ReachedLimit(line) && reached.Contains(first) != reached.Contains(second)) grown = reached.Add(first) | reached.Add(second);
            }
        }
        for (var line = 0; line < figure.Lines.Length; line++)
        {
            if (ReachedLimit(line)) continue;
            if (!reached.Contains(figure.Lines[line].First)) return false;
            left[figure.Lines[line].First] += figure.Lines[line].Times - Runs(line);
            left[figure.Lines[line].Second] += figure.Lines[line].Times - Runs(line);
        }
        var odd = left.Count(static runs => runs % 2 == 1);
        return odd == 0 || odd == 2 && left[from] % 2 == 1;
    }

    int Between(int dot, int other)
    {
        for (var line = 0; line < figure.Lines.Length; line++)
            if (figure.Lines[line].Joins(dot, other)) return line;
        return -1;
    }
}
