using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// What can show a part of its texture, tile it or scroll it. A picture that is read beyond its edges comes from
/// <see cref="Texture.Repeating"/>.
/// </summary>
public interface ITextured
{
    /// <summary>The UV offset: the point of the picture that lies at the top left, in parts of its width and height.</summary>
    Vector2 TextureOffset { get; set; }
}
