/*
 * Plays one state at a time and blends two while one flows into the other. The constructor
 * prepares a Playing for each state; Enter then makes one of them Current at once, or Next when
 * there is a fade. Advance moves both and the fade clock that Show turns into weights. Next is set
 * only by a fade longer than zero.
 */
namespace Playhouse.Engine.Animation;

/// <summary>One state machine of an <see cref="Animator"/> at work: a state, and during a transition the next one.</summary>
sealed class RunningLayer
{
    readonly StateMachine machine;
    readonly Animator animator;
    readonly Dictionary<State, Playing> states = [];
    float fade, fadeLength;

    public RunningLayer(StateMachine machine, Animator animator, Figure figure)
    {
        (this.machine, this.animator) = (machine, animator);
        foreach (var state in machine.States) states[state] = new(state, state.Mix, figure);
        // Called only for the exception that Find throws on an unknown name, so a misspelt
        // transition fails here and not in the middle of play.
        foreach (var transition in machine.Transitions)
        {
            machine.Find(transition.To);
            if (transition.From != StateMachine.Any) machine.Find(transition.From);
        }
        Current = states[machine.States[0]];
    }

    /// <summary>During a transition still the state that is left.</summary>
    public Playing Current { get; private set; }

    public Playing? Next { get; private set; }

    public void Restart() => Enter(machine.States[0], 0);

    public void Enter(string state, float over) => Enter(machine.Find(state), over);

    public void Advance(float seconds, Values values)
    {
        Current.Advance(seconds, values);
        if (Next is not { } next) return;
        next.Advance(seconds, values);
        fade += seconds;
        if (fade >= fadeLength) (Current, Next) = (next, null);
    }

    public void CallEvents()
    {
        // An event may lead back into Enter and change Next, so the state remembered here is
        // called only if it is still the next one.
        var next = Next;
        Current.CallEvents(animator.Object);
        if (next != null && ReferenceEquals(next, Next)) next.CallEvents(animator.Object);
    }

    public void Show(Figure figure)
    {
        // At 0.1 of 0.2 seconds this gives 0.5, and both states weigh the same.
        var part = Next == null ? 0 : Ease.InOutSine.At(fade / fadeLength);
        Current.Show(figure, 1 - part);
        Next?.Show(figure, part);
        figure.EndLayer();
    }

    /// <summary>One transition at a time: triggers wait while a state flows into the next.</summary>
    public void FollowTransition(Values values)
    {
        if (Next != null) return;
        // A state is its own goal only with a trigger, because a condition that stays true would
        // restart it again and again.
        foreach (var transition in machine.Transitions)
            if (transition.From == StateMachine.Any && Allowed(transition, values) && (transition.To != Current.State.Name || transition.TakesTrigger))
            {
                Follow(transition, values);
                return;
            }
        foreach (var transition in machine.Transitions)
            if (transition.From == Current.State.Name && Allowed(transition, values))
            {
                Follow(transition, values);
                return;
            }
    }

    bool Allowed(Transition transition, Values values) =>
        (transition.ExitTime is not { } part || Current.Passed(part)) && values.Hold(transition.When);

    void Follow(Transition transition, Values values)
    {
        // Spends the triggers, else the same one could lead on again after the fade.
        values.Take(transition.When);
        Enter(machine.Find(transition.To), transition.Fade);
    }

    void Enter(State state, float over)
    {
        // A fade that is cut short continues from the state that weighs more: at 0.12 of 0.2
        // seconds that is Next, at 0.08 still Current.
        if (Next is { } next && fade > fadeLength / 2) Current = next;
        var playing = states[state];
        // A state that starts anew flows out of its own old course.
        if (over > 0 && ReferenceEquals(playing, Current)) states[state] = playing = new(playing);
        playing.Restart();
        (fade, fadeLength) = (0, over);
        if (over > 0) Next = playing;
        else (Current, Next) = (playing, null);
    }
}
