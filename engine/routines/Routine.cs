using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Routines;

/// <summary>A running sequence of steps. It belongs to a component and ends with that component's object.</summary>
public sealed class Routine
{
    internal readonly IEnumerator<Wait> Steps;
    internal readonly Component Owner;
    internal Wait Wait;
    internal double Until;
    internal long LastFrame;

    internal Routine(IEnumerator<Wait> steps, Component owner) => (Steps, Owner) = (steps, owner);

    public bool Done { get; internal set; }

    /// <summary>Ends the routine where it waits.</summary>
    public void Stop() => Done = true;
}
