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

    /// <summary>The part that is seen, 0 to 1, from the left, or from below when it is higher than wide: for bars.</summary>
    public float Filled { get; set; } = 1;

    protected internal override void Draw(SpriteBatch batch)
    {
        if (Filled <= 0) return;
        var area = Filled < 1 ? Cut(Pane.Area) : Pane.Area;
        if (Pane.GoesOnBeside) Run.Graphics.Surround.Offer(Color.Fade(Color.A * Pane.Opacity), Surround.Placed(area, Pane.ToPicture));
        if (Rim > 0)
        {
            batch.AddRound(Pane.Sheet, area, Radius, Pane.Paint(Color.Mix(Color, new Color(0x4A2C2A).Fade(Color.A), 0.28f)));
            area = area with { Height = area.Height - Rim };
        }
        batch.AddRound(Pane.Sheet, area, Radius, Pane.Paint(Color));
    }

    /// <summary>Never shorter than its round ends.</summary>
    Area Cut(Area area)
    {
        if (area.Width >= area.Height) return area with { Width = Math.Max(area.Width * Filled, area.Height) };
        var height = Math.Max(area.Height * Filled, area.Width);
        return area with { Y = area.Height - height, Height = height };
    }
}
