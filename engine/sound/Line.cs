using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// Leads one voice to the speakers. What comes next lies ready in a stream, and SDL mixes all streams by itself: it waits neither for
/// the game nor while memory is collected. The stream is lent: it is on the device already, and stays there.
/// </summary>
sealed unsafe class Line
{
    /// <summary>Seconds that lie ready. Where an effect is heard from changes only behind them; all else acts at once.</summary>
    const float Ahead = 0.5f, MusicAhead = 1;

    /// <summary>The most that the gain changes at a time, so that nothing clicks.</summary>
    const float GainStep = 0.1f;

    const float SlowestPace = 0.01f;

    /// <summary>Fewer samples are not worth the trouble.</summary>
    const int LeastPart = 1024;

    const int FrameBytes = 2 * sizeof(float);

    long sent;
    double heard;
    float gain, loudness = -1, pace;
    bool hasBegun;

    public Line(Voice voice, SDL_AudioStream* stream)
    {
        (Voice, heard, sent) = (voice, voice.Heard, (long)voice.Heard);
        Stream = stream;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = voice.Clip.Frequency };
        SDL_SetAudioStreamFormat(stream, &format, null);
    }

    public Voice Voice { get; }

    public SDL_AudioStream* Stream { get; }

    /// <summary>The sample that the speakers have come to.</summary>
    public double Heard => Volatile.Read(ref heard);

    /// <summary>Passes on what the game wants now and lays more ready; false when the voice is over.</summary>
    /// <param name="limit">How far all voices are turned down because they are too loud together.</param>
    public bool GoOn(float limit)
    {
        var queued = SDL_GetAudioStreamQueued(Stream) / FrameBytes;
        Volatile.Write(ref heard, sent - queued);
        var isOver = Voice.Ends || (!Voice.Loops && sent - queued >= Voice.Clip.Samples) || (Voice.IsDone && queued == 0);
        Shape(isOver || Voice.Holds ? 0 : Voice.Own * Math.Max(Voice.Left, Voice.Right), limit);
        if (isOver && (gain == 0 || queued == 0)) return false;
        if (Voice.Holds && gain == 0) TakeBack(queued);
        else Fill((long)((Voice.IsMusic ? MusicAhead : Ahead) * Voice.Clip.Frequency * Math.Max(1, pace)) - queued);
        return true;
    }

    void Shape(float wanted, float limit)
    {
        gain = hasBegun ? gain + Math.Clamp(wanted - gain, -GainStep, GainStep) : wanted;
        if (gain * limit != loudness) SDL_SetAudioStreamGain(Stream, loudness = gain * limit);
        var next = Math.Max(SlowestPace, Voice.Step * Mixer.Frequency / Voice.Clip.Frequency);
        if (next != pace) SDL_SetAudioStreamFrequencyRatio(Stream, pace = next);
    }

    /// <summary>What lies ready waits for the voice to go on.</summary>
    void TakeBack(int queued)
    {
        if (queued == 0) return;
        SDL_ClearAudioStream(Stream);
        sent -= queued;
    }

    void Fill(long count)
    {
        if (count < LeastPart) return;
        hasBegun = true;
        var (left, right) = (Math.Min(1, 1 - Voice.Pan), Math.Min(1, 1 + Voice.Pan));
        var channels = Voice.Clip.Channels;
        Span<float> samples = stackalloc float[Clip.Stretch * channels];
        Span<float> frames = stackalloc float[Clip.Stretch * 2];
        while (count > 0 && (Voice.Loops || sent < Voice.Clip.Samples))
        {
            var ready = Voice.Loops ? Voice.Ready : Math.Min(Voice.Ready, Voice.Clip.Samples);
            var part = (int)Math.Min(Math.Min(count, Clip.Stretch), ready - sent);
            if (part <= 0) return;
            Voice.Copy(sent, samples[..(part * channels)]);
            for (var i = 0; i < part; i++) (frames[2 * i], frames[2 * i + 1]) = (left * samples[i * channels], right * samples[(i + 1) * channels - 1]);
            fixed (float* data = frames) SDL_PutAudioStreamData(Stream, (nint)data, part * FrameBytes);
            (sent, count) = (sent + part, count - part);
            if (!Voice.Loops && sent == Voice.Clip.Samples) SDL_FlushAudioStream(Stream);
        }
    }
}
