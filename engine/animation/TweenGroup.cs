/*
 * Runs several tweens on one clock, as a single entry in the list of running tweens. Each part has
 * a start in seconds; Apply turns the group's progress into seconds and seeks or rewinds the parts
 * to match, so going back and repeating work on the whole.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>Tweens that follow each other or run side by side, as one.</summary>
sealed class TweenGroup : Tween
{
    readonly List<Part> parts = [];

    public TweenGroup(Tween first) : base(first.Target, 0)
    {
        Length = 0;
        // Takes over the time already played, so a running tween goes on instead of starting anew.
        Time = first.Time;
        if (first.RealTimed) RealTime();
        Run.Current.Tweens.Replace(first, this);
        Take(first, 0);
    }

    public TweenGroup Add(Tween next, bool together)
    {
        Run.Current.Tweens.Forget(next);
        // After parts of 0.1 and 0.2 seconds in a row, one added together starts at 0.1, one added
        // behind at 0.3.
        Take(next, together ? parts[^1].Start : Length);
        return this;
    }

    /// <summary>The last ones reach their goals before the first begin again.</summary>
    internal override void EndRound() => Apply(1);

    internal override void Apply(float part)
    {
        var seconds = part * Length;
        // Last part first: where two write the same property, the earlier one's starting value
        // must be what remains.
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            var one = parts[i];
            if (seconds < one.Start + one.Tween.Total) one.Ended = false;
            if (seconds >= one.Start || !one.Shown) continue;
            one.Tween.Rewind();
            one.Shown = false;
        }
        foreach (var one in parts)
        {
            if (seconds < one.Start || one.Ended) continue;
            one.Shown = true;
            one.Ended = one.Tween.Seek(seconds - one.Start);
            if (one.Ended) one.Tween.CallWhenDone();
        }
    }

    internal override void GiveWay(SceneObject item, Property property)
    {
        foreach (var part in parts) part.Tween.GiveWay(item, property);
    }

    void Take(Tween tween, float start)
    {
        if (tween.Endless) throw new InvalidOperationException("A tween without end cannot be part of a sequence: repeat the whole.");
        tween.Group = this;
        parts.Add(new() { Tween = tween, Start = start });
        // Total is read once, so delay and repetitions must be set before a tween joins.
        Length = MathF.Max(Length, start + tween.Total);
    }

    sealed class Part
    {
        public required Tween Tween;
        public required float Start;
        public bool Shown, Ended;
    }
}
