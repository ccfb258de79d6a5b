using System.Globalization;
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Text;

namespace Playhouse.Engine.Interface;

/// <summary>A text on a canvas. Too long a text gets smaller, so that it never leaves its place.</summary>
public sealed class Label(string text = "", TextStyle? style = null) : Element, ITinted
{
    TextLayout? layout;
    char[] letters = text.ToCharArray();
    int length = text.Length;
    SteadyScale scale;

    public string Text
    {
        get => letters.AsSpan(0, length).ToString();
        set => Set(value);
    }

    public TextStyle Style { get; set; } = style ?? new();

    /// <summary>Multiplies all colours of the style.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Where in its place the text stands.</summary>
    public Anchor Anchor { get; set; } = Anchor.Center;

    /// <summary>Long lines wrap at the width of the place.</summary>
    public bool Wraps { get; set; }

    /// <summary>Shows a whole number; costs nothing while it stays the same.</summary>
    public void Set(long number)
    {
        Span<char> digits = stackalloc char[20];
        number.TryFormat(digits, out var count, default, CultureInfo.InvariantCulture);
        Set(digits[..count]);
    }

    public void Set(ReadOnlySpan<char> text)
    {
        if (letters.Length < text.Length) letters = new char[Math.Max(text.Length, 16)];
        text.CopyTo(letters);
        length = text.Length;
    }

    protected internal override void Draw(SpriteBatch batch)
    {
        if (length == 0) return;
        layout ??= new();
        var at = Anchor.Fraction();
        layout.Set(letters.AsSpan(0, length), Style, Wraps ? Pane.Size.X : 0, at.X);

        var size = layout.Size;
        var shrink = Math.Min(1, Math.Min(Pane.Size.X / Math.Max(size.X, 1), Wraps ? Pane.Size.Y / Math.Max(size.Y, 1) : 1));
        if (Pane.Size.X == 0) shrink = 1;
        var corner = (Pane.Size - size * shrink) * at;
        var sheet = Sheet.OnScreen(Matrix3x2.CreateScale(shrink) * Matrix3x2.CreateTranslation(corner) * Pane.ToPicture);
        batch.AddText(sheet, layout, Style, Tint.Fade(Tint.A * Pane.Opacity), scale.Next(Pane.Pixels * shrink * Run.Screen.DrawnScale));
    }
}
