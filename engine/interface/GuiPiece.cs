using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Text;

namespace Playhouse.Engine.Interface;

/// <summary>Something that the immediate interface draws at the end of the frame: a text, a picture, or a box of one colour.</summary>
readonly record struct GuiPiece
{
    public required int Depth { get; init; }
    public required Matrix3x2 Matrix { get; init; }
    public required Area Place { get; init; }
    public required Color Color { get; init; }
    public Texture? Picture { get; init; }
    public Area Part { get; init; }
    public TextLayout? Text { get; init; }
    public TextStyle? Style { get; init; }
    public float Radius { get; init; }
    public Area? Clip { get; init; }
}
