using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>Scrolls the repeating texture of the sprite, mesh or model on its object: a river, a conveyor belt, drifting clouds.</summary>
/// <param name="speed">Widths and heights of the picture a second; with a positive x it moves to the left.</param>
public sealed class TextureScroll(Vector2 speed) : Component
{
    protected internal override void Update()
    {
        var scrolled = Get<ITextured>();
        var offset = scrolled.TextureOffset + speed * Time.Delta;
        scrolled.TextureOffset = new(offset.X % 1, offset.Y % 1);
    }
}
