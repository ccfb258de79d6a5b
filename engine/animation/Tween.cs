using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>
/// A change over some time, started by <see cref="Tweens"/> and bound to an object: it ends when that is removed.
/// <code>Object.ScaleTo(1.2f, 0.1f, Ease.OutBack).Then(Object.ScaleTo(1, 0.2f)).WhenDone(Open);</code>
/// A routine may wait for it.
/// </summary>
public abstract class Tween(SceneObject? target, float length)
{
    const float Shortest = 1e-4f;

    float delay;
    int rounds = 1;
    double round;
    bool returns, realTime, begun, done;
    Action? whenDone;

    internal double Time;
    internal TweenGroup? Group;

    public SceneObject? Target { get; } = target;

    /// <summary>Seconds of one way.</summary>
    public float Length { get; internal set; } = MathF.Max(length, Shortest);

    public Ease Ease { get; init; }

    /// <summary>Ended, stopped, or its object is gone.</summary>
    public bool Done
    {
        get => Group?.Done ?? done;
        internal set => done = value;
    }

    internal bool RealTimed => realTime;
    internal bool Endless => rounds <= 0;
    internal Tween Root => Group?.Root ?? this;

    /// <summary>Seconds with delay, ways back and repetitions.</summary>
    internal float Total => Endless ? float.PositiveInfinity : delay + Round * rounds;

    float Round => returns ? Length * 2 : Length;

    /// <summary>Waits some seconds first.</summary>
    public Tween After(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Goes there and back.</summary>
    public Tween PingPong()
    {
        returns = true;
        return this;
    }

    /// <summary>So many times, or without end.</summary>
    public Tween Repeat(int times = 0)
    {
        rounds = times;
        return this;
    }

    /// <summary>Goes on while game time stands still.</summary>
    public Tween RealTime()
    {
        realTime = true;
        return this;
    }

    /// <summary>Called once at the end; not when it was stopped or its object is gone.</summary>
    public Tween WhenDone(Action call)
    {
        whenDone += call;
        return this;
    }

    /// <summary>Lets another one begin when this has ended. Both are one from now on: repeat or stop them together.</summary>
    public Tween Then(Tween next) => InGroup().Add(next, together: false);

    /// <summary>Lets another one begin together with this.</summary>
    public Tween With(Tween other) => InGroup().Add(other, together: true);

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop()
    {
        if (Group is { } group) group.Stop();
        else Done = true;
    }

    /// <summary>First turn: the values from which it starts are known now.</summary>
    internal virtual void Begin() { }

    /// <summary>A repeated one is about to start anew.</summary>
    internal virtual void EndRound() { }

    /// <summary>0 is the start, 1 the goal; some eases go beyond.</summary>
    internal abstract void Apply(float part);

    /// <summary>Stops it, or a part of it, from writing what a newer tween writes.</summary>
    internal virtual void GiveWay(SceneObject item, Property property) { }

    /// <summary>Shows the moment; true when that is the end.</summary>
    internal bool Seek(double seconds)
    {
        var time = seconds - delay;
        if (time < 0) return false;
        if (!begun)
        {
            begun = true;
            Begin();
        }
        var played = time / Round;
        var ended = !Endless && played >= rounds - 1e-6;
        if (!ended && !returns && Math.Floor(played) > round) EndRound();
        round = Math.Floor(played);
        var part = ended ? 1 : (float)(played - round);
        if (returns) part = part < 0.5f ? part * 2 : 2 - part * 2;
        Apply(Ease.At(part));
        return ended;
    }

    /// <summary>Back to where it started, within a group that runs backwards or anew.</summary>
    internal void Rewind()
    {
        if (begun) Apply(0);
    }

    internal void CallWhenDone() => whenDone?.Invoke();

    TweenGroup InGroup()
    {
        if (Group is { } group) return group;
        return this is TweenGroup own && !returns && rounds == 1 && delay == 0 ? own : new(this);
    }
}
