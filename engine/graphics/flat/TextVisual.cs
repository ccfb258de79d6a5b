/*
 * Sets its layout from the current properties whenever bounds or drawing ask for it, then adds the
 * text to the view's sprite batch. The batch must be opened first, since it refuses pieces while
 * closed. Only the layout object and the steady scale carry over between frames.
 */
using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;

namespace Playhouse.Engine.Graphics;

/// <summary>A text that stands in the world. The lengths of its style are world units.</summary>
public sealed class TextVisual(string text = "", TextStyle? style = null) : Visual, ITinted
{
    TextLayout? layout;
    SteadyScale scale;

    public string Text { get; set; } = text;
    public TextStyle Style { get; set; } = style ?? new(1);

    /// <summary>Multiplies all colours of the style.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>The point of the text that stands on the object.</summary>
    public Anchor Anchor { get; set; } = Anchor.Center;

    protected internal override Sphere Bounds
    {
        get
        {
            var size = Layout.Size;
            // The sheet runs down but the world runs up, so y is negated: fraction (0, 0) puts the
            // middle at (width / 2, -height / 2).
            var middle = (new Vector2(0.5f) - Anchor.Fraction()) * size;
            return new Sphere(new(middle.X, -middle.Y, 0), size.Length() / 2 + Style.Outline).At(Object.ToWorld);
        }
    }

    TextLayout Layout
    {
        get
        {
            layout ??= new();
            layout.Set(Text, Style, 0, Anchor.Fraction().X);
            return layout;
        }
    }

    protected internal override void Draw(View view, int part)
    {
        var batch = view.Gpu.Sprites;
        batch.Open(view);
        var sheet = Sheet.In(Object.ToWorld).Moved(-Anchor.Fraction() * Layout.Size);
        batch.AddText(sheet, Layout, Style, Tint, scale.Next(sheet.Down.Length() * PixelsPerUnit(view)));
    }

    float PixelsPerUnit(View view)
    {
        var camera = view.Camera;
        // Half the world height in view at the text's depth, which counts as at least Near.
        // Dividing by 360 halves the angle: 60 degrees at depth 10 gives 5.77, so 1080 pixels make
        // about 94 per unit.
        var half = camera.Flat ? camera.Size
            : MathF.Max(camera.Near, Vector3.Dot(Object.WorldPosition - view.Position, view.Forward)) * MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        return view.Height / (2 * half);
    }
}
