using Playhouse.Engine.Interface;

namespace Playhouse.Game.Ads;

/// <summary>The nine places of the screen on which a banner or an icon can hang.</summary>
public enum placementList { LeftTop, MiddleTop, RightTop, LeftMiddle, Middle, RightMiddle, LeftBottom, MiddleBottom, RightBottom }

static class NinePlaces
{
    /// <summary>Both count row by row.</summary>
    public static Anchor ToAnchor(this placementList place) => (Anchor)place;

    /// <summary>None for anything but "top" and "bottom".</summary>
    public static placementList? OfBanner(string position) =>
        position switch { IBanner.Top => placementList.MiddleTop, IBanner.Bottom => placementList.MiddleBottom, _ => null };
}
