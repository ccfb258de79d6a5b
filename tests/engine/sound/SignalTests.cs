/*
 * Sends sine tones of known strength through Signal and compares the spectrum's peak, the pitch
 * and the level with the values put in.
 */
using Playhouse.Engine.Sound;

namespace Playhouse.Tests.Sound;

public class SignalTests
{
    [Theory]
    [InlineData(0.5f, 440)]
    [InlineData(0.1f, 97)]
    [InlineData(0.03f, 5000)]
    [InlineData(0.01f, 0)]
    public void Level_and_pitch_of_a_tone(float loudness, float pitch)
    {
        var samples = new float[2048];
        // An expected pitch of 0 stands for a 440 Hz tone too soft to be given one.
        for (var i = 0; i < samples.Length; i++) samples[i] = loudness * MathF.Sin(2 * MathF.PI * (pitch == 0 ? 440 : pitch) * i / 48000);
        var bins = new float[Signal.Bins];
        Signal.Spectrum(samples, bins);
        Assert.Equal(pitch, Signal.Pitch(bins), 8f);
        Assert.Equal(loudness, bins.Max(), loudness * 0.2f);
        // A sine's RMS is its peak divided by √2, and 0 dB lies at 0.1: a peak of 0.5 gives about
        // 11 dB.
        Assert.Equal(20 * MathF.Log10(loudness / MathF.Sqrt(2) / 0.1f), Signal.Decibels(Signal.Rms(samples)), 0.1f);
    }
}
