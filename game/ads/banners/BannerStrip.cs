using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>Draws a banner of the house on its black band, and the small letters by which every banner tells where it came from.</summary>
sealed class BannerStrip(string label)
{
    const float BandOverhang = 5, BandBorder = 2; // pixels

    TextStyle style = new(1, new Color(0.9f, 0.9f, 0.9f, 0.5f));
    Vector2 corner;

    /// <summary>Where it was drawn last.</summary>
    public Area rectBanner { get; private set; }

    /// <summary>True when it is pressed.</summary>
    /// <param name="measure">The picture whose pixels give the scale, which is the same for both shapes of the screen.</param>
    /// <param name="size">In pixels of that picture.</param>
    /// <param name="place">None: it stays where it was.</param>
    public bool Draw(Texture picture, Texture measure, Vector2 size, placementList? place, Margins margins = default)
    {
        var gui = Run.Current.Gui;
        var (shortSide, longSide) = (Math.Min(gui.Width, gui.Height), Math.Max(gui.Width, gui.Height));
        var myProportion = Math.Min((float)shortSide / measure.Width, (float)longSide / measure.Height) / ScreenGrid.Divisor;
        if (place is { } at) corner = ScreenGrid.Corner(at.ToAnchor(), size, myProportion, margins);
        rectBanner = new(corner.X, corner.Y, size.X * myProportion, size.Y * myProportion);

        gui.Fill(new(-BandOverhang, corner.Y - BandBorder, gui.Width + 2 * BandOverhang, rectBanner.Height + 2 * BandBorder), Color.Black);
        gui.Picture(rectBanner, picture);
        if (place is placementList.MiddleTop or placementList.MiddleBottom) DrawLabel(atTop: place == placementList.MiddleTop);
        return gui.Pressed(rectBanner);
    }

    public void DrawLabel(bool atTop)
    {
        var gui = Run.Current.Gui;
        style = AdScreen.SmallPrint(style);
        gui.Label(new(0, atTop ? 0 : gui.Height - style.Size - 1, 200, style.Size), label, Anchor.Left, style);
    }
}
