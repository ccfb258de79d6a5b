using System.Numerics;
using Playhouse.Engine.Input;

namespace Playhouse.Engine.Interface;

/// <summary>
/// Makes its object, with all that is drawn on it, a vinyl button. It acts in the update in which a finger comes down; within a
/// list that scrolls, when the finger is lifted.
/// </summary>
public class Button : Control
{
    public Button() { }

    /// <param name="pressed">What it does; <see cref="Calls"/> makes delegates for receivers that are not at hand.</param>
    public Button(Action pressed) => Pressed = pressed;

    public Action? Pressed { get; set; }

    /// <summary>A file of the sounds folder; empty for silence.</summary>
    public string Sound { get; set; } = "effects/tap";

    /// <summary>A key that does the same.</summary>
    public Key? Key { get; set; }

    /// <summary>Waits until the finger is lifted, as buttons in lists do anyway.</summary>
    public bool OnRelease { get; set; }

    /// <summary>Does what a press does, with sound and squash.</summary>
    public void Push()
    {
        Held = true;
        Held = false;
        Act();
    }

    protected internal override void Update()
    {
        if (Key is { } key && Run.Input.Down(key) && Run.Interface.Reaches(this)) Push();
    }

    protected internal override void Press(Vector2 point)
    {
        if (!ActsLater()) Act();
        else if (Usable) PlaySound();
    }

    protected internal override void Release(Vector2 point)
    {
        if (ActsLater() && Pane.Contains(point, Reach * 3)) Act(silent: true);
    }

    bool ActsLater() => OnRelease || Object.Parent?.FindAbove<ScrollView>() != null;

    void Act(bool silent = false)
    {
        if (!Usable) return;
        if (!silent) PlaySound();
        Pressed?.Invoke();
    }

    void PlaySound()
    {
        if (Sound.Length > 0) Run.Sound.PlayOnce(Sound);
    }
}
