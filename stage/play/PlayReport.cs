/*
 * Measures each update of a run and sums the figures up as text. Player calls Measure in place of
 * run.Update, because Measure takes its readings on both sides of that call; after a drawn step it
 * may call NoteLate, which relies on the picture being counted already. Restart empties the lists
 * between two stretches of play, and Lines reads them without changing them.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Playhouse.Engine;

namespace Playhouse.Stage.Play;

/// <summary>What a scene cost while it was played.</summary>
public sealed class PlayReport(Run run)
{
    /// <summary>An update that works longer is listed, unless shut doors hide it.</summary>
    const double SlowMilliseconds = 8;

    /// <summary>
    /// Limits the lines that describe slow updates, not the number given as "slow updates".
    /// </summary>
    const int MostListed = 24;

    /// <summary>
    /// The first list has an entry for each update, the other two only for updates that drew. They
    /// stay in the order of measuring, which the "last second" lines need.
    /// </summary>
    readonly List<double> milliseconds = [], drawing = [], working = [];
    readonly List<long> bytes = [];
    readonly List<(double Milliseconds, string What)> slow = [];
    readonly SortedSet<string> late = [];
    readonly DoorTimes doors = new();
    long drawCalls, triangles;
    int pictures;

    /// <summary>
    /// Bytes that this thread has allocated so far, without those for mixing sound. Only the
    /// difference of two readings means anything.
    /// </summary>
    long Allocated => GC.GetAllocatedBytesForCurrentThread() - run.Sound.BytesOfMixing;

    /// <summary>Forgets what was measured so far, for instance the start of a scene.</summary>
    public void Restart()
    {
        // The door times are not cleared here. The run's own counters need no reset, since Measure
        // takes differences.
        milliseconds.Clear();
        drawing.Clear();
        working.Clear();
        bytes.Clear();
        slow.Clear();
        late.Clear();
        (drawCalls, triangles, pictures) = (0, 0, 0);
    }

    /// <summary>Steps the run once and notes what it cost.</summary>
    internal void Measure(bool draw)
    {
        var (calls, shapes) = (run.Graphics.DrawCalls, run.Graphics.Triangles);
        var before = Allocated;
        var compiling = JitInfo.GetCompilationTime(currentThread: true);
        var collecting = GC.GetTotalPauseDuration();
        // The clocks are read last before the update and first after it, so that the other
        // readings are not timed with it.
        var (work, start) = (WorkTime.Now, Stopwatch.GetTimestamp());
        run.Update(draw);
        var took = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        work = WorkTime.Now - work;
        // The sum is taken before the list grows, so the report's own memory is not counted.
        bytes.Add(Allocated - before);
        compiling = JitInfo.GetCompilationTime(currentThread: true) - compiling;
        collecting = GC.GetTotalPauseDuration() - collecting;
        doors.Note(run, work);
        // Judged by the working time, not by the clock; the clock's figure is only told in the
        // text.
        if (work > SlowMilliseconds && !doors.AreShut)
        {
            var drew = draw ? run.Graphics.DrawMilliseconds : 0;
            var parts = $"drawing {drew:0}, compiling {compiling.TotalMilliseconds:0}, collecting {collecting.TotalMilliseconds:0}";
            slow.Add((work, $"working {work:0} ms (by the clock {took:0}: {parts}) at {run.Time.RealNow:0.00} s in {run.Scenes.Active.Name}"));
        }
        // Counts what was really drawn: an update that was asked to draw but made no draw call is
        // no picture and does not lower the averages.
        var drawn = run.Graphics.DrawCalls - calls;
        if (drawn > 0)
        {
            drawCalls += drawn;
            triangles += run.Graphics.Triangles - shapes;
            pictures++;
            drawing.Add(run.Graphics.DrawMilliseconds);
            working.Add(work);
            // The "update ms" lines leave drawing out: 6 ms by the clock with 2 ms of drawing are
            // noted as 4 and 2. The working time keeps both.
            took -= run.Graphics.DrawMilliseconds;
        }
        milliseconds.Add(took);
    }

    /// <summary>Notes what the last picture had to wait for. Where only single pictures are drawn nothing can be ready, nor before the first one.</summary>
    internal void NoteLate()
    {
        if (pictures <= 1 || doors.AreShut || run.Graphics.Gpu is not { } gpu) return;
        foreach (var picture in gpu.WaitedFor) late.Add($"{picture} in {run.Scenes.Active.Name}");
    }

    /// <summary>One "name: value" a line.</summary>
    public IEnumerable<string> Lines()
    {
        yield return Line("updates", milliseconds.Count);
        yield return Line("pictures", pictures);
        yield return Line("update ms median", At(milliseconds, 0.5));
        yield return Line("update ms 99th percentile", At(milliseconds, 0.99));
        yield return Line("update ms worst", At(milliseconds, 1));
        yield return Line("drawing ms median", At(drawing, 0.5));
        yield return Line("drawing ms worst", At(drawing, 1));
        yield return Line("update with its picture, working ms median", At(working, 0.5));
        // With an even count this is the upper of the two middle values.
        yield return Line("bytes per update median", bytes.Count == 0 ? 0 : bytes.Order().ElementAt(bytes.Count / 2));
        // The last 60 updates, or all if there are fewer. DefaultIfEmpty gives 0 where Average
        // would throw on an empty list.
        yield return Line("last second, update ms mean", milliseconds.TakeLast(60).DefaultIfEmpty().Average());
        yield return Line("last second, bytes", bytes.TakeLast(60).Sum());
        // Whole-number division: 100 calls in 3 pictures give 33.
        yield return Line("draw calls per picture", pictures == 0 ? 0 : drawCalls / pictures);
        yield return Line("triangles per picture, with shadows", pictures == 0 ? 0 : triangles / pictures);
        yield return Line("objects", run.Scenes.Objects.Count());
        // The peak of the whole process since it began; Restart does not lower it.
        yield return Line("peak memory MB", Process.GetCurrentProcess().PeakWorkingSet64 / (1 << 20));
        foreach (var line in SlowLines()) yield return line;
        yield return Line("errors", run.Log.ErrorCount);
    }

    /// <summary>The doors, the slowest updates, and the pictures that were unpacked only when they were to be seen.</summary>
    internal IEnumerable<string> SlowLines()
    {
        foreach (var line in doors.Lines()) yield return line;
        yield return Line("slow updates", slow.Count);
        foreach (var (_, what) in slow.OrderByDescending(static s => s.Milliseconds).Take(MostListed)) yield return $"slow update: {what}";
        foreach (var picture in late) yield return $"came too late (Texture.Foresee would unpack it before): {picture}";
    }

    internal static string Line(string name, double value) => $"{name}: {value.ToString("0.###", CultureInfo.InvariantCulture)}";

    /// <summary>
    /// Sorts a copy and takes the value at that part of the count. Of 10 values, 0.5 takes index 5
    /// and 0.99 index 9; 1 would be index 10 and is held at 9, the largest.
    /// </summary>
    internal static double At(List<double> values, double part) =>
        values.Count == 0 ? 0 : values.Order().ElementAt((int)Math.Min(values.Count - 1, values.Count * part));
}
