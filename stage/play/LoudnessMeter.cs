/*
 * Listens in on the sound desk and turns what it plays into power over steps of 0.1 s, from which
 * the properties work out their levels whenever they are read. Hear gets the clips of a block
 * first, which add up in their kind's channel, and then the mix, with no clip, which closes the
 * block for all four channels. Each channel filters its sums through one Ear a side and stores a
 * value per finished step. Powers are averaged, and only the result becomes a level, since
 * decibels can't be averaged as loudness.
 */
using Playhouse.Engine.Sound;

namespace Playhouse.Stage.Play;

/// <summary>Measures the mix as ears hear it (ITU-R BS.1770), and music, voices and effects each by itself. Levels are in LUFS.</summary>
public sealed class LoudnessMeter
{
    const int StepFrames = 4800, StepsAMoment = 4; // a moment is 0.4 s, and one begins every 0.1 s
    const float Silence = -50, Faint = -70, Gate = -10;

    readonly Channel all = new(), music = new(), voices = new(), effects = new();
    int frames;

    public LoudnessMeter(SoundDesk desk) => desk.ListenIn(Hear);

    public double Whole => Mean(all.Moments);

    /// <summary>Of 0.4 s.</summary>
    public double Loudest => all.Moments.Select(Level).DefaultIfEmpty(Faint).Max();

    /// <summary>How much louder voices are than the tune behind them; null when there were not both.</summary>
    public double? VoicesAboveMusic => Above(voices);

    public double? EffectsAboveMusic => Above(effects);

    /// <summary>The most by which the limiter turned 0.02 s down, in dB.</summary>
    public double Limited { get; private set; }

    /// <summary>Seconds of the longest silence.</summary>
    public double LongestSilence
    {
        get
        {
            var (longest, now) = (0, 0);
            // Seven quiet steps in a row make 0.7 s, and a louder one starts the count anew.
            foreach (var step in all.Steps) longest = Math.Max(longest, now = Level(step) < Silence ? now + 1 : 0);
            return longest * StepFrames / 48000.0;
        }
    }

    /// <summary>
    /// A block may hold at most StepFrames frames, the size of the channels' buffers, and its clips
    /// must be as long as its mix, for only that many frames are weighed and cleared.
    /// </summary>
    void Hear(Clip? clip, ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        if (clip != null)
        {
            var kind = clip.Name.StartsWith("music/") ? music : clip.Name.StartsWith("voice/") || clip.Name == "VoxOutput" ? voices : effects;
            kind.Add(left, right);
            return;
        }
        // This has to come before Weigh, which clears the sums. A peak of 1.8 that leaves the
        // limiter as 0.9 counts as 6 dB.
        var before = music.Peak(voices, effects, left.Length);
        var after = 0f;
        for (var i = 0; i < left.Length; i++) after = Math.Max(after, Math.Max(Math.Abs(left[i]), Math.Abs(right[i])));
        if (before > 0.9f) Limited = Math.Max(Limited, 20 * Math.Log10(before / after));
        all.Add(left, right);
        frames += left.Length;
        // Silent channels are weighed too, so that all have equally many steps and Above can pair
        // their moments by index.
        foreach (var channel in new[] { all, music, voices, effects }) channel.Weigh(left.Length, endsStep: frames >= StepFrames);
        // The surplus counts toward the next step: blocks of 1000 frames end the first one at
        // 5000, and 200 carry over.
        if (frames >= StepFrames) frames -= StepFrames;
    }

    /// <summary>
    /// Compares both over the same moments, those where this kind is really heard: voices at -20
    /// over music at -32 give 12.
    /// </summary>
    double? Above(Channel kind)
    {
        var mean = Mean(kind.Moments);
        if (mean <= Silence) return null;
        var heard = kind.Moments.Zip(music.Moments).Where(pair => Level(pair.First) > mean + Gate).ToArray();
        var behind = Level(heard.Average(static pair => pair.Second));
        return behind <= Silence ? null : Level(heard.Average(static pair => pair.First)) - behind;
    }

    /// <summary>Pauses don't count.</summary>
    static double Mean(IReadOnlyCollection<double> moments)
    {
        // The fixed gate goes first, so that silence can't pull down the average on which the
        // second gate, 10 below it, rests. With nothing heard the power is 0, and the result about
        // -120.7.
        var heard = moments.Where(static power => Level(power) > Faint).DefaultIfEmpty().ToArray();
        var gate = Level(heard.Average()) + Gate;
        return Level(heard.Where(power => Level(power) > gate).DefaultIfEmpty().Average());
    }

    /// <summary>
    /// The floor keeps the logarithm finite at zero power.
    /// </summary>
    static double Level(double power) => -0.691 + 10 * Math.Log10(Math.Max(power, 1e-12));

    /// <summary>The power of one kind of sound, step by step.</summary>
    sealed class Channel
    {
        readonly float[] left = new float[StepFrames], right = new float[StepFrames];
        readonly Ear leftEar = new(), rightEar = new();
        double power;

        public List<double> Steps { get; } = [];

        /// <summary>
        /// Moments overlap: 10 steps make 7, and fewer than 4 make none.
        /// </summary>
        public double[] Moments =>
            [.. Enumerable.Range(0, Math.Max(0, Steps.Count - StepsAMoment + 1)).Select(at => Steps.Skip(at).Take(StepsAMoment).Average())];

        public void Add(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
        {
            for (var i = 0; i < left.Length; i++)
            {
                this.left[i] += left[i];
                this.right[i] += right[i];
            }
        }

        /// <summary>Of three kinds together, as they come to the limiter.</summary>
        public float Peak(Channel second, Channel third, int count)
        {
            var peak = 0f;
            for (var i = 0; i < count; i++)
                peak = Math.Max(peak, Math.Max(Math.Abs(left[i] + second.left[i] + third.left[i]), Math.Abs(right[i] + second.right[i] + third.right[i])));
            return peak;
        }

        public void Weigh(int count, bool endsStep)
        {
            for (var i = 0; i < count; i++) power += leftEar.Power(left[i]) + rightEar.Power(right[i]);
            left.AsSpan(0, count).Clear();
            right.AsSpan(0, count).Clear();
            if (!endsStep) return;
            Steps.Add(power / StepFrames);
            power = 0;
        }
    }

    /// <summary>Hears less bass and more treble.</summary>
    sealed class Ear
    {
        /// <summary>
        /// The filters' memory runs on across blocks and steps, so each side needs its own Ear and
        /// its samples in order.
        /// </summary>
        double shelf1, shelf2, cut1, cut2;

        public double Power(double sample)
        {
            var lifted = 1.53512485958697 * sample + shelf1;
            // Uses shelf2 from the sample before, so it must run before the next line; cut1 and
            // cut2 depend on their order likewise.
            shelf1 = -2.69169618940638 * sample + 1.69065929318241 * lifted + shelf2;
            shelf2 = 1.19839281085285 * sample - 0.73248077421585 * lifted;
            var heard = lifted + cut1;
            cut1 = -2 * lifted + 1.99004745483398 * heard + cut2;
            cut2 = lifted - 0.99007225036621 * heard;
            return heard * heard;
        }
    }
}
