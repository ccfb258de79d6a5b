using System.Numerics;
using Playhouse.Engine.Device;
using Playhouse.Engine.Interface;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Notes, while a picture is drawn, what of it goes on beside it in a wider or higher window: every painting and every veil that covers
/// the whole picture, and canvases that fill the window. A scene need not know of it; with a wider painting it paints its own wide world.
/// </summary>
sealed class Surround(Screen screen)
{
    const float Slack = 1; // pixels

    /// <summary>From the back to the front.</summary>
    public List<SideLayer> Layers { get; } = [];

    /// <summary>The window has room beside the picture.</summary>
    public bool IsSeen => screen.Left > 0 || screen.Top > 0;

    public bool HasPainting => Layers.Exists(static layer => layer.Kind == SideKind.Painting);

    /// <param name="shown">The part of the painting that is drawn, in picture pixels from the top left.</param>
    /// <param name="whole">Where all of it would lie.</param>
    public void Offer(Texture painting, Area shown, Area whole, Color tint)
    {
        if (Covers(shown)) Add(new(SideKind.Painting, tint, painting, whole), hides: painting.IsOpaque);
    }

    /// <summary>A plain colour: a veil over all, or a band that hangs over the left and the right edge.</summary>
    public void Offer(Color veil, Area shown)
    {
        var isBand = shown.X < -Slack && shown.X + shown.Width > screen.Width + Slack;
        if (Covers(shown)) Add(new(SideKind.Plain, veil), hides: true);
        else if (isBand && screen.Left > 0) Add(new(SideKind.Band, veil, Place: shown), hides: false);
    }

    public void Offer(Canvas canvas) => Add(new(SideKind.Canvas, Color.White, Canvas: canvas), hides: false);

    /// <summary>For a world without a painting: the colours along the picture's edges, which stand for all that was drawn so far.</summary>
    public void OfferEdges(Texture edges) => Add(new(SideKind.Edges, Color.White, edges, new(0, 0, screen.Width, screen.Height)), hides: true);

    /// <summary>A rectangle as it lies on the picture; none when it is turned.</summary>
    public static Area Placed(Area area, in Matrix3x2 toPicture)
    {
        if (toPicture.M12 != 0 || toPicture.M21 != 0) return default;
        var corner = Vector2.Transform(area.Corner, toPicture);
        return new(corner.X, corner.Y, area.Width * toPicture.M11, area.Height * toPicture.M22);
    }

    bool Covers(Area area) => area.X < Slack && area.Y < Slack && area.X + area.Width > screen.Width - Slack && area.Y + area.Height > screen.Height - Slack;

    void Add(SideLayer layer, bool hides)
    {
        if (hides && layer.Tint.A >= 1) Layers.Clear();
        if (layer.Tint.A > 0) Layers.Add(layer);
    }
}
