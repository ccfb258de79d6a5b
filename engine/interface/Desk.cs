using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Interface;

/// <summary>
/// All canvases of a run, and which finger holds which control. That is decided once, when the finger comes down: what lies on
/// top gets it, the immediate interface first.
/// </summary>
public sealed partial class Desk
{
    /// <summary>How far a finger moves before it scrolls instead of pressing, as a part of the picture's height.</summary>
    const float ScrollStart = 0.032f;

    /// <summary>A shaking finger comes down twice: within so many seconds and so close (as a part of the picture's height), its second press is none.</summary>
    const float TremorTime = 0.3f, TremorWay = 0.06f;

    readonly Run run;
    readonly List<Canvas> canvases = [];
    readonly List<ScrollView> scrolls = [];
    readonly List<Hold> holds = [];

    (Control? Control, Vector2 At, float Time) pressed = (null, default, float.MinValue);

    internal Desk(Run run) => this.run = run;

    /// <summary>Seconds that pass for the interface, also while the game stands still.</summary>
    public float Now => (float)(run.Time.Frame * Time.Step);

    /// <summary>The first finger, or the mouse, came down on the interface and not in the game behind it.</summary>
    public bool IsTouched => run.Input.Lead is { } lead && Has(lead);

    /// <summary>Whether this finger came down on the interface and not in the game behind it; still true in the update in which it is lifted.</summary>
    public bool Has(Finger finger) => Has(finger.Number);

    public bool Has(int finger)
    {
        foreach (var hold in holds)
            if (hold.Finger == finger) return true;
        return false;
    }

    /// <summary>The middle of an object on a canvas, in picture pixels from the bottom left: where a finger can press it.</summary>
    public Vector2 PlaceOf(SceneObject item) =>
        Middle(item.FindBelow<Element>()) is { } middle ? Flip(middle) : throw new ArgumentException($"\"{item.Path}\" is not to be seen on a canvas now.");

    /// <summary>Whether an object is on a canvas that shows it, however faintly.</summary>
    public bool Shows(SceneObject item) => Middle(item.FindBelow<Element>()) != null;

    /// <summary>Whether a finger that came down on the middle of a control would reach it.</summary>
    public bool Reaches(Control control) => Middle(control) is { } middle && (Hit(middle) ?? HitInWorld(middle)) == control;

    internal void Add(Canvas canvas) => canvases.Add(canvas);
    internal void Remove(Canvas canvas) => canvases.Remove(canvas);
    internal void Add(ScrollView scroll) => scrolls.Add(scroll);
    internal void Remove(ScrollView scroll) => scrolls.Remove(scroll);

    /// <summary>Once an update, before the game's own components: controls react at once.</summary>
    internal void Touch()
    {
        for (var i = holds.Count - 1; i >= 0; i--)
            if (holds[i].Over) holds.RemoveAt(i);
        run.Gui.ForgetPresses();
        foreach (var finger in run.Input.AllFingers)
            if (finger.Phase == FingerPhase.Began) Begin(finger);
            else Continue(finger);
        Scroll();
    }

    void Begin(Finger finger)
    {
        var point = Flip(finger.Position);
        if (run.Gui.Press(finger.Number, point))
        {
            holds.Add(new() { Finger = finger.Number, Decided = true });
            return;
        }
        if (run.Input.CoveredUpTo != null) return;
        ArrangeAll();
        if (Hit(point) is not { } hit)
        {
            if (IsTremorInWorld(point)) holds.Add(new() { Finger = finger.Number, Decided = true });
            else run.Input.LookPastPalms();
            return;
        }
        if (hit is Button button) TakeFromPalm(button);
        var held = hit is Control { Held: true } || IsTremor(hit, point); // a palm puts several fingers on one button
        holds.Add(new() { Finger = finger.Number, Element = held ? null : hit, Start = point, Decided = held });
        if (held || hit is not Control control) return;
        pressed = (control, point, Now);
        control.Held = true;
        Tell(control, point, static (c, p) => c.Press(p));
    }

    /// <summary>A hand that rests on a button gives it to the finger that comes.</summary>
    void TakeFromPalm(Button button)
    {
        for (var i = 0; i < holds.Count; i++)
        {
            if (!ReferenceEquals(holds[i].Element, button) || !IsAtRest(holds[i].Finger)) continue;
            button.Held = false;
            holds[i] = holds[i] with { Element = null, Decided = true };
        }
    }

    bool IsAtRest(int number)
    {
        foreach (var finger in run.Input.AllFingers)
            if (finger.Number == number) return finger.IsAtRest;
        return false;
    }

    /// <summary>Whether the last press is repeated on what has just opened there, or on a switch or an arrow. Other buttons may be drummed on.</summary>
    bool IsTremor(Element? hit, Vector2 point) =>
        (!ReferenceEquals(hit, pressed.Control) || hit is Control { IgnoresTremor: true })
        && Now - pressed.Time < TremorTime && Vector2.Distance(point, pressed.At) < TremorWay * run.Screen.Height;

    void Continue(Finger finger)
    {
        var index = holds.Count - 1;
        while (index >= 0 && holds[index].Finger != finger.Number) index--;
        if (index < 0) return;
        var hold = holds[index];
        var point = Flip(finger.Position);
        if (!hold.Decided && Vector2.Distance(point, hold.Start) > ScrollStart * run.Screen.Height) Decide(ref hold, point);
        if (!finger.IsDown) hold.Over = true;
        holds[index] = hold;

        if (hold.Element is not Control control || control == null) return;
        if (finger.IsDown)
        {
            if (control.IsOn) Tell(control, point, static (c, p) => c.Drag(p));
            return;
        }
        control.Held = false;
        if (finger.Phase == FingerPhase.Ended && control.IsOn) Tell(control, point, static (c, p) => c.Release(p));
        else Tell(control, point, static (c, _) => c.Cancel());
    }

    void Tell(Control control, Vector2 point, Action<Control, Vector2> what)
    {
        try
        {
            what(control, point);
        }
        catch (Exception error)
        {
            run.Log.Error(control, error);
        }
    }

    /// <summary>The finger went far: a list that scrolls its way takes it from whatever it had pressed.</summary>
    static void Decide(ref Hold hold, Vector2 point)
    {
        hold.Decided = true;
        if (hold.Element is null or Slider || hold.Element == null) return;
        var way = Vector2.Abs(point - hold.Start);
        var scroll = hold.Element.Object.FindAbove<ScrollView>();
        while (scroll != null && scroll.Horizontal != way.X > way.Y) scroll = scroll.Object.Parent?.FindAbove<ScrollView>();
        if (scroll == null || hold.Element == scroll) return;
        if (hold.Element is Control control)
        {
            control.Held = false;
            control.Cancel();
        }
        hold.Element = scroll;
        scroll.Held = true;
        scroll.Press(point);
    }

    void Scroll()
    {
        if (scrolls.Count == 0) return;
        ArrangeAll(); // lists know their length from it
        var input = run.Input;
        if (input.Wheel != 0 && ListUnder(Flip(input.MousePosition)) is { } pointed) pointed.Push(input.Wheel, 0);
        var top = scrolls[^1];
        var keys = top.Horizontal ? Held(Key.Left) - Held(Key.Right) : Held(Key.Up) - Held(Key.Down);
        if (keys != 0) top.Push(0, keys);
        foreach (var scroll in scrolls) scroll.Glide();

        int Held(Key key) => input.Held(key) ? 1 : 0;
    }

    /// <summary>What a finger at a point of the picture meets first. A near miss counts where nothing else is hit.</summary>
    Element? Hit(Vector2 point)
    {
        Control? near = null;
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            var elements = canvases[i].Elements;
            for (var j = elements.Count - 1; j >= 0; j--)
            {
                var element = elements[j];
                if (!element.StopsTouches || !element.Pane.TakesTouches || !element.IsOn) continue;
                if (element.Pane.Contains(point)) return element is Control and not ScrollView ? element : near ?? element;
                if (near is null && element is Control control && control.Pane.Contains(point, control.Reach)) near = control;
            }
        }
        return near;
    }

    /// <summary>The middle of an element in picture pixels from the top left; none while it is hidden.</summary>
    Vector2? Middle(Element? element)
    {
        ArrangeAll();
        foreach (var canvas in canvases)
            if (element is not null && canvas.Elements.Contains(element)) return element.Pane.Middle;
        return element is WorldButton { IsOn: true, Pane.TakesTouches: true } ? element.Pane.Middle : null;
    }

    ScrollView? ListUnder(Vector2 point)
    {
        for (var i = canvases.Count - 1; i >= 0; i--)
            for (var j = canvases[i].Elements.Count - 1; j >= 0; j--)
                if (canvases[i].Elements[j] is ScrollView { IsOn: true } found && found.Pane.TakesTouches && found.Pane.Contains(point)) return found;
        return null;
    }

    /// <summary>Places every part of all canvases now; drawing does it anyway.</summary>
    public void ArrangeAll()
    {
        SortCanvases();
        foreach (var canvas in canvases) canvas.Arrange();
        foreach (var button in inWorld) button.Pane = button.Measure();
    }

    /// <summary>By depth; canvases of the same depth stay in the order in which they were switched on.</summary>
    void SortCanvases()
    {
        for (var i = 1; i < canvases.Count; i++)
            for (var j = i; j > 0 && canvases[j].Depth < canvases[j - 1].Depth; j--)
                (canvases[j], canvases[j - 1]) = (canvases[j - 1], canvases[j]);
    }

    /// <summary>Between picture pixels from the top and from the bottom.</summary>
    Vector2 Flip(Vector2 point) => new(point.X, run.Screen.Height - point.Y);
}
