using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Text;

namespace Playhouse.Engine.Interface;

/// <summary>
/// Windows for developers. What is called between <see cref="BeginWindow"/> and <see cref="EndWindow"/> without a rectangle lies
/// below each other, or side by side within a row. Any free point of a window drags it.
/// </summary>
public sealed partial class Gui
{
    const float Gap = 8, TitleHeight = 34;

    readonly Dictionary<(Type, int), GuiWindow> windows = [];
    readonly Stack<GuiFlow> flows = [];
    GuiWindow? window;
    (Scenes.Component, int)? focus;

    /// <summary>Opens a window of this component and returns its new place: it moves when dragged and grows with its contents.</summary>
    public Area BeginWindow(int id, Area place, string title)
    {
        var key = (component!.GetType(), id);
        if (!windows.TryGetValue(key, out window)) windows[key] = window = new();
        foreach (var finger in run.Input.Fingers)
            if (finger.Number == window.Finger) place = place with { X = place.X + finger.Delta.X, Y = place.Y - finger.Delta.Y };
        if (!run.Interface.Has(window.Finger)) window.Finger = -1;
        place = place with { Width = Math.Max(place.Width, window.Size.X), Height = Math.Max(place.Height, window.Size.Y) };
        window.Place = place;
        window.Rows = 0;
        Fill(place, new Color(0x4A2C2A).Fade(0.85f), 12);
        Label(new(place.X, place.Y, place.Width, TitleHeight), title, Anchor.Center, WindowText);
        flows.Clear();
        flows.Push(new(false, place.Corner + new Vector2(Gap, TitleHeight)));
        return place;
    }

    public void EndWindow()
    {
        if (window == null) throw new InvalidOperationException("EndWindow without BeginWindow.");
        while (flows.Count > 1) EndRow();
        var content = flows.Pop();
        window.Size = content.Used + new Vector2(2 * Gap, TitleHeight + Gap);
        if (Begins(window.Place) is >= 0 and var finger) window.Finger = finger;
        window = null;
    }

    /// <summary>What follows lies side by side, until <see cref="EndRow"/>.</summary>
    public void BeginRow() => flows.Push(new(true, flows.Peek().Next));

    public void EndRow()
    {
        var inner = flows.Pop();
        if (inner.IsRow) window!.SetRowWidth(inner.Used.X - inner.Stretched);
        Take(inner.Used.X - inner.Stretched, inner.Used.Y);
    }

    /// <summary>Pushes what follows to the right edge of the window.</summary>
    public void Space()
    {
        var flow = flows.Pop();
        var free = Math.Max(0, window!.Place.Width - 2 * Gap - window.RowWidth);
        flows.Push(flow with { Next = flow.Next + new Vector2(free, 0), Stretched = flow.Stretched + free });
    }

    public void Label(string text)
    {
        var size = texts.Get(text, WindowText, 0, 0).Size;
        Label(Take(size.X, size.Y), text, Anchor.Left, WindowText);
    }

    public bool Button(string text, float width, float height) => Button(Take(width, height), text);

    /// <summary>A box to tick; returns its new value.</summary>
    public bool Toggle(bool value, string text)
    {
        const float side = 28;
        var width = texts.Get(text, WindowText, 0, 0).Size.X;
        var place = Take(side + Gap + width, side + Gap);
        Fill(new(place.X, place.Y + Gap / 2, side, side), 0xFFF6E3, 6);
        if (value) Fill(new(place.X + 6, place.Y + Gap / 2 + 6, side - 12, side - 12), 0x3DBB5E, 4);
        Label(place with { X = place.X + side + Gap }, text, Anchor.Left, WindowText);
        return Begins(place) >= 0 ? !value : value;
    }

    /// <summary>A line to type in; returns its new text.</summary>
    public string Field(string text, float width = 160)
    {
        var place = Take(width, 36);
        var field = (component!, spots.Count);
        if (Begins(place) >= 0) focus = field;
        var typing = focus == field;
        Fill(place, typing ? Color.White : 0xFFF6E3, 6);
        Label(place with { X = place.X + Gap }, typing ? text + "|" : text, Anchor.Left);
        if (!typing) return text;
        run.Input.TakesText = true;
        text += run.Input.Typed;
        if (run.Input.Down(Key.Backspace) && text.Length > 0) text = text[..^1];
        if (!run.Input.Down(Key.Return)) return text;
        focus = null;
        run.Input.TakesText = false;
        return text;
    }

    static TextStyle WindowText { get; } = new(22, 0xFFF6E3) { Font = "Fredoka-Medium" };

    /// <summary>The next free rectangle of a window.</summary>
    Area Take(float width, float height)
    {
        if (flows.Count == 0) throw new InvalidOperationException("Without a rectangle this belongs between BeginWindow and EndWindow.");
        var flow = flows.Pop();
        flows.Push(flow.After(width, height, Gap));
        return new(flow.Next.X, flow.Next.Y, width, height);
    }

    /// <summary>After a component that forgot to, or failed.</summary>
    void CloseWindows()
    {
        flows.Clear();
        window = null;
    }
}
