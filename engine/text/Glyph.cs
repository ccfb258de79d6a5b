using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Text;

/// <summary>One drawn letter of a laid-out text.</summary>
/// <param name="Place">Start of its base line, from the top left of the text, y down.</param>
/// <param name="Color">Where a colour tag gives it another colour than its style.</param>
readonly record struct Glyph(Font Font, ushort Number, Vector2 Place, Color? Color = null);
