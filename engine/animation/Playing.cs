/*
 * Carries one state through time, counted in rounds instead of seconds so that clips of different
 * lengths keep step. Advance moves Rounds on and remembers where it was in before; Passed and
 * CallEvents look at the span between the two, so they belong after Advance and before the next
 * one. Show hands the clips with their weights to a Figure, which does the mixing.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>A state on its way: one clip, or several that keep step with each other.</summary>
sealed class Playing
{
    readonly (float At, BoundClip Clip)[] clips;
    readonly ClipMix mix;
    readonly float[] weights;
    double before;
    bool fresh = true;

    public readonly State State;

    /// <summary>Rounds since the state began; 1 is its end.</summary>
    public double Rounds;

    public Playing(State state, ClipMix mix, Figure figure)
    {
        (State, this.mix) = (state, mix);
        clips = [.. mix.Clips.Select(c => (c.At, figure.Bind(c.Clip)))];
        weights = new float[clips.Length];
        // Until Advance weighs the clips, the first shows alone.
        if (weights.Length > 0) weights[0] = 1;
    }

    /// <summary>The same state once more, for its beginning.</summary>
    public Playing(Playing other)
    {
        (State, mix, clips) = (other.State, other.mix, other.clips);
        // Weights change as the state plays, so each copy needs its own; the bound clips are
        // shared.
        weights = [.. other.weights];
    }

    /// <summary>Seconds of one round.</summary>
    public float Length
    {
        get
        {
            // Mean by weight: clips of 1 s and 0.6 s at half each give 0.8 s. Without clips it is
            // 1, which keeps the division in Advance sound.
            var length = 0f;
            for (var i = 0; i < clips.Length; i++) length += clips[i].Clip.Length * weights[i];
            return length > 0 ? length : 1;
        }
    }

    public void Restart() => (Rounds, fresh) = (0, true);

    public void Advance(float seconds, Values? values)
    {
        if (values != null && clips.Length > 1) Weigh(values.Fractions.GetValueOrDefault(mix.By));
        // Starting from -1 lets an event at moment 0 count as passed in the first update.
        before = fresh ? -1 : Rounds;
        fresh = false;
        Rounds += seconds * State.Speed / Length;
    }

    /// <summary>Whether the play has just come by this part of the state.</summary>
    public bool Passed(float part)
    {
        // Without a loop, or for a part above 1, this stays true once reached.
        if (!State.Loops || part > 1) return Rounds >= part;
        // True once a round: for part 0.25, going from 1.2 to 1.3 lifts the floor from 0 to 1.
        return Rounds >= part && Math.Floor(Rounds - part) > Math.Floor(before - part);
    }

    public void Show(Figure figure, float weight)
    {
        var part = State.Loops ? Rounds - Math.Floor(Rounds) : Math.Clamp(Rounds, 0, 1);
        for (var i = 0; i < clips.Length; i++) figure.Add(clips[i].Clip, (float)part * clips[i].Clip.Length, weights[i] * weight);
    }

    /// <summary>Calls the methods whose moments have passed since the last time, those of skipped rounds too.</summary>
    public void CallEvents(SceneObject item)
    {
        var (from, to) = (before, Rounds);
        if (clips.Length == 0 || to < from) return;
        // Only the strongest clip calls, so mixed clips do not each send their events.
        var clip = clips[Strongest()].Clip;
        var events = clip.Clip.Events.Items;
        if (events.Count == 0) return;
        var lastRound = State.Loops ? Math.Floor(to) : 0;
        for (var round = Math.Max(0, Math.Floor(from)); round <= lastRound; round++)
            foreach (var (time, method, value) in events)
            {
                // An event set past the end comes at the end. With a loop from 0.9 to 2.1, one at
                // half a round is sent once, for 1.5.
                var moment = round + Math.Min(time / clip.Length, 1);
                if (moment > from && moment <= to) item.Send(method, value);
            }
    }

    int Strongest()
    {
        var best = 0;
        for (var i = 1; i < weights.Length; i++)
            if (weights[i] > weights[best]) best = i;
        return best;
    }

    void Weigh(float value)
    {
        Array.Clear(weights);
        var next = 0;
        while (next < clips.Length && clips[next].At <= value) next++;
        if (next == 0) weights[0] = 1;
        else if (next == clips.Length) weights[^1] = 1;
        else
        {
            // The search leaves value at or above the lower At and below the upper, so the divisor
            // is above 0. Between 2 and 6, a value of 3 gives weights 0.75 and 0.25.
            var part = (value - clips[next - 1].At) / (clips[next].At - clips[next - 1].At);
            (weights[next - 1], weights[next]) = (1 - part, part);
        }
    }
}
