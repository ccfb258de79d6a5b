using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A chubby frame with a hollow for each block. It stands on its object with the middle of its lower edge; a cell is one unit.</summary>
/// <param name="edge">Cells from its outside to the hollows. Its shadow reaches as far again.</param>
sealed class Frame(int columns, float edge = Frame.Edge) : Component
{
    public const float Edge = 0.5f;

    static readonly Color back = 0x8C9CF0;

    readonly Sprite rim = new("colourblocks/well") { PixelsPerUnit = 40 / edge, Edge = 120, DrawOrder = Layers.Well };
    readonly Sprite hollows = new(Texture.Repeating("colourblocks/hollow")) { Tint = back, DrawOrder = Layers.Hollows };

    /// <summary>The uppermost may be cut.</summary>
    public required float Rows
    {
        get;
        set
        {
            field = value;
            var high = value + 4 * edge;
            (rim.Size, rim.Pivot) = (new(columns + 4 * edge, high), new(0.5f, 1 - edge / high));
            (hollows.Size, hollows.Pivot) = (new(columns, value), new(0.5f, 1 + edge / value));
            (hollows.TextureScale, hollows.TextureOffset) = (new(columns, value), new(0, -value));
        }
    }

    protected override void Wake()
    {
        Object.Add(hollows);
        Object.Add(rim);
    }
}
