namespace Playhouse.Engine.Sound;

/// <summary>
/// Evens out how loud microphones are: clear speech comes out near <see cref="Speech"/>, whether a child whispers into a good
/// microphone or calls across the room into a poor one, and the room's noise stays below <see cref="MostNoise"/>.
/// </summary>
sealed class AutoGain
{
    const float Speech = 0.4f, MostNoise = 0.03f, MostGain = 60;

    /// <summary>Speech is this many times louder than the room.</summary>
    const float Distinct = 4;

    /// <summary>Parts of the way that an estimate goes with each stretch of sound, about one an update.</summary>
    const float Quickly = 0.3f, Slowly = 0.02f, NoiseGrowth = 1.002f, GainGrowth = 0.1f;

    /// <summary>What a child's voice is taken for until it was heard.</summary>
    const float FirstVoice = 0.02f;

    readonly Limiter limiter = new();
    float room = 0.003f, voice = FirstVoice, gain = 1;

    /// <summary>How much louder it makes the microphone now, in dB.</summary>
    public float Decibels => 20 * MathF.Log10(gain);

    public void Apply(Span<float> samples)
    {
        var level = Signal.Rms(samples);
        if (level > 0) room = level < room ? float.Lerp(room, level, Quickly) : Math.Min(level, room * NoiseGrowth);
        if (level > room * Distinct) voice = float.Lerp(voice, level, level > voice ? Quickly : Slowly);
        var wanted = Math.Clamp(Math.Min(Speech / voice, MostNoise / Math.Max(room, 1e-6f)), 1, MostGain);
        gain = float.Lerp(gain, wanted, wanted < gain ? Quickly : GainGrowth);
        foreach (ref var sample in samples) sample *= gain;
        limiter.Apply(samples, samples);
    }
}
