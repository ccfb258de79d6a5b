using System.Numerics;

namespace Playhouse.Engine.Text;

/// <summary>One drawn letter of a laid-out text.</summary>
/// <param name="Place">Start of its base line, from the top left of the text, y down.</param>
readonly record struct Glyph(Font Font, ushort Number, Vector2 Place);
