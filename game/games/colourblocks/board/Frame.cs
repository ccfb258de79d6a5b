using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A chubby frame with a hollow for each block. It stands on its object with the middle of its lower edge; a cell is one unit.</summary>
/// <param name="edge">Cells from its outside to the hollows. Its shadow reaches as far again.</param>
sealed class Frame(int columns, float edge = Frame.Edge) : Component
{
    public const float Edge = 0.5f;

    const float Lit = 0.6f; // so far down comes the light

    /// <summary>By the number of the place: deep and quiet, so that the blocks stand out.</summary>
    static readonly Color[] backs = [0x13686E, 0x1C5E8E, 0x82445A, 0x30589E, 0x4B4B9C, 0x7C4A88, 0x1C6A54, 0x44559F, 0x604AA8];

    static readonly Color light = 0x585858; // times the back's own colour

    readonly Sprite rim = new("colourblocks/well") { PixelsPerUnit = 40 / edge, Edge = 120, IsHollow = true, DrawOrder = Layers.Well };
    readonly Sprite hollows = new(Texture.Repeating("colourblocks/hollow")) { DrawOrder = Layers.Hollows };

    /// <summary>From above.</summary>
    readonly Sprite shine = new(Texture.Plain(Color.Black, 1, 8)) { Glows = true, DrawOrder = Layers.Hollows + 1 };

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
            (shine.Size, shine.Pivot) = (new(columns, Lit * value), new(0.5f, (1 + edge / value) / Lit));
            (hollows.TextureScale, hollows.TextureOffset) = (new(columns, value), new(0, -value));
        }
    }

    protected override void Wake()
    {
        Object.Add(hollows);
        if (Rows > 1) Object.Add(shine);
        var rows = shine.Picture!.Update();
        for (var i = 0; i < rows.Length; i++) rows[i] = Color.Mix(light, Color.Black, i / (rows.Length - 1f)).Packed;
        Object.Add(rim);
    }

    protected override void Update() => hollows.Tint = shine.Tint = backs[RandomBackground.Instance.Place];
}
