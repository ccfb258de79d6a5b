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

    /// <summary>Decodes the next stretch. Takes and returns how many samples of each channel are there.</summary>
    public abstract int Decode(short[] target, int done);

    protected static short Whole(float sample) => (short)Math.Clamp(MathF.Round(sample * 32768), short.MinValue, short.MaxValue);

    protected void Check()
    {
        if (Channels is < 1 or > 8 || Frequency is < 1000 or > 192000 || Samples < 0 || Samples > Frequency * 3600L)
            throw new InvalidDataException($"{Channels} channels of {Samples} samples at {Frequency} Hz");
    }
}
