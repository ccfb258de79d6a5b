using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

/// <summary>A plain rectangle with round corners.</summary>
public sealed class Box(Color color) : Element
{
    public Color Color { get; set; } = color;

    /// <summary>Radius of the corners; half the height makes a pill.</summary>
    public float Radius { get; set; } = 60;

    /// <summary>Thickness of the darker lower rim that makes a vinyl slab of it.</summary>
    public float Rim { get; set; }

    protected internal override void Draw(SpriteBatch batch)
    {
        var area = Pane.Area;
        if (Rim > 0)
        {
            batch.AddRound(Pane.Sheet, area, Radius, Pane.Paint(Color.Mix(Color, new Color(0x4A2C2A).Fade(Color.A), 0.28f)));
            area = area with { Height = area.Height - Rim };
        }
        batch.AddRound(Pane.Sheet, area, Radius, Pane.Paint(Color));
    }
}
