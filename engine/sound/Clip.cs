using Playhouse.Engine.Content;

namespace Playhouse.Engine.Sound;

/// <summary>
/// A sound. Its length is known at once. A short file is decoded when it is first heard, a long one anew by each
/// <see cref="ClipStream"/> that plays it. Places and lengths count in samples of one channel.
/// </summary>
public sealed class Clip : IContent<Clip>
{
    const float ShortSeconds = 8;

    /// <summary>Samples of each channel that are decoded at once.</summary>
    internal const int Stretch = 4096;

    readonly Log? log;
    readonly Lock decoding = new();
    readonly float[]? made;
    readonly string? path;
    SoundFile? file;
    short[] decoded = [];
    volatile int ready;

    /// <summary>A sound of samples that the game made, for one channel.</summary>
    public Clip(string name, float[] samples, int frequency)
    {
        (Name, Channels, Frequency, made) = (name, 1, frequency, samples);
        Samples = ready = samples.Length;
    }

    Clip(string path, string name, SoundFile file)
    {
        this.path = path;
        (Name, Channels, Frequency, Samples) = (name, file.Channels, file.Frequency, file.Samples);
        if (!IsLong) this.file = file;
        if (Run.Exists) log = Run.Current.Log;
    }

    /// <summary>Folder and name, as "voice/hello".</summary>
    public string Name { get; }

    /// <summary>Samples of one channel.</summary>
    public int Samples { get; }

    public int Channels { get; }

    /// <summary>Samples a second.</summary>
    public int Frequency { get; }

    /// <summary>Seconds at normal pitch.</summary>
    public float Length => Samples / (float)Frequency;

    /// <summary>Too long to be kept decoded.</summary>
    internal bool IsLong => path != null && Length >= ShortSeconds;

    /// <summary>How many samples can be heard already.</summary>
    internal int Ready => ready;

    internal bool IsMusic => Name.StartsWith("music/", StringComparison.Ordinal);
    internal bool IsSpeech => Name.StartsWith("voice/", StringComparison.Ordinal);

    static string IContent<Clip>.Folder => "sounds";
    static string[] IContent<Clip>.Endings => [".ogg", ".wav"];
    static Clip IContent<Clip>.Read(string path, byte[] data) => new(path, NameOf(path), SoundFile.Open(data));
    static Clip IContent<Clip>.StandIn(string path) => new(path, new float[2400], 48000);

    /// <summary>A sound file from anywhere, for the workbench.</summary>
    internal static Clip Load(string path) => new(path, Path.GetFileNameWithoutExtension(path), SoundFile.Open(File.ReadAllBytes(path)));

    /// <summary>Copies samples out, from a place that may lie before the start or behind the end: the clip is a ring.</summary>
    public void Read(int offset, Span<float> target)
    {
        Decode(Samples);
        Copy(offset, target, asRing: true);
    }

    /// <summary>Copies samples in. Only for clips that the game made.</summary>
    public void Write(int offset, ReadOnlySpan<float> samples)
    {
        if (made == null) throw new InvalidOperationException($"\"{Name}\" comes from a file and cannot be written to.");
        for (var at = Wrapped(offset) * Channels; samples.Length > 0; at = 0)
        {
            var part = Math.Min(samples.Length, made.Length - at);
            samples[..part].CopyTo(made.AsSpan(at));
            samples = samples[part..];
        }
    }

    internal void Clear() => Array.Clear(made!);

    internal SoundFile Open() => SoundFile.Open(File.ReadAllBytes(path!));

    /// <summary>Returns when so many samples are there.</summary>
    internal void Decode(int count)
    {
        while (ready < count) DecodeNext();
    }

    /// <summary>Decodes a little more; false when all is there.</summary>
    internal bool DecodeNext()
    {
        lock (decoding)
        {
            if (ready == Samples) return false;
            try
            {
                if (decoded.Length == 0) decoded = new short[Samples * Channels];
                file ??= Open();
                var count = file.Decode(decoded.AsSpan(ready * Channels, Math.Min(Stretch, Samples - ready) * Channels));
                ready = count > 0 ? ready + count : Samples;
            }
            catch (Exception error)
            {
                log?.Error($"sound \"{Name}\" cannot be decoded: {error.Message}");
                ready = Samples;
            }
            if (ready == Samples) file = null;
        }
        return true;
    }

    /// <summary>Copies what is ready; silence outside unless the clip is taken as a ring.</summary>
    internal void Copy(long start, Span<float> target, bool asRing)
    {
        if (Samples == 0)
        {
            target.Clear();
            return;
        }
        while (target.Length > 0)
        {
            var at = asRing ? Wrapped(start) : start;
            var isInside = at >= 0 && at < Samples;
            var run = isInside ? Samples - at : at < 0 ? -at : long.MaxValue / Channels;
            var part = target[..(int)Math.Min(target.Length, run * Channels)];
            if (isInside) CopyInside((int)at * Channels, part);
            else part.Clear();
            target = target[part.Length..];
            start += part.Length / Channels;
        }
    }

    void CopyInside(int from, Span<float> target)
    {
        if (made != null)
        {
            made.AsSpan(from, target.Length).CopyTo(target);
            return;
        }
        var source = decoded.AsSpan(from, target.Length);
        for (var i = 0; i < target.Length; i++) target[i] = source[i] * (1 / 32768f);
    }

    internal int Wrapped(long place) => (int)((place % Samples + Samples) % Samples);

    static string NameOf(string path)
    {
        path = path.Replace('\\', '/');
        var folder = path.LastIndexOf("/sounds/", StringComparison.Ordinal) is >= 0 and var at
            ? at + "/sounds".Length : path.LastIndexOf("/music/", StringComparison.Ordinal);
        return path[(folder + 1)..path.LastIndexOf('.')];
    }
}
