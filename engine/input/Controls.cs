using System.Numerics;
using Playhouse.Engine.Device;

namespace Playhouse.Engine.Input;

/// <summary>
/// Fingers, mouse and keys of a run. The first half is for games; the second takes in what happened, from the window,
/// the workbench or a test alike. Inside <c>PhysicsUpdate</c> "now" is the physics step, so nothing gets lost there.
/// </summary>
public sealed class Controls
{
    /// <summary>The hand that the left mouse button is. Touches carry numbers of their own.</summary>
    public const long Mouse = -1;

    readonly Time time;
    readonly BackKey backKey;
    readonly InputView updates, steps, nothing;
    readonly InputAxes axes;
    bool wasCovered, isSilent;

    internal Controls(Screen screen, Time time, BackKey backKey)
    {
        (this.time, this.backKey) = (time, backKey);
        updates = new(screen, (float)Time.Step);
        steps = new(screen, (float)Time.PhysicsStep);
        nothing = new(screen, (float)Time.Step);
        axes = new(this);
    }

    InputView Now => isSilent ? nothing : time.InPhysicsStep ? steps : updates;

    /// <summary>
    /// While set, the game gets no fingers and no keys: only what the immediate interface shows at this depth or in front of it can be pressed.
    /// What is held when this begins or ends is let go of, so no press reaches both sides.
    /// </summary>
    public int? CoveredUpTo { get; set; }

    /// <summary>All fingers, for the interface.</summary>
    internal ReadOnlySpan<Finger> AllFingers => updates.Fingers;

    /// <summary>A key of the window itself, which works whatever covers the game.</summary>
    internal bool DownForWindow(Key key) => updates.Down(key);

    /// <summary>The fingers on the picture and those lifted just now.</summary>
    public ReadOnlySpan<Finger> Fingers => Now.Fingers;

    /// <summary>The finger that games of one finger follow: the first one, or the next where that is a palm at rest.</summary>
    public Finger? Lead => Now.Lead;

    /// <summary>The leading finger came down just now.</summary>
    public bool Pressed => First.Phase == FingerPhase.Began;

    /// <summary>The leading finger is down.</summary>
    public bool Holding => First.IsDown;

    /// <summary>The leading finger was lifted just now.</summary>
    public bool Released => First.Phase == FingerPhase.Ended;

    /// <summary>The mouse or the leading finger, in picture pixels from the bottom left.</summary>
    public Vector2 MousePosition => (time.InPhysicsStep ? steps : updates).Pointer;

    /// <summary>The way of <see cref="MousePosition"/> since the last update.</summary>
    public Vector2 MouseDelta => Now.PointerDelta;

    /// <summary>False while the player uses another program's window.</summary>
    public bool HasFocus { get; set; } = true;

    /// <summary>A mouse is in use, so things may react to being pointed at.</summary>
    public bool Hovers { get; private set; }

    /// <summary>Notches that the mouse wheel turned; up is positive.</summary>
    public float Wheel => Now.Wheel;

    /// <summary>Where a finger came down beside the picture in this update; it does not count as a finger.</summary>
    public Vector2? PressedBeside => Now.PressedBeside;

    /// <summary>The text typed just now, while <see cref="TakesText"/> is set.</summary>
    public string Typed => Now.Typed;

    /// <summary>A text field has the focus: the window composes text from keys.</summary>
    public bool TakesText
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            TakesTextChanged?.Invoke(value);
        }
    }

    /// <summary>The system's mouse pointer is seen over the window.</summary>
    public bool ShowsCursor
    {
        get;
        set
        {
            field = value;
            ShowsCursorChanged?.Invoke(value);
        }
    } = true;

    /// <summary>Somebody steers by leaning the device: its sensor is read from now on, where it has one.</summary>
    public bool TakesTilt
    {
        get;
        set
        {
            if (field == value) return;
            (field, Tilt) = (value, null);
            TakesTiltChanged?.Invoke(value);
        }
    }

    /// <summary>How far the device leans to the right (the accelerometer's sideways part): -1 to 1, or null without such a sensor.</summary>
    public float? Tilt { get; private set; }

    internal event Action<bool>? TakesTextChanged, TakesTiltChanged, ShowsCursorChanged;

    /// <inheritdoc cref="InputView.BackKeyHeld"/>
    public bool BackKeyHeld => updates.BackKeyHeld;

    public bool Down(Key key) => Now.Down(key);
    public bool Held(Key key) => Now.Held(key);
    public bool Up(Key key) => Now.Up(key);

    /// <summary>A button by what it does: Fire1 (also the first finger), Fire2, Fire3, Jump, Submit, Cancel.</summary>
    public bool Down(string button) => (button == Buttons.First && Pressed) || Buttons.Any(button, Now, static (view, key) => view.Down(key));
    public bool Up(string button) => (button == Buttons.First && Released) || Buttons.Any(button, Now, static (view, key) => view.Up(key));

    /// <summary>
    /// -1 to 1, gliding, right and up positive: Horizontal and Vertical (arrows, WASD), LookHorizontal and LookVertical (IJKL, Q and E, page keys),
    /// Mouse X, Mouse Y, Mouse ScrollWheel. What an on-screen stick or look pad says under the same name is added.
    /// </summary>
    public float Axis(string name) => axes.Smooth(name);

    /// <summary>The axis without gliding.</summary>
    public float RawAxis(string name) => axes.Raw(name);

    /// <summary>What an on-screen stick says; it stays until it says something else.</summary>
    public void SetAxis(string name, float value) => axes.Set(name, value);

    /// <summary>A finger comes down at a point of the window, counted from its top left.</summary>
    public void Press(long hand, Vector2 point)
    {
        Hovers = hand == Mouse;
        Add(new(InputKind.Press, hand, point));
    }

    /// <summary>A finger or the mouse moves; the mouse also with no button held.</summary>
    public void Move(long hand, Vector2 point)
    {
        Hovers = hand == Mouse;
        Add(new(InputKind.Move, hand, point));
    }

    public void Release(long hand) => Add(new(InputKind.Release, hand));

    /// <summary>The system took the finger away: nothing was meant by it.</summary>
    public void Cancel(long hand) => Add(new(InputKind.Cancel, hand));

    public void PressKey(Key key) => Add(new(InputKind.KeyDown, Key: key));
    public void ReleaseKey(Key key) => Add(new(InputKind.KeyUp, Key: key));
    public void TurnWheel(float notches) => Add(new(InputKind.Wheel, Point: new(0, notches)));
    public void Lean(float tilt) => Tilt = TakesTilt ? tilt : null;
    public void Type(string text) => Add(new(InputKind.Text, Text: text));

    /// <summary>Lets go of everything, as when the window is left with a key held.</summary>
    public void ReleaseAll() => Add(new(InputKind.ReleaseAll));

    internal void TakeUpdate()
    {
        updates.Step();
        if (time.Delta == 0) steps.Step();
        isSilent = wasCovered;
        wasCovered = CoveredUpTo != null;
        if (wasCovered != isSilent) LetGo();
        axes.Glide();
        if (updates.Down(Key.Escape) && backKey.Ask()) updates.Forget(Key.Escape);
    }

    internal void TakePhysicsStep() => steps.Step();

    /// <inheritdoc cref="InputView.LookPastPalms"/>
    internal void LookPastPalms()
    {
        updates.LookPastPalms();
        steps.LookPastPalms();
    }

    void LetGo()
    {
        updates.LetGo();
        steps.LetGo();
    }

    Finger First => Lead ?? new() { Phase = FingerPhase.Cancelled };

    void Add(in InputEvent happened)
    {
        updates.Add(happened);
        steps.Add(happened);
    }
}
