using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Consent;

/// <summary>Gives the label after it the largest letters at which its text has room and no word is broken: languages differ much in length.</summary>
public sealed class FittedLabel(TextStyle style) : Element
{
    const float Smallest = 0.62f, Step = 0.97f, WidestWord = 0.94f; // parts of the size, and of the place

    /// <summary>Letters; longer texts are set so small that every word has room.</summary>
    const int ShortText = 60;

    Vector2 fittedTo;

    public void Show(string text)
    {
        Get<Label>().Text = text;
        fittedTo = default;
    }

    protected override void Draw(SpriteBatch batch)
    {
        if (Vector2.Distance(fittedTo, Pane.Size) < 1) return;
        fittedTo = Pane.Size;
        var label = Get<Label>();
        var text = label.Text;
        var scale = text.Length <= ShortText ? ScaleForWholeWords(text) : 1;
        while (scale > Smallest && TextLayout.Measure(text, Sized(scale), fittedTo.X).Y > fittedTo.Y) scale *= Step;
        label.Style = Sized(scale);
    }

    float ScaleForWholeWords(string text)
    {
        var longest = text.Split(' ', '\n').MaxBy(static word => word.Length)!;
        var scale = Math.Min(1, WidestWord * fittedTo.X / Math.Max(1, TextLayout.Measure(longest, style).X));
        return scale < Smallest ? 1 : scale; // a script without spaces breaks anywhere
    }

    TextStyle Sized(float scale) => style with { Size = style.Size * scale };
}
