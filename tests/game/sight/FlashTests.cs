/*
 * Feeds FlashMeter three seconds of made-up pictures, with blinking light, a passing fence or
 * both, and checks that only the blinking counts.
 */
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Sight;

public sealed class FlashTests
{
    [Theory]
    [InlineData(4, 0, 4)]
    [InlineData(2, 0, 2)]
    [InlineData(0, 20, 0)]
    [InlineData(4, 20, 4)]
    public void Flashes_are_counted_and_what_passes_by_is_not(int flashes, int speed, int expected)
    {
        var meter = new FlashMeter();
        for (var picture = 0; picture < 3 * FlashMeter.Rate; picture++)
        {
            // The middle of each picture's time keeps samples off the start of a blink.
            var time = (picture + 0.5f) / FlashMeter.Rate;
            var light = flashes > 0 && time * flashes % 1 < 0.5f ? 0.5f : 0.1f;
            var cells = new float[FlashMeter.Across * FlashMeter.Down];
            for (var i = 0; i < cells.Length; i++)
            {
                var post = (i % FlashMeter.Across + time * speed) % 16; // as if a fence went by
                cells[i] = post < 5 && speed > 0 ? light / 2 : light;
            }
            meter.Add(cells);
        }
        // The worst second counts; without any entry it is 0, where Max alone would throw.
        Assert.InRange(meter.Seconds.Values.Select(static second => second.Flashes).DefaultIfEmpty().Max(), expected, expected + 0.5f);
    }
}
