namespace Playhouse.Engine.Sound;

/// <summary>
/// A clip that plays. The game's side counts in updates and answers what games ask; the mixer's side counts what was heard.
/// </summary>
sealed class Voice(Clip clip, AudioSource? source)
{
    const float FastestStep = 8;

    /// <summary>Seconds that ears may be ahead of the game before the game catches up: it ran slowly, the sound did not.</summary>
    const float MostLag = 0.1f;

    /// <summary>Seconds that the game may be ahead: the speakers' thread tells late on a busy machine.</summary>
    const float MostLead = 0.5f;

    public readonly Clip Clip = clip;
    public readonly AudioSource? Source = source;
    public readonly OutputTap? Tap = source?.Tap;

    // The game's side.
    public float Volume = 1, ShotVolume = 1, ShotPitch = 1, ShotPan, Pitch = 1, Pan, Fade = 1, FadeSpeed;
    public bool IsPlaying = true, IsPaused, IgnoresPause, IsMusic;

    /// <summary>How loud its kind was at the last update.</summary>
    public float Level = 1;

    /// <summary>Once it has faded away it is paused, not over.</summary>
    public bool Rests;

    public double Position;

    // What the game tells the mixer.
    public float Own, Left, Right, Step;
    public volatile bool Loops, Holds, Ends;

    // The mixer's side.
    public volatile bool IsDone;
    volatile ClipStream? stream;
    double heard;
    float own = -1, left, right;

    /// <summary>Leads it to the speakers, while there are any.</summary>
    public volatile Line? Line;

    /// <summary>Where it is heard: as the speakers tell, else as it was mixed last.</summary>
    public double Heard => Line?.Heard ?? Volatile.Read(ref heard);

    /// <summary>Where the samples end that can be heard already. Those of a clip that repeats go on behind its end.</summary>
    public long Ready => Clip.IsLong ? stream?.End ?? 0 : Loops && Clip.Ready == Clip.Samples ? long.MaxValue : Clip.Ready;

    public void StartAt(double position) => Position = heard = position;

    /// <summary>Copies what is ready.</summary>
    public void Copy(long start, Span<float> target)
    {
        if (!Clip.IsLong) Clip.Copy(start, target, Loops);
        else if (stream is { } decoded) decoded.Copy(start, target, Loops);
        else target.Clear();
    }

    /// <summary>One update of the game's side.</summary>
    public void Advance(float seconds)
    {
        if (!IsPlaying || Holds) return;
        Fade += FadeSpeed * seconds;
        if (Fade >= 1) (Fade, FadeSpeed) = (1, 0);
        Position += Step * Mixer.Frequency * seconds;
        if (Heard > Position + MostLag * Clip.Frequency) Position = Heard;
        if (Fade <= 0 && Rests) (Fade, FadeSpeed, IsPaused) = (0, 0, true);
        else if (Fade <= 0) Stop();
        else if (!Loops && Position >= Clip.Samples) IsPlaying = false;
    }

    public void Stop() => (IsPlaying, Ends) = (false, true);

    /// <summary>Works out what the mixer needs to know.</summary>
    public void Tell(float level, bool paused, bool away)
    {
        Own = Volume * Fade;
        Left = level * Math.Min(1, 1 - Pan);
        Right = level * Math.Min(1, 1 + Pan);
        Step = Math.Min(FastestStep, Math.Abs(Pitch) * Clip.Frequency / Mixer.Frequency);
        Holds = IsPaused || away || (paused && !IgnoresPause);
    }

    /// <summary>Decodes a little more of what will be heard; false when there is enough.</summary>
    public bool DecodeNext()
    {
        if (IsDone) return false;
        if (!Clip.IsLong) return Clip.DecodeNext();
        var before = (long)Heard - 1;
        return (stream ??= new(Clip, before)).DecodeNext(before - (long)(MostLag * Clip.Frequency));
    }

    /// <summary>It is over, though somebody may remember it.</summary>
    public void Forget() => stream = null;

    /// <summary>
    /// Adds the next stretch to the mix and returns whether there was anything to add. A clip that is still being decoded begins later,
    /// unless the mix waits for it.
    /// </summary>
    public bool Mix(MixBuffers buffers, long clock, int count, bool waits)
    {
        if (IsDone) return false;
        Follow(Line);
        var target = Holds || Ends ? 0 : Own;
        if (own < 0) (own, left, right) = (target, Left, Right);
        var silent = own == 0 && target == 0;
        if (silent && (Holds || Ends))
        {
            IsDone = Ends;
            return false;
        }
        if (!silent)
        {
            var needed = (long)(heard + count * Step) + 4;
            while (!Has(needed))
                if (!waits || !DecodeNext()) return false;
            buffers.Render(Clip, stream, heard, Step, Loops, count);
            buffers.Scale(own, target, own, target, count);
            Tap?.Add(clock, buffers.Left.AsSpan(0, count), buffers.Right.AsSpan(0, count));
            buffers.Scale(left, Left, right, Right, count);
            buffers.AddUp(count);
        }
        (own, left, right) = (target, Left, Right);
        if (Holds) return !silent;
        Volatile.Write(ref heard, heard + count * (double)Step);
        IsDone = Ends || (!Loops && heard >= Clip.Samples);
        return !silent;
    }

    /// <summary>The mix for the game's own ears keeps close to what the speakers play.</summary>
    void Follow(Line? line)
    {
        var lag = line == null ? 0 : (line.Heard - heard) / Clip.Frequency;
        if (lag is > MostLag or < -MostLead) heard = line!.Heard;
    }

    bool Has(long samples) => Clip.IsLong ? stream is { } decoded && decoded.End >= samples : Clip.Ready >= Math.Min(Clip.Samples, samples);
}
