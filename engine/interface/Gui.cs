using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Engine.Interface;

/// <summary>
/// The immediate interface: used inside a component's <c>DrawGui</c>, once a frame, in front of everything else. It counts in
/// picture pixels from the top left. Every component begins with depth 0, white and no turn.
/// </summary>
public sealed partial class Gui
{
    static readonly TextStyle plain = new(24) { Font = "Fredoka-Medium" };

    readonly Run run;
    readonly TextCache texts = new();
    readonly List<GuiPiece> pieces = [];
    readonly List<Spot> spots = [];
    readonly List<Touch> touches = [];
    long[] order = [];
    Component? component;
    bool draws;

    internal Gui(Run run) => this.run = run;

    /// <summary>Lower numbers lie in front, across all components.</summary>
    public int Depth { get; set; }

    /// <summary>What lies deeper is neither drawn nor pressed. For a page on a canvas that covers everything.</summary>
    public int Deepest { get; set; } = int.MaxValue;

    /// <summary>Multiplies everything; without opacity buttons are invisible and work all the same.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Moves, turns and scales what is drawn and pressed. Keep it in a variable to restore it.</summary>
    public Matrix3x2 Matrix { get; set; } = Matrix3x2.Identity;

    /// <summary>Style of texts that name none. Its size is in pixels.</summary>
    public TextStyle Style { get; set; } = plain;

    public int Width => run.Screen.Width;
    public int Height => run.Screen.Height;

    /// <summary>Turns everything from here on, clockwise, about a point.</summary>
    public void Rotate(float degrees, Vector2 about) =>
        Matrix = Matrix3x2.CreateRotation(degrees * MathF.PI / 180, about) * Matrix;

    /// <summary>A text at one of nine points of a rectangle; of a rectangle without size, around its corner.</summary>
    public void Label(Area place, string text, Anchor anchor = Anchor.TopLeft, TextStyle? style = null)
    {
        if (text.Length > 0 && draws) Write(place, text, anchor, style ?? Style, 0);
    }

    /// <summary>A text that wraps at the width of its rectangle and ends at its lower edge.</summary>
    public void TextArea(Area place, string text, TextStyle? style = null)
    {
        const float border = 8;
        Fill(place, 0xFFF6E3, radius: 10);
        var inner = new Area(place.X + border, place.Y + border, place.Width - 2 * border, place.Height - 2 * border);
        if (text.Length > 0 && draws) Write(inner, text, Anchor.TopLeft, style ?? Style, inner.Width, inner);
    }

    /// <summary>A picture; by default pulled to the rectangle's shape.</summary>
    public void Picture(Area place, Texture picture, Fit fit = Fit.Stretch)
    {
        if (!draws) return;
        var part = Area.Whole;
        fit.Apply(picture, ref place, ref part);
        Add(new() { Depth = Depth, Matrix = Matrix, Place = place, Color = Color, Picture = picture, Part = part });
    }

    /// <summary>A rectangle of one colour.</summary>
    public void Fill(Area place, Color color, float radius = 0)
    {
        if (draws) Add(new() { Depth = Depth, Matrix = Matrix, Place = place, Color = Color * color, Radius = radius });
    }

    /// <summary>True in the one update in which a finger comes down on it. Of overlapping buttons in one component, the first one called has it.</summary>
    public bool Button(Area place, string text = "")
    {
        Fill(place, 0xFFC21A, Math.Min(place.Height / 3, 18));
        if (text.Length > 0 && draws) Write(place, text, Anchor.Center, Style, 0);
        return HiddenButton(place);
    }

    /// <summary>A button that shows a picture and nothing else.</summary>
    public bool Button(Area place, Texture picture)
    {
        Picture(place, picture);
        return HiddenButton(place);
    }

    /// <summary>A button that cannot be seen.</summary>
    public bool HiddenButton(Area place) => Begins(place) >= 0;

    /// <summary>Runs the pass: every component says what it draws and asks for presses, then all is drawn by depth.</summary>
    internal void Pass(bool draw)
    {
        draws = draw;
        spots.Clear();
        var components = run.Scenes.GuiComponents;
        for (var i = 0; i < components.Count; i++)
        {
            component = components[i];
            (Depth, Color, Matrix, Style) = (0, Color.White, Matrix3x2.Identity, plain);
            if (component.IsOn) component.Try(static c => c.DrawGui());
            CloseWindows();
        }
        component = null;
        if (draw && pieces.Count > 0) DrawPieces();
        pieces.Clear();
        texts.EndFrame();
    }

    void Write(Area place, string text, Anchor anchor, TextStyle style, float width, Area? clip = null)
    {
        var at = anchor.Fraction();
        var layout = texts.Get(text, style, width, at.X);
        var corner = place.Corner + (place.Size - layout.Size) * at;
        Add(new() { Depth = Depth, Matrix = Matrix, Place = new(corner.X, corner.Y, 0, 0), Color = Color, Text = layout, Style = style, Clip = clip });
    }

    void Add(in GuiPiece piece)
    {
        if (piece.Color.A > 0 && piece.Depth <= Deepest) pieces.Add(piece);
    }
}
