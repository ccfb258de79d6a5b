namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>One attempt to draw a figure: a path from dot to dot that runs along each line exactly as often as it asks for.</summary>
public sealed class Drawing(Figure figure)
{
    readonly int[] currentConnection = new int[figure.Lines.Length];
    readonly int all = figure.Lines.Sum(static line => line.Times);
    int done, followed;

    /// <summary>The dot where the path ends.</summary>
    public int? End { get; private set; }

    public bool IsComplete => done == all;

    /// <summary>The part of the figure that is drawn, 0 to 1.</summary>
    public float Progress => (float)done / all;

    /// <summary>No line leads on from the path's end, and the figure is not complete.</summary>
    public bool IsStuck => End != null && !IsComplete && Onward == null;

    /// <summary>A dot to which the path may go on.</summary>
    public int? Onward
    {
        get
        {
            if (End is not { } end) return null;
            for (var dot = 0; dot < figure.Dots.Length; dot++)
                if (Between(end, dot) is >= 0 and var line && !ReachedLimit(line)) return dot;
            return null;
        }
    }

    /// <summary>The next dot of the figure's own path, as long as it was followed.</summary>
    public int? NextOnPath => followed > 0 && followed == done + 1 && followed < figure.Path.Length ? figure.Path[followed] : null;

    /// <summary>How often the path has run along a line.</summary>
    public int Runs(int line) => currentConnection[line];

    public bool ReachedLimit(int line) => currentConnection[line] >= figure.Lines[line].Times;

    /// <summary>The first dot may be any.</summary>
    public void Begin(int dot)
    {
        End = dot;
        Follow(dot);
    }

    /// <summary>Leads the path on to a dot; false when no line that may still be run goes there.</summary>
    /// <param name="line">The line that was run.</param>
    public bool GoTo(int dot, out int line)
    {
        line = End is { } end ? Between(end, dot) : -1;
        if (line < 0 || ReachedLimit(line)) return false;
        currentConnection[line]++;
        done++;
        End = dot;
        Follow(dot);
        return true;
    }

    void Follow(int dot)
    {
        if (followed == done && followed < figure.Path.Length && figure.Path[followed] == dot) followed++;
    }

    int Between(int dot, int other)
    {
        for (var line = 0; line < figure.Lines.Length; line++)
            if (figure.Lines[line].Joins(dot, other)) return line;
        return -1;
    }
}
