using Playhouse.Engine.Routines;

namespace Playhouse.Engine.Scenes;

/// <summary>What a component has behind it: <c>Wake</c>, <c>Start</c>, its removal. Whether it is switched on is another matter.</summary>
enum Phase { New, Awake, Started, Removed }

/// <summary>
/// One ability of a scene object. Override what you need; only overridden calls cost time.
/// A removed component equals null, but only for <c>== null</c> and <c>!= null</c>: <c>?.</c>, <c>??</c> and <c>is { }</c> still see it.
/// </summary>
public abstract partial class Component
{
    internal readonly ComponentKind Kind;
    bool enabled = true;

    protected Component() => Kind = ComponentKind.Of(GetType());

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Lower numbers wake and start first within a scene.</summary>
    public int Order { get; init; }

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (Lives) RefreshState();
        }
    }

    /// <summary>Enabled, on an active object.</summary>
    public bool IsOn { get; private set; }

    public bool Removed => Phase == Phase.Removed;

    internal Phase Phase { get; set; }
    internal bool Lives => Phase is Phase.Awake or Phase.Started;

    /// <summary>First call of all, once, when the object is first active.</summary>
    protected internal virtual void Wake() { }

    /// <summary>Once, before the first <see cref="Update"/>, in the frame after the component was switched on.</summary>
    protected internal virtual void Start() { }

    protected internal virtual void Update() { }
    protected internal virtual void LateUpdate() { }

    /// <summary>Every 0.02 s of game time, before the physics step.</summary>
    protected internal virtual void PhysicsUpdate() { }

    /// <summary>After the routines: for state machines, clips and tweens.</summary>
    protected internal virtual void Animate() { }

    /// <summary>The immediate interface, once a frame: draw and ask for presses through <c>Gui</c>.</summary>
    protected internal virtual void DrawGui() { }

    /// <summary>It will be seen soon; its pictures may begin to load. Also called beside the main thread, while its scene is built.</summary>
    protected internal virtual void Foresee() { }

    protected internal virtual void SwitchedOn() { }
    protected internal virtual void SwitchedOff() { }
    protected internal virtual void WhenRemoved() { }

    /// <summary>The window was minimised or the player is away in a browser (true), or came back (false).</summary>
    protected internal virtual void Paused(bool away) { }

    /// <summary>Takes this component off its object at the end of the frame.</summary>
    public void Remove() => Run.Scenes.RemoveLater(this);

    public static bool operator ==(Component? a, Component? b) =>
        ReferenceEquals(a, b) || ((a is null || a.Removed) && (b is null || b.Removed));

    public static bool operator !=(Component? a, Component? b) => !(a == b);

    public override bool Equals(object? other) => ReferenceEquals(this, other);
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    /// <summary>Calls a method of this component by name; false when it has none.</summary>
    public bool Call(string method, object? value = null)
    {
        if (ComponentKind.FindMessage(GetType(), method) is not { } message) return false;
        try
        {
            if (message.Invoke(this, value) is IEnumerator<Wait> steps) Begin(steps);
        }
        catch (Exception error)
        {
            Run.Log.Error(this, error);
        }
        return true;
    }

    internal void RefreshState()
    {
        var wanted = Lives && enabled && Object.ActiveInTree;
        if (wanted == IsOn) return;
        IsOn = wanted;
        if (IsOn)
        {
            Try(static c => { c.Foresee(); c.SwitchedOn(); });
            if (IsOn && Phase == Phase.Awake) Run.Scenes.StartNextFrame(this);
        }
        else
        {
            Run.Time.Release(this);
            Run.BackKey.Leave(this);
            Try(static c => c.SwitchedOff());
        }
    }

    /// <summary>Sets what it shows.</summary>
    private protected void Exchange<T>(ref T shown, T value) where T : class?
    {
        if (ReferenceEquals(shown, value)) return;
        shown = value;
        if (IsOn) Foresee();
    }

    /// <summary>An error in one component must not reach the others.</summary>
    internal void Try(Action<Component> call)
    {
        try
        {
            call(this);
        }
        catch (Exception error)
        {
            Run.Log.Error(this, error);
        }
    }
}
