using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>Something that the immediate interface draws at one of nine places of the screen, smaller on large screens.</summary>
public abstract class PlacedPicture : Component
{
    /// <summary>Of several that are set, the last one counts.</summary>
    public bool LeftTop, MiddleTop, RightTop, LeftMiddle, Middle, RightMiddle, LeftBottom, MiddleBottom, RightBottom;

    /// <summary>In the picture's own pixels.</summary>
    public int marginOverall, marginLeft, marginRight, marginTop, marginBottom;

    /// <summary>Keeps the size that it has on a phone, whatever the screen's diagonal.</summary>
    public bool SimulatePhoneInEditor = true;

    /// <summary>Lower depths lie in front.</summary>
    public int setToFront;

    Vector2 corner;

    /// <summary>The top left in pixels; without a place it stays where it was.</summary>
    protected Vector2 Corner(Vector2 size, float proportion)
    {
        ReadOnlySpan<bool> places = [LeftTop, MiddleTop, RightTop, LeftMiddle, Middle, RightMiddle, LeftBottom, MiddleBottom, RightBottom];
        var last = places.LastIndexOf(true);
        var margins = new Margins { Overall = marginOverall, Left = marginLeft, Right = marginRight, Top = marginTop, Bottom = marginBottom };
        if (last >= 0) corner = ScreenGrid.Corner((Anchor)last, size, proportion, margins);
        return corner;
    }
}
