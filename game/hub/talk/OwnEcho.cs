using System.Numerics;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>
/// Tells the game's own sound, which comes back through the microphone, from a voice beside it: the echo has the same waves as what
/// was played a moment ago. So neither the speakers' loudness nor headphones matter.
/// </summary>
sealed class OwnEcho
{
    const int Speakers = 48000, Rate = 4800; // samples a second: as played, and as compared
    const float Stretch = 0.12f, LongestWay = 0.36f; // seconds
    const float Highest = 1000; // Hz; what is above it counts less and less
    const float Alike = 0.6f; // 1 is the very same sound
    const float Faint = 0.02f; // part of the loudest stretch's energy; below it nothing is compared

    readonly float[] heard = new float[(int)(Stretch * Rate)], played = new float[(int)((Stretch + LongestWay) * Rate)];
    readonly float[] output = new float[(int)((Stretch + LongestWay) * Speakers)];
    readonly float[] input = new float[(int)(Stretch * Speakers)];

    /// <summary>Seconds from the speakers to the microphone, as found when the echo was last heard; 0 where none ever is.</summary>
    public float Way { get; private set; }

    /// <param name="room">What the microphone records.</param>
    /// <param name="position">The end of what it has heard.</param>
    public bool IsIn(Clip room, int position, SoundDesk sound)
    {
        var recorded = input.AsSpan(0, (int)(Stretch * room.Frequency));
        room.Read(position - recorded.Length, recorded);
        Thin(recorded, heard);
        sound.LastSamples(output);
        Thin(output, played);
        var (likeness, at) = Likeness();
        if (likeness <= Alike) return false;
        Way = LongestWay - at / (float)Rate;
        return true;
    }

    /// <summary>Of what was heard to the stretch of what was played that resembles it most, and where that begins.</summary>
    (float Likeness, int At) Likeness()
    {
        var (energy, most, best, place) = (0f, 0f, 0f, 0);
        var own = Dot(heard, heard);
        for (var i = 0; i < heard.Length; i++) energy += played[i] * played[i];
        for (var at = 0; ; at++)
        {
            most = MathF.Max(most, energy);
            var likeness = energy > Faint * most && energy > 0 ? Dot(heard, played.AsSpan(at)) / MathF.Sqrt(energy * own) : 0;
            if (likeness > best) (best, place) = (likeness, at);
            if (at + heard.Length == played.Length) return (best, place);
            energy += played[at + heard.Length] * played[at + heard.Length] - played[at] * played[at];
        }
    }

    static float Dot(ReadOnlySpan<float> some, ReadOnlySpan<float> others)
    {
        var (sum, i) = (Vector<float>.Zero, 0);
        for (; i <= some.Length - Vector<float>.Count; i += Vector<float>.Count)
            sum += new Vector<float>(some[i..]) * new Vector<float>(others[i..]);
        return Vector.Sum(sum);
    }

    /// <summary>Fewer samples for the same time, each the mean of its part.</summary>
    static void Thin(Span<float> samples, Span<float> fewer)
    {
        var part = 1 - MathF.Exp(-2 * MathF.PI * Highest * fewer.Length / (Rate * (float)samples.Length));
        var (once, twice) = (0f, 0f);
        foreach (ref var sample in samples)
        {
            once += part * (sample - once);
            twice += part * (once - twice);
            sample = twice;
        }
        for (var i = 0; i < fewer.Length; i++)
        {
            var (from, to) = (i * samples.Length / fewer.Length, (i + 1) * samples.Length / fewer.Length);
            var sum = 0f;
            foreach (var sample in samples[from..to]) sum += sample;
            fewer[i] = sum / (to - from);
        }
    }
}
