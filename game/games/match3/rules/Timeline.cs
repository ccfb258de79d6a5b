namespace Playhouse.Game.Games.Match3;

/// <summary>Steps the routines of one level. The rules keep their own, so that a level can be played without a scene, thousands of times.</summary>
public sealed class Timeline
{
    /// <summary>Sums of sixtieths miss round numbers by a hair.</summary>
    const float Slack = 1e-4f;

    readonly List<Running> routines = [];
    long frame;

    /// <summary>Runs a routine at once up to its first pause.</summary>
    public void Begin(IEnumerable<Pause> steps)
    {
        var routine = new Running(steps.GetEnumerator());
        routines.Add(routine);
        Advance(routine);
    }

    public void StopAll()
    {
        foreach (var routine in routines) routine.IsDone = true;
    }

    public void Step(float seconds, float realSeconds)
    {
        frame++;
        for (var i = 0; i < routines.Count; i++)
        {
            var routine = routines[i];
            if (!routine.IsDone && routine.LastFrame < frame && IsOver(routine, seconds, realSeconds)) Advance(routine);
        }
        routines.RemoveAll(static routine => routine.IsDone);
    }

    static bool IsOver(Running routine, float seconds, float realSeconds)
    {
        var pause = routine.Pause;
        if (pause.Test is not { } test)
        {
            routine.Waited += seconds;
            return routine.Waited >= pause.Seconds - Slack;
        }
        routine.Waited = test() ? routine.Waited + realSeconds : 0;
        return routine.Waited > pause.Seconds + Slack;
    }

    void Advance(Running routine)
    {
        (routine.LastFrame, routine.Waited) = (frame, 0);
        if (routine.Steps.MoveNext()) routine.Pause = routine.Steps.Current;
        else routine.IsDone = true;
    }

    sealed class Running(IEnumerator<Pause> steps)
    {
        public readonly IEnumerator<Pause> Steps = steps;
        public Pause Pause;
        public float Waited;
        public long LastFrame;
        public bool IsDone;
    }
}
