namespace Playhouse.Engine.Animation;

/// <summary>One thing that a figure does, as "Idle" or "Walk".</summary>
public sealed class State
{
    internal readonly ClipMix Mix;

    public State(string name, MotionClip? clip = null) : this(name, new ClipMix("", clip is null ? [] : [(0, clip)])) { }

    public State(string name, ClipMix mix) => (Name, Mix) = (name, mix);

    public string Name { get; }
    public float Speed { get; init; } = 1;

    /// <summary>Begins again at its end; else it stays there.</summary>
    public bool Loops { get; init; } = true;
}
