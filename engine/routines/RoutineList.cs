/*
 * Resumes coroutines and calls methods by name as the run's clock goes on. A new routine runs at
 * once up to its first wait; from then on Step resumes it once that wait is over, while physics
 * and end-of-frame waits have passes of their own. Timers go first within Step, so routines see
 * what they changed. Stopping a routine only marks it as done; Step alone takes such entries out,
 * after its loop, so indexes hold while running steps begin or stop others.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Routines;

/// <summary>All running routines and named timers of a run, in the order in which they were started.</summary>
public sealed class RoutineList(Run run)
{
    /// <summary>Sums of sixtieths miss round numbers by a hair.</summary>
    const double Slack = 1e-9;

    readonly List<Routine> routines = [];
    readonly List<NamedTimer> timers = [];

    /// <summary>Runs the steps at once up to their first wait.</summary>
    public Routine Begin(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(steps, owner);
        if (!owner.Object.ActiveInTree)
        {
            run.Log.Warning($"routine not started: \"{owner.Object.Path}\" is switched off");
            // Handed back as done, so that a routine which waits for it goes on in a later frame
            // instead of hanging.
            routine.Done = true;
            return routine;
        }
        // Listed before it runs, so that StopAll already finds it during its first steps.
        routines.Add(routine);
        Advance(routine);
        return routine;
    }

    /// <summary>Ends all routines of a component.</summary>
    public void StopAll(Component owner)
    {
        foreach (var routine in routines)
            if (ReferenceEquals(routine.Owner, owner)) routine.Done = true;
    }

    internal void StopAll(SceneObject owner)
    {
        foreach (var routine in routines)
            if (ReferenceEquals(routine.Owner.Object, owner)) routine.Done = true;
    }

    /// <summary>Calls a method by name after <paramref name="delay"/> seconds, then every <paramref name="period"/> seconds (0: once).</summary>
    public void SetTimer(Component owner, string method, float delay, float period) =>
        timers.Add(new() { Owner = owner, Method = method, Next = run.Time.ExactNow + delay, Period = period });

    /// <summary>
    /// SetTimer never replaces, so several timers may share a name; all of them go.
    /// </summary>
    public void StopTimer(Component owner, string? method = null) =>
        timers.RemoveAll(t => ReferenceEquals(t.Owner, owner) && (method == null || t.Method == method));

    internal void Step()
    {
        StepTimers();
        var count = routines.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = routines[i];
            // A routine that a timer has just begun has already moved in this frame and is passed
            // over.
            if (!routine.Done && routine.LastFrame < run.Time.Frame && IsOver(routine)) Advance(routine);
        }
        routines.RemoveAll(static r => r.Done);
    }

    internal void AfterPhysics() => StepKind(WaitKind.PhysicsStep);

    internal void EndOfFrame() => StepKind(WaitKind.EndOfFrame);

    void StepKind(WaitKind kind)
    {
        var count = routines.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (!routine.Done && routine.Wait.Kind == kind) Advance(routine);
        }
    }

    /// <summary>
    /// Physics and end-of-frame waits are never over here: StepKind resumes those. A wait of 0.5 s
    /// begun at 2.0 is over from 2.499999999 on.
    /// </summary>
    bool IsOver(Routine routine) => routine.Wait.Kind switch
    {
        WaitKind.Frame => true,
        WaitKind.Seconds => run.Time.ExactNow >= routine.Until - Slack,
        WaitKind.RealSeconds => run.Time.ExactRealNow >= routine.Until - Slack,
        WaitKind.Routine => routine.Wait.On is not Routine { Done: false },
        WaitKind.Load => routine.Wait.On is not SceneLoad { Done: false },
        WaitKind.Tween => routine.Wait.On is not Animation.Tween { Done: false },
        _ => false,
    };

    void Advance(Routine routine)
    {
        routine.LastFrame = run.Time.Frame;
        bool more;
        try
        {
            more = routine.Steps.MoveNext();
        }
        catch (Exception error)
        {
            run.Log.Error(routine.Owner, error);
            more = false;
        }
        // A routine stopped during its own step ends here too, and the wait it has just yielded is
        // dropped.
        if (!more || routine.Done)
        {
            routine.Done = true;
            ResumeWaiting(routine);
            return;
        }
        routine.Wait = routine.Steps.Current;
        routine.Until = routine.Wait.Time + (routine.Wait.Kind == WaitKind.RealSeconds ? run.Time.ExactRealNow : run.Time.ExactNow);
    }

    /// <summary>A routine that waits for another goes on in the frame in which the other ends.</summary>
    void ResumeWaiting(Routine ended)
    {
        // A resumed routine may end in turn and resume its own waiters, so a chain can unwind
        // within one frame.
        for (var i = 0; i < routines.Count; i++)
        {
            var other = routines[i];
            if (!other.Done && other.Wait.Kind == WaitKind.Routine && ReferenceEquals(other.Wait.On, ended) && other.LastFrame < run.Time.Frame)
                Advance(other);
        }
    }

    void StepTimers()
    {
        timers.RemoveAll(static t => t.Owner.Removed); // a timer of half an hour would keep its whole scene in memory
        for (var i = 0; i < timers.Count; i++)
        {
            var timer = timers[i];
            // Catches up after a long frame: with Next at 1.0, a period of 0.1 and the clock at
            // 1.25 it calls three times and leaves Next near 1.3.
            while (timer.Next <= run.Time.ExactNow + Slack && timers.Contains(timer))
            {
                if (timer.Owner.Removed)
                {
                    timers.Remove(timer);
                    break;
                }
                if (timer.Period > 0) timer.Next += timer.Period;
                else timers.Remove(timer);
                timer.Owner.Call(timer.Method);
                if (timer.Period <= 0) break;
            }
            // A timer that ran once has left, and its successor slid into this place: stay here,
            // or that one would be skipped.
            if (i < timers.Count && !ReferenceEquals(timers[i], timer)) i--;
        }
    }

    sealed class NamedTimer
    {
        public required Component Owner;
        public required string Method;
        public required double Next;
        public required float Period;
    }
}
