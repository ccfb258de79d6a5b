namespace Playhouse.Engine.Animation;

/// <summary>A way from one state to another, taken when all its conditions hold. Without conditions it is taken at the state's end.</summary>
/// <param name="from">A state's name, or <see cref="StateMachine.Any"/>.</param>
public sealed class Transition(string from, string to, params Condition[] when)
{
    internal readonly Condition[] When = when;
    internal readonly bool TakesTrigger = Array.Exists(when, static c => c.Test == Test.Triggered);

    public string From { get; } = from;
    public string To { get; } = to;

    /// <summary>Seconds in which one state flows into the other.</summary>
    public float Fade { get; init; } = 0.15f;

    /// <summary>The part of the state that must have played first: 1 is its end. Looping states are left at this moment of any round.</summary>
    public float? ExitTime { get; init; } = when.Length == 0 ? 1 : null;
}
