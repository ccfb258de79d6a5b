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

    /// <summary>The dots to which the path may go on.</summary>
    public IEnumerable<int> Ways =>
        Enumerable.Range(0, figure.Dots.Length).Where(dot => End is { } end && Between(end, dot) is >= 0 and var line && !ReachedLimit(line));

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

    int Between(int dot, int other)
    {
        for (var line = 0; line < figure.Lines.Length; line++)
            if (figure.Lines[line].Joins(dot, other)) return line;
        return -1;
    }
}
