/*
 * Steps a player and boils each drawn picture down to a small grid of mean luminance, in which the
 * meter looks for flashes. Update is to be called once for each step; it also reports a second
 * with several flashes once that second has passed, while Tell gives the peak so far. At 60
 * updates a second, drawing every third gives the 20 pictures that the meter's Rate demands, so
 * the two must change together.
 */
using Playhouse.Stage.Play;

namespace Playhouse.Stage;

/// <summary>Plays with every third update drawn, and shows the pictures to a <see cref="FlashMeter"/>.</summary>
sealed class FlashWatch(Player player)
{
    static readonly float[] light = [.. Enumerable.Range(0, 256).Select(static i => Linear(i / 255f))];

    readonly FlashMeter meter = new();
    int updates;

    public void Update()
    {
        var draws = updates++ % 3 == 0;
        player.Step(draws);
        if (draws) meter.Add(Cells());
        // After 120 updates this tells second 1: the 40th picture has by then moved the meter on
        // to key 2, so entry 1 is closed.
        if (updates % 60 == 0) TellSecond(updates / 60 - 1);
    }

    /// <summary>The most of all seconds.</summary>
    public void Tell()
    {
        var most = meter.Seconds.Values.Select(static second => second.Flashes).DefaultIfEmpty().Max();
        Console.WriteLine(PlayReport.Line("most flashes in a second", most));
    }

    /// <summary>A second with more than one, as soon as it is over: drawing takes long.</summary>
    void TellSecond(int second)
    {
        if (!meter.Seconds.TryGetValue(second, out var most) || most.Flashes <= 1) return;
        var (x, y) = (most.Field.X / FlashMeter.Across, most.Field.Y / FlashMeter.Down);
        Console.WriteLine(FormattableString.Invariant($"{most.Flashes} flashes in second {second}, from {x:0.00} {y:0.00}"));
    }

    float[] Cells()
    {
        using var window = player.Run.Graphics.DrawWindow();
        var pixels = window.Read();
        var cells = new float[FlashMeter.Across * FlashMeter.Down];
        var (wide, high) = (window.Width / FlashMeter.Across, window.Height / FlashMeter.Down);
        for (var i = 0; i < cells.Length; i++)
        {
            // At 1920 by 1080 a cell is 40 by 40 pixels, and cell 49 starts at 1 * 40 * 1920 + 1 *
            // 40 = 76840. Columns and rows left over by the division are ignored.
            var start = i / FlashMeter.Across * high * window.Width + i % FlashMeter.Across * wide;
            for (var y = 0; y < high; y++)
                for (var x = 0; x < wide; x++)
                    cells[i] += Luminance(pixels[start + y * window.Width + x]);
            cells[i] /= wide * high;
        }
        return cells;
    }

    static float Luminance(uint pixel) => 0.2126f * light[pixel & 255] + 0.7152f * light[(pixel >> 8) & 255] + 0.0722f * light[(pixel >> 16) & 255];

    static float Linear(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
}
