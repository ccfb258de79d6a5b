using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Text;

/// <summary>How a text looks. Lengths are in the unit of the size: canvas units, Gui pixels or world units.</summary>
public sealed record TextStyle(float Size = 64)
{
    public static readonly Color Ink = 0x4A2C2A;

    public TextStyle(float size, Color color) : this(size) => Color = color;

    /// <summary>A file of the fonts folder.</summary>
    public string Font { get; init; } = "Fredoka-SemiBold";

    public Color Color { get; init; } = Ink;

    /// <summary>Width of the line around the letters; 0 draws none.</summary>
    public float Outline { get; init; }
    public Color OutlineColor { get; init; } = Color.White;

    /// <summary>Where the shadow falls, x right and y down; none without a colour.</summary>
    public Vector2 ShadowOffset { get; init; }
    public Color ShadowColor { get; init; } = Color.Clear;
    public float ShadowBlur { get; init; }

    /// <summary>Rich text: words between &lt;color=#rrggbbaa&gt; and &lt;/color&gt; get that colour, and the tags are not shown.</summary>
    public bool ColorTags { get; init; }

    /// <summary>Distance of two lines as a part of the size.</summary>
    public float LineHeight { get; init; } = 1.2f;
}
