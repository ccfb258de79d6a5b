/*
 * Checks the recording loop that Microphone fills during updates, and the AutoGain that evens out
 * what is heard. The loop tests feed a clip in place of a real device, or take the device away,
 * then read backwards from the current position. The gain test needs no run: it hands blocks of
 * samples straight to Apply, which changes them in place.
 */
using Playhouse.Engine.Sound;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Sound;

public class MicrophoneTests
{
    [Fact]
    public void The_loop_is_written_around_its_end_and_read_across_it()
    {
        // Each random sign lasts 9 samples, so its middle can be checked clear of the changes at
        // its edges.
        const int width = 9;
        using var run = TestRun.Of();
        var random = new Random(1);
        int[] signs = [.. Enumerable.Range(0, 22050 * 3 / width).Select(_ => random.Next(2) * 2 - 1)]; // however loud it is heard, they stay
        var loop = run.Microphone.Start(seconds: 1, frequency: 22050);
        run.Microphone.Hear(new Clip("Noise", [.. signs.SelectMany(static sign => Enumerable.Repeat(0.1f * sign, width))], 22050));
        run.Updates(90);
        // 90 updates are 1.5 seconds, or 33075 samples: once around the loop of 22050 and 11025
        // further.
        Assert.Equal((22050, 11025), (loop.Samples, run.Microphone.Position));

        var heard = new float[22050];
        // The start is -11025, which counts back across the loop's end, so the oldest sample comes
        // first.
        loop.Read(run.Microphone.Position - heard.Length, heard);
        // The oldest sample kept is number 11025 of the noise. At i = 4 the sign is number 11029 /
        // 9 = 1225.
        for (var i = 0; i < heard.Length; i++)
            if (i % width == width / 2) Assert.Equal(signs[(11025 + i) / width], MathF.Sign(heard[i]));

        run.Microphone.End();
        run.Updates(10);
        Assert.Equal(11025, run.Microphone.Position);
    }

    [Fact]
    public void Without_a_microphone_there_is_silence()
    {
        using var run = TestRun.Of();
        Assert.Single(run.Microphone.Devices);
        run.Microphone.Connected = false;
        Assert.Empty(run.Microphone.Devices);
        var loop = run.Microphone.Start("nothing of this name", 1, 16000);
        run.Updates(30);
        Assert.Equal(0, run.Microphone.Position);
        var heard = new float[1024];
        loop.Read(-1024, heard);
        // Pure silence has no logarithm, so the level must end at a floor of -160.
        Assert.Equal(-160, Signal.Decibels(Signal.Rms(heard)));
    }

    /// <summary>A near and a far child end up equally loud, and an empty room stays quiet.</summary>
    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.05f)]
    [InlineData(0.3f)]
    public void Voices_are_evened_out(float loudness)
    {
        var gain = new AutoGain();
        var random = new Random(1);
        var (speech, room) = (0f, 0f);
        for (var update = 0; update < 1200; update++)
        {
            var speaks = update % 120 < 60;
            var part = new float[368];
            for (var i = 0; i < part.Length; i++)
                part[i] = (speaks ? loudness * 1.4f * MathF.Sin(i * 0.07f) : 0) + 0.001f * (random.NextSingle() - 0.5f);
            gain.Apply(part);
            // The first 600 updates only let the gain settle. After them the loudest block of each
            // kind counts.
            if (update < 600) continue;
            if (speaks) speech = Math.Max(speech, Signal.Rms(part));
            else room = Math.Max(room, Signal.Rms(part));
        }
        Assert.InRange(speech, 0.25f, 0.6f);
        Assert.InRange(room, 0, 0.05f);
    }
}
