using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>
/// Plays a <see cref="StateMachine"/> on the model and the objects below. Switching the object off sets it back to its
/// beginning; switching off only this component holds the picture still.
/// </summary>
public sealed class Animator(StateMachine machine) : Component
{
    Values? values;
    Figure? figure;
    RunningLayer[]? layers;
    int activations;

    public StateMachine Machine { get; } = machine;

    public float Speed { get; set; } = 1;

    /// <summary>Goes on while game time stands still.</summary>
    public bool RealTime { get; set; }

    /// <summary>The name of the state; during a transition that of the one which is left.</summary>
    public string State => Main.Current.State.Name;

    /// <summary>The state that a transition leads to, or null.</summary>
    public string? NextState => Main.Next?.State.Name;

    /// <summary>Seconds of one round of the state.</summary>
    public float StateLength => Main.Current.Length / MathF.Max(1e-4f, Main.Current.State.Speed);

    RunningLayer Main => (layers ?? Prepare())[0];

    Values Known => values ??= new();

    public void Set(string name, bool value) => Known.Switches[name] = value;
    public void Set(string name, int value) => Known.Wholes[name] = value;
    public void Set(string name, float value) => Known.Fractions[name] = value;

    /// <summary>Stays set until a transition takes it.</summary>
    public void Trigger(string name) => Known.Triggers.Add(name);

    public void ResetTrigger(string name) => Known.Triggers.Remove(name);

    public bool IsSet(string name) => Known.Switches.GetValueOrDefault(name) || Known.Triggers.Contains(name);

    /// <summary>Lets the first layer go to a state, at once or over some seconds.</summary>
    public void Enter(string state, float fade = 0) => Main.Enter(state, fade);

    protected internal override void SwitchedOn()
    {
        if (layers == null) Prepare();
        else if (activations != Object.Activations) Restart();
        activations = Object.Activations;
        // The first picture comes before the first turn of animation.
        Show();
    }

    protected internal override void SwitchedOff()
    {
        if (!Object.ActiveInTree) Restart();
    }

    protected internal override void Animate()
    {
        var seconds = (RealTime ? Time.RealDelta : Time.Delta) * Speed;
        if (seconds <= 0) return;
        foreach (var layer in layers!)
        {
            layer.Advance(seconds, Known);
            layer.CallEvents();
            if (!IsOn) return;
            layer.FollowTransition(Known);
        }
        Show();
    }

    void Restart()
    {
        foreach (var layer in layers!) layer.Restart();
        Known.Clear();
        figure!.Begin();
        figure.End();
    }

    void Show()
    {
        figure!.Begin();
        foreach (var layer in layers!) layer.Show(figure);
        figure.End();
    }

    RunningLayer[] Prepare()
    {
        var made = new Figure(Object, returns: true);
        figure = made;
        activations = Object.Activations;
        return layers = [.. Machine.Layers.Prepend(Machine).Select(m => new RunningLayer(m, this, made))];
    }
}
