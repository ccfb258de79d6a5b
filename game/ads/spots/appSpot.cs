using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The spot that hangs on one of the nine points of the screen. Each new icon grows in from a point, then pulses.</summary>
public sealed class appSpot() : Spot(SpotKind.App)
{
    const float GrowSpeed = 350; // steps a second
    const float PulseSteps = 4; // to a pixel
    const float IconPulseSize = 2, PulseChangeTime = 0.05f; // pixels, seconds
    const int GrowPerFrame = 1;

    /// <summary>None: the top left corner.</summary>
    public placementList? placement;

    /// <summary>Edge and margins count in pixels of the picture, were it as large as fits on the screen.</summary>
    public float iconSize;

    public Margins margins;

    public bool IconPulseON = true, IconGrowLoadON = true;

    Texture? tempImage;
    float myProportion, iconGrow, IconGrowLoad, myPulseTime;
    bool minusState;

    /// <summary>Where the icon is at rest, in pixels.</summary>
    public Area rectIcon { get; private set; }

    public bool appSpotShow => IsShown;

    protected override SceneObject Marked => Object;

    float StepsAPixel => IconPulseON ? PulseSteps : 1;

    public static SceneObject Make(placementList placement, float size, Margins margins, bool active = true) =>
        new("App Spot Android") { Active = active, Components = { new appSpot { placement = placement, iconSize = size, margins = margins } } };

    protected override void Take(string pictureName, Texture? picture)
    {
        (myPictureName, tempImage) = (pictureName, picture);
        if (picture == null) return;
        Analytics.Log("appspot", "appspot_click", pictureName.Replace(".png", ""));
        IconGrowLoadON = true;
    }

    private protected override Redirect Adapt(Redirect tap) => tap with { Event = ("appspot", "appspot_click") };

    protected override void DrawIcon()
    {
        placeImage();
        var full = rectIcon.Width * StepsAPixel;
        var edge = (IconGrowLoadON ? GrowIn(full) : Pulse(full)) / StepsAPixel;
        var place = new Area(rectIcon.Center.X - edge / 2, rectIcon.Center.Y - edge / 2, edge, edge);
        if (tempImage != null) Gui.Picture(place, tempImage);
        if (Gui.Pressed(place)) click();
    }

    void placeImage()
    {
        if (tempImage == null)
        {
            Debug?.Info("AppSpot: No Icon there - something wrong on the server?");
            return;
        }
        var edge = iconSize / ScreenGrid.Divisor;
        myProportion = ScreenGrid.Proportion(tempImage);
        var corner = placement is { } at ? ScreenGrid.Corner(at.ToAnchor(), new(edge), myProportion, margins) : Vector2.Zero;
        if (placement is placementList.LeftMiddle or placementList.Middle or placementList.RightMiddle) corner.Y += OffTheMiddle(edge) * myProportion;
        rectIcon = new(corner.X, corner.Y, edge * myProportion, edge * myProportion);
    }

    /// <summary>In the middle row a top margin puts the icon wholly below the middle, a bottom margin only lifts it.</summary>
    float OffTheMiddle(float edge)
    {
        if (margins.Top >= 1) return edge + margins.Top;
        return margins.Bottom >= 1 ? -margins.Bottom : 0;
    }

    float GrowIn(float full)
    {
        var edge = IconGrowLoad;
        IconGrowLoad += GrowSpeed * Time.RealDelta;
        if (edge < full) return edge;
        (IconGrowLoad, IconGrowLoadON) = (0, false);
        return full - iconGrow;
    }

    float Pulse(float full)
    {
        if (!IconPulseON) return full;
        var edge = full - iconGrow;
        if (Time.RealNow <= myPulseTime) return edge;
        var swing = IconPulseSize * myProportion;
        if (Math.Abs(iconGrow) >= swing) minusState = iconGrow > 0;
        iconGrow += minusState ? -GrowPerFrame : GrowPerFrame;
        myPulseTime = Time.RealNow + PulseChangeTime;
        return edge;
    }
}
