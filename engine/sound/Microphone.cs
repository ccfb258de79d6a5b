namespace Playhouse.Engine.Sound;

/// <summary>Listens into a clip that is written around and around. Its samples change between updates only.</summary>
public sealed class Microphone
{
    readonly Ear ear;
    readonly float[] part = new float[Mixer.MostFrames];
    Clip? loop;
    int length;
    long written;

    internal Microphone(Run run) => ear = run.Time.IsByHand ? new SimulatedEar() : new SystemEar(run.Log);

    /// <summary>Names of the microphones, the system's own choice first. Empty when there is none.</summary>
    public IReadOnlyList<string> Devices => ear.Devices;

    /// <summary>How much louder than the device's own the samples are now, in dB.</summary>
    public float Gain => ear.Gain;

    public bool IsListening { get; private set; }

    /// <summary>The place in the loop that is written next, in samples. It stays 0 until the device is ready.</summary>
    public int Position => length == 0 ? 0 : (int)(written % length);

    /// <summary>
    /// Starts to listen and returns the loop at once; the device opens beside the game. Without a name the system chooses, and
    /// follows when the player plugs another one in. After a rest, a start with the same values clears and uses the same loop.
    /// </summary>
    public Clip Start(string? device = null, float seconds = 50, int frequency = 22050)
    {
        if (frequency is < 4000 or > Mixer.Frequency)
            throw new ArgumentOutOfRangeException(nameof(frequency), frequency, "A microphone hears 4000 to 48000 samples a second.");
        length = Math.Max(1, (int)(seconds * frequency));
        if (loop?.Samples == length && loop.Frequency == frequency) loop.Clear();
        else loop = new("Microphone", new float[length], frequency);
        written = 0;
        IsListening = true;
        ear.Open(device, frequency);
        return loop;
    }

    /// <summary>Stops to listen and closes the device. What was heard stays with whoever holds the loop.</summary>
    public void End()
    {
        Stop(rests: false);
        loop = null;
    }

    /// <summary>Stops to listen for a moment: the device stays at hand.</summary>
    public void Rest() => Stop(rests: true);

    /// <summary>Plays a sound file into the simulated microphone of a run by hand, from now on at game time.</summary>
    public void Hear(string path, float volume = 1) => Hear(Clip.Load(path), volume);

    public void Hear(Clip clip, float volume = 1) => Simulated.Hear(clip, volume);

    /// <summary>Whether the simulated microphone is plugged in.</summary>
    public bool Connected
    {
        get => Simulated.Connected;
        set => Simulated.Connected = value;
    }

    SimulatedEar Simulated => ear as SimulatedEar ?? throw new InvalidOperationException("This run listens to a real microphone.");

    internal void Update()
    {
        ear.Update();
        for (int count; loop != null && (count = ear.Take(part)) > 0;)
        {
            loop.Write(Position, part.AsSpan(0, count));
            written += count;
        }
    }

    internal void Close() => ear.Dispose();

    void Stop(bool rests)
    {
        IsListening = false;
        ear.Close(rests);
    }
}
