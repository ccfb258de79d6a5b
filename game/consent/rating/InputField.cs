using System.Globalization;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>Takes what is typed for as long as it shows, in several lines, and shows it in its object's label.</summary>
public sealed class InputField : Component
{
    const int Longest = 600, MostLines = 12;
    const float Blink = 0.5f; // seconds

    /// <summary>Both as wide, so that the lines stay as they are while it blinks.</summary>
    const string Caret = "<color=#2f80edff>|</color>", NoCaret = "<color=#ffffff00>|</color>";

    KeyRepeat repeat;
    bool showsCaret;

    public string feedbackText { get; private set; } = "";

    protected override void SwitchedOn() => Run.Input.TakesText = true;

    protected override void SwitchedOff() => Run.Input.TakesText = false;

    protected override void Update()
    {
        var text = feedbackText;
        if (text.Length < Longest) text += Run.Input.Typed;
        if (Run.Input.Down(Key.Return) && text.AsSpan().Count('\n') < MostLines - 1) text += "\n";
        if (repeat.Strikes(Key.Backspace) && text != "") text = text[..StringInfo.ParseCombiningCharacters(text)[^1]];
        var wantsCaret = Run.Interface.Now % (2 * Blink) < Blink;
        if (text == feedbackText && wantsCaret == showsCaret) return;
        (feedbackText, showsCaret) = (text, wantsCaret);
        Get<Label>().Text = text + (showsCaret ? Caret : NoCaret);
    }
}
