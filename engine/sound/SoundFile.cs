namespace Playhouse.Engine.Sound;

/// <summary>A sound file in memory: measured at once, decoded as it is needed.</summary>
abstract class SoundFile
{
    public int Channels { get; protected init; }
    public int Frequency { get; protected init; }

    /// <summary>Samples of one channel.</summary>
    public int Samples { get; protected init; }

    public static SoundFile Open(byte[] data) => data.AsSpan() switch
    {
        [(byte)'O', (byte)'g', (byte)'g', (byte)'S', ..] => new OggFile(data),
        [(byte)'R', (byte)'I', (byte)'F', (byte)'F', ..] => new WavFile(data),
        _ => throw new InvalidDataException("neither an Ogg nor a WAV file"),
    };

    /// <summary>Goes on decoding, and returns how many samples of each channel it has filled in: as many as fit, fewer only at the end.</summary>
    public abstract int Decode(Span<short> target);

    /// <summary>Decoding goes on from this sample.</summary>
    public abstract void Seek(int sample);

    protected static short Whole(float sample) => (short)Math.Clamp(MathF.Round(sample * 32768), short.MinValue, short.MaxValue);

    protected void Check()
    {
        if (Channels is < 1 or > 8 || Frequency is < 1000 or > 192000 || Samples < 0 || Samples > Frequency * 3600L)
            throw new InvalidDataException($"{Channels} channels of {Samples} samples at {Frequency} Hz");
    }
}
