/*
 * Turns game time into microphone samples: Update counts updates, and Take hands out what has come
 * due since the last Take, mixed from the sounds that Hear has noted. Both places, update and
 * given, count from the start of the run, so a sound keeps its moment however unevenly Take is
 * called.
 */
namespace Playhouse.Engine.Sound;

/// <summary>A microphone in a silent room, into which the workbench and tests play sounds at game time.</summary>
sealed class SimulatedEar : Ear
{
    const int UpdatesASecond = 60;

    static readonly string[] one = ["Simulated microphone"], none = [];

    readonly MixBuffers buffers = new();
    readonly AutoGain gain = new();
    readonly List<(Clip Clip, float Volume, long Since)> sounds = [];
    long update, given;
    int frequency;

    public bool Connected { get; set; } = true;

    public override IReadOnlyList<string> Devices => Connected ? one : none;

    /// <summary>Samples from the start of the run up to now.</summary>
    long Due => update * frequency / UpdatesASecond;

    public void Hear(Clip clip, float volume) => sounds.Add((clip, volume, update));

    public override float Gain => gain.Decibels;

    public override void Open(string? device, int frequency)
    {
        this.frequency = frequency;
        // Starts at the present, so nothing from before the opening is delivered.
        given = Due;
    }

    /// <summary>
    /// With a frequency of 0 nothing comes due, and Take returns 0 until the next Open.
    /// </summary>
    public override void Close(bool rests) => Open(null, 0);

    public override void Update()
    {
        update++;
        // Goes backwards because RemoveAt shifts later entries. A sound stays a second past its
        // end, for a Take that comes late.
        for (var i = sounds.Count - 1; i >= 0; i--)
            if (update - sounds[i].Since > (sounds[i].Clip.Length + 1) * UpdatesASecond) sounds.RemoveAt(i);
    }

    public override int Take(Span<float> samples)
    {
        // Time without a microphone is skipped, not delivered later.
        if (!Connected) given = Due;
        // At 48 kHz an update brings 800 samples; what does not fit waits for the next call.
        var count = (int)Math.Min(samples.Length, Due - given);
        samples = samples[..count];
        samples.Clear();
        foreach (var (clip, volume, since) in sounds)
        {
            // Where in the clip this piece begins: with given at 48000 of 48 kHz and since at 30,
            // 1 - 0.5 = 0.5 seconds.
            var seconds = given / (double)frequency - since / (double)UpdatesASecond;
            clip.Decode(clip.Samples);
            buffers.Render(clip, null, seconds * clip.Frequency, clip.Frequency / (double)frequency, loops: false, count);
            for (var i = 0; i < count; i++) samples[i] += volume * (buffers.Left[i] + buffers.Right[i]) / 2;
        }
        given += count;
        gain.Apply(samples);
        return count;
    }
}
