namespace Playhouse.Engine.Sound;

/// <summary>
/// Adds up all voices, 48,000 stereo frames a second. Each update mixes its share, for the game's own ears and for whoever records or
/// measures; what speakers play, SDL mixes from the same voices.
/// </summary>
sealed class Mixer(Log log, bool waits)
{
    public const int Frequency = 48000;

    /// <summary>The longest stretch mixed at once.</summary>
    public const int MostFrames = 1024;

    readonly Voice?[] voices = new Voice?[64];
    readonly MixBuffers buffers = new();
    readonly Limiter limiter = new();
    readonly OutputTap output = new();
    long clock;

    /// <summary>Takes what is mixed while it is wanted.</summary>
    public volatile Recording? Recording;

    /// <summary>Told of each voice, and then of the whole.</summary>
    public volatile MixListener? Listener;

    public ReadOnlySpan<Voice?> Voices => voices;

    /// <summary>How far the mix is turned down because it is too loud; 1 is not at all.</summary>
    public float Gain => limiter.Gain;

    /// <summary>Frames mixed so far.</summary>
    public long Clock => Volatile.Read(ref clock);

    /// <summary>Starts a voice; when all places are taken, in the place of one that the game has done with or of the oldest effect.</summary>
    public void Add(Voice voice)
    {
        var place = 0;
        var worth = double.MaxValue;
        for (var i = 0; i < voices.Length && worth > 0; i++)
        {
            var cost = voices[i] is not { } other ? 0 : !other.IsPlaying ? 1 : other.Loops ? double.MaxValue : 2 + other.Clip.Samples - other.Position;
            if (cost < worth) (place, worth) = (i, cost);
        }
        voices[place]?.Stop();
        Volatile.Write(ref voices[place], voice);
    }

    public void Remove(int place) => Volatile.Write(ref voices[place], null);

    /// <summary>Decodes a little more for each voice; false when all have enough.</summary>
    public bool DecodeNext()
    {
        var works = false;
        for (var i = 0; i < voices.Length; i++)
        {
            if (Volatile.Read(ref voices[i]) is not { } voice) continue;
            try
            {
                works |= voice.DecodeNext();
            }
            catch (Exception error)
            {
                Silence(voice, error);
            }
        }
        return works;
    }

    /// <summary>Mixes the next frames, left and right alternating.</summary>
    public void Mix(Span<float> frames)
    {
        while (frames.Length > 0)
        {
            var count = Math.Min(MostFrames, frames.Length / 2);
            MixPart(frames[..(2 * count)], count);
            frames = frames[(2 * count)..];
        }
    }

    public void ReadOutput(Span<float> samples) => output.Read(Clock, samples);

    void MixPart(Span<float> frames, int count)
    {
        var left = buffers.SumLeft.AsSpan(0, count);
        var right = buffers.SumRight.AsSpan(0, count);
        left.Clear();
        right.Clear();
        var sounds = false;
        for (var i = 0; i < voices.Length; i++)
            if (Volatile.Read(ref voices[i]) is { } voice) sounds |= Mix(voice, count);
        if (sounds)
        {
            limiter.Apply(left, right);
            output.Add(clock, left, right);
            for (var i = 0; i < count; i++) (frames[2 * i], frames[2 * i + 1]) = (left[i], right[i]);
        }
        else frames.Clear();
        Recording?.Add(frames);
        Listener?.Invoke(null, left, right);
        Volatile.Write(ref clock, clock + count);
    }

    /// <summary>A voice that fails falls silent; the others go on.</summary>
    bool Mix(Voice voice, int count)
    {
        try
        {
            if (!voice.Mix(buffers, clock, count, waits)) return false;
            Listener?.Invoke(voice.Clip, buffers.Left.AsSpan(0, count), buffers.Right.AsSpan(0, count));
            return true;
        }
        catch (Exception error)
        {
            Silence(voice, error);
            return false;
        }
    }

    public void Silence(Voice voice, Exception error)
    {
        voice.IsDone = voice.Ends = true;
        log.Error($"sound \"{voice.Clip.Name}\" cannot be played: {error.Message}");
    }
}
