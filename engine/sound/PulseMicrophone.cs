using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// Fills a stream from a PulseAudio server. SDL's own driver (3.5.0, <c>PULSEAUDIO_WaitRecordingDevice</c>) waits for the server's next signal
/// even while pieces lie there, takes one at each, however many have come meanwhile, and so falls behind by seconds. Once that function
/// looks before it waits, <see cref="SystemEar"/> can open this microphone as all others, and of this class only
/// <see cref="ServerHasNoDevice"/> is needed.
/// </summary>
sealed unsafe partial class PulseMicrophone
{
    const string Library = "libpulse-simple.so.0";
    const int Record = 2, Float32 = 5;
    const int PiecesASecond = 50;

    /// <summary>Told once: a game may ask again after every word.</summary>
    static int lastError;

    readonly SDL_AudioStream* stream;
    readonly nint server;
    readonly float[] piece;
    readonly Lock giving = new();
    bool isClosed;

    PulseMicrophone(SDL_AudioStream* stream, nint server, int samples)
    {
        this.stream = stream;
        (this.server, piece) = (server, new float[samples]);
        new Thread(Work) { Name = "PulseAudio", IsBackground = true }.Start();
    }

    /// <summary>The server has gone, or its microphone.</summary>
    public bool HasEnded { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    /// <summary>Null where another driver is at work, or the server refuses: then SDL's has to do.</summary>
    /// <param name="stream">Takes one channel of floats.</param>
    public static PulseMicrophone? Open(SDL_AudioStream* stream, int frequency, Log log)
    {
        if (SDL_GetCurrentAudioDriver() != "pulseaudio" || !NativeLibrary.TryLoad(Library, out _)) return null;
        var samples = frequency / PiecesASecond;
        var format = new Format { Kind = Float32, Frequency = (uint)frequency, Channels = 1 };
        const uint usual = uint.MaxValue;
        var sizes = new Sizes { Most = usual, Target = usual, Before = usual, Least = usual, Piece = (uint)(samples * sizeof(float)) };
        var server = pa_simple_new(null, "Playhouse", Record, null, "Microphone", &format, 0, &sizes, out var error);
        if (server != 0) return new(stream, server, samples);
        if (error != lastError) log.Warning($"PulseAudio refuses its microphone: {Marshal.PtrToStringUTF8(pa_strerror(error))}");
        lastError = error;
        return null;
    }

    /// <summary>Whether SDL would find a PulseAudio server that has nothing to play on.</summary>
    public static bool ServerHasNoDevice()
    {
        const int play = 1, noEntity = 5;
        var isElsewhere = SDL_GetHint(SDL_HINT_AUDIO_DRIVER) is { } driver && driver != "pulseaudio";
        if (isElsewhere || !OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _)) return false;
        var format = new Format { Kind = Float32, Frequency = 48000, Channels = 2 };
        var server = pa_simple_new(null, "Playhouse", play, null, "Speakers", &format, 0, null, out var error);
        if (server != 0) pa_simple_free(server);
        return server == 0 && error == noEntity;
    }

    /// <summary>From now on the stream is left alone. The server is told within a piece.</summary>
    public void Close()
    {
        lock (giving) isClosed = true;
    }

    void Work()
    {
        fixed (float* data = piece)
            while (pa_simple_read(server, data, (nuint)(piece.Length * sizeof(float)), out _) >= 0 && Give(data)) { }
        HasEnded = true;
        pa_simple_free(server);
    }

    bool Give(float* data)
    {
        lock (giving) return !isClosed && SDL_PutAudioStreamData(stream, (nint)data, piece.Length * sizeof(float));
    }

    struct Format
    {
        public int Kind;
        public uint Frequency;
        public byte Channels;
    }

    struct Sizes
    {
        public uint Most, Target, Before, Least, Piece;
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint pa_simple_new(
        string? server, string name, int direction, string? device, string streamName, Format* format, nint channels, Sizes* sizes, out int error);

    [LibraryImport(Library)]
    private static partial int pa_simple_read(nint server, void* data, nuint bytes, out int error);

    [LibraryImport(Library)]
    private static partial void pa_simple_free(nint server);

    [LibraryImport("libpulse.so.0")]
    private static partial nint pa_strerror(int error);
}
