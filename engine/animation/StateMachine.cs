namespace Playhouse.Engine.Animation;

/// <summary>
/// What a figure can do and what leads from one to the other. It only describes; an <see cref="Animator"/> plays it.
/// <code>
/// static readonly StateMachine Moves = new()
/// {
///     States = { new("Idle", "idle_0"), new("Talk", "talk_0"), new("Jump", "jump") { Loops = false } },
///     Transitions =
///     {
///         new("Idle", "Talk", If.On("talking")),
///         new("Talk", "Idle", If.Off("talking")),
///         new(StateMachine.Any, "Jump", If.Triggered("Jump")) { Fade = 0 },
///         new("Jump", "Idle"),
///     },
/// };
/// </code>
/// </summary>
public sealed class StateMachine
{
    /// <summary>In place of a state's name: a transition from every state; from its own goal only by a trigger.</summary>
    public const string Any = "*";

    /// <summary>The first one is where it starts.</summary>
    public List<State> States { get; } = [];

    /// <summary>Looked through in this order, those from any state first.</summary>
    public List<Transition> Transitions { get; } = [];

    /// <summary>More machines with the same values, whose clips lie over this one: a face over a body.</summary>
    public List<StateMachine> Layers { get; } = [];

    internal State Find(string name) => States.Find(s => s.Name == name)
        ?? throw new ArgumentException($"There is no state \"{name}\"; there are {string.Join(", ", States.Select(static s => s.Name))}.");
}
