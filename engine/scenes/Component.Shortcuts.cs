using Playhouse.Engine.Routines;

namespace Playhouse.Engine.Scenes;

/// <summary>What every component has at hand.</summary>
public abstract partial class Component
{
    protected static Run Run => Run.Current;
    protected static Time Time => Run.Current.Time;
    protected static World Scenes => Run.Current.Scenes;
    protected static Random Random => Run.Current.Random;
    protected static Log Log => Run.Current.Log;

    /// <summary>For <see cref="DrawGui"/>.</summary>
    protected static Interface.Gui Gui => Run.Current.Gui;

    /// <summary>The first component of this kind on the same object.</summary>
    public T Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts a routine (a coroutine); it runs at once up to its first wait.</summary>
    public Routine Begin(IEnumerator<Wait> steps) => Run.Routines.Begin(this, steps);

    /// <summary>Ends all routines of this component.</summary>
    public void StopRoutines() => Run.Routines.StopAll(this);

    /// <summary>Calls a method by name after a delay, then every <paramref name="period"/> seconds (0: once), also while switched off.</summary>
    public void SetTimer(string method, float delay, float period = 0) => Run.Routines.SetTimer(this, method, delay, period);

    public void StopTimer(string? method = null) => Run.Routines.StopTimer(this, method);
}
